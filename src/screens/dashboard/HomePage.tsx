import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { Button } from '#/components/Button';
import { RadioButton } from '#/components/RadioButton';
import { Switch } from '#/components/Switch';
import { TextField } from '#/components/TextField';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { AlarmProfiles, AlarmStateValue } from '#/core/enums';
import { type TextKey, useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { getFeatures } from '#/core/utils/devices';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { useSnackbarMessage } from '#/core/utils/hooks/useSnackbarMessage';
import { deviceCatalog } from '#/Devices/catalog';
import {
  armAlarm,
  clearAlarmError,
  clearDeviceState,
  clearError,
  disarmAlarm,
  fetchHome,
  fetchRootLocations,
  isArmed,
  makeDeviceAction,
  selectAlarmState,
  selectDevice,
  selectDeviceIds,
  selectHome,
  selectRootId,
  selectRootLocations,
  switchRootLocation,
} from '#/homes';
import { useLocalizedDeviceName } from '#/homes/hooks';
import { wsConnect } from '#/homes/socket';
import { clearError as clearDoorLockError } from '#/screens/deviceDetails/doorLock';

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

/** The user's homes, and the selected one live: its alarm and its devices. */
export function HomePage() {
  const t = useTexts();
  const dispatch = useDispatch();
  const locations = useAppSelector(selectRootLocations);
  const selected = useAppSelector(selectRootId);
  const unread = useAppSelector((root) => root.homes.loading && !selectHome(root));
  const { message, clearMessage } = useSnackbarMessage([
    { error: useAppSelector(({ homes }) => homes.error), action: clearError() },
    { error: useAppSelector(({ homes }) => homes.alarm.error), action: clearAlarmError() },
    { error: useAppSelector(({ homes }) => homes.device.error), action: clearDeviceState() },
    // A command that the gateway did not confirm is reported in this slice.
    { error: useAppSelector(({ doorLock }) => doorLock.error), action: clearDoorLockError() },
  ]);
  useEffect(() => {
    // Keep the error visible while there is no home to show.
    if (!message || !selected) return;
    const timer = setTimeout(clearMessage, 7000);
    return () => clearTimeout(timer);
  }, [message, selected, clearMessage]);
  const { getState } = useStore<RootState>();
  useEffect(() => {
    // Refresh the persisted home, which is shown meanwhile. Other homes load when selected.
    const restored = selectRootId(getState());
    if (restored) dispatch(fetchHome(restored));
    dispatch(fetchRootLocations());
  }, [dispatch, getState]);
  useAppStateChange((status) => {
    if (status !== 'active') return;
    if (selected) {
      dispatch(fetchHome(selected));
      wsConnect(selected);
    } else {
      clearMessage();
      dispatch(fetchRootLocations());
    }
  });
  return (
    <View style={styles.page}>
      {message && (
        <Typography role="alert" style={styles.failure}>
          {message}
        </Typography>
      )}
      <View role="radiogroup">
        {locations.map(({ locationId, name }) => (
          <RadioButton
            key={locationId}
            value={locationId}
            label={name}
            checked={locationId === selected}
            onCheck={(id) => dispatch(switchRootLocation(id))}
            style={styles.home}
          />
        ))}
      </View>
      {unread ? <ActivityIndicator aria-label={t('loading')} /> : selected && <Home locationId={selected} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Metrics.baseMargin },
  home: { minHeight: 44 },
  section: { gap: Metrics.smallMargin },
  state: { fontSize: 24, fontWeight: 'bold', textAlign: 'center' },
  device: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  name: { flex: 1, fontSize: 16 },
  offline: { color: Colors.secondaryText, fontSize: 14 },
  failure: { color: Colors.negative, fontSize: 14 },
});
