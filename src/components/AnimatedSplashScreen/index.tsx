import { useEffect, useState } from 'react';
import { Animated, Easing, Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import varnik from '#/assets/brand/varnik-splash-screen-animation.gif';
import { GradientBackground } from '#/components/LoginBackground';
import { useAnimatedValue } from '#/components/motion';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig, Env } from '#/core/config';
import { hasNativeDriver } from '#/platform/motion';
import { runtime } from '#/platform/runtime';
import { splash } from '#/platform/splash';

/** One entry per edition with `animatedSplashScreen`. `animationTime` is in milliseconds. */
const splashes: Partial<Record<Env, { source: ImageSourcePropType; animationTime: number }>> = {
  [Env.VARNIK]: { source: varnik, animationTime: 3000 },
};
const shown = EditionConfig.animatedSplashScreen ? splashes[EditionConfig.env] : undefined;

const Background = Animated.createAnimatedComponent(GradientBackground);

/** Covers the app while the splash animation plays, then fades out. On Android it only hides the native splash. */
export function AnimatedSplashScreen() {
  const [finished, setFinished] = useState(false);
  const fade = useAnimatedValue(0);
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => {
      Animated.timing(fade, {
        toValue: 1,
        duration: 200,
        easing: Easing.linear,
        useNativeDriver: hasNativeDriver,
      }).start(() => {
        setFinished(true);
        splash.hide();
      });
    }, shown.animationTime);
    return () => clearTimeout(timer);
  }, [fade]);
  if (!shown || finished || runtime.os === 'android') return null;
  return (
    <Background aria-hidden style={[StyleSheet.absoluteFill, styles.centred, { opacity: Animated.subtract(1, fade) }]}>
      <Image source={shown.source} resizeMode="contain" style={styles.animation} />
    </Background>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  animation: { flex: 1, width: Metrics.screenWidth },
});
