import { WizardStep, type WizardStepProps } from '#/components/Wizard';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { confirm } from '#/core/utils/dialogs';

const texts = 'screens.devices.addDevicesStack';

const cancelAddingDevices = () =>
  confirm(formatMessage(`${texts}.cancelAlertTitle`), formatMessage(`${texts}.cancelAlertMessage`));
const openDevicesTab = () => NavigationService.navigate('Devices');

/** Frame of a step in the add-device stack. By default its icon asks whether to cancel, and opens the Devices tab. */
export function AddDeviceStep(props: Omit<WizardStepProps, 'title'>) {
  const t = useTexts();
  return <WizardStep title={t(`${texts}.headerTitle`)} ask={cancelAddingDevices} onClose={openDevicesTab} {...props} />;
}
