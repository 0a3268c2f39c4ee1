import { DialogPicker, type PickerItemType, type PickerValueType } from '#/components/DialogPicker';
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
export const PickerItem = ({
  data,
  value: boundValue,
  selectedValue = boundValue,
  name,
  onChangeFieldValue,
  onChange,
  changeOnDismiss,
  searchable,
  ...row
}: PickerItemProps) => (
  <PickerRow
    {...row}
    text={data.find(({ value }) => value === selectedValue)?.label}
    picker={({ open, close }) => (
      <DialogPicker
        open={open}
        items={data}
        selectedValue={selectedValue ?? undefined}
        changeOnDismiss={changeOnDismiss}
        searchable={searchable}
        title={row.label}
        onChange={(value) => {
          if (name) onChangeFieldValue?.(name, value);
          onChange?.(value);
        }}
        onDismiss={close}
      />
    )}
  />
);
