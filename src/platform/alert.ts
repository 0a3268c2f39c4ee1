import { Alert } from 'react-native';
import { appState } from './appState';

export type AlertOptions = {
  title: string;
  message?: string;
  /** Defaults to a single "OK" button. */
  buttons?: { text: string; style?: 'default' | 'cancel' | 'destructive' }[];
  /** Android: whether the alert can be dismissed without a choice. */
  cancelable?: boolean;
  /** Once aborted, an alert that still waits is not shown. An open one closes only in the browser. */
  signal?: AbortSignal;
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

let queue: Promise<unknown> = Promise.resolve();

/**
 * The native alert. Alerts are queued and shown one at a time. Resolves with the index of the pressed button, or with
 * null if dismissed without a choice, which also happens when Android recreates the activity.
 *
 * For information only: to act on the choice, use `core/utils/dialogs`.
 */
export function systemAlert({ title, message, buttons = [{ text: 'OK' }], cancelable = false, signal }: AlertOptions) {
  const show = () =>
    new Promise<number | null>((close) => {
      if (signal?.aborted) return close(null);
      const closers = buttons.map((button, index) => ({ ...button, onPress: () => close(index) }));
      Alert.alert(title, message, closers, { cancelable, onDismiss: () => close(null) });
    });
  const choice = queue.then(untilActive).then(show);
  queue = choice;
  return choice;
}
