import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DialogButtons } from '#/components/DialogButtons';
import { TextField } from '#/components/FormFields';
import { KeyboardInputDialog, type KeyboardInputDialogProps } from '#/components/KeyboardInputDialog';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { passwordFieldError } from '#/core/utils/passwords';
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
  // Changes whenever the dialog opens or closes, so that a late password check is ignored.
  const opening = useRef(0);

  const form = useForm({
    values: { email: '', password: '' },
    schema,
    chain: ['email', 'password'],
    onSubmit: verify,
  });

  async function verify({ email, password }: { email: string; password: string }): Promise<void> {
    if (email !== currentUsersEmail) return form.setErrors({ email: 'validations.invalidEmail' });
    const openingAtSubmit = opening.current;
    const failure = await passwordFieldError(email, password);
    if (openingAtSubmit !== opening.current) return;
    if (failure) return form.setErrors({ password: failure });
    const confirmed = await confirmAction({
      title: t('screens.settings.userProfile.deleteAccount.finalConfirmation.title'),
      message: t('screens.settings.userProfile.deleteAccount.finalConfirmation.message'),
      confirmLabel: 'yes',
    });
    if (confirmed) onConfirm();
  }
  useDidMountEffect(() => {
    opening.current += 1;
    if (visible) form.reset();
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
          onPress={form.submit}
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
