import { StyleSheet, View } from 'react-native';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { ItemBase, type ItemBaseProps } from './ItemBase';
import { ITEM_HEIGHT_WITH_DESCRIPTION_HEIGHT, ItemLabel, ItemSecondaryText } from './styles';

export type CalendarItemProps = ItemBaseProps & { hour: number; minutes: number; label?: string };

/** Row for a scheduled event: a time of day above a label. */
export function CalendarItem({ hour, minutes, label, containerStyle, ...rest }: CalendarItemProps) {
  const { formatDate } = useFormats();
  return (
    <ItemBase withArrow {...rest} containerStyle={[styles.row, containerStyle]}>
      <View style={styles.texts}>
        {/* A date without a daylight saving change, so that every time is valid. */}
        <ItemSecondaryText style={styles.time}>
          {formatDate(new Date(2000, 0, 1, hour, minutes), 'LT')}
        </ItemSecondaryText>
        <ItemLabel>{label}</ItemLabel>
      </View>
    </ItemBase>
  );
}

const styles = StyleSheet.create({
  row: { height: ITEM_HEIGHT_WITH_DESCRIPTION_HEIGHT },
  texts: { flex: 1 },
  time: { marginBottom: 4 },
});
