/*
 * Shows the partner profile that the previous step found and, once the user agrees, hands it to
 * the overview. Everything displayed comes from the route's params, and the component sends no
 * request of its own. Confirming closes the whole partner selection and passes on the profile id
 * and the system's name as params, where they take precedence over what the home has stored.
 */
import { StyleSheet, View } from 'react-native';
import { Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { WizardButtons } from '#/components/Wizard';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAmsScreenTranslation } from '#/core/utils/hooks/useAmsScreenTranslation';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { closePartnerSelection, usePartnerHeader } from './header';

/**
 * `name` is data from the backend rather than a translated text, unlike `label`.
 */
const LabeledName = ({ label, name }: { label: string; name: string }) => (
  <View style={styles.block}>
    <Paragraph style={styles.label}>{label}</Paragraph>
    <Typography verbatim style={styles.name}>
      {name}
    </Typography>
  </View>
);

/**
 * `organizationName` is used for display only and goes no further. `emsName` is missing when the
 * profile was newly created for a small organisation, and its block is then left out.
 */
export function ConfirmPartner({ route }: ScreenProps<'ConfirmPartner'>) {
  const { amsOrganizationProfileId, emsName, organizationName } = route.params;
  const { t, tAmsScreen } = useAmsScreenTranslation('selectPartner');
  const header = usePartnerHeader();
  const snackbar = useSnackbar();

  // Leaves the selection before opening the overview. The params are the only carrier of the
  // choice at this point, so dropping them would make the overview fall back to the location's own
  // profile.
  function onConfirmPartner() {
    closePartnerSelection();
    NavigationService.navigate('AMSOverview', { amsOrganizationProfileId, emsName });
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header {...header} />
      <FullScreen.Body>
        <Paragraph>{tAmsScreen('confirmPartnerDescription')}</Paragraph>
        {emsName ? <LabeledName label={tAmsScreen('externalManagementSystemLabel')} name={emsName} /> : null}
        <LabeledName label={tAmsScreen('rentalPartnerNameLabel')} name={organizationName} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons back={{ mode: 'outlined', children: t('cancel') }} onPress={onConfirmPartner}>
          {t('ok')}
        </WizardButtons>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: Metrics.doubleBaseMargin, gap: Metrics.tinyMargin },
  label: { textAlign: 'center' },
  name: { fontSize: 22, lineHeight: 28, fontWeight: '500', textAlign: 'center' },
});
