import { BackHandler } from 'react-native';

/** Android's back button; the newest handler comes first, and one that returns true ends it. iPhones have none. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
