import { Alert } from 'react-native';
import { appState } from './appState';

export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };
export type AlertOptions = {
  title: string;
  message?: string;
  /** Without any, the phone's own button to close it. */
  buttons?: AlertButton[];
  /** Android: may it be closed without a choice? */
  cancelable?: boolean;
  /** It was closed without a choice. Android does that by itself, too, when it draws the app anew. */
  onDismiss?: () => void;
};

/** Android loses an alert that is asked for while the app is not in front, and never says so. */
const inFront = () =>
  new Promise<void>((ready) => {
    if (appState.current() === 'active') return ready();
    const leave = appState.onChange((status) => {
      if (status !== 'active') return;
      leave();
      ready();
    });
  });

let last: Promise<void> = Promise.resolve();

/** The phone's own alert. One at a time: a second one waits until the first is answered. */
export function systemAlert({
  title,
  message,
  buttons = [{ text: 'OK' }],
  cancelable = false,
  onDismiss,
}: AlertOptions) {
  const show = () =>
    new Promise<void>((close) => {
      const closing = (then?: () => void) => () => {
        close();
        then?.();
      };
      const closers = buttons.map((button) => ({ ...button, onPress: closing(button.onPress) }));
      Alert.alert(title, message, closers, { cancelable, onDismiss: closing(onDismiss) });
    });
  last = last.then(inFront).then(show);
}
