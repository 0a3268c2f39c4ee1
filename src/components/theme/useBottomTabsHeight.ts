import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the tab bar, including the home indicator or navigation bar below it. */
export const useBottomTabsHeight = () => 55 + useSafeAreaInsets().bottom;
