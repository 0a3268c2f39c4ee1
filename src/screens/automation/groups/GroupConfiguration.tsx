import { StyleSheet } from 'react-native';
import { TextField } from '#/components/FormFields';
import { FormikCheckbox } from '#/components/FormikCheckbox';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { AssistiveText } from '#/components/Menu/styles';
import { SaveButton } from '#/components/SaveButton';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useForm } from '#/core/forms/useForm';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useBackGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object } from '#/core/utils/validation';
import { createGroup, fetchGroup, fetchGroupDevices, updateGroup } from '#/homes/automation';
import { automationErrors } from '#/homes/errorSources';
import { useLocalizedDeviceName } from '#/homes/hooks';
import type { DeviceRecord } from '#/homes/records';
import { selectGroup, selectRootId } from '#/homes/selectors';
import { DeviceSections, useGroupedDevices } from '../shared/DeviceSections';
import { cancelAddingGroup } from '../shared/questions';
import { selectAutomationLoading, selectGroupCandidates } from '../shared/selectors';
import { useUntilGone } from '../shared/useUntilGone';
import { isInCatalog } from './members';

const texts = 'screens.automation.groupConfiguration';
const schema = object({ name: nameRule });

// One field per candidate, so that each untouched tick follows the store by itself.
type Values = { name: string; [tick: `member:${string}`]: boolean };
const tickOf = (deviceId: string) => `member:${deviceId}` as const;
const tickedIds = (candidates: readonly DeviceRecord[], values: Values) =>
  candidates.map(({ id }) => id).filter((id) => values[tickOf(id)]);

const confirmScopeChange = (name?: string) =>
  confirmAction({
    title: formatMessage(`${texts}.editGroup.changeScopeTitle`),
    message: formatMessage(`${texts}.editGroup.changeScopeMessage`, { name }),
    confirmLabel: 'confirm',
    destructive: false,
  });

export function GroupConfiguration({ route }: ScreenProps<'GroupConfiguration'>) {
  const t = useTexts();
  const nameOf = useLocalizedDeviceName();
  const id = route.params?.id;
  const locationId = useAppSelector(selectRootId);
  const loading = useAppSelector(selectAutomationLoading);
  const candidates = useAppSelector(selectGroupCandidates);
  const groupedDevices = useGroupedDevices(candidates.filter(isInCatalog));
  const group = useUntilGone(
    useAppSelector((root) => (id ? selectGroup(root, id) : undefined)),
    Boolean(id),
  );
  const load = useLoadOnFocus(locationId && [id !== undefined && fetchGroup(id), fetchGroupDevices(locationId)]);
  const snackbar = useSnackbar([automationErrors]);

  const stored: Values = {
    name: group?.name ?? '',
    ...Object.fromEntries(candidates.map((device) => [tickOf(device.id), Boolean(group?.devices.includes(device.id))])),
  };
  const form = useForm({
    values: stored,
    schema,
    save: async (values, changed) => {
      const body = { name: values.name, devices: tickedIds(candidates, values) };
      if (!id) return locationId !== null && createGroup({ ...body, locationId });
      const membersChanged = Object.keys(changed).some((field) => field !== 'name');
      if (!membersChanged) return updateGroup({ id, body: { name: values.name } });
      return (await confirmScopeChange(group?.name)) && updateGroup({ id, body });
    },
    onSaved: id ? undefined : NavigationService.pop,
  });
  useBackGuard(!id, { ask: cancelAddingGroup, blocked: !id && form.busy });
  const ticked = tickedIds(candidates, form.values).length;

  function renderDevice(device: DeviceRecord) {
    const name = nameOf(device.name, device.modelId, device.manualName);
    return (
      <List.Item
        primaryText={name}
        labelsControl
        numberOfLines={2}
        infoText={device.online ? undefined : t('offline')}
        infoTextColor={Colors.offline}
        leftImageComponent={
          <FormikCheckbox
            accessibilityLabel={name}
            disabled={!device.online}
            style={styles.checkbox}
            {...form.field(tickOf(device.id))}
          />
        }
      />
    );
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header
        title={t(`${texts}.${id ? 'editGroup' : 'addGroup'}.headerTitle`)}
        navigationIconName={id ? 'arrow-left' : 'close'}
      />
      <DeviceSections
        groupedDevices={groupedDevices}
        renderDevice={renderDevice}
        emptyText={load.done ? t(`${texts}.noComponentsAvailable`) : undefined}
        header={
          <>
            <TextFieldContainer first>
              <TextField autoTrim label={t(`${texts}.groupNameTextFieldLabel`)} {...form.field('name')} />
            </TextFieldContainer>
            {id ? <AssistiveText>{t(`${texts}.informationText`)}</AssistiveText> : null}
            {groupedDevices.length > 0 && <List selectedElements={ticked} style={styles.count} />}
          </>
        }
      />
      <FullScreen.Footer alwaysShowDivider>
        <SaveButton form={form} disabled={!load.done || load.busy || loading || ticked === 0} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  // The touch area extends into the row's margin.
  checkbox: { margin: -6 },
  count: { marginTop: Metrics.baseMargin, marginBottom: -Metrics.baseMargin },
});
