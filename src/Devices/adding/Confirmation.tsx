import { StyleSheet } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { Metrics } from '#/components/theme';

type Props = { label: string; value: boolean; onChange: (value: boolean) => void };

/** A statement that must be ticked before going on; above a footer's buttons. */
export const Confirmation = ({ label, value, onChange }: Props) => (
  <Checkbox boxPosition="right" value={value} onPress={onChange} style={styles.box}>
    <Checkbox.Label style={styles.label}>{label}</Checkbox.Label>
  </Checkbox>
);

const styles = StyleSheet.create({
  box: { marginBottom: Metrics.largeMargin },
  label: { fontSize: 12, lineHeight: 24 },
});
