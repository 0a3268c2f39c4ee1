import { useFormik } from 'formik';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DialogButtons } from '#/components/DialogButtons';
import { TextField } from '#/components/FormFields';
import { KeyboardInputDialog } from '#/components/KeyboardInputDialog';
import type { TextFieldProps } from '#/components/TextField';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { object, type StringSchema, string } from '#/core/utils/validation';
import { Item, type MenuItemProps } from './Item';

export type TextInputItemProps = Omit<MenuItemProps, 'onPress' | 'withArrow'> & {
  /** Shown in the row while `value` is empty. */
  placeholder?: string;
  name?: string;
  onChangeFieldValue?: (name: string, text: string) => void;
  onChange?: (text: string) => void;
  onDismiss?: () => void;
  /** Forces the dialog open. */
  open?: boolean;
  /** Skips validation, so that empty text is accepted. */
  nullable?: boolean;
  fieldValidationSchema?: StringSchema<string | undefined>;
  textFieldProps?: Partial<TextFieldProps>;
};

const required = string().required('validations.required');

/** Row that edits a text in a dialog. */
export function TextInputItem({
  value,
  placeholder,
  name,
  onChangeFieldValue,
  onChange,
  onDismiss,
  open = false,
  nullable = false,
  fieldValidationSchema = required,
  textFieldProps,
  ...row
}: TextInputItemProps) {
  const t = useTexts();
  const { getValidationMessage } = useFormats();
  const [opened, setOpened] = useState(false);
  const form = useFormik({
    initialValues: { inputValue: value ?? '' },
    validationSchema: object({ inputValue: nullable ? string() : fieldValidationSchema }),
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: ({ inputValue }) => {
      setOpened(false);
      onChange?.(inputValue);
      if (name) onChangeFieldValue?.(name, inputValue);
    },
  });
  const reset = () => form.resetForm({ values: { inputValue: value ?? '' } });

  const wasOpen = useRef(open);
  const begin = useEffectEvent(reset);
  useEffect(() => {
    if (open && !wasOpen.current) begin();
    wasOpen.current = open;
  }, [open]);

  const cancel = () => {
    setOpened(false);
    onDismiss?.();
  };
  return (
    <>
      <Item
        {...row}
        value={value || placeholder}
        withArrow
        onPress={() => {
          reset();
          setOpened(true);
        }}
      />
      <KeyboardInputDialog
        visible={open || opened}
        dismissable={false}
        onDismiss={cancel}
        label={row.label}
        actions={
          <DialogButtons onCancel={cancel} onPress={form.submitForm}>
            {t('submit')}
          </DialogButtons>
        }
      >
        <TextField
          autoFocus
          returnKeyType="done"
          label={row.label}
          value={form.values.inputValue}
          error={getValidationMessage(form.errors.inputValue)}
          {...textFieldProps}
          name="inputValue"
          onChangeFieldValue={form.setFieldValue}
        />
      </KeyboardInputDialog>
    </>
  );
}
