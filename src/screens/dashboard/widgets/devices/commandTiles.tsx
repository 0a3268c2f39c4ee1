// The device tiles that send commands. Each is busy for as long as its own command runs.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { stateValue } from '#/core/utils/devices';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { systemAlert } from '#/platform/alert';
import { requestLockAction } from '#/screens/deviceDetails/doorLock/state';
import {
  outputButtonType,
  outputName,
  outputShownAsOn,
  outputValueToSend,
} from '#/screens/deviceDetails/shared/ioOutput';
import { LockSwitch, WidgetSwitch } from '../controls/switches';
import { WIDGET_ICON_SIZE } from '../metrics';
import { Middle, Status } from '../parts';
import { WidgetIcon } from '../Widget';
import { type DeviceTileProps, DeviceWidget } from './DeviceWidget';

export type Switched = {
  feature: string;
  /** Disables the switch until the device has reported whether it is on. */
  needsState?: boolean;
};

function useOnOff({ deviceId, dashboardType }: DeviceTileProps, feature: string) {
  return useDeviceCommand(deviceId, { feature, action: 'onoff', dashboardType });
}

export function SwitchTile({
  feature,
  needsState,
  children,
  ...tile
}: DeviceTileProps & Switched & { children?: ReactNode }) {
  const { stored, busy, send } = useOnOff(tile, feature);
  const value = typeof stored === 'boolean' ? stored : undefined;
  return (
    <DeviceWidget {...tile} loading={busy}>
      {children}
      <WidgetSwitch
        deviceName={tile.device?.displayName}
        value={value}
        disabled={needsState && value === undefined}
        onChange={send}
      />
    </DeviceWidget>
  );
}

const outputLabels = {
  onoff: ['ioModule.widget.on', 'ioModule.widget.off'],
  openclose: ['ioModule.widget.open', 'ioModule.widget.close'],
  lock: ['locked', 'unlocked'],
} as const;

export function OutputTile(tile: DeviceTileProps) {
  const t = useTexts();
  const { device, ioModuleOutput: output = '1' } = tile;
  const { stored, busy, send } = useOnOff(tile, `output${output}`);
  const settings = device?.settings?.iomodule;
  const buttonType = outputButtonType(settings, output);
  const labels = buttonType && outputLabels[buttonType];
  const name = outputName(settings, output, t);
  return (
    <DeviceWidget {...tile} name={name} loading={busy}>
      <WidgetSwitch
        deviceName={name}
        value={outputShownAsOn(settings, output, stored)}
        labels={labels && [t(labels[0]), t(labels[1])]}
        icons={buttonType === 'lock' ? ['lock', 'lock-open'] : undefined}
        onChange={(on) => send(outputValueToSend(settings, output, on))}
      />
    </DeviceWidget>
  );
}

export function LockTile(tile: DeviceTileProps) {
  const t = useTexts();
  const { device, deviceId, address } = tile;
  const command = useRequest();
  // The command also runs while the door code is being entered, which does not look busy.
  const moving = useAppSelector(({ doorLock }) => command.busy && doorLock.lockActionPending);
  const locked = stateValue(device, 'lock', 'state');
  const known = typeof locked === 'boolean';
  const status = known ? (locked ? 'locked' : 'unlocked') : 'screens.deviceDetails.switch.unknown';
  const errorMessage = t('devices.doorLock.connectionErrorMessage', { deviceName: device?.name ?? '' });
  return (
    <DeviceWidget {...tile} loading={moving}>
      <Middle style={styles.statusRow}>
        <View style={styles.status}>
          {!address && <Status testID={`DoorLockStatus-${deviceId}`}>{t(status)}</Status>}
        </View>
        {Boolean(stateValue(device, 'report', 'securesensor')) && (
          <WidgetIcon name="secure-lock" color={Colors.primaryText} />
        )}
        {!known && (
          <IconButton.MaterialCommunity
            icon="alert-circle-outline"
            size={WIDGET_ICON_SIZE}
            color={Colors.negative}
            accessibilityLabel={errorMessage}
            onPress={() => systemAlert({ title: t('devices.doorLock.connectionErrorTitle'), message: errorMessage })}
            style={styles.error}
          />
        )}
      </Middle>
      <LockSwitch
        deviceId={deviceId}
        deviceName={device?.displayName}
        locked={locked === true}
        disabled={!known}
        onChange={(lock) => command.send(requestLockAction(deviceId, lock))}
      />
    </DeviceWidget>
  );
}

const styles = StyleSheet.create({
  statusRow: { flexDirection: 'row', alignItems: 'center' },
  status: { flex: 1 },
  error: { marginRight: -WIDGET_ICON_SIZE / 4 },
});
