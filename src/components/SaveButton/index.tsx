import { Button, type ButtonProps } from '#/components/Button';
import type { Submittable } from '#/core/forms/useForm';
import { formatMessage, type TextKey, useTexts } from '#/core/i18n';
import { showSnackbar } from '#/core/utils/snackbar';
import { keyboard } from '#/platform/keyboard';

export type SubmitButtonProps = ButtonProps & { form: Submittable };

/** Submits a form, changed or not: "Next", "Sign in". Busy and disabled while the form is submitting. */
export const SubmitButton = ({ form, disabled, loading, ...rest }: SubmitButtonProps) => (
  <Button
    mode="contained"
    onPress={form.submit}
    {...rest}
    loading={form.busy || loading}
    disabled={form.busy || disabled}
  />
);

export type SaveButtonProps = Omit<SubmitButtonProps, 'onPress'> & {
  /** Shown after a successful save; on the next screen if `onSaved` closed this one. */
  message?: TextKey | false;
};

/** A footer's "Save". Also disabled while the form is unchanged; `disabled` adds the screen's own conditions. */
export function SaveButton({ form, message = 'savedChangesMessage', disabled, children, ...rest }: SaveButtonProps) {
  const t = useTexts();
  async function save() {
    keyboard.dismiss();
    // Not `t`: the save may have changed the language.
    if ((await form.submit()) && message) showSnackbar(formatMessage(message));
  }
  return (
    <SubmitButton {...rest} form={form} disabled={!form.dirty || disabled} onPress={save}>
      {children ?? t('save')}
    </SubmitButton>
  );
}
