import { useEffect, useRef, useState } from 'react';
import { DialogPicker, type PickerItemType, type PickerValueType } from '#/components/DialogPicker';
import { textFieldErrorAnimation, textFieldFocusAnimation } from '#/components/FieldFrame/animations';
import { useAnimatedValue } from '#/components/motion';
import { SelectFrame, type SelectLook } from './SelectFrame';

export type SelectFieldProps = SelectLook & {
  items?: readonly PickerItemType[];
  initialValue?: PickerValueType;
  /** With a placeholder the field starts without a selection. */
  placeholder?: string;
  floatingLabelFixed?: boolean;
  onValueChange?: (value: PickerValueType) => void;
};

const emptyItems: readonly PickerItemType[] = [{ value: 0, label: '' }];

/**
 * Uncontrolled select field. Without `initialValue` or `placeholder` it displays the first item but never reports it,
 * so do not bind it to a form: use `ControlledSelectField`.
 */
export function SelectField({
  items = [],
  initialValue,
  placeholder,
  floatingLabelFixed = false,
  onValueChange,
  ...look
}: SelectFieldProps) {
  const entries = items.length ? items : emptyItems;
  const textOf = (value?: PickerValueType) => entries.find((item) => item.value === value)?.label ?? '';
  const [open, setOpen] = useState(false);
  const [choice, setChoice] = useState(initialValue || placeholder ? initialValue : items[0]?.value);
  // The label floats whenever the field shows any text.
  const raisedAt = (value?: PickerValueType) => (value || placeholder || textOf(value) ? 1 : 0);
  const raised = useAnimatedValue(raisedAt(choice));
  const shake = useAnimatedValue(0);

  const previous = useRef({ initialValue, error: look.error });
  useEffect(() => {
    const was = previous.current;
    previous.current = { initialValue, error: look.error };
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
        label={look.label}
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
