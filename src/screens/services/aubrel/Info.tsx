import { StyleSheet, View } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';

/** The service's logo with its title, above a description. */
export function Introduction({ children }: { children: string }) {
  const t = useTexts();
  return (
    <>
      <View testID="aubrel-logo-title" style={styles.logo}>
        <FontelloIcon name="aubrel-contained" size={64} color={primaryMark} />
        <Typography style={styles.title}>{t('screens.aubrel.infoPage.screenTitle')}</Typography>
      </View>
      <Typography colorVariant="secondaryText" style={styles.description}>
        {children}
      </Typography>
    </>
  );
}

export function AubrelInfo() {
  const t = useTexts();
  return (
    <FullScreen>
      <FullScreen.Header title={t('screens.aubrel.infoPage.screenTitle')} />
      <FullScreen.Body>
        <Introduction>{t('screens.aubrel.infoPage.description')}</Introduction>
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  logo: { height: 100, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 26, lineHeight: 32, fontWeight: '700', color: primaryMark },
  description: { marginTop: Metrics.baseMargin, lineHeight: 20, textAlign: 'justify' },
});
