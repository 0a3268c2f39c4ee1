import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Metrics } from '#/components/theme/metrics';
import { Item, type MenuItemProps } from './Item';
import { ItemTextRightPrimary } from './styles';

export type PickerRowProps = Omit<MenuItemProps, 'onPress' | 'withArrow' | 'children' | 'value'>;

type Props = PickerRowProps & {
  /** Label of the selected value. */
  text?: string;
  /** Intercepts the press; call `open` to show the picker. */
  onPress?: (open: () => void) => void;
  picker: (state: { open: boolean; close: () => void }) => ReactNode;
};

/** Base of the picker rows: shows the selected value and owns the picker's open state. */
export function PickerRow({ text, onPress, picker, ...item }: Props) {
  const [open, setOpen] = useState(false);
  const show = () => setOpen(true);
  return (
    <>
      <Item {...item} withArrow onPress={onPress ? () => onPress(show) : show}>
        <ItemTextRightPrimary
          disabled={item.disabled}
          numberOfLines={2}
          style={[styles.value, item.loading && styles.busy]}
        >
          {text}
        </ItemTextRightPrimary>
      </Item>
      {picker({ open, close: () => setOpen(false) })}
    </>
  );
}

const styles = StyleSheet.create({
  value: { flexShrink: 1, maxWidth: '60%', marginLeft: Metrics.smallMargin },
  busy: { opacity: 0.38 },
});
