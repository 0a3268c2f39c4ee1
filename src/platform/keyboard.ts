import { Keyboard, Platform } from 'react-native';
import { KeyboardEvents } from 'react-native-keyboard-controller';

type KeyboardEvent = Parameters<typeof KeyboardEvents.addListener>[0];

const on = (event: KeyboardEvent) => (handler: () => void) => {
  const subscription = KeyboardEvents.addListener(event, handler);
  return () => subscription.remove();
};

/** The on-screen keyboard. Its events never fire on the web, so do not wait for them. */
export const keyboard = {
  onShow: on('keyboardWillShow'),
  // Android's back gesture can be cancelled after the keyboard has begun to hide.
  onHide: on(Platform.OS === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide'),
  dismiss: () => Keyboard.dismiss(),
};
