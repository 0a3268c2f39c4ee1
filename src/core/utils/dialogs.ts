import { RemoteErrorCode } from '#/core/errors';
import { formatError } from '#/core/errors/format';
import { formatMessage, type TextKey } from '#/core/i18n';
import { type AlertOptions, systemAlert } from '#/platform/alert';
import { followSubject, type Subject, whileCurrent } from './subject';

/** The imperative handle of a global dialog, mounted once above all screens. */
export type DialogHandle<Options> = {
  /** Merges the options into the current ones and opens the dialog. */
  show(options: Options): void;
  /** Closes the dialog and drops its options. */
  hide(): void;
  setOptions(options: Options): void;
  readonly isVisible: boolean;
};

export type PinInputDialogOptions = {
  locationName?: string;
  description?: string;
  remainingPinAttempts?: number;
  suspendedUntil?: string | number;
  onFulfill?: (pin: string) => void;
  onDismiss?: () => void;
};
export type PasswordInputOptions = {
  title?: string;
  description?: string;
  onSubmit?: (password: string) => void;
  onDismiss?: () => void;
  loading?: boolean;
  hideOnSubmit?: boolean;
};

function dialogService<Options>() {
  let dialog: DialogHandle<Options> | null = null;
  const setRef = (handle: DialogHandle<Options> | null) => {
    dialog = handle;
  };
  let release = () => {};
  function hide() {
    release();
    dialog?.hide();
  }
  const service = {
    /** The dialog closes by itself when its screen is left, another home is selected or the session ends. */
    show(options: Options) {
      release();
      release = followSubject(hide).release;
      dialog?.show(options);
    },
    hide,
    setOptions: (options: Options) => dialog?.setOptions(options),
    /** Not reactive: a component that renders by visibility needs its own state. */
    isVisible: () => dialog?.isVisible,
  };
  return { setRef, service };
}
const pin = dialogService<PinInputDialogOptions>();
const password = dialogService<PasswordInputOptions>();

/** The global alarm PIN dialog. The root component supplies its handle. */
export const PinInputService = { ...pin.service, setPinInputRef: pin.setRef };
/** The global account password dialog. */
export const PasswordInputService = { ...password.service, setPasswordInputRef: password.setRef };

const openQuestions = new Set<string>();
/**
 * Resolves with the index of the pressed button, or with undefined once the subject is gone. So does the second of two
 * equal questions, which a double tap would otherwise show after the first.
 */
async function ask(alert: AlertOptions, subject?: Subject) {
  const key = `${alert.title} ${alert.message}`;
  if (openQuestions.has(key)) return undefined;
  openQuestions.add(key);
  return whileCurrent((signal) => systemAlert({ ...alert, signal }), subject).finally(() => openQuestions.delete(key));
}

// Each question resolves with undefined, as if declined, once its subject is gone. A caller that acts on "no" must check.

/** Shows a yes/no alert that cannot be cancelled. */
export async function confirm(title: string, message?: string, subject?: Subject) {
  const buttons = [{ text: formatMessage('yes'), style: 'cancel' as const }, { text: formatMessage('no') }];
  const pressed = await ask({ title, message, buttons }, subject);
  return pressed === undefined ? undefined : pressed === 0;
}

type Question = {
  title: string;
  message?: string;
  /** Label of the button that goes ahead. */
  confirmLabel: TextKey;
  cancelLabel?: TextKey;
  /** False for a step that destroys nothing. */
  destructive?: boolean;
  /** Android: the back button and a tap outside count as cancel. */
  cancelable?: boolean;
  subject?: Subject;
};

/** Shows an alert with a cancel button and a destructive one. Resolves with whether the user goes ahead. */
export async function confirmAction({
  title,
  message,
  confirmLabel,
  cancelLabel = 'cancel',
  destructive = true,
  cancelable = false,
  subject,
}: Question) {
  const buttons = [
    { text: formatMessage(cancelLabel), style: 'cancel' as const },
    { text: formatMessage(confirmLabel), style: destructive ? ('destructive' as const) : ('default' as const) },
  ];
  const pressed = await ask({ title, message, buttons, cancelable }, subject);
  return pressed === undefined ? undefined : pressed === 1;
}

/** Shows an alert with one button. Resolves with whether its screen is still there once the user has read it. */
export const acknowledge = async (title: string, message: string, label: TextKey) =>
  (await ask({ title, message, buttons: [{ text: formatMessage(label) }] })) !== undefined;

/** `confirmAction` with the buttons "no" and "yes", for text keys. */
export const confirmYesNo = (title: TextKey, message: TextKey, options?: Pick<Question, 'destructive' | 'subject'>) =>
  confirmAction({
    title: formatMessage(title),
    message: formatMessage(message),
    confirmLabel: 'yes',
    cancelLabel: 'no',
    ...options,
  });

/** Resolves with whether to discard unsaved changes. */
export const confirmUnsavedChanges = () =>
  confirm(formatMessage('unsavedChangesAlert.title'), formatMessage('unsavedChangesAlert.message'), 'screen');

/** Asks before discarding unsaved changes; calls `onPress` on "yes". */
export async function showUnsavedChangesAlert(onPress: () => void) {
  if (await confirmUnsavedChanges()) onPress();
}

/** For a failed deletion of a door code, whose screen keeps this error out of its snackbar. */
export function showMasterCodeAlert(error: number) {
  if (error === RemoteErrorCode.CANT_DELETE_MASTER_CODE)
    systemAlert({ title: formatMessage('cannotDeleteMasterCodeAlertTitle'), message: formatError(error) });
}

export const showLockModuleNotintegratedAlert = () =>
  systemAlert({
    title: formatMessage('lockModuleNotIntegratedAlert.title'),
    message: formatMessage('lockModuleNotIntegratedAlert.description'),
  });
