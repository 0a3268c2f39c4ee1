import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { Divider } from '#/components/Divider';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { TextField } from '#/components/TextField';
import { Colors, Metrics } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { AubrelRuleType } from '#/core/enums';
import { formatMessage, useTexts } from '#/core/i18n';
import type { Routes } from '#/core/navigation';
import { currentState } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { homeErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import type { DeviceRecord } from '#/homes/records';
import { systemAlert } from '#/platform/alert';
import { deviceCatalog } from '../catalog';
import { deviceRecordErrors, updateDevice } from '../state/device';
import { confirmRemoval, useRemoveDevice } from '../useRemoveDevice';
import { DeviceFields } from './DeviceFields';
import { Diagnostics } from './Diagnostics';
import { useDeviceForm } from './useDeviceForm';

const texts = 'screens.devices.deviceConfiguration';

const homeOf = (device?: DeviceRecord) => {
  const homes = currentState()?.homes;
  return homes?.locations[homes.selectedRootId ?? device?.rootLocationId ?? ''];
};
/** A room-occupancy rule keeps its sensors in two lists, the others in one. */
const isInAubrelRule = (device?: DeviceRecord) =>
  homeOf(device)?.aubrelRules.some((rule) => {
    const lists =
      rule.type === AubrelRuleType.RoomOccupancy ? [rule.insideDevices, rule.outsideDevices] : [rule.devices];
    return lists.some((ids) => ids?.includes(device?.id ?? ''));
  }) ?? false;
const isAssignedToAms = (device?: DeviceRecord) => EditionConfig.amsServiceEnabled && Boolean(device?.amsService);

const showAmsAlert = (alert: 'deviceAssignedToAmsEditAlert' | 'deviceAssignedToAmsDeleteAlert') =>
  systemAlert({
    title: formatMessage(`${texts}.${alert}.title`),
    message: formatMessage(`${texts}.${alert}.message`),
    buttons: [{ text: formatMessage('ok') }],
  });

const confirmAubrelMove = () =>
  confirmAction({
    title: formatMessage(`${texts}.deviceInAubrelRuleAlert.title`),
    message: formatMessage(`${texts}.deviceInAubrelRuleAlert.message`),
    cancelLabel: 'no',
    confirmLabel: 'confirm',
    destructive: false,
  });

type Props = { route: { params?: Routes['DeviceConfiguration'] }; noHeader?: boolean };

/** Renames, moves and removes a device. Sends nothing once the device is gone. */
export function DeviceConfiguration({ route: { params }, noHeader = false }: Props) {
  const t = useTexts();
  const id = params?.id ?? '';
  const device = useDevice(id);
  const modelId = device?.modelId ?? params?.modelId;
  const removal = useRemoveDevice();
  const snackbar = useSnackbar([homeErrors, deviceRecordErrors]);
  const deviceForm = useDeviceForm({
    isNew: false,
    name: device?.displayName ?? deviceCatalog[modelId ?? '']?.getDisplayName(t) ?? '',
    modelId,
    device,
    confirmMove: async () => !isInAubrelRule(device) || confirmAubrelMove(),
    save(fields) {
      if (isAssignedToAms(device)) showAmsAlert('deviceAssignedToAmsEditAlert');
      return updateDevice(id, { ...fields, forceUpdate: isInAubrelRule(device) });
    },
  });

  async function removeDevice() {
    if (isAssignedToAms(device)) return showAmsAlert('deviceAssignedToAmsDeleteAlert');
    const group = homeOf(device)?.automation.groups.find(({ devices }) => devices.length === 1 && devices[0] === id);
    if (await confirmRemoval(group && { deviceName: device?.displayName, groupName: group.name })) removal.remove(id);
  }

  return (
    <FullScreen {...snackbar}>
      {!noHeader && <FullScreen.Header title={t('screens.deviceDetails.deviceSettingsScreenTitle')} />}
      <FullScreen.Body noPadding>
        {device?.serialNumber ? (
          <TextFieldContainer first style={styles.serial}>
            <TextField label={t(`${texts}.serialNumber`)} value={device.serialNumber} editable={false} />
          </TextFieldContainer>
        ) : null}
        <DeviceFields {...deviceForm} tree={device && deviceForm.tree} />
        <Divider />
        <Button
          mode="outlined"
          backgroundColor={Colors.negative}
          loading={removal.busy}
          disabled={!device || removal.busy}
          onPress={removeDevice}
          style={styles.remove}
        >
          {t(`${texts}.removeDevice`)}
        </Button>
        <Diagnostics id={id} link={params} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={deviceForm.form} disabled={!device || removal.busy} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

/** The form as the "General" tab of a model's settings. */
export const GeneralSettings = ({ route }: Pick<Props, 'route'>) => <DeviceConfiguration route={route} noHeader />;

const styles = StyleSheet.create({
  // The name field below has the larger margin of a first field.
  serial: { marginBottom: Metrics.halfLargeMargin - Metrics.baseMargin },
  remove: { margin: Metrics.baseMargin, marginBottom: Metrics.smallMargin },
});
