/*
 * Connects the shared device form to the step that adds a device. The route supplies the model and
 * serial number, the catalog suggests a name, and a successful save leads on to the setup
 * instruction for the created device.
 */
import { FullScreen } from '#/components/FullScreen';
import { WizardButtons } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { getDeviceName } from '#/core/utils/formatters/devices';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { homeErrors } from '#/homes/errorSources';
import { keyboard } from '#/platform/keyboard';
import { AddDeviceStep } from '../adding/AddDeviceStep';
import { deviceCatalog } from '../catalog';
import { addDevice, deviceRecordErrors } from '../state/device';
import { DeviceFields } from './DeviceFields';
import { Diagnostics } from './Diagnostics';
import { useDeviceForm } from './useDeviceForm';

/** Names and places a device whose serial number is known, and creates it. */
export function NewDeviceConfiguration({ route }: ScreenProps<'NewDeviceConfiguration'>) {
  const t = useTexts();
  const { modelId, serialNumber } = route.params;
  const snackbar = useSnackbar([homeErrors, deviceRecordErrors]);
  const deviceForm = useDeviceForm({
    isNew: true,
    name: deviceCatalog[modelId ?? '']?.getDisplayName(t) ?? '',
    modelId,
    // `name` is missing from `fields` when the user kept the suggested one, so a device can be
    // added without a name of its own. The serial number is not a form value and is joined in
    // here.
    save: (fields) => addDevice({ ...fields, serialNumber }),
    onSaved: (added) =>
      NavigationService.navigate('DeviceSetupInstruction', {
        deviceId: added.id,
        deviceName: getDeviceName(added.name, added.modelId, added.manualName) ?? t('devices.unknown.displayName'),
      }),
  });
  const { form } = deviceForm;

  // The submit may create a new floor or room before it adds the device. If that fails, the save
  // stops and `addDevice` is not called.
  function next() {
    keyboard.dismiss();
    form.submit();
  }
  return (
    // Leaving during the request would create a device that the user believes cancelled.
    <AddDeviceStep {...snackbar} blocked={form.busy}>
      <FullScreen.Body noPadding>
        <DeviceFields {...deviceForm} />
        <Diagnostics />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} onPress={next} />
      </FullScreen.Footer>
    </AddDeviceStep>
  );
}
