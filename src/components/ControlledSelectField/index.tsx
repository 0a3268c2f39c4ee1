import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { blankItem, DialogPicker, type PickerItemType, type PickerValueType } from '#/components/DialogPicker';
import { textFieldErrorAnimation, textFieldFocusAnimation } from '#/components/FieldFrame/animations';
import { useAnimatedValue } from '#/components/motion';
import { SelectFrame, type SelectLook } from '#/components/SelectField/SelectFrame';
import { runtime } from '#/platform/runtime';

export type SelectFieldProps = SelectLook & {
  /** `undefined`, `null`, 0 and '' count as no selection. */
  value?: PickerValueType | null;
  items: readonly PickerItemType[];
  onChange?: (value?: PickerValueType) => void;
  /** False makes the field read-only. */
  editable?: boolean;
  searchable?: boolean;
  /** Close the dialog at the first pick, also with the iOS wheel. */
  dismissOnChange?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Controlled select field. */
export function SelectField({
  value,
  items,
  onChange,
  disabled = false,
  editable = true,
  searchable = false,
  dismissOnChange = false,
  ...look
}: SelectFieldProps) {
  const [open, setOpen] = useState(false);
  const [openedEmpty, setOpenedEmpty] = useState(false);
  const text = items.find((item) => item.value === value)?.label ?? '';
  const up = value || text ? 1 : 0;
  const raised = useAnimatedValue(up);
  const shake = useAnimatedValue(0);
  useEffect(() => textFieldFocusAnimation(raised, { toValue: up }), [raised, up]);
  useEffect(() => {
    if (look.error) textFieldErrorAnimation(shake);
  }, [shake, look.error]);

  const dismiss = () => {
    setOpenedEmpty(false);
    setOpen(false);
  };
  return (
    <SelectFrame
      {...look}
      disabled={disabled || items.length === 0}
      readOnly={!editable}
      raised={raised}
      shake={shake}
      text={text}
      open={open}
      onPress={() => {
        setOpenedEmpty(runtime.os === 'ios' && !value);
        setOpen(true);
      }}
    >
      <DialogPicker
        open={open}
        label={look.label}
        items={openedEmpty ? [blankItem, ...items] : items}
        selectedValue={value ?? undefined}
        searchable={searchable}
        onChange={(picked) => {
          if (dismissOnChange) dismiss();
          onChange?.(picked === blankItem.value ? undefined : picked);
        }}
        onDismiss={dismiss}
      />
    </SelectFrame>
  );
}
