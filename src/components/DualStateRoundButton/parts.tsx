/*
 * Provides the building blocks of the round button: the circle, its touch target, two kinds of
 * text and an icon for the side of a pair. The sizes exported here also set the fill, ring and
 * icon geometry of the button, so a change to them moves these together. The parts pass their
 * remaining props on and apply the caller's `style` after their own, so the caller can override
 * it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, type TouchableOpacityProps, View, type ViewProps } from 'react-native';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';

export const BUTTON_SIZE = 52;
const BUTTON_RING_WIDTH = 4;
/**
 * The ring adds its width on both sides: 52 + 2 * 4 = 60.
 */
export const BUTTON_RING_SIZE = BUTTON_SIZE + 2 * BUTTON_RING_WIDTH;

/** The circle; without a border while it is filled. */
export const ButtonContainer = ({ active = false, style, ...rest }: ViewProps & { active?: boolean }) => (
  <View {...rest} style={[styles.container, !active && styles.border, style]} />
);

/** Touch target covering the whole circle. */
export const ButtonRipple = ({ style, ...rest }: TouchableOpacityProps) => (
  <TouchableWrapper {...rest} style={[styles.ripple, style]} />
);

type TextProps = TypographyProps & { disabled?: boolean };
/**
 * Applied before the spread props, so an explicit `colorVariant` wins over the one chosen by
 * `disabled`.
 */
const colourOf = (disabled: boolean) => (disabled ? 'hintText' : 'primaryText');

/** The caption below. */
export const ButtonText = ({ disabled = false, style, ...rest }: TextProps) => (
  <Typography colorVariant={colourOf(disabled)} {...rest} style={[styles.text, styles.caption, style]} />
);

/** A short text in the place of the icon. */
export const Label = ({ disabled = false, style, ...rest }: TextProps) => (
  <Typography colorVariant={colourOf(disabled)} {...rest} style={[styles.text, style]} />
);

/** At the right of a pair of buttons. */
export const ButtonsSideIcon = ({ style, ...rest }: ComponentProps<typeof MaterialIcons>) => (
  <MaterialIcons aria-hidden={!rest.onPress} size={24} {...rest} style={[styles.sideIcon, style]} />
);

/**
 * The hidden overflow of `container` cuts its children, such as the touch target, to the circle.
 */
const styles = StyleSheet.create({
  container: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  border: { borderWidth: 1, borderColor: Colors.border },
  ripple: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  caption: { marginTop: Metrics.smallMargin + 4 },
  sideIcon: {
    position: 'absolute',
    alignSelf: 'center',
    transform: [{ translateX: BUTTON_RING_SIZE + Metrics.doubleBaseMargin + Metrics.baseMargin }],
  },
});
