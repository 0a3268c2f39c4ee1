import { vi } from 'vitest';

type Callback = (...args: unknown[]) => void;
/** React Native's codes of an Android alert's buttons. */
const alertButtons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** Native alerts and action sheets. `open` has their buttons, newest last: functions by text. */
export function nativeQuestions() {
  const open: Record<string, () => void>[] = [];
  const ask = (buttons: [text: string, press: () => void][]) => void open.push(Object.fromEntries(buttons));
  const dismissActionSheet = vi.fn();
  const modules = {
    DialogManagerAndroid: {
      getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...alertButtons }),
      showAlert: (config: Record<string, string>, _onError: Callback, onAction: Callback) =>
        ask(Object.entries(alertButtons).map(([key, code]) => [config[key]!, () => onAction('buttonClicked', code)])),
    },
    AlertManager: {
      alertWithArgs: ({ buttons }: { buttons: Record<string, string>[] }, onPress: Callback) =>
        ask(buttons.flatMap(Object.entries).map(([id, text]) => [text, () => onPress(id, '')])),
    },
    ActionSheetManager: {
      showActionSheetWithOptions: ({ options }: { options: string[] }, choose: Callback) =>
        ask(options.map((text, index) => [text, () => choose(index)])),
      dismissActionSheet,
    },
  };
  return { open, dismissActionSheet, native: { modules, views: {} } };
}
