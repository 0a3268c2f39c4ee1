import { formatMessage } from '#/core/i18n';
import { confirmAction, confirmYesNo } from '#/core/utils/dialogs';

// Each resolves with whether the user gives up what is not saved yet.
export const cancelAddingRules = () =>
  confirmYesNo(
    'screens.automation.addRuleStack.cancelAlertTitle',
    'screens.automation.addRuleStack.cancelAlertMessage',
  );
export const cancelAddingGroup = () =>
  confirmYesNo(
    'screens.automation.groupConfiguration.addGroup.cancelAlertTitle',
    'screens.automation.groupConfiguration.addGroup.cancelAlertMessage',
  );
export const cancelAddingScene = () =>
  confirmYesNo(
    'screens.automation.sceneConfiguration.addScene.cancelConfirmationTitle',
    'screens.automation.sceneConfiguration.addScene.cancelConfirmationMessage',
    { destructive: false },
  );

export const confirmDelete = (what: 'Rule' | 'Group' | 'Scene', name: string) =>
  confirmAction({
    title: formatMessage(`screens.automation.delete${what}AlertTitle`),
    message: formatMessage(`screens.automation.delete${what}AlertDescription`, { name }),
    confirmLabel: 'delete',
  });
