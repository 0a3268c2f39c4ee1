import { Keyboard, Platform } from 'react-native';

// iOS emits before the keyboard moves, Android only afterwards.
const [show, hide] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** The on-screen keyboard. Its events never fire on the web, so do not wait for them. */
export const keyboard = {
  onShow(handler: (height: number) => void) {
    const subscription = Keyboard.addListener(show, (event) => handler(event.endCoordinates.height));
    return () => subscription.remove();
  },
  onHide(handler: () => void) {
    const subscription = Keyboard.addListener(hide, handler);
    return () => subscription.remove();
  },
  dismiss: () => Keyboard.dismiss(),
};
