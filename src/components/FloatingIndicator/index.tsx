import { StyleSheet } from 'react-native';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

/** A label that floats in the top right corner. */
export const FloatingIndicator = ({ color, children }: { color: string; children: string }) => (
  <Typography style={[styles.label, { color }]}>{children}</Typography>
);

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    right: 0,
    top: Metrics.statusBarHeight,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
});
