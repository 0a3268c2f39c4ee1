import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme';
import { chosenMark } from '#/components/theme/marks';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { confirmYesNo } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deviceRecordErrors } from '../state/device';
import { useRemoveDevice } from '../useRemoveDevice';
import { AddDeviceStep } from './AddDeviceStep';
import { Confirmation } from './Confirmation';

const texts = 'screens.devices.setupInstruction';
const { deviceSetupMoreInfoURL: url } = EditionConfig;

const confirmCancel = () => confirmYesNo(`${texts}.cancelAlertTitle`, `${texts}.cancelAlertMessage`);

const Step = ({ icon, text }: { icon: ComponentProps<typeof MaterialCommunityIcons>['name']; text: string }) => (
  <View style={styles.step}>
    <MaterialCommunityIcons aria-hidden name={icon} size={24} color={chosenMark} />
    <Typography style={styles.stepText}>{text}</Typography>
  </View>
);

/** How to activate the device that was just created. Every way out but "Next" removes the device again. */
export function SetupInstruction({ route }: ScreenProps<'DeviceSetupInstruction'>) {
  const t = useTexts();
  const { deviceId, deviceName } = route.params;
  const [activated, setActivated] = useState(false);
  const removal = useRemoveDevice();
  const snackbar = useSnackbar([deviceRecordErrors]);

  return (
    <AddDeviceStep
      {...snackbar}
      loading={removal.busy}
      blocked={removal.busy}
      ask={confirmCancel}
      onClose={() => removal.remove(deviceId)}
      backCloses
    >
      <FullScreen.Body>
        <View style={styles.content}>
          <Typography role="heading" style={[styles.block, styles.title]}>
            {t(`${texts}.howTo`)}
          </Typography>
          <Typography colorVariant="secondaryText" style={[styles.block, styles.subtitle]}>
            {t(`${texts}.powerUp`)}
          </Typography>
          <View style={styles.steps}>
            <Step icon="battery-plus" text={t(`${texts}.insert`)} />
            <Step icon="tag-remove" text={t(`${texts}.remove`)} />
            <Typography colorVariant="secondaryText" style={styles.note}>
              {t(`${texts}.or`)}
            </Typography>
            <Step icon="flash" text={t(`${texts}.connect`)} />
          </View>
          <Typography colorVariant="secondaryText" style={styles.note}>
            {url ? t(`${texts}.moreInfoUrl`, { url }) : t(`${texts}.moreInfo`)}
          </Typography>
        </View>
      </FullScreen.Body>
      <FullScreen.Footer>
        <Confirmation label={t(`${texts}.confirmationCheckboxLabel`)} value={activated} onChange={setActivated} />
        <WizardButtons
          back={{ children: t('cancel') }}
          disabled={!activated}
          onPress={() => NavigationService.navigate('DeviceAdded', { deviceName })}
        />
      </FullScreen.Footer>
    </AddDeviceStep>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.largeMargin, paddingTop: Metrics.smallMargin },
  block: { width: 0.8 * Metrics.screenWidth, textAlign: 'center' },
  title: { fontSize: 20, lineHeight: 26 },
  subtitle: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  steps: { maxWidth: '100%', gap: Metrics.baseMargin },
  step: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  stepText: { flexShrink: 1, fontSize: 16, lineHeight: 22 },
  note: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
