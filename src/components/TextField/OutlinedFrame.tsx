import { type ReactNode, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { type AssistiveTexts, assistiveText, INDENT } from '#/components/FieldFrame/AssistiveText';
import { AnimatedTypography, Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { keepFocus } from '#/platform/keepFocus';

export type OutlinedFrameProps = AssistiveTexts & {
  label?: string;
  dark: boolean;
  focused: boolean;
  /** Keeps the label floating regardless of focus. */
  raised: boolean;
  focus: Animated.Value;
  right?: ReactNode;
  indentMessage: boolean;
  onPress: () => void;
  children: ReactNode;
};

const alwaysRaised = new Animated.Value(1);

/** Outlined variant of the field frame, with a notch for the floating label. */
export function OutlinedFrame({
  label,
  dark,
  focused,
  raised,
  focus,
  right,
  indentMessage,
  onPress,
  children,
  ...texts
}: OutlinedFrameProps) {
  const [labelWidth, setLabelWidth] = useState(0);
  const gap = labelWidth && 0.77 * labelWidth + 6;
  const rise = raised ? alwaysRaised : focus;
  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const borderColor = dark ? '#fff' : focused ? Colors.textFieldColor : '#888';
  const thick = between(focus, 1, 1.5);
  const filler = {
    position: 'absolute',
    borderColor,
    borderTopWidth: thick,
    width: between(rise, gap / 2 + 3, 3),
  } as const;
  const { text, variant } = assistiveText(texts);
  const messageColour = { error: Colors.error, success: Colors.success, helper: Colors.secondaryText }[variant];
  return (
    <View style={styles.field}>
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} {...keepFocus} style={styles.box}>
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <View style={styles.top}>
            <Animated.View style={[styles.topLeft, { borderColor, borderTopWidth: thick, borderLeftWidth: thick }]} />
            <View style={{ width: gap }}>
              <Animated.View style={{ ...filler, left: -3 }} />
              <Animated.View style={{ ...filler, right: -3 }} />
            </View>
            <Animated.View style={[styles.topRight, { borderColor, borderTopWidth: thick, borderRightWidth: thick }]} />
          </View>
          <Animated.View
            style={[
              styles.bottom,
              { borderColor, borderBottomWidth: thick, borderLeftWidth: thick, borderRightWidth: thick },
            ]}
          />
        </View>
        {label ? (
          <View pointerEvents="none" style={styles.labelHolder}>
            <AnimatedTypography
              numberOfLines={1}
              aria-hidden
              onLayout={({ nativeEvent: { layout } }) => setLabelWidth(layout.width)}
              style={[
                styles.label,
                {
                  color: dark ? '#fff' : focused ? Colors.textFieldColor : Colors.secondaryText,
                  transform: [{ translateY: between(rise, 0, -28) }, { scale: between(rise, 1, 0.75) }],
                },
              ]}
            >
              {label}
            </AnimatedTypography>
          </View>
        ) : null}
        <View style={[styles.area, right ? styles.beforeRight : undefined]}>{children}</View>
        {right && <View style={styles.right}>{right}</View>}
      </Pressable>
      <Typography
        aria-live="polite"
        style={[styles.message, indentMessage && styles.indented, { color: dark ? '#fff' : messageColour }]}
      >
        {text}
      </Typography>
    </View>
  );
}

const height = 56;
const corner = Metrics.baseMargin - 3;
const styles = StyleSheet.create({
  field: { paddingTop: 6 },
  box: { height, justifyContent: 'center', cursor: 'auto' },
  // The top and bottom borders overlap, so that no gap shows.
  top: { flexDirection: 'row', height: 50 },
  topLeft: { width: corner, borderTopLeftRadius: Metrics.roundness },
  topRight: { flex: 1, borderTopRightRadius: Metrics.roundness },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 30,
    borderBottomLeftRadius: Metrics.roundness,
    borderBottomRightRadius: Metrics.roundness,
  },
  labelHolder: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: Metrics.baseMargin,
    right: Metrics.baseMargin,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  // Scaled by transform, not font size: the notch is computed from the label's measured width.
  label: { fontSize: 16, lineHeight: 20, transformOrigin: 'left' },
  area: { marginHorizontal: Metrics.baseMargin },
  beforeRight: { marginRight: 64 },
  right: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: Metrics.baseMargin,
    width: 32,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  message: {
    minHeight: 16,
    fontSize: 12,
    lineHeight: 16,
    marginTop: 4,
    paddingHorizontal: Metrics.baseMargin,
  },
  indented: { paddingLeft: INDENT },
});
