// The layout pieces below a tile's title.
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View, type ViewProps } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { readable, whiteTextOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { CONTROLS_HEIGHT, controlSlop, scaledText } from './metrics';

/** Takes the height between the title and the foot, and centres its content in it. */
export const Middle = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.middle, style]} />;

/** Sits at the bottom of the tile. */
export const Foot = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.foot, style]} />;

export const Status = ({ color = Colors.widgetStatus, style, ...rest }: TypographyProps & { color?: string }) => (
  <Typography numberOfLines={1} {...rest} style={[styles.status, { color: readable(color) }, style]} />
);

export const Caption = ({ style, ...rest }: TypographyProps) => (
  <Typography verbatim numberOfLines={1} colorVariant="secondaryText" {...rest} style={[styles.caption, style]} />
);

const ignore = () => {};

/** Swallows presses on an inactive control, which would otherwise fall through to the tile and open its screen. */
const PressGuard = (props: Pick<PressableProps, 'style' | 'children'>) => (
  <Pressable accessible={false} tabIndex={-1} onPress={ignore} {...props} />
);

/** The row of controls at the bottom of the tile. */
export const Controls = ({ children }: { children: ReactNode }) => (
  <Foot style={styles.controlsArea}>
    <PressGuard style={styles.controls}>{children}</PressGuard>
  </Foot>
);

export const SwitchButtonLabel = ({ color, fill, style, ...rest }: TypographyProps & Partial<Colours>) => (
  <Typography
    numberOfLines={1}
    adjustsFontSizeToFit
    {...rest}
    style={[styles.label, fill && color === '#fff' ? whiteTextOn(fill) : { color }, style]}
  />
);

/** The label's colour and the fill behind it. */
type Colours = { color: string; fill: string };
type PillProps = Partial<Colours> & {
  label: string;
  /** Without it the pill is only a label. */
  onPress?: () => void;
  /** Shows a spinner in place of the label. */
  loading?: boolean;
  /** The share of the row's width. */
  share?: number;
  testID?: string;
};

export function Pill({
  label,
  color = '#fff',
  fill = Colors.positive,
  onPress,
  loading,
  share = 1,
  testID,
}: PillProps) {
  const shape = [styles.pill, { flex: share, backgroundColor: fill }];
  const content = loading ? (
    <ActivityIndicator color={color} />
  ) : (
    <SwitchButtonLabel color={color} fill={fill} style={onPress && upperCase}>
      {label}
    </SwitchButtonLabel>
  );
  if (!onPress) return <View style={shape}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={loading}
      testID={testID}
      hitSlop={controlSlop}
      onPress={onPress}
      style={({ pressed }) => [shape, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

export const upperCase = { textTransform: 'uppercase', letterSpacing: 0.4 } as const;

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  foot: { marginTop: 'auto' },
  status: { ...scaledText(16), fontWeight: '500' },
  caption: scaledText(12),
  // A touch area cannot reach beyond its parent, so the row includes its controls' slop.
  controlsArea: { marginBottom: -controlSlop.bottom },
  controls: {
    height: CONTROLS_HEIGHT + controlSlop.top + controlSlop.bottom,
    marginTop: -controlSlop.top,
    flexDirection: 'row',
    alignItems: 'center',
    cursor: 'auto',
  },
  label: {
    ...scaledText(EditionConfig.widgetSwitchButtonFontSize),
    fontWeight: EditionConfig.widgetSwitchButtonFontWeight,
    textAlign: 'center',
    maxWidth: '100%',
  },
  pill: {
    height: CONTROLS_HEIGHT,
    borderRadius: CONTROLS_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.tinyMargin,
  },
  pressed: { opacity: 0.7 },
});
