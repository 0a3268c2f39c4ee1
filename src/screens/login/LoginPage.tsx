import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '#/components/Button';
import { GradientBackground, isLoginBackgroundDark } from '#/components/LoginBackground';
import { Logo } from '#/components/Logo';
import { TextField } from '#/components/TextField';
import { Typography } from '#/components/Typography';
import { formatError } from '#/core/errors/format';
import { switchLanguage, useLanguage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { signIn } from './auth';
import { loginLanguageOptions } from './languages';

function Languages({ onChange }: { onChange: (language: string) => void }) {
  const { language } = useLanguage();
  if (loginLanguageOptions.length < 2) return null;
  return (
    <View role="radiogroup" style={styles.languages}>
      {loginLanguageOptions.map(({ label, value }) => (
        <Pressable
          key={value}
          role="radio"
          aria-checked={value === language}
          hitSlop={8}
          onPress={() => onChange(value)}
          style={styles.language}
        >
          <Typography style={[styles.onBrand, value === language && styles.chosen]}>{label}</Typography>
        </Pressable>
      ))}
    </View>
  );
}

const Frame = ({ onLanguage, children }: { onLanguage?: (language: string) => void; children?: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
    <GradientBackground style={styles.head}>
      {onLanguage && <Languages onChange={onLanguage} />}
      <Logo resizeMode="contain" style={styles.logo} />
    </GradientBackground>
    {children && <View style={styles.body}>{children}</View>}
  </ScrollView>
);

function Failure() {
  const t = useTexts();
  const error = useAppSelector(({ auth, user }) => auth.error ?? user.error);
  if (error === null) return null;
  return (
    <Typography role="alert" colorVariant="negative">
      {formatError(error, t)}
    </Typography>
  );
}

function SignIn() {
  const t = useTexts();
  const request = useRequest();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const loading = useAppSelector(({ auth }) => auth.loading);
  const submit = () => request.send(signIn(email, password));
  // Whoever was signed in when the app was closed is being looked up.
  if (loading && !request.busy) return <Frame />;
  return (
    <Frame onLanguage={switchLanguage}>
      <TextField
        testID="SignInEmailInput"
        outlined
        label={t('screens.login.email')}
        value={email}
        onChangeText={setEmail}
        autoCapitalize="none"
        autoComplete="username"
        inputMode="email"
      />
      <TextField
        testID="SignInPasswordInput"
        outlined
        label={t('screens.login.password')}
        value={password}
        onChangeText={setPassword}
        autoCapitalize="none"
        autoComplete="current-password"
        secureTextEntry
        onSubmitEditing={submit}
      />
      <Failure />
      <Button testID="SignInButton" mode="contained" loading={request.busy} disabled={request.busy} onPress={submit}>
        {t('screens.login.logInButton')}
      </Button>
    </Frame>
  );
}

export default function LoginPage() {
  const isAuthenticated = useAppSelector(({ auth }) => auth.isAuthenticated);
  useEffect(() => {
    if (isAuthenticated) NavigationService.navigate('SignedInStack');
  }, [isAuthenticated]);
  return <SignIn />;
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: '#fff' },
  head: { flexGrow: 1, flexBasis: 'auto', minHeight: 240 },
  languages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  language: { padding: 12 },
  onBrand: { color: isLoginBackgroundDark ? '#fff' : '#000', fontSize: 14 },
  chosen: { fontWeight: 'bold', textDecorationLine: 'underline' },
  logo: { alignSelf: 'center', width: 180, height: 128, marginVertical: 'auto' },
  body: { width: '100%', maxWidth: 360, alignSelf: 'center', padding: 24, gap: 12 },
  person: { fontSize: 20, fontWeight: 'bold' },
});
