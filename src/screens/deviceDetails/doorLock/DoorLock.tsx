import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Divider } from '#/components/Divider';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { IconButton } from '#/components/IconButton';
import { Menu } from '#/components/Menu';
import { RefreshControl } from '#/components/RefreshControl';
import { BaseSpacer, LargeSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { getFeatures } from '#/core/utils/devices';
import { showLockModuleNotintegratedAlert } from '#/core/utils/dialogs';
import { usePasswordGate } from '#/core/utils/hooks/usePasswordGate';
import { useDevice } from '#/homes/hooks';
import { fetchHome } from '#/homes/locations';
import { useAdminPermissions } from '#/homes/permissions';
import { selectRootId } from '#/homes/selectors';
import { systemAlert } from '#/platform/alert';
import { DeviceDetails } from '../shared/DeviceDetails';
import { LockSwitch } from '../shared/LockSwitch';
import { texts } from './access/texts';
import { hasFeature, isBlockedLock } from './hooks';
import { LastEvents } from './LastEvents';
import { lockScreenErrors, requestLockAction } from './state';
import { useLastEvents } from './useLastEvents';

/** A lock that was opened from the keychain belongs to a home that is not loaded. */
function useHomeOfKeychainDoor(rootLocationId: string | undefined) {
  const dispatch = useDispatch();
  const inKeychain = useAppSelector((root) => !selectRootId(root));
  useEffect(() => {
    if (inKeychain && rootLocationId) dispatch(fetchHome(rootLocationId));
  }, [dispatch, inKeychain, rootLocationId]);
}

function ConnectionError({ deviceName, besideSwitch }: { deviceName?: string; besideSwitch: boolean }) {
  const t = useTexts();
  const title = t('devices.doorLock.connectionErrorTitle');
  return (
    <View style={besideSwitch ? styles.besideSwitch : styles.alone}>
      <IconButton.MaterialCommunity
        icon="alert-circle-outline"
        color={Colors.negative}
        accessibilityLabel={title}
        onPress={() => systemAlert({ title, message: t('devices.doorLock.connectionErrorMessage', { deviceName }) })}
      />
    </View>
  );
}

function SecureModeBadge() {
  const t = useTexts();
  return (
    <View style={styles.secure}>
      <Typography style={styles.secureText}>{t('screens.deviceDetails.doorLock.secureLock.leftSideText')}</Typography>
      <FontelloIcon name="secure-lock" size={28} color={Colors.primaryText} />
      <Typography style={styles.secureText}>{t('screens.deviceDetails.doorLock.secureLock.rightSideText')}</Typography>
    </View>
  );
}

export function DoorLock({ route }: ScreenProps<'DoorLock'>) {
  const t = useTexts();
  const { id } = route.params;
  const device = useDevice(id);
  const { modelId, rootLocationId, online = false } = device ?? {};
  const [state, secure] = getFeatures(device, ['lock.states.state.value', 'report.states.securesensor.value']);
  const locked = typeof state === 'boolean' ? state : undefined;
  const pending = useAppSelector(({ doorLock }) => doorLock.lockActionPending);
  const isAdmin = useAdminPermissions(device?.location?.userRole);
  const events = useLastEvents(id);
  const command = useRequest();
  const gate = usePasswordGate();
  useHomeOfKeychainDoor(rootLocationId);

  const setLocked = (lock: boolean) =>
    command.send(requestLockAction(id, lock), ({ reported }) => reported && events.reload());

  function manageAccess() {
    const open = () =>
      rootLocationId && NavigationService.navigate('DoorLockAccessManagementNavigator', { id, rootLocationId });
    if (isBlockedLock(modelId)) return showLockModuleNotintegratedAlert();
    if (!hasFeature(modelId, 'passwordProtect') || !EditionConfig.userListPasswordVerificationEnabled) return open();
    const prompt = 'devices.doorLock.passwordInput';
    gate.open({ title: t(`${prompt}.title`), description: t(`${prompt}.description`) }, open);
  }

  return (
    <DeviceDetails
      id={id}
      errors={[lockScreenErrors]}
      loading={gate.busy}
      // The offline card leaves the events no room to scroll on their own.
      scrollableContent={!online}
      refreshControl={events.shown ? <RefreshControl {...events.refreshControl} /> : undefined}
    >
      <View>
        {online && (
          <LockSwitch
            deviceName={device?.displayName}
            locked={locked}
            pending={pending}
            disabled={locked === undefined}
            onChange={setLocked}
          />
        )}
        {device && locked === undefined && <ConnectionError deviceName={device.displayName} besideSwitch={online} />}
      </View>
      {secure === true && <SecureModeBadge />}
      {modelId && hasFeature(modelId, 'accessManagement') && (
        <>
          {secure === true ? <LargeSpacer /> : <BaseSpacer />}
          <Divider />
          <Menu.Item
            withArrow
            label={t(`${texts}.screenTitle`)}
            disabled={!isAdmin || locked === undefined || !online}
            onPress={manageAccess}
          />
        </>
      )}
      {events.shown && <LastEvents id={id} refreshControl={events.refreshControl} scrolls={online} />}
    </DeviceDetails>
  );
}

const styles = StyleSheet.create({
  besideSwitch: { position: 'absolute', top: Metrics.largeMargin + Metrics.smallMargin, right: Metrics.baseMargin },
  alone: { alignSelf: 'center' },
  secure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Metrics.smallMargin },
  secureText: { fontSize: 18, lineHeight: 24, fontWeight: 'bold' },
});
