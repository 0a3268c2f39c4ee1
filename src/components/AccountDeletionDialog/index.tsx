import { useFormik } from 'formik';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DialogButtons } from '#/components/DialogButtons';
import { KeyboardInputDialog, type KeyboardInputDialogProps } from '#/components/KeyboardInputDialog';
import { TextField, type TextFieldRefObject } from '#/components/TextField';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { validateUserPassword } from '#/core/utils/passwords';
import { object, string } from '#/core/utils/validation';
import { systemAlert } from '#/platform/alert';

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
  email: string().required('validations.required').email('validations.invalidEmail'),
  password: string().required('validations.required'),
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
  const { getValidationMessage } = useFormats();
  const passwordField = useRef<TextFieldRefObject>(null);
  // Changes whenever the dialog opens or closes, so that a late password check is ignored.
  const opening = useRef(0);

  const form = useFormik({
    initialValues: { email: '', password: '' },
    validationSchema: schema,
    validateOnChange: false,
    validateOnBlur: false,
    async onSubmit({ email, password }, { setFieldError }) {
      if (email !== currentUsersEmail) return setFieldError('email', 'validations.invalidEmail');
      const openingAtSubmit = opening.current;
      try {
        await validateUserPassword(email, password);
      } catch {
        return setFieldError('password', 'validations.invalidPassword');
      }
      if (openingAtSubmit !== opening.current) return;
      systemAlert({
        title: t('screens.settings.userProfile.deleteAccount.finalConfirmation.title'),
        message: t('screens.settings.userProfile.deleteAccount.finalConfirmation.message'),
        buttons: [
          { text: t('cancel'), style: 'cancel' },
          { text: t('yes'), style: 'destructive', onPress: onConfirm },
        ],
        cancelable: false,
      });
    },
  });
  const { values, errors, isSubmitting, setFieldValue } = form;
  useDidMountEffect(() => {
    opening.current += 1;
    if (visible) form.resetForm();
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
          disabled={isSubmitting || !values.email || !values.password}
          loading={isSubmitting}
          onPress={() => form.handleSubmit()}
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
        value={values.email}
        error={getValidationMessage(errors.email)}
        onChangeText={(email) => setFieldValue('email', email)}
        keyboardType="email-address"
        textContentType="username"
        autoComplete="username"
        autoCapitalize="none"
        returnKeyType="next"
        autoFocus
        containerStyle={styles.apart}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <TextField
        ref={passwordField}
        label={t('screens.settings.userProfile.deleteAccount.confirmationDialog.passwordFieldLabel')}
        value={values.password}
        error={getValidationMessage(errors.password)}
        onChangeText={(password) => setFieldValue('password', password)}
        textContentType="password"
        autoComplete="current-password"
        returnKeyType="done"
        showSecureTextEntrySwitch
      />
    </KeyboardInputDialog>
  );
}

const styles = StyleSheet.create({
  message: { fontSize: 14, lineHeight: 20, marginBottom: Metrics.baseMargin },
  apart: { marginBottom: Metrics.smallMargin },
});
