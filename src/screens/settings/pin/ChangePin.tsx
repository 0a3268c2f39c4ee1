import { StyleSheet } from 'react-native';
import { DisableableView } from '#/components/DisableableView';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PinPair, pinPairRules } from '#/components/PinPair';
import { SubmitButton } from '#/components/SaveButton';
import { TextField as ReadOnlyField } from '#/components/TextField';
import { passwordInput } from '#/components/TextField/inputs';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { ErrorCodes } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { object, requiredRule } from '#/core/utils/validation';
import { changePIN, pinErrors } from '../state/pin';

const texts = 'screens.settings.changePin';
const technicianSchema = object(pinPairRules);
const schema = object({ password: requiredRule, ...pinPairRules });

export function ChangePin({ route }: ScreenProps<'ChangePin'>) {
  const t = useTexts();
  const isInstallationFlow = route.params?.isInstallationFlow;
  const technician = useAppSelector(selectIsTechnician);
  const locationName = useAppSelector(
    ({ homes }) => homes.rootLocations.find(({ locationId }) => locationId === homes.selectedRootId)?.name,
  );
  const pending = useAppSelector((root) => root.pin.pending);
  const form = useForm({
    values: { password: '', pin: '', confirmPin: '' },
    schema: technician ? technicianSchema : schema,
    chain: ['password', 'pin', 'confirmPin'],
    save: ({ pin, password }) => changePIN(technician ? { pin } : { pin, password }),
    onSaved: finish,
    onError: clearTakenPin,
  });
  const snackbar = useSnackbar([pinErrors]);

  function finish(): void {
    if (isInstallationFlow) {
      NavigationService.replace('InstallationComplete');
    } else {
      form.reset();
      showSnackbar(t(`${texts}.pinChangedSuccessMessage`));
    }
  }
  function clearTakenPin(code: number): undefined {
    if (code === ErrorCodes.PIN_IN_USE) form.setValues({ pin: '', confirmPin: '' });
  }

  return (
    <FullScreen {...snackbar} gatewayPending={pending}>
      <FullScreen.Header title={t(`${texts}.fullScreenHeader`)} />
      <FullScreen.Body noPadding>
        <Typography role="heading" style={styles.heading}>
          {t(isInstallationFlow ? `${texts}.createHeader` : `${texts}.changeHeader`)}
        </Typography>
        <Typography colorVariant="secondaryText" style={styles.description}>
          {t(`${texts}.description`)}
        </Typography>
        <TextFieldContainer>
          <ReadOnlyField editable={false} label={locationName} />
        </TextFieldContainer>
        <DisableableView disabled={form.busy}>
          {!technician && (
            <TextFieldContainer>
              <TextField
                {...passwordInput}
                leftIcon="lock"
                label={t(`${texts}.passwordLabel`)}
                {...form.field('password')}
              />
            </TextFieldContainer>
          )}
          <TextFieldContainer>
            <PinPair
              form={form}
              pin={{ label: t(`${texts}.newPinLabel`) }}
              confirmPin={{ label: t(`${texts}.confirmPinLabel`) }}
            />
          </TextFieldContainer>
        </DisableableView>
        <Typography style={[styles.description, styles.info]}>
          {t(`${texts}.info`, { appName: EditionConfig.APP_NAME })}
        </Typography>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form}>{t(`${texts}.generate`)}</SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  heading: {
    fontSize: 24,
    lineHeight: 28,
    textAlign: 'center',
    marginTop: Metrics.largeMargin,
    marginHorizontal: Metrics.baseMargin,
  },
  description: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    marginHorizontal: '10%',
    marginTop: Metrics.baseMargin,
  },
  info: { color: readable(Colors.changePINInfoText), marginBottom: Metrics.largeMargin },
});
