import { Alert } from 'react-native';

export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };
export type AlertOptions = {
  title: string;
  message?: string;
  /** Without any, the phone's own button to close it. */
  buttons?: AlertButton[];
  /** Android: may it be closed without a choice? */
  cancelable?: boolean;
  onDismiss?: () => void;
};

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
  last = last.then(show);
}
