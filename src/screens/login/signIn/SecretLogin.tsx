import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DialogButtons } from '#/components/DialogButtons';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { TextField } from '#/components/FormFields';
import { KeyboardInputDialog } from '#/components/KeyboardInputDialog';
import { PasswordInformation } from '#/components/PasswordInformation';
import { emailInput, passwordInput } from '#/components/TextField/inputs';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { CognitoError } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { currentState, useAppSelector } from '#/core/store/rootState';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { selectAuthLoading } from '../state/auth';
import { emptyValues, isDeveloper, poolErrorText, schema, toRequest } from './technicianForm';

/** The technicians' sign-in. Asks for a new password when the user pool demands one. */
export function SecretLogin({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useTexts();
  const blocked = useAppSelector(selectAuthLoading);
  const [poolError, setPoolError] = useState<string | null>(null);
  const [needsNewPassword, setNeedsNewPassword] = useState(false);
  const form = useForm({
    values: emptyValues,
    schema,
    chain: ['email', 'password', 'newPassword'],
    save: (values) => !blocked && toRequest(values),
    onError: () => {
      const name = currentState()?.auth.cognitoError ?? null;
      setPoolError(name);
      if (name === CognitoError.NEW_PASSWORD_REQUIRED) setNeedsNewPassword(true);
      // The backend's errors go to the sign-in screen's snackbar.
      if (name === null) onClose();
      return name !== null;
    },
  });
  // Without a new password, the next attempt signs in with the current one.
  useDidMountEffect(() => {
    if (form.error !== null) form.setValues({ newPassword: '' });
  }, [form.error]);

  function logIn() {
    if (!isDeveloper(form.values)) return form.submit();
    onClose();
    NavigationService.navigate('DeveloperOptions');
  }

  return (
    <KeyboardInputDialog
      visible={visible}
      onDismiss={onClose}
      title={t('technician.loginTitle')}
      actions={
        <DialogButtons
          onCancel={onClose}
          cancelProps={{ testID: 'CancelTechnicianLoginButton', accessibilityLabel: 'Cancel Technician Login Button' }}
          testID="TechnicianLogInButton"
          accessibilityLabel="Technician Log In Button"
          loading={form.busy}
          disabled={form.busy || blocked}
          onPress={logIn}
        >
          {t('screens.login.logInButton')}
        </DialogButtons>
      }
    >
      {poolError !== null && (
        <Typography
          role="alert"
          testID="TechnicianLoginErrorMessage"
          accessibilityLabel="Technician Login Error Message"
          accessibilityHint={t(poolErrorText(poolError))}
          style={styles.error}
        >
          {t(poolErrorText(poolError))}
        </Typography>
      )}
      <TextField
        {...emailInput}
        {...form.field('email')}
        testID="TechnicianEmailField"
        accessibilityLabel="Technician Email Field"
        label={t('screens.login.email')}
        containerStyle={styles.field}
        returnKeyType="next"
        onSubmitEditing={() => form.focus('password')}
      />
      <TextField
        {...passwordInput}
        {...form.field('password')}
        testID="TechnicianPasswordField"
        accessibilityLabel="Technician Password Field"
        label={t(needsNewPassword ? 'screens.settings.changePassword.currentPassword' : 'screens.login.password')}
        containerStyle={styles.field}
        returnKeyType={needsNewPassword ? 'next' : 'go'}
        onSubmitEditing={needsNewPassword ? () => form.focus('newPassword') : form.submit}
      />
      {needsNewPassword && (
        <>
          <TextField
            {...passwordInput}
            {...form.field('newPassword')}
            testID="TechnicianNewPasswordField"
            accessibilityLabel="Technician New Password Field"
            label={t('screens.settings.changePassword.newPassword')}
            containerStyle={styles.field}
            returnKeyType="go"
            onSubmitEditing={form.submit}
          />
          <PasswordInformation
            style={styles.information}
            testID="PasswordValidationMessage"
            accessibilityLabel="Password Validation Message"
            accessibilityHint={t('technicianPasswordInformation')}
            validationError={Boolean(form.field('newPassword').error)}
          >
            {t('technicianPasswordInformation')}
          </PasswordInformation>
        </>
      )}
    </KeyboardInputDialog>
  );
}

const styles = StyleSheet.create({
  error: { fontSize: 14, lineHeight: 20, color: errorColour, marginBottom: Metrics.smallMargin },
  information: { marginHorizontal: 0, marginVertical: Metrics.smallMargin },
  field: { marginTop: Metrics.smallMargin },
});
