import { vibrations } from './phone.web';

export const vibrate = (duration: number) => {
  vibrations.push(duration);
  navigator.vibrate?.(duration);
};
