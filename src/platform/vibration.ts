import { Vibration } from 'react-native';

/** `duration` is in milliseconds; iOS ignores it and vibrates for about 400. */
export const vibrate = (duration: number) => Vibration.vibrate(duration);
