import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { WizardButtons } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { ChoiceList } from '../ChoiceList';
import { exitIcon } from '../flow';
import { setCertifiedMode } from '../state/areas';
import { completeInstallation } from '../state/completion';

const texts = 'screens.gatewayInstallationMode';
const modes = ['standardMode', 'certifiedMode'] as const;

export function GatewayInstallationMode({ route }: ScreenProps<'GatewayInstallationMode'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { isInstallationResumed, supportCertifiedMode } = route.params ?? {};
  const [mode, setMode] = useState<(typeof modes)[number]>('standardMode');
  const [confirming, setConfirming] = useState(false);
  const completion = useRequest();
  const closeDialog = () => setConfirming(false);

  async function complete() {
    dispatch(setCertifiedMode(mode === 'certifiedMode'));
    await completion.sendAsync(completeInstallation(isInstallationResumed));
    // After a hand-over to the alarm centre's sign-up, the user may come back here.
    closeDialog();
  }

  return (
    <FullScreen>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} {...exitIcon} />
      <FullScreen.Body noPadding>
        <ChoiceList
          title={t(`${texts}.sectionTitle`)}
          items={modes.map((itemKey) => ({
            itemKey,
            primaryText: t(`${texts}.radioButton.${itemKey}`),
            ...(itemKey === 'certifiedMode' &&
              !supportCertifiedMode && { disabled: true, primaryTextColor: Colors.hintText }),
          }))}
          value={mode}
          onChange={setMode}
        />
        <View style={styles.explanation}>
          <Typography style={styles.text}>{t(`${texts}.sectionHeader`)}</Typography>
          {modes.map((name) => (
            <View key={name} style={styles.section}>
              <Typography role="heading" style={styles.strong}>
                {t(`${texts}.${name}.sectionTitle`)}
              </Typography>
              <Divider />
              <Typography colorVariant="secondaryText" style={styles.text}>
                {t(`${texts}.${name}.sectionDescription`)}
              </Typography>
            </View>
          ))}
        </View>
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons onPress={() => setConfirming(true)} />
      </FullScreen.Footer>
      <Dialog
        visible={confirming}
        onDismiss={closeDialog}
        title={t(`${texts}.infoDialog.title`)}
        actions={
          <DialogButtons onCancel={closeDialog} onPress={complete} loading={completion.busy} disabled={completion.busy}>
            {t('ok')}
          </DialogButtons>
        }
      >
        <View style={styles.section}>
          <Typography style={styles.text}>{t(`${texts}.infoDialog.selectedInstallationMode`)}</Typography>
          <Typography style={styles.strong}>{t(`${texts}.infoDialog.${mode}`)}</Typography>
          <Typography style={styles.text}>{t(`${texts}.infoDialog.chosenModeInfo`)}</Typography>
        </View>
      </Dialog>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  explanation: { gap: Metrics.largeMargin, padding: Metrics.baseMargin },
  section: { gap: Metrics.smallMargin },
  strong: { fontSize: 16, lineHeight: 20, fontWeight: 'bold' },
  text: { lineHeight: 20 },
});
