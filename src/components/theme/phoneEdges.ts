import { initialWindowMetrics } from 'react-native-safe-area-context';

const insets = initialWindowMetrics?.insets;

/** The app is edge-to-edge on every phone, with or without a notch. */
export const statusBarHeight = insets?.top ?? 0;
export const bottomInset = insets?.bottom ?? 0;
