import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography } from '#/components/Typography';

/** A label that floats in the top right corner. */
export function FloatingIndicator({ color, children }: { color: string; children: string }) {
  const { top } = useSafeAreaInsets();
  return <Typography style={[styles.label, { color, top }]}>{children}</Typography>;
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    right: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
});
