import { Alert } from 'react-native';
import { appState } from './appState';

type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };
export type AlertOptions = {
  title: string;
  message?: string;
  /** Defaults to a single "OK" button. */
  buttons?: AlertButton[];
  /** Android: whether the alert can be dismissed without a choice. */
  cancelable?: boolean;
  /** Called when dismissed without a choice, which also happens when Android recreates the activity. */
  onDismiss?: () => void;
};

/** Android silently drops an alert shown while the app is in the background. */
const untilActive = () =>
  new Promise<void>((ready) => {
    if (appState.current() === 'active') return ready();
    const unsubscribe = appState.onChange((status) => {
      if (status !== 'active') return;
      unsubscribe();
      ready();
    });
  });

let queue: Promise<void> = Promise.resolve();

/** The native alert. Alerts are queued and shown one at a time. */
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
  queue = queue.then(untilActive).then(show);
}
