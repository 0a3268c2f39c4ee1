/*
 * Shows an information page for one of two partner services, chosen by the `serviceType` route
 * parameter. That value selects the logo and the enabled flag from `services` and also forms the
 * keys of the title, name and description texts. The contact details come from the build settings
 * and go through `Link`, which hands a mail or phone URL to `openLink`. The page holds no state
 * and sends no request.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import liveMonitoring from '#/assets/services/live-monitoring-on-white.png';
import remoteConnection from '#/assets/services/remote-connection-on-white.png';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { brostalSupport } from '#/core/config/buildSettings';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { openLink } from '#/core/utils/openLink';

const texts = 'screens.services.brostal';
/**
 * The keys must equal the `serviceType` values declared for the route, because the screen
 * destructures the entry it finds without a fallback. `enabled` is a constant here and is not read
 * from the account.
 */
const services = {
  remoteConnection: { logo: remoteConnection, enabled: true },
  liveMonitoring: { logo: liveMonitoring, enabled: false },
};

/**
 * `to` is both the visible text and the part after the colon, so `tel` with `123` shows "123" and
 * opens `tel:123`. It is inserted unencoded and must therefore be valid in a URL as written.
 */
const Link = ({ scheme, to }: { scheme: 'mailto' | 'tel'; to: string }) => (
  <Pressable role="link" style={styles.link} onPress={() => openLink(`${scheme}:${to}`)}>
    <Typography colorVariant="auxiliary" style={styles.address}>
      {to}
    </Typography>
  </Pressable>
);

export function BrostalService({ route }: ScreenProps<'BrostalServices'>) {
  const t = useTexts();
  // The type is also a prefix of text keys: `remoteConnection` reads
  // `remoteConnectionScreenTitle`, `remoteConnectionServiceName` and
  // `remoteConnectionServiceDescription`. Another service type needs these three texts besides its
  // entry in `services`.
  const { serviceType } = route.params;
  const { logo, enabled } = services[serviceType];
  return (
    <FullScreen>
      <FullScreen.Header title={t(`${texts}.${serviceType}ScreenTitle`)} />
      <FullScreen.Body noPadding>
        <View style={[styles.block, styles.centred]}>
          <Image source={logo} resizeMode="contain" style={styles.logo} />
          <Typography style={styles.name}>{t(`${texts}.${serviceType}ServiceName`)}</Typography>
          <Typography colorVariant={enabled ? 'positive' : 'negative'} style={styles.status}>
            {t(`${texts}.${enabled ? 'enabled' : 'notEnabled'}`)}
          </Typography>
        </View>
        <Divider />
        <Typography style={[styles.block, styles.text]}>{t(`${texts}.${serviceType}ServiceDescription`)}</Typography>
        <Divider />
        <View style={styles.block}>
          <Typography role="heading" style={styles.heading}>
            {t(`${texts}.moreInfoLabel`)}
          </Typography>
          <Typography style={styles.text}>{t(`${texts}.moreInfoEmailPart`)}</Typography>
          <Link scheme="mailto" to={brostalSupport.email} />
          <Typography style={styles.text}>{t(`${texts}.moreInfoPhonePart`)}</Typography>
          <Link scheme="tel" to={brostalSupport.phone} />
        </View>
      </FullScreen.Body>
    </FullScreen>
  );
}

/**
 * `flex-start` on the link keeps its touch area as wide as the address instead of stretching it
 * over the row.
 */
const styles = StyleSheet.create({
  block: { padding: Metrics.baseMargin },
  centred: { alignItems: 'center' },
  logo: { width: 100, height: 100, marginBottom: Metrics.baseMargin },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '500', textAlign: 'center' },
  status: { fontWeight: '500', textAlign: 'center' },
  heading: { fontSize: 14, fontWeight: '500', marginBottom: Metrics.smallMargin },
  text: { lineHeight: 20 },
  link: { alignSelf: 'flex-start', paddingVertical: Metrics.halfLargeMargin },
  address: { lineHeight: 20, fontWeight: '500' },
});
