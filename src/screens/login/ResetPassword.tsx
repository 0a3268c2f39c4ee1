import { TextField } from '#/components/FormFields';
import { CustomSpacer, LargeSpacer } from '#/components/Spacer';
import { emailInput } from '#/components/TextField/inputs';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { object, string } from '#/core/utils/validation';
import { Footer, FormContainer, LoginFrame, LogoContainer, loginField, StyledButton, StyledLogo } from './frame';
import { authErrors, resetPassword } from './state/auth';

const schema = object({
  email: string().required('validations.thisFieldIsRequired').email('validations.invalidEmail'),
});

export function ResetPassword({ route }: ScreenProps<'ResetPassword'>) {
  const t = useTexts();
  const form = useForm({
    values: { email: '' },
    schema,
    save: ({ email }) => resetPassword(email),
    onSaved: () => showSnackbar(t('resetPasswordEmailSent')),
  });
  const snackbar = useSnackbar([authErrors]);

  return (
    <LoginFrame
      {...snackbar}
      snackbarAboveFooter
      snackbarId="ResetPasswordSnackbar"
      snackbarLabel="Reset Password Snackbar"
    >
      <CustomSpacer value={48} />
      <LogoContainer style={{ maxHeight: route.params?.logoContainerHeight }}>
        <StyledLogo />
      </LogoContainer>
      <FormContainer expand>
        <TextField
          {...loginField}
          {...emailInput}
          {...form.field('email')}
          accessibilityLabel="Email Input"
          label={t('screens.login.email')}
          returnKeyType="done"
        />
        <StyledButton form={form} accessibilityLabel="Submit Button">
          {t('screens.resetPassword.header')}
        </StyledButton>
        <LargeSpacer />
      </FormContainer>
      <Footer bold accessibilityLabel="Go Back To Sign In" onPress={() => NavigationService.navigate('Login')}>
        {t('screens.registrationChoice.loginLink')}
      </Footer>
    </LoginFrame>
  );
}
