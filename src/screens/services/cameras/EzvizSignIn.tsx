import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import logo from '#/assets/services/cameras.png';
import { TextField } from '#/components/FormFields';
import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { RemoteErrorCode } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { emailRule, object, string } from '#/core/utils/validation';
import { connectEzvizService } from '#/homes/cameras';
import { selectRootId } from '#/homes/selectors';
import { md5 } from './md5';

const texts = 'screens.services.ezviz';
const schema = object({
  email: emailRule.required('validations.thisFieldIsRequired'),
  password: string().required('validations.thisFieldIsRequired'),
});

const isDisabledError = (code: number | null) => code === RemoteErrorCode.SERVICE_NOT_ENABLED_IN_LOCATION;

/** The camera list sends the user here with this error stored. It has a text of its own on this screen. */
function useServiceDisabledMessage() {
  const disabled = useAppSelector(({ homes }) => isDisabledError(homes.ezvizService.error));
  useEffect(() => {
    if (disabled) showSnackbar(formatMessage(`${texts}.serviceDisabledErrorMessage`));
  }, [disabled]);
}

export function EzvizSignIn() {
  const t = useTexts();
  const homeId = useAppSelector(selectRootId);
  const snackbar = useSnackbar();
  useServiceDisabledMessage();
  const form = useForm({
    values: { email: '', password: '' },
    schema,
    chain: ['email', 'password'],
    save: ({ email, password }) => homeId !== null && connectEzvizService(homeId, email, md5(password)),
    onSaved: () => NavigationService.navigate('EzvizCameraList'),
    onError: isDisabledError,
  });

  return (
    <FullScreen {...snackbar} loading={form.busy}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body contentContainerStyle={styles.body}>
        <View style={styles.column}>
          <Image source={logo} resizeMode="contain" style={styles.logo} />
          <View>
            <Typography role="heading" style={styles.title}>
              {t(`${texts}.signIn.title`)}
            </Typography>
            <Typography colorVariant="secondaryText" style={styles.subtitle}>
              {t(`${texts}.signIn.subtitle`)}
            </Typography>
          </View>
          <TextField
            {...form.field('email')}
            label={t(`${texts}.signIn.emailFieldLabel`)}
            keyboardType="email-address"
            textContentType="username"
            autoComplete="username"
            autoCapitalize="none"
            autoCorrect={false}
          />
          <TextField
            {...form.field('password')}
            label={t(`${texts}.signIn.passwordFieldLabel`)}
            textContentType="password"
            autoComplete="password"
            showSecureTextEntrySwitch
            returnKeyType="done"
          />
          <SubmitButton form={form} disabled={!form.dirty}>
            {t(`${texts}.signIn.signInButtonLabel`)}
          </SubmitButton>
        </View>
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center' },
  column: {
    width: '100%',
    maxWidth: 256,
    alignSelf: 'center',
    gap: Metrics.largeMargin,
    marginBottom: Metrics.baseMargin,
  },
  logo: { width: '100%', height: 100 },
  title: { fontSize: 20, lineHeight: 26, textAlign: 'center' },
  subtitle: { marginTop: Metrics.smallMargin, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
