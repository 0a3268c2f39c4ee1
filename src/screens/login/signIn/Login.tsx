import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TextField } from '#/components/FormFields';
import { CustomSpacer } from '#/components/Spacer';
import { emailInput, passwordInput } from '#/components/TextField/inputs';
import { Metrics } from '#/components/theme/metrics';
import { formatError } from '#/core/errors/format';
import { useForm } from '#/core/forms/useForm';
import { switchLanguage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { retrieveData } from '#/core/utils/storage';
import { object, string } from '#/core/utils/validation';
import {
  Footer,
  ForgotPasswordText,
  FormContainer,
  LoginFrame,
  LogoContainer,
  loginField,
  StyledButton,
  StyledLogo,
} from '../frame';
import { authErrors, selectAuthLoading, selectRestoringSession, signIn } from '../state/auth';
import { LanguageSelector } from './LanguageSelector';
import { SecretGestureLogoWrapper } from './SecretGestureLogoWrapper';

const texts = 'screens.login';
const schema = object({
  email: string().required('validations.thisFieldIsRequired').email('validations.invalidEmail'),
  password: string().required('validations.thisFieldIsRequired'),
});

export default function Login({ route: { params } }: ScreenProps<'Login'>) {
  const t = useTexts();
  const restoringSession = useAppSelector(selectRestoringSession);
  // A start can fail before this screen has mounted.
  const snackbar = useSnackbar([{ ...authErrors, includeStored: true }]);
  useSignOutReason(params?.error);
  const [lastEmail] = useState(() => retrieveData('email'));
  const [logoContainerHeight, setLogoContainerHeight] = useState<number>();

  return (
    <LoginFrame {...snackbar} snackbarId="SignInSnackbar" snackbarLabel="SignInSnackbar">
      {restoringSession ? (
        <LogoContainer>
          <StyledLogo />
        </LogoContainer>
      ) : (
        <>
          <LanguageSelector testID="SignInLanguageSelector" onChange={switchLanguage} />
          <SecretGestureLogoWrapper onLayout={({ nativeEvent }) => setLogoContainerHeight(nativeEvent.layout.height)}>
            <StyledLogo />
          </SecretGestureLogoWrapper>
          <FormContainer>
            {/* A newly registered address replaces whatever was typed. */}
            <SignInForm key={params?.email} email={params?.email ?? lastEmail ?? ''} />
            <TouchableOpacity
              role="link"
              testID="PasswordResetLink"
              accessibilityLabel="Password Reset Link"
              style={styles.link}
              onPress={() => NavigationService.navigate('ResetPassword', { logoContainerHeight })}
            >
              <ForgotPasswordText>{t(`${texts}.forgotPassword`)}</ForgotPasswordText>
            </TouchableOpacity>
          </FormContainer>
          <Footer
            testID="SignUpButton"
            accessibilityLabel="Sign Up Button"
            onPress={() => NavigationService.navigate('CustomerAccount')}
          >
            {t(`${texts}.registerButtonLabel`)}
          </Footer>
        </>
      )}
    </LoginFrame>
  );
}

function SignInForm({ email }: { email: string }) {
  const t = useTexts();
  // A sign-out or a technician's sign-in that is still running would end the new session.
  const blocked = useAppSelector(selectAuthLoading);
  const form = useForm({
    values: { email, password: '' },
    schema,
    chain: ['email', 'password'],
    save: ({ email, password }) => !blocked && signIn(email, password),
  });

  return (
    <>
      <View testID="SignInEmailInputWrapper">
        <TextField
          {...loginField}
          {...emailInput}
          {...form.field('email')}
          testID="SignInEmailInput"
          accessibilityLabel="Sign In Email Input"
          label={t(`${texts}.email`)}
          returnKeyType="next"
          onSubmitEditing={() => form.focus('password')}
        />
      </View>
      <CustomSpacer value={Metrics.tinyMargin} />
      <View testID="SignInPasswordInputWrapper">
        <TextField
          {...loginField}
          {...passwordInput}
          {...form.field('password')}
          testID="SignInPasswordInput"
          accessibilityLabel="Sign In Password Input"
          label={t(`${texts}.password`)}
          autoComplete="current-password"
          returnKeyType="go"
          blurOnSubmit
          onSubmitEditing={form.submit}
        />
      </View>
      <StyledButton form={form} testID="SignInButton" accessibilityLabel="Sign In Button">
        {t(`${texts}.logInButton`)}
      </StyledButton>
    </>
  );
}

/** Shows the error with which a sign-out opened the screen, once. */
function useSignOutReason(error: number | undefined) {
  useEffect(() => {
    if (!error) return;
    showSnackbar(formatError(error));
    NavigationService.setParams<'Login'>({ error: undefined });
  }, [error]);
}

const styles = StyleSheet.create({ link: { paddingTop: Metrics.baseMargin, paddingBottom: Metrics.largeMargin } });
