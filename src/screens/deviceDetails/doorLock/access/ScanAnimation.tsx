import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { moveTo, useAnimatedValue } from '#/components/motion';
import { primaryMark } from '#/components/theme/marks';
import { useReducedMotion } from '#/platform/motion';

export const SCAN_PICTURE_SIZE = 160;
const DISC = 64;
const pulse = { duration: 1400, easing: Easing.linear };

/** A disc with rings around it, which spread outwards while `playing`. */
export function ScanAnimation({ icon, playing }: { icon: 'tag' | 'fingerprint' | 'alert'; playing: boolean }) {
  const progress = useAnimatedValue(0);
  const moving = !useReducedMotion() && playing;
  useEffect(() => {
    if (!moving) return;
    const loop = Animated.loop(moveTo(progress, 1, pulse));
    loop.start();
    return () => loop.stop();
  }, [moving, progress]);

  const between = (from: number, to: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View aria-hidden style={styles.frame}>
      {/* Each ring ends where the next one starts, so that the loop has no seam. */}
      {[0, 1, 2].map((ring) => (
        <Animated.View
          key={ring}
          style={[
            styles.disc,
            {
              opacity: between(0.1 * (3 - ring), 0.1 * (2 - ring)),
              transform: [{ scale: between(1 + ring / 2, 1.5 + ring / 2) }],
            },
          ]}
        />
      ))}
      <View style={[styles.disc, icon === 'alert' && styles.hollow]}>
        {icon === 'alert' ? (
          <MaterialCommunityIcons name="alert" size={24} color={primaryMark} />
        ) : (
          <FontelloIcon name={icon} size={24} color="#fff" />
        )}
      </View>
    </View>
  );
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  frame: { ...centered, width: SCAN_PICTURE_SIZE, height: SCAN_PICTURE_SIZE },
  disc: {
    ...centered,
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC,
    backgroundColor: primaryMark,
  },
  hollow: { backgroundColor: '#fff' },
});
