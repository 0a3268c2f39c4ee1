import { blankItem, DialogPicker, type PickerItemType, type PickerValueType } from '#/components/DialogPicker';
import { runtime } from '#/platform/runtime';
import { PickerRow, type PickerRowProps } from './PickerRow';

export type PickerItemProps = PickerRowProps & {
  data: readonly PickerItemType[];
  value?: PickerValueType | null;
  /** Same as `value`. */
  selectedValue?: PickerValueType | null;
  name?: string;
  onChangeFieldValue?: (name: string, value: PickerValueType) => void;
  onChange?: (value: PickerValueType) => void;
  /** On iOS, report the value when the wheel closes instead of on every change. */
  changeOnDismiss?: boolean;
  searchable?: boolean;
};

/** Row that picks one item from a list. */
export function PickerItem({
  data,
  value: boundValue,
  selectedValue = boundValue,
  name,
  onChangeFieldValue,
  onChange,
  changeOnDismiss,
  searchable,
  ...row
}: PickerItemProps) {
  const selected = data.find(({ value }) => value === selectedValue);
  // Such a wheel reports on closing, so that the user can turn back to the blank item.
  const blankWheel = runtime.os === 'ios' && !searchable && !selected;
  return (
    <PickerRow
      {...row}
      text={selected?.label}
      picker={({ open, close }) => (
        <DialogPicker
          open={open}
          items={blankWheel ? [blankItem, ...data] : data}
          selectedValue={selected?.value}
          changeOnDismiss={changeOnDismiss || blankWheel}
          searchable={searchable}
          title={row.label}
          onChange={(value) => {
            if (value === blankItem.value) return;
            if (name) onChangeFieldValue?.(name, value);
            onChange?.(value);
          }}
          onDismiss={close}
        />
      )}
    />
  );
}
