import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { Colors, Metrics } from '#/components/theme';
import { primaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { useDoorCommand } from '#/screens/keychain/useDoorCommand';
import type { CommonDoorProps, FrameProps } from '../pages/descriptors';
import { formatAddress } from './devices/DeviceWidget';
import { Caption } from './parts';
import { Widget, WidgetTitle } from './Widget';

function DoorButton({ lock, name, deviceId, accessPointId }: Omit<CommonDoorProps, 'address'> & { lock: boolean }) {
  const t = useTexts();
  const send = useDoorCommand(deviceId, { accessPointId, lock });
  return (
    <IconButton.Fontello
      icon={lock ? 'lock' : 'lock-open'}
      color={primaryMark}
      accessibilityLabel={`${t(lock ? 'lock' : 'unlock')}: ${name}`}
      hitSlop={0}
      onPress={send}
      style={styles.button}
    />
  );
}

/** A door of the building. It reports no state, so the tile shows none. */
export const AMSDevice = ({ name, address, deviceId, accessPointId, ...frame }: FrameProps & CommonDoorProps) => (
  <Widget {...frame} large containerStyle={styles.door} contentContainerStyle={styles.content}>
    <View style={styles.texts}>
      <WidgetTitle style={styles.name}>{name}</WidgetTitle>
      <Caption>{formatAddress(address)}</Caption>
    </View>
    <DoorButton lock={false} name={name} deviceId={deviceId} accessPointId={accessPointId} />
    <DoorButton lock name={name} deviceId={deviceId} accessPointId={accessPointId} />
  </Widget>
);

export const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  door: { height: 72 },
  content: { flexDirection: 'row', alignItems: 'center', paddingVertical: 0, paddingRight: Metrics.smallMargin },
  texts: { flex: 1 },
  name: { marginTop: 0 },
  button: { width: 44, height: 44, borderRadius: 22 },
  separator: { flex: 1, height: 5, borderRadius: 5, backgroundColor: Colors.divider },
});
