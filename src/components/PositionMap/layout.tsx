// The parts of a screen on which a position is picked by moving the map under a fixed pin.
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { styledView } from '#/components/FormLayout';
import { IconButton } from '#/components/IconButton';
import type { StyledFABProps } from '#/components/StyledFAB';
import { Colors } from '#/components/theme/colors';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import type { Region } from '#/platform/PositionMap';
import type { Position } from '#/platform/position';

/** The latitude span of a map's first view, in degrees. */
const LATITUDE_DELTA = 0.005;

/** A first view in which one point spans as many degrees across as down. */
export const regionAround = ({ latitude, longitude }: Position, height: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: LATITUDE_DELTA,
  longitudeDelta: (LATITUDE_DELTA * Metrics.screenWidth) / height,
});

/** Holds the map, with the pin and the buttons over it. */
export const Container = styledView({ flex: 1, overflow: 'hidden', backgroundColor: '#fff' });

/** Marks the centre of its `Container`. */
export function CenterPin({ hybrid = false }: { hybrid?: boolean }) {
  const color = hybrid ? '#fff' : primaryMark;
  return (
    <View aria-hidden pointerEvents="none" style={styles.overlay}>
      <MaterialCommunityIcons name="map-marker" size={48} color={color} style={styles.pin} />
      <View style={[styles.dot, { backgroundColor: color }]} />
    </View>
  );
}

/** Stacks `FabButton`s at the bottom left, or at the top right. */
export function FABContainer({ topRight = false, style, ...rest }: ViewProps & { topRight?: boolean }) {
  const bottom = useSafeAreaInsets().bottom + Metrics.baseMargin;
  const corner = topRight ? styles.topRight : { bottom, left: Metrics.baseMargin };
  return <View pointerEvents="box-none" {...rest} style={[styles.buttons, corner, style]} />;
}

type FabButtonProps = Pick<StyledFABProps, 'accessibilityLabel' | 'onPress' | 'disabled' | 'testID'> &
  Required<Pick<StyledFABProps, 'icon'>>;

export const FabButton = (props: FabButtonProps) => (
  <View style={styles.fab}>
    <IconButton.MaterialCommunity size={22} color={Colors.primaryIcon} {...props} />
  </View>
);

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  pin: { position: 'absolute', bottom: '50%', marginBottom: 5 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  buttons: { position: 'absolute', gap: Metrics.halfLargeMargin },
  topRight: { top: Metrics.baseMargin, right: Metrics.baseMargin },
  fab: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#fff',
    boxShadow: '0 3px 8px rgba(0,0,0,0.28)',
  },
});
