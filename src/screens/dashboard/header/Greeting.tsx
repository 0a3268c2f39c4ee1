import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimatedValue } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { glyphOn, whiteTextOn } from '#/components/theme/contrast';
import { IMAGE_FRAME_WIDTH, IMAGE_SIZE, UNDERLAY_PADDING } from '#/components/UserImage';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { useReducedMotion } from '#/platform/motion';

const HEIGHT = IMAGE_SIZE + 2 * (IMAGE_FRAME_WIDTH + UNDERLAY_PADDING);
const RADIUS = HEIGHT / 2;
const HOLD = 1500;
const underlay = Colors.welcomeMessageUnderlay;
const textColour =
  EditionConfig.forceAccentColorDarkTheme || glyphOn(Colors.avatarBackground) === '#fff'
    ? whiteTextOn(underlay)
    : { color: Colors.primaryText };

/** Progress: 0 is a point, 1 a disc behind the avatar, 2 the whole pill, 3 the pill with its text. */
function greet(progress: Animated.Value, reduceMotion: boolean) {
  const to = (toValue: number, duration = 200, delay = 0) =>
    Animated.timing(progress, { toValue, duration, delay, useNativeDriver: false, isInteraction: false });
  return Animated.sequence(
    reduceMotion ? [to(3, 100), to(0, 100, HOLD)] : [to(1, 500), to(2), to(3), to(2, 200, HOLD), to(1), to(0)],
  );
}

/** A pill that grows out of the avatar, greets the user by name and shrinks back. */
export function Greeting({ name, onEnd }: { name: string; onEnd: () => void }) {
  const t = useTexts();
  const reduceMotion = useReducedMotion();
  const progress = useAnimatedValue(0);
  const [width, setWidth] = useState(0);
  const measured = width > 0;
  useEffect(() => {
    if (!measured) return;
    const animation = greet(progress, reduceMotion);
    animation.start(({ finished }) => finished && onEnd());
    return () => animation.stop();
  }, [measured, progress, reduceMotion, onEnd]);

  const along = (...outputRange: number[]) => progress.interpolate({ inputRange: [0, 1, 2, 3], outputRange });
  const inset = along(RADIUS, 0, 0, 0);
  const shape = reduceMotion
    ? { opacity: along(0, 0.33, 0.67, 1) }
    : { top: inset, bottom: inset, left: inset, right: along(width - RADIUS, width - HEIGHT, 0, 0) };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.area}>
      {measured && <Animated.View style={[styles.underlay, shape]} />}
      <Animated.View style={{ opacity: along(0, 0, 0, 1) }}>
        <Typography style={styles.greeting}>{t('screens.dashboard.greeting')}</Typography>
        <Typography verbatim numberOfLines={1} style={styles.name}>
          {name}
        </Typography>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    height: HEIGHT,
    maxWidth: Metrics.screenWidth - Metrics.largeMargin,
    justifyContent: 'center',
    paddingLeft: HEIGHT - UNDERLAY_PADDING + Metrics.baseMargin,
    paddingRight: Metrics.doubleBaseMargin,
  },
  underlay: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, backgroundColor: underlay },
  greeting: { fontSize: 12, lineHeight: 14, ...textColour },
  name: { fontSize: 16, lineHeight: 19, fontWeight: '500', ...textColour },
});
