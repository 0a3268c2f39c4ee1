import { useState } from 'react';
import { DialogPicker, type PickerItemType } from '#/components/DialogPicker';
import { WheelPickerIOS } from '#/components/WheelPickerIOS';
import { runtime } from '#/platform/runtime';
import { PickerRow, type PickerRowProps } from './PickerRow';

export type ActionSheetPickerItemProps = PickerRowProps & {
  /** Their values are numbers. */
  data: readonly PickerItemType[];
  /** Where it starts; from then on the row keeps the choice itself. */
  value?: number;
  title?: string;
  /** The unit. */
  itemLabel?: string;
  /** Given no label where the value is none of the choices. */
  formatValue?: (label?: string) => string | undefined;
  activeLabel?: string;
  inactiveLabel?: string;
  onValueChange: (value: number) => void;
};

/** A number with its unit, of a short list. */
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
