import { useEffect, useRef, useState } from 'react';
import { DialogPicker, type PickerItemType, type PickerValueType } from '#/components/DialogPicker';
import { textFieldErrorAnimation, textFieldFocusAnimation } from '#/components/FieldFrame/animations';
import { useAnimatedValue } from '#/components/motion';
import { SelectFrame, type SelectLook } from './SelectFrame';

export type SelectFieldProps = SelectLook & {
  items?: readonly PickerItemType[];
  initialValue?: PickerValueType;
  /** What to choose; with it the field starts without a choice. */
  placeholder?: string;
  floatingLabelFixed?: boolean;
  onValueChange?: (value: PickerValueType) => void;
};

const nothing: readonly PickerItemType[] = [{ value: 0, label: '' }];

/** One of a list. It keeps the choice itself, and begins with the first entry, which it does not report. */
export function SelectField({
  items = [],
  initialValue,
  placeholder,
  floatingLabelFixed = false,
  onValueChange,
  ...look
}: SelectFieldProps) {
  const entries = items.length ? items : nothing;
  const textOf = (value?: PickerValueType) => entries.find((item) => item.value === value)?.label ?? '';
  const [open, setOpen] = useState(false);
  const [choice, setChoice] = useState(initialValue || placeholder ? initialValue : items[0]?.value);
  // The label makes room wherever there is something to read.
  const raisedAt = (value?: PickerValueType) => (value || placeholder || textOf(value) ? 1 : 0);
  const raised = useAnimatedValue(raisedAt(choice));
  const shake = useAnimatedValue(0);

  const before = useRef({ initialValue, error: look.error });
  useEffect(() => {
    const was = before.current;
    before.current = { initialValue, error: look.error };
    if (!was.error && look.error) textFieldErrorAnimation(shake);
    if (!initialValue || initialValue === was.initialValue) return;
    setChoice(initialValue);
    raised.setValue(1);
  });

  return (
    <SelectFrame
      {...look}
      raised={floatingLabelFixed ? 1 : raised}
      shake={shake}
      text={choice || !placeholder ? textOf(choice) : ''}
      prompt={placeholder}
      open={open}
      onPress={() => setOpen(true)}
    >
      <DialogPicker
        open={open}
        items={entries}
        selectedValue={choice}
        onChange={(value) => {
          setChoice(value);
          textFieldFocusAnimation(raised, { toValue: raisedAt(value) }, () => onValueChange?.(value));
        }}
        onDismiss={() => setOpen(false)}
      />
    </SelectFrame>
  );
}
