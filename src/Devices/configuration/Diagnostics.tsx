/*
 * Shows two icon rows, one for signal and one for connection. A store selector looks up the device
 * and the device it is linked through, adds the radio link passed in by the caller, and lets
 * `diagnosticTexts` choose the words, so the rows receive finished strings.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { useTexts } from '#/core/i18n';
import { findDevice } from '#/core/store/rootState';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { entryById } from '#/core/utils/records';
import { diagnosticTexts, type RadioLink } from './diagnosticTexts';

type RowProps = { icon: ComponentProps<typeof FontelloIcon>['name']; label: string };

const DeviceDiagnosticRow = ({ icon, label }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <FontelloIcon name={icon} size={21} color={Colors.primaryIcon} />
    </View>
    <Typography verbatim numberOfLines={2} colorVariant="secondaryText" style={styles.label}>
      {label}
    </Typography>
  </View>
);

/** A device's signal strength and what it is connected to. A new device has no `id` and reads as offline. */
export function Diagnostics({ id = '', link }: { id?: string; link?: RadioLink }) {
  const t = useTexts();
  // The selector builds a new object on each run. Comparing its two strings shallowly keeps
  // unrelated store changes from rendering the rows again.
  const { signal, connection } = useShallowEqualSelector((root) => {
    const device = findDevice(root, id);
    // The selected home comes first, and the device's own home serves when none is selected. A
    // home that is not in the store gives no neighbours instead of an error.
    const neighbours = root.homes.locations[root.homes.selectedRootId ?? device?.rootLocationId ?? '']?.devices;
    return diagnosticTexts(t, device, entryById(neighbours, device?.networkLinkDeviceId ?? ''), link);
  });
  return (
    <View style={styles.rows}>
      <DeviceDiagnosticRow icon="io-network" label={signal} />
      <DeviceDiagnosticRow icon="io-connected-device" label={connection} />
    </View>
  );
}

/**
 * The radius of 21 is half of the 42 side, which makes the icon's border a circle.
 */
const styles = StyleSheet.create({
  rows: { gap: Metrics.halfLargeMargin, margin: Metrics.baseMargin },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  icon: {
    width: 42,
    height: 42,
    borderRadius: 21,
    borderWidth: 2,
    borderColor: Colors.border,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1, fontSize: 16, lineHeight: 21 },
});
