import { formatMessage, type TextKey } from '#/core/i18n';
import { systemAlert } from '#/platform/alert';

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
  const service = {
    show: (options: Options) => dialog?.show(options),
    hide: () => dialog?.hide(),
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

/** Shows a yes/no alert that cannot be cancelled. */
export const confirm = (title: string, message?: string) =>
  new Promise<boolean>((resolve) => {
    systemAlert({
      title,
      message,
      buttons: [
        { text: formatMessage('yes'), style: 'cancel', onPress: () => resolve(true) },
        { text: formatMessage('no'), onPress: () => resolve(false) },
      ],
      cancelable: false,
      onDismiss: () => resolve(false),
    });
  });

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
};

/** Shows an alert with a cancel button and a destructive one. Resolves with whether the user goes ahead. */
export const confirmAction = ({
  title,
  message,
  confirmLabel,
  cancelLabel = 'cancel',
  destructive = true,
  cancelable = false,
}: Question) =>
  new Promise<boolean>((resolve) => {
    systemAlert({
      title,
      message,
      buttons: [
        { text: formatMessage(cancelLabel), style: 'cancel', onPress: () => resolve(false) },
        {
          text: formatMessage(confirmLabel),
          style: destructive ? 'destructive' : 'default',
          onPress: () => resolve(true),
        },
      ],
      cancelable,
      onDismiss: () => resolve(false),
    });
  });

/** `confirmAction` with the buttons "no" and "yes", for text keys. */
export const confirmYesNo = (title: TextKey, message: TextKey, destructive = true) =>
  confirmAction({
    title: formatMessage(title),
    message: formatMessage(message),
    confirmLabel: 'yes',
    cancelLabel: 'no',
    destructive,
  });

/** Resolves with whether to discard unsaved changes. */
export const confirmUnsavedChanges = () =>
  confirm(formatMessage('unsavedChangesAlert.title'), formatMessage('unsavedChangesAlert.message'));

/** Asks before discarding unsaved changes; calls `onPress` on "yes". */
export async function showUnsavedChangesAlert(onPress: () => void) {
  if (await confirmUnsavedChanges()) onPress();
}

export const showLockModuleNotintegratedAlert = () =>
  systemAlert({
    title: formatMessage('lockModuleNotIntegratedAlert.title'),
    message: formatMessage('lockModuleNotIntegratedAlert.description'),
  });
