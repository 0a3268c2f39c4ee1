import { StyleSheet } from 'react-native';
import { TextField } from '#/components/FormFields';
import { FullScreen } from '#/components/FullScreen';
import { LargeSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { WizardButtons } from '#/components/Wizard';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, string } from '#/core/utils/validation';
import { keyboard } from '#/platform/keyboard';
import { exitIcon } from '../flow';
import { storeGateway } from '../state/requests';
import { readTypedCode, validateInstallationCode, validateSerialNumber } from './label';
import { useGatewayAccepted } from './useGatewayAccepted';

const texts = 'screens.installation.serialNumber';
const codeInput = { autoCapitalize: 'characters', autoCorrect: false, autoTrim: true } as const;

const code = (isValid: (text: string) => boolean) =>
  string()
    .required('validations.required')
    .test('format', 'validations.invalidFormat', (text) => !text || isValid(readTypedCode(text)));
const schema = object({ serialNumber: code(validateSerialNumber), installationCode: code(validateInstallationCode) });

export function GatewaySerialNumber({ route }: ScreenProps<'GatewaySerialNumber'>) {
  const t = useTexts();
  const { isInstallationResumed = false } = route.params ?? {};
  const snackbar = useSnackbar();
  const { onAccepted, completing } = useGatewayAccepted(isInstallationResumed);
  const form = useForm({
    values: { serialNumber: '', installationCode: '' },
    schema,
    chain: ['serialNumber', 'installationCode'],
    save: ({ serialNumber, installationCode }) => {
      keyboard.dismiss();
      return storeGateway(readTypedCode(serialNumber), readTypedCode(installationCode), isInstallationResumed);
    },
    onSaved: (result) => onAccepted(result),
  });
  const isEmpty = !form.values.serialNumber && !form.values.installationCode;

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.header`)} {...exitIcon} />
      <FullScreen.Body>
        <Typography style={styles.text}>{t(`${texts}.serialNumberDescription`)}</Typography>
        <TextField {...codeInput} {...form.field('serialNumber')} label={t(`${texts}.serialInputLabel`)} />
        <LargeSpacer />
        <Typography style={styles.text}>{t(`${texts}.installationCodeDescription`)}</Typography>
        <TextField
          {...codeInput}
          {...form.field('installationCode')}
          label={t(`${texts}.installationCodeInputLabel`)}
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} loading={completing} disabled={isEmpty || completing} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ text: { width: 240, lineHeight: 20, marginBottom: Metrics.halfLargeMargin } });
