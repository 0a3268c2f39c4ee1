import { BackHandler } from 'react-native';

/** Subscribes to Android's back button. The newest handler runs first; returning true stops propagation. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
