import { PixelRatio, StyleSheet, View } from 'react-native';
import { Button } from '#/components/Button';
import { DoneAnimation } from '#/components/DoneAnimation';
import { BaseSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { contrast } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig, Env } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { StatusBar } from '#/platform/statusBar';

const background = Colors.accountCreatedBackground;
const darkBackground = contrast('#fff', background) >= 3;
// Where the background has the brand's colour, the mark takes the heading's.
const markColor = contrast(primaryMark, background) >= 3 ? primaryMark : Colors.accountCreatedHeaderText;
const headerColor =
  contrast(Colors.accountCreatedHeaderText, background) >= 3 ? Colors.accountCreatedHeaderText : markColor;

export function AccountCreated({ route }: ScreenProps<'AccountCreated'>) {
  const t = useTexts();
  return (
    <View style={styles.screen}>
      <StatusBar colour={background} content={darkBackground ? 'light' : 'dark'} />
      <Typography role="heading" style={styles.header}>
        {t('screens.accountCreated.header')}
      </Typography>
      <DoneAnimation size={80 * PixelRatio.get()} color={markColor} rays={EditionConfig.env === Env.ZIBB} />
      <BaseSpacer />
      <Button
        testID="ContinueButton"
        accessibilityLabel="Continue Button"
        textColor={Colors.accountCreatedButtonText}
        onPress={() => NavigationService.navigate('Login', { email: route.params?.email })}
      >
        {t('screens.accountCreated.continue')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Metrics.largeMargin,
    backgroundColor: background,
  },
  header: {
    fontSize: 24,
    lineHeight: 28,
    textAlign: 'center',
    marginBottom: 50,
    color: headerColor,
  },
});
