/*
 * Draws a round switch whose coloured disc and outer ring grow when `value` turns on and shrink
 * when it turns off. The button is controlled: a press only calls `onPress`, and the look changes
 * once the parent passes a new `value`. That prop feeds two animated scales, which drive
 * transforms on the disc and the ring, while the icon, label or spinner on top takes its colour
 * from the same prop.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { DisableableView } from '#/components/DisableableView';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import type { GlyphName } from '#/components/Icon/glyphs';
import { Colors } from '#/components/theme/colors';
import { glyphOn } from '#/components/theme/contrast';
import { lighten } from '#/components/theme/shades';
import { EditionConfig } from '#/core/config';
import { hasNativeDriver, reducedMotion } from '#/platform/motion';
import { runtime } from '#/platform/runtime';
import { BUTTON_RING_SIZE, BUTTON_SIZE, ButtonContainer, ButtonRipple, ButtonText, Label } from './parts';

export * from './parts';

export type DualStateRoundButtonProps = {
  /** True fills the button with `config.color`. */
  value?: boolean;
  /** Shows a spinner. The button can still be pressed. */
  loading?: boolean;
  disabled?: boolean;
  /** Without it the button only shows its state. */
  onPress?: () => void;
  /** The caption below. */
  children?: string;
  accessibilityHint?: string;
  /**
   * `iconName` wins over `label` when both are given. `label` is still the accessible name if
   * there is no caption.
   */
  config: { color: string; iconName?: GlyphName; label?: string };
  /** Icon size relative to the button. */
  iconSizeMultiplier?: number;
};

/** Animates the scales of the fill and the ring between 0 and 1 as `value` changes. */
function useScales(value: boolean) {
  // Created once, so a running animation keeps its values across renders. Starting at the current
  // `value` means that a button mounted as on appears filled at once.
  const [scales] = useState(() => ({
    fill: new Animated.Value(Number(value)),
    ring: new Animated.Value(Number(value)),
  }));
  useEffect(() => {
    const reduceMotion = reducedMotion();
    const timed = (scale: Animated.Value, duration: number) =>
      Animated.timing(scale, {
        toValue: Number(value),
        duration: reduceMotion ? 0 : duration,
        useNativeDriver: hasNativeDriver,
      });
    // Turning on fills in 200 ms while the ring springs out; turning off shrinks both in 100 ms.
    // With reduced motion the spring gives way to a timing of 0 ms, since this spring has no
    // duration to cut.
    Animated.parallel(
      value
        ? [
            timed(scales.fill, 200),
            reduceMotion
              ? timed(scales.ring, 0)
              : Animated.spring(scales.ring, { toValue: 1, useNativeDriver: hasNativeDriver }),
          ]
        : [timed(scales.fill, 100), timed(scales.ring, 100)],
    ).start();
  }, [value, scales]);
  return scales;
}

// Android does not restore a view that was scaled to 0.
const least = runtime.os === 'android' ? 0.01 : 0;
/**
 * On Android 0 becomes 0.01 and 0.5 becomes 0.505, while 1 stays 1 on each platform.
 */
const scaled = (scale: Animated.Value) => ({
  transform: [{ scale: scale.interpolate({ inputRange: [0, 1], outputRange: [least, 1] }) }],
});

/** A round button that fills with its colour when its state is on. */
export function DualStateRoundButton({
  value = false,
  loading = false,
  disabled = false,
  onPress,
  children,
  accessibilityHint,
  config: { color, iconName, label },
  iconSizeMultiplier = 0.5,
}: DualStateRoundButtonProps) {
  const { fill, ring } = useScales(value);
  // A disabled button that is on keeps its disc, but at 0.38 opacity, so its content uses the
  // normal text colours rather than the one chosen for the full colour.
  const lit = value && !disabled;
  const onFill = glyphOn(color);
  const dimmed = disabled && styles.dimmed;
  return (
    <View style={styles.column}>
      <View>
        {EditionConfig.deviceDetailsLockSwitchRingEnabled && (
          <Animated.View style={[styles.ring, { backgroundColor: lighten(color, 0.8) }, dimmed, scaled(ring)]} />
        )}
        <ButtonContainer active={value}>
          <Animated.View
            style={[StyleSheet.absoluteFill, styles.fill, { backgroundColor: color }, dimmed, scaled(fill)]}
          />
          <ButtonRipple
            accessibilityRole="switch"
            aria-label={children ?? label}
            accessibilityHint={accessibilityHint}
            aria-checked={value}
            aria-busy={loading}
            disabled={disabled || !onPress}
            onPress={onPress}
          >
            {loading ? (
              <ActivityIndicator color={lit ? onFill : Colors.primaryText} />
            ) : (
              <DisableableView disabled={disabled}>
                {iconName ? (
                  <FontelloIcon
                    name={iconName}
                    size={Math.min(BUTTON_SIZE * iconSizeMultiplier, BUTTON_SIZE)}
                    color={lit ? onFill : Colors.secondaryText}
                  />
                ) : (
                  <Label disabled={disabled} style={lit && { color: onFill }}>
                    {label}
                  </Label>
                )}
              </DisableableView>
            )}
          </ButtonRipple>
        </ButtonContainer>
      </View>
      {children && (
        <ButtonText aria-hidden disabled={disabled}>
          {children}
        </ButtonText>
      )}
    </View>
  );
}

/**
 * (52 - 60) / 2 = -4, so the ring sticks out by 4 on each side. It is a sibling of the container,
 * whose hidden overflow would clip it.
 */
const outside = (BUTTON_SIZE - BUTTON_RING_SIZE) / 2;
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  ring: {
    position: 'absolute',
    top: outside,
    left: outside,
    width: BUTTON_RING_SIZE,
    height: BUTTON_RING_SIZE,
    borderRadius: BUTTON_RING_SIZE / 2,
  },
  fill: { borderRadius: BUTTON_SIZE / 2 },
  dimmed: { opacity: 0.38 },
});
