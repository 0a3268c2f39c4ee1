import { done } from './phone.web';

export const vibrate = (duration: number) => {
  done.vibrations.push(duration);
  navigator.vibrate?.(duration);
};
