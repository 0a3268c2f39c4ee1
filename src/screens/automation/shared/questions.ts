import { formatMessage, type TextKey } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';

const confirmCancel = (title: TextKey, message: TextKey, destructive = true) =>
  confirmAction({
    title: formatMessage(title),
    message: formatMessage(message),
    confirmLabel: 'yes',
    cancelLabel: 'no',
    destructive,
  });

// Each resolves with whether the user gives up what is not saved yet.
export const cancelAddingRules = () =>
  confirmCancel(
    'screens.automation.addRuleStack.cancelAlertTitle',
    'screens.automation.addRuleStack.cancelAlertMessage',
  );
export const cancelAddingGroup = () =>
  confirmCancel(
    'screens.automation.groupConfiguration.addGroup.cancelAlertTitle',
    'screens.automation.groupConfiguration.addGroup.cancelAlertMessage',
  );
export const cancelAddingScene = () =>
  confirmCancel(
    'screens.automation.sceneConfiguration.addScene.cancelConfirmationTitle',
    'screens.automation.sceneConfiguration.addScene.cancelConfirmationMessage',
    false,
  );

export const confirmDelete = (what: 'Rule' | 'Group' | 'Scene', name: string) =>
  confirmAction({
    title: formatMessage(`screens.automation.delete${what}AlertTitle`),
    message: formatMessage(`screens.automation.delete${what}AlertDescription`, { name }),
    confirmLabel: 'delete',
  });
