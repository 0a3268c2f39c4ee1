import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { LocalErrorCode } from '#/core/errors';
import { useLanguage } from '#/core/i18n';
import { openLink } from '#/core/utils/openLink';
import { runtime } from '#/platform/runtime';

const storePage = (locale: string) =>
  runtime.os === 'ios'
    ? `https://apps.apple.com/${locale.slice(0, 2)}/app/ezviz/id886947564`
    : 'https://play.google.com/store/apps/details?id=com.ezviz';

/** Opens the camera vendor's app, or its store page if it is not installed. */
export function EzvizAppLinkingButton({ onError }: { onError: (code: number) => void }) {
  const { t, locale } = useLanguage();
  async function open() {
    const opened = (await openLink('hikezvizinternational://')) || (await openLink(storePage(locale)));
    if (!opened) onError(LocalErrorCode.COULD_NOT_OPEN_EZVIZ_APP);
  }
  return (
    <TouchableRipple borderless accessibilityRole="button" onPress={open} style={styles.button}>
      <View style={styles.row}>
        <MaterialCommunityIcons aria-hidden name="open-in-app" size={24} color={Colors.primaryIcon} />
        <Typography numberOfLines={1} style={styles.label}>
          {t('screens.services.ezviz.openInEzvizAppButtonLabel')}
        </Typography>
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  button: { marginBottom: Metrics.smallMargin, borderRadius: Metrics.roundness },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    paddingHorizontal: Metrics.baseMargin,
  },
  label: { flex: 1 },
});
