import { Dimensions } from 'react-native';

const window = Dimensions.get('window');

/**
 * Sizes in points, computed once at start-up. They do not follow window resizes. The status bar's height is
 * `useSafeAreaInsets().top`, the tab bar's `useBottomTabsHeight()`.
 */
export const Metrics = {
  tinyMargin: 4,
  smallMargin: 8,
  halfLargeMargin: 12,
  baseMargin: 16,
  largeMargin: 24,
  doubleBaseMargin: 32,
  roundness: 4,
  widgetRoundness: 10,
  appBarHeight: 56,
  tabsRowHeight: 48,
  androidNavigationBar: 48,
  primaryButtonHeight: 36,
  menuItemLeftIconSize: 20,
  icons: { small: 20, large: 45 },
  FAB: { large: 56 },
  /** Portrait dimensions, whatever the orientation at start-up. */
  screenWidth: Math.min(window.width, window.height),
  screenHeight: Math.max(window.width, window.height),
} as const;
