import { StyleSheet } from 'react-native';
import { GradientHelper } from '#/components/AnimatedGradient/GradientHelper';
import { Button } from '#/components/Button';
import { DoneAnimation } from '#/components/DoneAnimation';
import { FullScreen } from '#/components/FullScreen';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { contrast, whiteTextOn } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';

const texts = 'screens.settings.changePin';
// The white text lies in the lower half, so the darker end goes there.
const [light, dark] = [...Colors.gradient.secondary].sort((a, b) => contrast('#fff', a) - contrast('#fff', b));

export function GeneratedPin() {
  const t = useTexts();
  return (
    <FullScreen>
      <GradientHelper color1={light} color2={dark} locations={[0, 0.55]} style={StyleSheet.absoluteFill} />
      <FullScreen.Body contentContainerStyle={styles.body}>
        <DoneAnimation size={120} color="#ffffff" checkColor={primaryMark} />
        <Typography style={styles.description}>{t(`${texts}.generatedDescription`)}</Typography>
      </FullScreen.Body>
      <FullScreen.Footer style={styles.buttons}>
        <Button
          mode="contained"
          backgroundColor={Colors.primary}
          onPress={() => NavigationService.navigate('Dashboard')}
        >
          {t(`${texts}.dashboard`)}
        </Button>
        <Button mode="contained" onPress={() => NavigationService.navigate('Settings')}>
          {t(`${texts}.settings`)}
        </Button>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center' },
  description: {
    alignSelf: 'center',
    width: '70%',
    marginTop: Metrics.largeMargin,
    fontSize: 16,
    lineHeight: 22,
    letterSpacing: 0.5,
    textAlign: 'center',
    ...whiteTextOn(dark),
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: Metrics.smallMargin },
});
