import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DialogButtons } from '#/components/DialogButtons';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { KeyboardInputDialog, type KeyboardInputDialogProps } from '#/components/KeyboardInputDialog';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { formatError } from '#/core/errors/format';
import { type FormOptions, type Submittable, useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { Requests } from '#/core/store/area/useRequest';

/**
 * `useForm` for a `FormDialog`: `open` starts from `values`, and a successful submit closes the dialog. A submit that is
 * still running when the dialog is cancelled changes nothing any more; if it fails, the snackbar shows that.
 */
export function useDialogForm<Values extends object, const Sent extends Requests = Requests>(
  options: FormOptions<Values, Sent>,
) {
  const [visible, setVisible] = useState(false);
  const form = useForm<Values, Sent>({
    ...options,
    onError: (code, parts) => options.onError?.(code, parts) ?? true,
  });
  async function submitWith(next: Partial<Values>) {
    const succeeded = await form.submitWith(next);
    if (succeeded) setVisible(false);
    return succeeded;
  }
  return {
    ...form,
    visible,
    open: () => {
      form.reset();
      setVisible(true);
    },
    close: () => {
      form.abandon();
      setVisible(false);
    },
    submit: () => submitWith({}),
    submitWith,
  };
}

export type FormDialogProps = Omit<KeyboardInputDialogProps, 'visible' | 'actions'> & {
  form: Submittable & { visible: boolean; error: number | null; close: () => void };
  submitLabel?: string;
  submitDisabled?: boolean;
  submitColor?: string;
};

/**
 * A dialog that saves. It stays open and busy until its request has succeeded, and shows a failure itself.
 *
 *   const form = useDialogForm({ values: { apn }, save: updateApn });
 *   <Menu.Item label={label} onPress={form.open} />
 *   <FormDialog form={form} title={label}><TextField {...form.field('apn')} /></FormDialog>
 */
export function FormDialog({
  form,
  submitLabel,
  submitDisabled,
  submitColor,
  onDismiss,
  children,
  ...rest
}: FormDialogProps) {
  const t = useTexts();
  const cancel = () => {
    form.close();
    onDismiss?.();
  };
  return (
    <KeyboardInputDialog
      dismissable={false}
      {...rest}
      visible={form.visible}
      onDismiss={cancel}
      actions={
        <DialogButtons
          onCancel={cancel}
          onPress={form.submit}
          backgroundColor={submitColor}
          loading={form.busy}
          disabled={form.busy || submitDisabled}
        >
          {submitLabel ?? t('submit')}
        </DialogButtons>
      }
    >
      {children}
      {form.error !== null && (
        <Typography role="alert" style={styles.error}>
          {formatError(form.error, t)}
        </Typography>
      )}
    </KeyboardInputDialog>
  );
}

const styles = StyleSheet.create({
  error: { fontSize: 14, lineHeight: 20, marginTop: Metrics.tinyMargin, color: errorColour },
});
