import { initialWindowMetrics } from 'react-native-safe-area-context';

const insets = initialWindowMetrics?.insets;

/** On every phone the app lies under the status bar, with or without a notch. */
export const statusBarHeight = insets?.top ?? 0;
export const bottomInset = insets?.bottom ?? 0;
