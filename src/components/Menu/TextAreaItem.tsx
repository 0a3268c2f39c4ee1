/*
 * Lays out a label with a longer text below it by turning the shared row into a column and
 * aligning its value to the left.
 */
import { StyleSheet } from 'react-native';
import { Metrics } from '#/components/theme/metrics';
import { ItemBase } from './ItemBase';
import { ITEM_HEIGHT, ITEM_PRIMARY_TEXT_LINE_HEIGHT, ItemLabel, ItemTextRightPrimary } from './styles';

/**
 * A null or empty `value` leaves just the label.
 */
export type TextAreaItemProps = { label?: string; value?: string | null };

/** Read-only row with a label above multi-line text. */
export const TextAreaItem = ({ label, value }: TextAreaItemProps) => (
  <ItemBase containerStyle={styles.row}>
    <ItemLabel>{label}</ItemLabel>
    {value ? <ItemTextRightPrimary style={styles.text}>{value}</ItemTextRightPrimary> : null}
  </ItemBase>
);

/**
 * The padding is (45 - 16) / 2 = 14.5 above and below, so with a one-line label it adds up to
 * `ITEM_HEIGHT`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'column',
    alignItems: 'flex-start',
    paddingVertical: (ITEM_HEIGHT - ITEM_PRIMARY_TEXT_LINE_HEIGHT) / 2,
  },
  text: { textAlign: 'left', lineHeight: 20, paddingTop: Metrics.smallMargin },
});
