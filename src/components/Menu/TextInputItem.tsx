import { useEffect, useEffectEvent } from 'react';
import { FormDialog, useDialogForm } from '#/components/FormDialog';
import { TextField } from '#/components/FormFields';
import type { TextFieldProps } from '#/components/TextField';
import type { SaveRequests } from '#/core/forms/useForm';
import { object, requiredRule, type StringSchema, string } from '#/core/utils/validation';
import { Item, type MenuItemProps } from './Item';

export type TextInputItemProps = Omit<MenuItemProps, 'onPress' | 'withArrow'> & {
  /** Shown in the row while `value` is empty. */
  placeholder?: string;
  name?: string;
  onChangeFieldValue?: (name: string, text: string) => void;
  onChange?: (text: string) => void;
  /** Builds a request. The dialog stays open until it has succeeded, and only then reports the text. */
  save?: (text: string) => SaveRequests;
  onDismiss?: () => void;
  /** Forces the dialog open. */
  open?: boolean;
  /** Skips validation, so that empty text is accepted. */
  nullable?: boolean;
  fieldValidationSchema?: StringSchema<string | undefined>;
  textFieldProps?: Partial<TextFieldProps>;
};

/** Row that edits a text in a dialog. */
export function TextInputItem({
  value,
  placeholder,
  name,
  onChangeFieldValue,
  onChange,
  save,
  onDismiss,
  open = false,
  nullable = false,
  fieldValidationSchema = requiredRule,
  textFieldProps,
  ...row
}: TextInputItemProps) {
  function report({ text }: { text: string }) {
    onChange?.(text);
    if (name) onChangeFieldValue?.(name, text);
  }
  const form = useDialogForm({
    values: { text: value ?? '' },
    schema: object({ text: nullable ? string() : fieldValidationSchema }),
    save: save && (({ text }) => save(text)),
    onSaved: (_, values) => report(values),
    onSubmit: report,
  });
  const followOpen = useEffectEvent(() => (open ? form.open() : form.close()));
  useEffect(() => followOpen(), [open]);

  return (
    <>
      <Item {...row} value={value || placeholder} withArrow onPress={form.open} />
      <FormDialog form={{ ...form, visible: open || form.visible }} label={row.label} onDismiss={onDismiss}>
        <TextField autoFocus returnKeyType="done" label={row.label} {...form.field('text')} {...textFieldProps} />
      </FormDialog>
    </>
  );
}
