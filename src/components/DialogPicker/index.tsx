import { type ReactElement, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Dialog } from '#/components/Dialog';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { Wheel, type WheelHandle } from '#/components/Wheel';
import { runtime } from '#/platform/runtime';
import { SearchablePickerDialog } from './SearchablePickerDialog';

export type PickerValueType = string | number;
export type PickerItemType = {
  value: PickerValueType;
  /** Shown in the field when the item is selected. */
  label: string;
  /** Replaces `label` in the list. */
  listLabel?: string;
  /** At the left of the row, such as a flag. */
  leftImageComponent?: ReactElement;
  /** At the right, on one line. */
  metaText?: string;
};

/** The iOS wheel always stands on an item: this one, while nothing is selected. No real item has its value. */
export const blankItem: PickerItemType = { value: '\u0000', label: '' };

const ListItemLabel = ({ style, ...rest }: TypographyProps) => (
  <Typography verbatim {...rest} style={[styles.label, style]} />
);

const rowHeight = 48;
const keyOf = ({ value }: PickerItemType) => String(value);

type RowProps = { item: PickerItemType; onChoose: (value: PickerValueType) => void };
const Row = ({ item: { value, label, listLabel, leftImageComponent, metaText }, onChoose }: RowProps) => (
  <TouchableRipple accessibilityRole="button" onPress={() => onChoose(value)} style={styles.touchable}>
    <View style={styles.row}>
      {leftImageComponent}
      <ListItemLabel numberOfLines={1}>{listLabel ?? label}</ListItemLabel>
      {metaText !== undefined && (
        <Typography verbatim colorVariant="secondaryText" numberOfLines={1} style={styles.meta}>
          {metaText}
        </Typography>
      )}
    </View>
  </TouchableRipple>
);

type ListProps = Pick<RowProps, 'onChoose'> & { items: readonly PickerItemType[]; selectedValue?: PickerValueType };

/** Opens scrolled to the selected row. */
function PickerList({ items, selectedValue, onChoose }: ListProps) {
  const list = useRef<FlatList<PickerItemType>>(null);
  const index = items.findIndex(({ value }) => value === selectedValue);
  useEffect(() => {
    if (index > 0) list.current?.scrollToOffset({ offset: Metrics.smallMargin + index * rowHeight, animated: false });
  }, [index]);
  return (
    <FlatList
      ref={list}
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item }) => <Row item={item} onChoose={onChoose} />}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: Metrics.smallMargin + index * rowHeight })}
      style={styles.list}
      contentContainerStyle={styles.listContent}
    />
  );
}

export type DialogPickerProps = {
  open: boolean;
  items?: readonly PickerItemType[];
  selectedValue?: PickerValueType;
  /** iOS wheel only: call `onChange` on closing, not at every turn. */
  changeOnDismiss?: boolean;
  onChange?: (value: PickerValueType) => void;
  onDismiss?: () => void;
  searchable?: boolean;
  searchbarPlaceholder?: string;
  /** Visible on Android only. */
  title?: string;
  /** For screen readers; `title` by default. */
  label?: string;
};

/** Single-choice picker: a wheel on iOS, a list on Android, or a searchable list on both. */
export function DialogPicker({
  open,
  items = [],
  selectedValue,
  changeOnDismiss = false,
  onChange,
  onDismiss,
  searchable = false,
  searchbarPlaceholder,
  title,
  label = title,
}: DialogPickerProps) {
  const wheel = useRef<WheelHandle<PickerValueType>>(null);
  const [pending, setPending] = useState({ from: selectedValue, value: selectedValue });
  if (pending.from !== selectedValue) setPending({ from: selectedValue, value: selectedValue });
  const choose = (value: PickerValueType) => {
    onChange?.(value);
    onDismiss?.();
  };
  if (searchable) {
    return (
      <SearchablePickerDialog
        visible={open}
        onDismiss={onDismiss}
        items={items}
        renderItem={(item) => <Row item={item} onChoose={choose} />}
        keyExtractor={keyOf}
        searchbarPlaceholder={searchbarPlaceholder}
      />
    );
  }
  if (runtime.os === 'android') {
    return (
      <Dialog bare visible={open} onDismiss={onDismiss} title={title} label={label}>
        <PickerList items={items} selectedValue={selectedValue} onChoose={choose} />
      </Dialog>
    );
  }
  const dismiss = () => {
    // A wheel that still rolls has not called `onChange` yet.
    const shown = wheel.current?.shown();
    if (shown !== undefined && (changeOnDismiss || shown !== selectedValue)) onChange?.(shown);
    onDismiss?.();
  };
  return (
    <Dialog bare visible={open} onDismiss={dismiss} label={label}>
      <Wheel
        ref={wheel}
        items={items.map(({ value, label, listLabel }) => ({ value, label: listLabel ?? label }))}
        value={changeOnDismiss ? pending.value : selectedValue}
        onChange={(value) => (changeOnDismiss ? setPending({ from: selectedValue, value }) : onChange?.(value))}
        label={label}
        style={styles.wheel}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, maxHeight: 0.6 * Metrics.screenHeight },
  listContent: { paddingVertical: Metrics.smallMargin },
  touchable: { height: rowHeight },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: Metrics.baseMargin },
  label: { flex: 1, fontSize: 16, lineHeight: 20, textAlign: 'center' },
  meta: { fontSize: 14, lineHeight: 18 },
  wheel: { margin: Metrics.baseMargin },
});
