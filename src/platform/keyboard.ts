import { Keyboard, Platform } from 'react-native';

// iPhones tell before the keyboard moves, Android only afterwards.
const [show, hide] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** The phone's keyboard on the screen. In a browser none comes: never wait for it. */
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
