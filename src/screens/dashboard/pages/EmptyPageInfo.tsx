import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/Button';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { tileSurface } from '../widgets/metrics';

export type LibraryRoute = 'WidgetsLibrary' | 'KeychainWidgetsLibrary';

const texts = 'screens.dashboard.emptyPageInfo';

export function EmptyPageInfo({ widgetLibraryScreen }: { widgetLibraryScreen: LibraryRoute }) {
  const t = useTexts();
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <Typography role="heading" style={styles.title}>
          {t(`${texts}.title`)}
        </Typography>
        <Typography colorVariant="secondaryText" style={styles.message}>
          {t(`${texts}.message`)}
        </Typography>
        <Button mode="contained" onPress={() => NavigationService.navigate(widgetLibraryScreen)}>
          {t(`${texts}.addWidgetsButtonLabel`)}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  card: { ...tileSurface, marginHorizontal: Metrics.baseMargin, padding: Metrics.largeMargin },
  title: { fontSize: 16, lineHeight: 20, fontWeight: '500', textAlign: 'center' },
  message: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    marginTop: Metrics.smallMargin,
    marginBottom: Metrics.largeMargin,
  },
});
