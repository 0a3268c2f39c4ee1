import { lazy, type ReactNode, Suspense, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Colors, Metrics } from '#/components/theme';
import { glyphOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { looks } from '#/core/config/looks';
import { formatError } from '#/core/errors/format';
import { switchLanguage, useLanguage, useTexts } from '#/core/i18n';
import { useRequest } from '#/core/state/useRequest';
import type { RootState } from '#/store';
import { logout, signIn } from './auth';
import { loginLanguageOptions } from './languages';
import { selectUserData, updateUserDetails } from './user';

const HomePage = lazy(() => import('#/screens/home/HomePage'));

const brand = looks[EditionConfig.env].colour;
const onBrand = glyphOn(brand);

const Field = (props: TextInputProps) => (
  <TextInput allowFontScaling={false} placeholderTextColor={Colors.hintText} style={styles.field} {...props} />
);

type ButtonProps = { testID?: string; label: string; busy?: boolean; onPress: () => void };
const Button = ({ testID, label, busy = false, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    testID={testID}
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
    style={({ pressed }) => [styles.button, (pressed || busy) && styles.dimmed]}
  >
    <Text style={styles.buttonText}>{label}</Text>
  </Pressable>
);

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
          <Text style={[styles.onBrand, value === language && styles.chosen]}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const Frame = ({ onLanguage, children }: { onLanguage?: (language: string) => void; children?: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
    <View style={styles.head}>
      {onLanguage && <Languages onChange={onLanguage} />}
      <Text role="heading" style={[styles.onBrand, styles.name]}>
        {EditionConfig.APP_NAME}
      </Text>
    </View>
    {children && <View style={styles.body}>{children}</View>}
  </ScrollView>
);

function Failure() {
  const t = useTexts();
  const error = useSelector(({ auth }: RootState) => auth.error);
  if (error === null) return null;
  return (
    <Text role="alert" style={styles.failure}>
      {formatError(error, t)}
    </Text>
  );
}

function SignIn() {
  const t = useTexts();
  const request = useRequest();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const loading = useSelector(({ auth }: RootState) => auth.loading);
  const submit = () => request.send(signIn(email, password));
  // Whoever was signed in when the app was closed is being looked up.
  if (loading && !request.busy) return <Frame />;
  return (
    <Frame onLanguage={switchLanguage}>
      <Field
        testID="SignInEmailInput"
        aria-label={t('screens.login.email')}
        placeholder={t('screens.login.email')}
        value={email}
        onChangeText={setEmail}
        autoCapitalize="none"
        autoComplete="username"
        inputMode="email"
      />
      <Field
        testID="SignInPasswordInput"
        aria-label={t('screens.login.password')}
        placeholder={t('screens.login.password')}
        value={password}
        onChangeText={setPassword}
        autoCapitalize="none"
        autoComplete="current-password"
        secureTextEntry
        onSubmitEditing={submit}
      />
      <Failure />
      <Button testID="SignInButton" label={t('screens.login.logInButton')} busy={request.busy} onPress={submit} />
    </Frame>
  );
}

function SignedIn() {
  const t = useTexts();
  const dispatch = useDispatch();
  const request = useRequest();
  const { firstName, lastName, email } = useSelector(selectUserData);
  const changeLanguage = (language: string) => {
    switchLanguage(language);
    dispatch(updateUserDetails({ language }));
  };
  return (
    <Frame onLanguage={changeLanguage}>
      <Text style={styles.person}>{`${firstName} ${lastName}`}</Text>
      <Text style={styles.small}>{email}</Text>
      <Suspense>
        <HomePage />
      </Suspense>
      <Failure />
      <Button label={t('logoutAlert.logoutButton')} busy={request.busy} onPress={() => request.send(logout())} />
    </Frame>
  );
}

/** Signs in, and shows who it is. */
export default function LoginPage() {
  const isAuthenticated = useSelector(({ auth }: RootState) => auth.isAuthenticated);
  return isAuthenticated ? <SignedIn /> : <SignIn />;
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: '#fff' },
  head: { flexGrow: 1, minHeight: 240, justifyContent: 'center', padding: Metrics.baseMargin, backgroundColor: brand },
  languages: { position: 'absolute', top: 0, right: 0, flexDirection: 'row', flexWrap: 'wrap' },
  language: { padding: 12 },
  onBrand: { color: onBrand, fontSize: 14 },
  chosen: { fontWeight: 'bold', textDecorationLine: 'underline' },
  name: { fontSize: 32, fontWeight: 'bold', textAlign: 'center' },
  body: { width: '100%', maxWidth: 360, alignSelf: 'center', padding: 24, gap: 12 },
  field: {
    height: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: Metrics.roundness,
    borderColor: Colors.border,
    color: Colors.primaryText,
    fontSize: 16,
  },
  button: {
    minHeight: 48,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.roundness,
    backgroundColor: brand,
  },
  dimmed: { opacity: 0.6 },
  buttonText: { color: onBrand, fontSize: 16, fontWeight: 'bold' },
  failure: { color: Colors.negative, fontSize: 14 },
  person: { color: Colors.primaryText, fontSize: 20, fontWeight: 'bold' },
  small: { color: Colors.secondaryText, fontSize: 14 },
});
