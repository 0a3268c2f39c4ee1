import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { Metrics } from '#/components/theme/metrics';

export const KeychainIcon = ({ size = Metrics.icons.small, color = 'white' }: { size?: number; color?: string }) => (
  <MaterialCommunityIcons aria-hidden name="key-chain-variant" size={size} color={color} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { marginLeft: Metrics.smallMargin, marginRight: Metrics.baseMargin } });
