import { Vibration } from 'react-native';

/** `duration` in milliseconds; iPhones always take about 400. */
export const vibrate = (duration: number) => Vibration.vibrate(duration);
