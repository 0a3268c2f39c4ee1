import { StyleSheet } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { Api } from '#/core/config/environment';
import { useTexts } from '#/core/i18n';
import { fetchBackendVersion } from '#/core/store/info';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deviceFacts } from '#/platform/deviceFacts';

const texts = 'screens.settings.about';
const { applicationName, version, versionName, buildNumber } = deviceFacts;

export function About() {
  const t = useTexts();
  const production = useAppSelector(({ app }) => app.api === Api.PROD);
  const backend = useAppSelector(({ info }) => info.backendVersion);
  useLoadOnFocus(fetchBackendVersion(), { once: true });
  const snackbar = useSnackbar();
  const appVersion = (!production && versionName) || version;

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <Typography verbatim style={styles.name}>
          {applicationName}
        </Typography>
        <Menu.Section title={t(`${texts}.application`)}>
          <Menu.Item label={t(`${texts}.versionNumber`)} value={`${appVersion} (${buildNumber})`} />
        </Menu.Section>
        <Menu.Section title={t(`${texts}.api`)}>
          {production ? (
            <Menu.Item label={t(`${texts}.versionNumber`)} value={backend.tag} />
          ) : (
            <>
              {backend.branch ? <Menu.Item label={t(`${texts}.branch`)} value={backend.branch} /> : null}
              {backend.tag ? <Menu.Item label={t(`${texts}.lastTag`)} value={backend.tag} /> : null}
              <Menu.Item label={t(`${texts}.lastCommitDescription`)} value={backend.lastCommitDescription} />
              <Menu.Item label={t(`${texts}.lastCommitSHA`)} value={backend.lastCommitSHA} />
              <Menu.Item label={t(`${texts}.buildDate`)} value={backend.buildDate} />
            </>
          )}
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: 18, fontWeight: '500', lineHeight: 24, textAlign: 'center', margin: Metrics.baseMargin },
});
