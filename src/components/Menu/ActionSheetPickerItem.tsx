import { useState } from 'react';
import { DialogPicker, type PickerItemType } from '#/components/DialogPicker';
import { WheelPickerIOS } from '#/components/WheelPickerIOS';
import { runtime } from '#/platform/runtime';
import { PickerRow, type PickerRowProps } from './PickerRow';

export type ActionSheetPickerItemProps = PickerRowProps & {
  /** The items' values must be numbers. */
  data: readonly PickerItemType[];
  /** Initial value; the row is uncontrolled after mounting. */
  value?: number;
  title?: string;
  /** Unit appended to each item's label. */
  itemLabel?: string;
  /** `label` is undefined when the value matches no item. */
  formatValue?: (label?: string) => string | undefined;
  activeLabel?: string;
  inactiveLabel?: string;
  onValueChange: (value: number) => void;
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
  onValueChange,
  ...row
}: ActionSheetPickerItemProps) {
  const [selected, setSelected] = useState(value);
  const choose = (next: number) => {
    setSelected(next);
    onValueChange(next);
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
