import { formatMessage, type TextKey } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';
import { systemAlert } from '#/platform/alert';

/** Asks with a destructive "yes" and a "no". `note` follows the message. */
export const confirmRemoval = (title: TextKey, message: TextKey, note?: TextKey | false) =>
  confirmAction({
    title: formatMessage(title),
    message: note ? `${formatMessage(message)} ${formatMessage(note)}` : formatMessage(message),
    confirmLabel: 'yes',
    cancelLabel: 'no',
  });

export const showNotice = (title: TextKey, message: TextKey) =>
  systemAlert({
    title: formatMessage(title),
    message: formatMessage(message),
    buttons: [{ text: formatMessage('ok') }],
  });

const offlineDialog = (name: 'gateway' | 'unspecifiedDoorLocks' | 'specificDoorLock') => () =>
  showNotice(`${name}OfflineDialog.title`, `${name}OfflineDialog.message`);
export const showGatewayOfflineDialog = offlineDialog('gateway');
export const showUnspecifiedDoorLocksOfflineDialog = offlineDialog('unspecifiedDoorLocks');
export const showSpecificDoorLockOfflineDialog = offlineDialog('specificDoorLock');
