import { StyleSheet } from 'react-native';
import { DialogButtons } from '#/components/DialogButtons';
import { TextField } from '#/components/FormFields';
import { KeyboardInputDialog, type KeyboardInputDialogProps } from '#/components/KeyboardInputDialog';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { FieldError } from '#/core/forms/fieldError';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { checkPasswordField } from '#/core/utils/passwords';
import { object, requiredEmailRule, requiredRule } from '#/core/utils/validation';

export type AccountDeletionDialogProps = Omit<
  KeyboardInputDialogProps,
  'onDismiss' | 'title' | 'children' | 'actions'
> & {
  onDismiss: () => void;
  currentUsersEmail: string;
  /** Called once the credentials are verified and the final prompt is accepted. */
  onConfirm: () => void;
};

const schema = object({
  email: requiredEmailRule,
  password: requiredRule,
});

/** Asks for email, password and a final confirmation before the account is deleted. */
export function AccountDeletionDialog({
  visible,
  onDismiss,
  currentUsersEmail,
  onConfirm,
  ...rest
}: AccountDeletionDialogProps) {
  const t = useTexts();
  const form = useForm({
    values: { email: '', password: '' },
    schema,
    chain: ['email', 'password'],
    async onSubmit({ email, password }) {
      if (email !== currentUsersEmail) throw new FieldError('email', 'validations.invalidEmail');
      await checkPasswordField(email, password);
    },
  });

  async function submit() {
    if (!(await form.submit())) return;
    const confirmed = await confirmAction({
      title: t('screens.settings.userProfile.deleteAccount.finalConfirmation.title'),
      message: t('screens.settings.userProfile.deleteAccount.finalConfirmation.message'),
      confirmLabel: 'yes',
      subject: 'screen',
    });
    if (confirmed) onConfirm();
  }
  useDidMountEffect(() => {
    if (visible) form.reset();
    else form.abandon();
  }, [visible]);

  return (
    <KeyboardInputDialog
      {...rest}
      visible={visible}
      onDismiss={onDismiss}
      title={t('screens.settings.userProfile.deleteAccount.confirmationDialog.title')}
      actions={
        <DialogButtons
          onCancel={onDismiss}
          backgroundColor={Colors.negative}
          disabled={form.busy || !form.values.email || !form.values.password}
          loading={form.busy}
          onPress={submit}
        >
          {t('delete')}
        </DialogButtons>
      }
    >
      <Typography colorVariant="secondaryText" style={styles.message}>
        {t('screens.settings.userProfile.deleteAccount.confirmationDialog.message')}
      </Typography>
      <TextField
        label={t('screens.settings.userProfile.deleteAccount.confirmationDialog.emailFieldLabel')}
        {...form.field('email')}
        keyboardType="email-address"
        textContentType="username"
        autoComplete="username"
        autoCapitalize="none"
        autoFocus
        containerStyle={styles.apart}
      />
      <TextField
        label={t('screens.settings.userProfile.deleteAccount.confirmationDialog.passwordFieldLabel')}
        {...form.field('password')}
        textContentType="password"
        autoComplete="current-password"
        showSecureTextEntrySwitch
      />
    </KeyboardInputDialog>
  );
}

const styles = StyleSheet.create({
  message: { fontSize: 14, lineHeight: 20, marginBottom: Metrics.baseMargin },
  apart: { marginBottom: Metrics.smallMargin },
});
