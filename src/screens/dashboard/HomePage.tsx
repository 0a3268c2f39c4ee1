import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { AdminPermissions } from '#/components/AdminPermissions';
import { Button } from '#/components/Button';
import { FrontLayer } from '#/components/FrontLayer';
import { Switch } from '#/components/Switch';
import { TextField } from '#/components/TextField';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { AlarmProfiles, AlarmStateValue } from '#/core/enums';
import { type TextKey, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { getFeatures } from '#/core/utils/devices';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { type ErrorSource, useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deviceCatalog } from '#/Devices/catalog';
import {
  armAlarm,
  disarmAlarm,
  fetchHome,
  isArmed,
  makeDeviceAction,
  selectAlarmState,
  selectDevice,
  selectDeviceIds,
  selectHome,
  selectRootId,
} from '#/homes';
import { alarmErrors, deviceErrors, homeErrors } from '#/homes/errorSources';
import { useLocalizedDeviceName } from '#/homes/hooks';
import { wsConnect } from '#/homes/socket';
import { clearError as clearDoorLockError } from '#/screens/deviceDetails/doorLock';

const errorSources: ErrorSource[] = [
  // The back layer's fetch may fail before this screen has loaded.
  { ...homeErrors, includeStored: true },
  alarmErrors,
  deviceErrors,
  // Gateway timeouts are reported there.
  { select: ({ doorLock }) => doorLock.error, clear: clearDoorLockError },
];

const texts = 'screens.dashboard.widgets.alarm';
const stateTexts: Partial<Record<AlarmStateValue, TextKey>> = {
  [AlarmStateValue.DISARMED]: `${texts}.disarmedStateLabel`,
  [AlarmStateValue.ARMED]: `${texts}.armedAwayLabel`,
  [AlarmStateValue.ARMED_AWAY]: `${texts}.armedAwayLabel`,
  [AlarmStateValue.ARMED_NIGHT]: `${texts}.armedNightLabel`,
  [AlarmStateValue.ARMED_STAY]: `${texts}.partlyArmedLabel`,
  [AlarmStateValue.ARM_PENDING]: `${texts}.pending`,
  [AlarmStateValue.ARM_NIGHT_PENDING]: `${texts}.pending`,
  [AlarmStateValue.ARM_STAY_PENDING]: `${texts}.pending`,
  [AlarmStateValue.BREACHED]: `${texts}.breachedStateLabel`,
  [AlarmStateValue.SABOTAGE_ARMED]: `${texts}.sabotageLabel`,
  [AlarmStateValue.SABOTAGE_DISARMED]: `${texts}.sabotageLabel`,
  [AlarmStateValue.MAINTENANCE]: `${texts}.maintenanceLabel`,
};

function Alarm({ locationId }: { locationId: string }) {
  const t = useTexts();
  const state = useAppSelector(selectAlarmState);
  const pending = useAppSelector(({ homes }) => homes.pending);
  const command = useRequest();
  const [pin, setPin] = useState('');
  const armed = isArmed(state);
  const send = () =>
    command.send(
      armed ? disarmAlarm({ locationId, pin }) : armAlarm({ locationId, pin, alarmProfile: AlarmProfiles.ARMED_AWAY }),
      { onAccepted: () => setPin('') },
    );
  return (
    <View style={styles.section}>
      <Typography testID="AlarmState" aria-live="polite" style={styles.state}>
        {t(stateTexts[state] ?? `${texts}.unknownStateLabel`)}
      </Typography>
      <TextField
        testID="AlarmPinInput"
        label={t(`${texts}.yourPin`)}
        value={pin}
        onChangeText={setPin}
        inputMode="numeric"
        autoComplete="off"
        secureTextEntry
      />
      <Button mode="contained" loading={command.busy || pending} disabled={command.busy || pending} onPress={send}>
        {t(`${texts}.${armed ? 'disarm' : 'arm'}ButtonLabel`)}
      </Button>
    </View>
  );
}

/** Re-renders only when its own device changes. */
function Device({ id }: { id: string }) {
  const t = useTexts();
  const device = useAppSelector((root) => selectDevice(root, id));
  const nameOf = useLocalizedDeviceName();
  const command = useRequest();
  if (!device) return null;
  const { sceneStateAccessors, sceneActions } = deviceCatalog[device.modelId] ?? {};
  const onOff = sceneActions?.onoff;
  const [on] = getFeatures(device, [sceneStateAccessors?.onoff ?? '']);
  const name = nameOf(device.name, device.modelId, device.manualName) ?? device.name ?? '';
  return (
    <View role="listitem" style={styles.device}>
      <Typography verbatim numberOfLines={1} style={styles.name}>
        {name}
      </Typography>
      {device.online === false && <Typography style={styles.offline}>{t('offline')}</Typography>}
      {onOff && (
        <Switch
          aria-label={name}
          disabled={device.online === false}
          loading={command.busy}
          value={on === true}
          onValueChange={(value) => command.send(makeDeviceAction(id, { ...onOff, params: { value } }))}
        />
      )}
    </View>
  );
}

function Home({ locationId }: { locationId: string }) {
  const devices = useAppSelector(selectDeviceIds);
  return (
    <>
      <Alarm key={locationId} locationId={locationId} />
      <View role="list">
        {devices.map((id) => (
          <Device key={id} id={id} />
        ))}
      </View>
    </>
  );
}

/** The location dashboard in its plainest form: the selected home's alarm and devices, live. */
export function HomePage() {
  const t = useTexts();
  const dispatch = useDispatch();
  const selected = useAppSelector(selectRootId);
  const loaded = useAppSelector((root) => selectHome(root) !== undefined);
  const loading = useAppSelector((root) => root.homes.loading);
  const snackbar = useSnackbar(errorSources);
  const { getState } = useStore<RootState>();
  useEffect(() => {
    // Refresh the persisted home. Any other home is fetched when it is selected.
    const restored = selectRootId(getState());
    if (restored) dispatch(fetchHome(restored));
  }, [dispatch, getState]);
  useAppStateChange((status) => {
    if (status !== 'active' || !selected) return;
    dispatch(fetchHome(selected));
    wsConnect(selected);
  });

  return (
    <FrontLayer {...snackbar}>
      <FrontLayer.Body>
        <View style={styles.page}>
          <AdminPermissions>
            <Button testID="QuickActionsButton" icon="plus" onPress={() => NavigationService.navigate('QuickActions')}>
              {t('quickActions.screenTitle')}
            </Button>
          </AdminPermissions>
          {selected && loaded ? (
            <Home locationId={selected} />
          ) : (
            loading && <ActivityIndicator aria-label={t('loading')} />
          )}
        </View>
      </FrontLayer.Body>
    </FrontLayer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: Metrics.smallMargin, gap: Metrics.baseMargin },
  section: { gap: Metrics.smallMargin },
  state: { fontSize: 24, fontWeight: 'bold', textAlign: 'center' },
  device: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  name: { flex: 1, fontSize: 16 },
  offline: { color: Colors.secondaryText, fontSize: 14 },
});
