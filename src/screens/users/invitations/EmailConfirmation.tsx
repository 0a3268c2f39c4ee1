import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientHelper } from '#/components/AnimatedGradient/GradientHelper';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { DoneAnimation } from '#/components/DoneAnimation';
import { FallbackSnackbar } from '#/components/Frame/FallbackSnackbar';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { contrast } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { StatusBar } from '#/platform/statusBar';

const texts = 'screens.settings.emailConfirmation';
/** The bottom button with its margins, which the snackbar must clear. */
const buttonsHeight = 72;

// The text is at the top, so the gradient starts with the end on which it reads best.
const color = Colors.successScreenConfirmationText;
const [first, second] = Colors.gradient.secondary;
const [top, bottom] = contrast(color, first) >= contrast(color, second) ? [first, second] : [second, first];

export function EmailConfirmation({ route }: ScreenProps<'EmailConfirmation'>) {
  const t = useTexts();
  const insets = useSafeAreaInsets();
  return (
    <GradientHelper color1={top} color2={bottom} style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <StatusBar colour={top} content={contrast('#fff', top) >= 3 ? 'light' : 'dark'} />
      <Typography verbatim role="heading" style={styles.message}>
        {`${t(`${texts}.message`)} ${route.params?.email ?? ''}`}
      </Typography>
      <View style={styles.picture}>
        <DoneAnimation still color="#fff" checkColor={primaryMark} />
      </View>
      <BottomButtonsContainer style={styles.buttons}>
        <Button
          mode="contained"
          backgroundColor={Colors.primary}
          onPress={() => NavigationService.navigate('Dashboard')}
        >
          {t(`${texts}.dashboard`)}
        </Button>
        <Button mode="contained" onPress={() => NavigationService.navigate('UsersList')}>
          {t(`${texts}.usersList`)}
        </Button>
      </BottomButtonsContainer>
      <FallbackSnackbar bottomOffset={insets.bottom + buttonsHeight} />
    </GradientHelper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.baseMargin },
  message: {
    color,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '500',
    letterSpacing: 0.5,
    textAlign: 'center',
    marginTop: 120,
    marginHorizontal: '15%',
  },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { padding: Metrics.baseMargin },
});
