import { StyleSheet, View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { DoneAnimation } from '#/components/DoneAnimation';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { LocalErrorCode } from '#/core/errors';
import { type Translate, useTexts } from '#/core/i18n';
import type { RequestAction } from '#/core/store/area';
import { useRequest } from '#/core/store/area/useRequest';
import { useActivationCount } from '#/core/utils/hooks/effects';
import { SCAN_PICTURE_SIZE, ScanAnimation } from '#/screens/deviceDetails/doorLock/access/ScanAnimation';
import { errorText } from './paragraphs';

const texts = 'screens.alarmTagScanner';

/** The dialog explains these itself, so the host keeps them out of its snackbar. */
export const alarmTagErrors = [LocalErrorCode.GATEWAY_NO_RESPONSE, LocalErrorCode.ALARM_TAG_INVALID];

type AlarmTagScannerStage = 'INITIAL' | 'SCANNING' | 'SUCCESS' | 'FAILURE';

function stageOf({ busy, done, error }: { busy: boolean; done: boolean; error: number | null }): AlarmTagScannerStage {
  if (busy) return 'SCANNING';
  if (done) return 'SUCCESS';
  return error === null ? 'INITIAL' : 'FAILURE';
}

function titleAndMessage(t: Translate, stage: AlarmTagScannerStage, error: number | null) {
  const failure = error === LocalErrorCode.ALARM_TAG_INVALID ? 'tagInUseFailureStage' : 'failureStage';
  const steps = `${t(`${texts}.instruction.li2`)}\n\n${t(`${texts}.instruction.li3`)}`;
  return {
    INITIAL: [t(`${texts}.initialStage.title`), t(`${texts}.instruction.li1`)],
    SCANNING: [`${t(`${texts}.scanningStage.title`)}...`, steps],
    SUCCESS: [t(`${texts}.successStage.title`), t(`${texts}.successStage.message`)],
    FAILURE: [t(`${texts}.${failure}.title`), t(`${texts}.${failure}.message`)],
  }[stage];
}

type AlarmTagScannerProps = {
  active: boolean;
  /** Returns the `createAlarmTag` request. If it returns none, the dialog closes. */
  onStartScanning: () => RequestAction | false;
  /** The host sets `active` to false. */
  onDismiss: () => void;
};

function Enrolment({ active, onStartScanning, onDismiss }: AlarmTagScannerProps) {
  const t = useTexts();
  const enrolment = useRequest();
  const stage = stageOf(enrolment);
  const [title, message] = titleAndMessage(t, stage, enrolment.error);
  const scanning = stage === 'SCANNING';
  const ended = stage === 'SUCCESS' || stage === 'FAILURE';

  async function start() {
    const request = onStartScanning();
    const outcome = request && (await enrolment.sendAsync(request));
    if (!outcome || (!outcome.done && outcome.error === null)) onDismiss();
  }

  return (
    <Dialog visible={active} onDismiss={scanning ? undefined : onDismiss} label={title}>
      <View style={styles.content}>
        {stage === 'SUCCESS' ? (
          <DoneAnimation size={SCAN_PICTURE_SIZE} />
        ) : (
          <ScanAnimation icon={stage === 'FAILURE' ? 'alert' : 'tag'} playing={scanning} />
        )}
        <Typography
          role="heading"
          aria-live="polite"
          colorVariant="primary"
          style={[styles.title, stage === 'FAILURE' && errorText]}
        >
          {title}
        </Typography>
        <Typography aria-live="polite" colorVariant="secondaryText" style={[styles.message, ended && styles.centered]}>
          {message}
        </Typography>
      </View>
      {!scanning && (
        <BottomButtonsContainer style={styles.button}>
          <Button mode="contained" onPress={ended ? onDismiss : start}>
            {t(ended ? 'ok' : 'continue')}
          </Button>
        </BottomButtonsContainer>
      )}
    </Dialog>
  );
}

/** Enrols an alarm tag at the keypad. Keep it mounted; each activation starts from the first stage. */
export function AlarmTagScanner(props: AlarmTagScannerProps) {
  return <Enrolment key={useActivationCount(props.active)} {...props} />;
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.smallMargin },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '500', textAlign: 'center' },
  message: { fontSize: 12, lineHeight: 16, marginHorizontal: Metrics.baseMargin },
  centered: { textAlign: 'center' },
  button: { marginTop: Metrics.largeMargin },
});
