import { useState } from 'react';
import { DialogPicker, type PickerItemType } from '#/components/DialogPicker';
import { WheelPickerIOS } from '#/components/WheelPickerIOS';
import { runtime } from '#/platform/runtime';
import { PickerRow, type PickerRowProps } from './PickerRow';

export type ActionSheetPickerItemProps = PickerRowProps & {
  /** The items' values must be numbers. */
  data: readonly PickerItemType[];
  /** Only the initial value, unless the row is bound through `onChangeFieldValue`. */
  value?: number;
  title?: string;
  /** Unit appended to each item's label. */
  itemLabel?: string;
  /** `label` is undefined when the value matches no item. */
  formatValue?: (label?: string) => string | undefined;
  activeLabel?: string;
  inactiveLabel?: string;
  name?: string;
  onChangeFieldValue?: (name: string, value: number) => void;
  onValueChange?: (value: number) => void;
};

/** Row that picks a number with a unit from a short list. */
export function ActionSheetPickerItem({
  data,
  value,
  title,
  itemLabel = '',
  formatValue,
  activeLabel,
  inactiveLabel,
  name = '',
  onChangeFieldValue,
  onValueChange,
  ...row
}: ActionSheetPickerItemProps) {
  const [own, setOwn] = useState(value);
  const selected = onChangeFieldValue ? value : own;
  const choose = (next: number) => {
    setOwn(next);
    onChangeFieldValue?.(name, next);
    onValueChange?.(next);
  };
  const label = data.find((entry) => entry.value === selected)?.label;
  return (
    <PickerRow
      {...row}
      text={row.disabled ? inactiveLabel : formatValue?.(label) || activeLabel}
      picker={({ open, close }) =>
        runtime.os === 'ios' ? (
          <WheelPickerIOS
            visible={open}
            value={selected}
            data={data}
            headerText={title}
            itemLabel={itemLabel}
            onValueChange={choose}
            onDismiss={close}
          />
        ) : (
          <DialogPicker
            open={open}
            title={title}
            items={data.map((entry) => ({ ...entry, label: `${entry.label} ${itemLabel}`.trim() }))}
            selectedValue={selected}
            onChange={(next) => choose(Number(next))}
            onDismiss={close}
          />
        )
      }
    />
  );
}
