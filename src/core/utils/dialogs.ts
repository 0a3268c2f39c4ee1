import { formatMessage } from '#/core/i18n';
import { systemAlert } from '#/platform/alert';

/** What a dialog that is mounted once, above all screens, lets others do with it. */
export type DialogHandle<Options> = {
  /** Merges the options into those it holds, and opens it. */
  show(options: Options): void;
  /** Closes it and drops its options. */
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
    /** Its present value. A component that draws by it keeps its own state instead. */
    isVisible: () => dialog?.isVisible,
  };
  return { setRef, service };
}
const pin = dialogService<PinInputDialogOptions>();
const password = dialogService<PasswordInputOptions>();

/** The one dialog that asks for the alarm PIN. The root component passes its handle. */
export const PinInputService = { ...pin.service, setPinInputRef: pin.setRef };
/** The one dialog that asks for the account's password. */
export const PasswordInputService = { ...password.service, setPasswordInputRef: password.setRef };

/** Asks a question that only "yes" and "no" can end. */
export const confirm = (title: string, message?: string) =>
  new Promise<boolean>((answer) => {
    systemAlert({
      title,
      message,
      buttons: [
        { text: formatMessage('yes'), style: 'cancel', onPress: () => answer(true) },
        { text: formatMessage('no'), onPress: () => answer(false) },
      ],
      cancelable: false,
      onDismiss: () => answer(false),
    });
  });

/** The one question before changes are lost. Only "yes" goes on. */
export async function showUnsavedChangesAlert(onPress: () => void) {
  const leaves = await confirm(
    formatMessage('unsavedChangesAlert.title'),
    formatMessage('unsavedChangesAlert.message'),
  );
  if (leaves) onPress();
}
