import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { page } from '#/platform/page';

const insets = initialWindowMetrics?.insets;

// A tall Android status bar belongs to a notch, and the system keeps the app below it.
export const statusBarHeight = page.os === 'android' && (StatusBar.currentHeight ?? 0) > 25 ? 0 : (insets?.top ?? 0);
export const bottomInset = insets?.bottom ?? 0;
