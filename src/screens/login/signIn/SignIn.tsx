import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TextField } from '#/components/FormFields';
import { CustomSpacer } from '#/components/Spacer';
import { emailInput, passwordInput } from '#/components/TextField/inputs';
import { Metrics } from '#/components/theme/metrics';
import { useForm } from '#/core/forms/useForm';
import { switchLanguage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { retrieveData } from '#/core/utils/storage';
import { object, string } from '#/core/utils/validation';
import { Footer, ForgotPasswordText, FormContainer, loginField, StyledButton, StyledLogo } from '../frame';
import { selectAuthLoading, signIn } from '../state/auth';
import { LanguageSelector } from './LanguageSelector';
import { SecretGestureLogoWrapper } from './SecretGestureLogoWrapper';

const texts = 'screens.login';
const schema = object({
  email: string().required('validations.thisFieldIsRequired').email('validations.invalidEmail'),
  password: string().required('validations.thisFieldIsRequired'),
});

/** The content of the sign-in screen. `email` is a newly registered address. */
export function SignIn({ email }: { email?: string }) {
  const t = useTexts();
  const [lastEmail] = useState(() => retrieveData('email'));
  const [logoContainerHeight, setLogoContainerHeight] = useState<number>();
  return (
    <>
      <LanguageSelector testID="SignInLanguageSelector" onChange={switchLanguage} />
      <SecretGestureLogoWrapper onLayout={({ nativeEvent }) => setLogoContainerHeight(nativeEvent.layout.height)}>
        <StyledLogo />
      </SecretGestureLogoWrapper>
      <FormContainer>
        {/* A newly registered address replaces whatever was typed. */}
        <SignInForm key={email} email={email ?? lastEmail ?? ''} />
        <TouchableOpacity
          accessibilityRole="link"
          testID="PasswordResetLink"
          accessibilityLabel="Password Reset Link"
          accessibilityHint={t(`${texts}.forgotPassword`)}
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
      <StyledButton
        form={form}
        loading={blocked}
        disabled={blocked}
        testID="SignInButton"
        accessibilityLabel="Sign In Button"
      >
        {t(`${texts}.logInButton`)}
      </StyledButton>
    </>
  );
}

const styles = StyleSheet.create({ link: { paddingTop: Metrics.baseMargin, paddingBottom: Metrics.largeMargin } });
