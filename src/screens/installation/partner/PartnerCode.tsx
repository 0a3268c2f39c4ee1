import { StyleSheet } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { PinInputField } from '#/components/PinInputField';
import { BaseSpacer, LargeSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { openNextStep } from '../flow';
import { setInstallationPartnerCode } from '../state/requests';

const texts = 'screens.installation.partnerCode';
const codeLength = EditionConfig.partnerCodeLength;

const DialogText = ({ children }: { children: string }) => (
  <Typography colorVariant="secondaryText" style={styles.text}>
    {children}
  </Typography>
);

export function PartnerCode() {
  const t = useTexts();
  const snackbar = useSnackbar();
  const form = useForm({
    values: { prefix: '', code: '' },
    chain: ['prefix', 'code'],
    save: ({ prefix, code }) => setInstallationPartnerCode(prefix.toUpperCase() + code),
    onSaved: () => openNextStep({ done: 'partner' }),
  });

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body>
        <DialogText>{t(`${texts}.enterPartnerPrefix`)}</DialogText>
        <BaseSpacer />
        <PinInputField
          {...form.field('prefix')}
          accessibilityLabel={t(`${texts}.enterPartnerPrefix`)}
          length={3}
          allowedCharacterType="alphanumeric"
          returnKeyType="next"
          password={false}
          clearOnFocus
        />
        <LargeSpacer />
        <DialogText>{t(`${texts}.enterPartnerCodeDescription`, { codeLength })}</DialogText>
        <BaseSpacer />
        <PinInputField
          {...form.field('code')}
          accessibilityLabel={t(`${texts}.screenTitle`)}
          length={codeLength}
          password={false}
          clearOnFocus
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} back={false} disabled={!form.values.prefix || !form.values.code} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 20 } });
