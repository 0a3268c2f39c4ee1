import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/Button';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { LabeledSwitch } from '#/components/LabeledSwitch';
import { RadioButton } from '#/components/RadioButton';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { removeTokens } from '#/core/api/tokens';
import { Api, apis } from '#/core/config/environment';
import { type TextKey, useTexts } from '#/core/i18n';
import { setApi, setBugReporterEnabled, setReportingEnabled } from '#/core/store/app';
import { persistor } from '#/core/store/persistence';
import { useAppSelector } from '#/core/store/rootState';
import { bugReporter } from '#/platform/bugReporter';
import { clipboard } from '#/platform/clipboard';
import { deviceFacts } from '#/platform/deviceFacts';
import { restart } from '#/platform/restart';

const texts = 'developerOptions';
const apiLabels: Record<Api, TextKey> = {
  PROD: `${texts}.prodApiLabel`,
  TEST: `${texts}.testApiLabel`,
  INTERNAL: `${texts}.internalApiLabel`,
};

function useIsEmulator() {
  const [emulator, setEmulator] = useState(false);
  useEffect(() => void deviceFacts.isEmulator().then(setEmulator), []);
  return emulator;
}

export function DeveloperOptions() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { api, bugReporterEnabled, reportingEnabled, deviceToken } = useAppSelector(({ app }) => app);
  const emulator = useIsEmulator();
  const pushProblem = emulator ? 'pushNotAvailable' : !deviceToken && 'pushNotRegistered';

  async function switchApi(next: Api) {
    if (next === api) return;
    // Tokens first: they must never reach another backend, even if the app is killed in between.
    await removeTokens();
    dispatch(setApi(next));
    persistor.flush();
    await restart();
  }
  function toggleBugReporter(enabled: boolean) {
    dispatch(setBugReporterEnabled(enabled));
    bugReporter.setInvocation(enabled ? 'shake' : 'none');
  }

  return (
    <FullScreen>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body>
        <Typography verbatim style={styles.name}>
          {deviceFacts.applicationName}
        </Typography>
        <Typography colorVariant="secondaryText" style={styles.note}>
          {`${t(`${texts}.version`)} ${deviceFacts.version} (${deviceFacts.buildNumber})`}
        </Typography>
        <Divider style={styles.divider} />
        {apis.map((value) => (
          <RadioButton
            key={value}
            value={value}
            label={t(apiLabels[value])}
            checked={value === api}
            onCheck={switchApi}
          />
        ))}
        <LabeledSwitch
          label={t(`${texts}.enableBugReporter`)}
          value={bugReporterEnabled}
          onValueChange={toggleBugReporter}
        />
        <LabeledSwitch
          label={t(`${texts}.enableErrorReports`)}
          value={reportingEnabled}
          disabled={api !== Api.PROD}
          onValueChange={(enabled) => void dispatch(setReportingEnabled(enabled))}
        />
        <Divider style={styles.divider} />
        <Button mode="outlined" disabled={Boolean(pushProblem)} onPress={() => clipboard.copy(deviceToken ?? '')}>
          {t(`${texts}.copyDeviceToken`)}
        </Button>
        {pushProblem && (
          <Typography colorVariant="secondaryText" style={styles.note}>
            {t(`${texts}.${pushProblem}`)}
          </Typography>
        )}
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: 18, lineHeight: 24, fontWeight: '500', textAlign: 'center' },
  note: { fontSize: 14, lineHeight: 20, textAlign: 'center', marginTop: Metrics.smallMargin },
  divider: { marginVertical: Metrics.baseMargin },
});
