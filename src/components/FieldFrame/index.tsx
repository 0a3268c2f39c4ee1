/*
 * Lays out a field: a pressable box with optional icons at both sides, a label that floats over
 * the content, an underline, and a message line below. It holds no state. The owning field passes
 * in the animated values and moves them itself, and the frame only maps them to positions, sizes
 * and colours. The message texts are collected into `texts`, from which both the wording and the
 * error colour follow.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps, ReactNode } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AnimatedTypography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { keepFocus } from '#/platform/keepFocus';
import {
  AssistiveText,
  type AssistiveTextProps,
  type AssistiveTexts,
  assistiveText,
  ICON_CONTAINER_WIDTH,
} from './AssistiveText';
import { errorColour } from './errorColour';

export type IconName = ComponentProps<typeof MaterialIcons>['name'];
type Colour = string | Animated.AnimatedInterpolation<string>;

export const FieldIcon = ({ name, color = Colors.primaryIcon }: { name: IconName; color?: string }) => (
  <MaterialIcons aria-hidden name={name} size={24} color={color} />
);

export type FieldFrameProps = AssistiveTexts & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Gives way to the error colour while `error` is set.
   */
  labelColour?: Colour;
  /** The label may wrap while nothing else is in the box. */
  labelLines?: number;
  /** Label position: 0 is the placeholder position, 1 is small above the text. */
  raised: Animated.Value | 1;
  /** From 0 to 1. */
  shake: Animated.Value;
  /** Place the label above the left icon, without the shake. */
  labelOverIcon?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  underline?: boolean;
  /** Grows over the underline, from 0 to 1. */
  focusBar?: Animated.Value;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Extra props for the message line. The frame overrides its `variant` and accessibility state.
   */
  assistive?: AssistiveTextProps;
  /** Props of the pressable box. */
  press: PressableProps;
  children: ReactNode;
};

/**
 * Used when `raised` is the number 1, so that a fixed label goes through the same interpolation as
 * a moving one. It is shared by all frames and must not be animated.
 */
const still = new Animated.Value(1);

/** The box shared by text and select fields: icons, floating label and messages. */
export function FieldFrame({
  label,
  labelStyle,
  labelColour,
  labelLines = 1,
  raised,
  shake,
  labelOverIcon = false,
  left,
  right,
  underline = true,
  focusBar,
  containerStyle,
  assistive,
  press,
  children,
  ...texts
}: FieldFrameProps) {
  // Looks at `error` alone, so a `softError` shows its message in the error colour while the label
  // and the bars keep theirs.
  const colour = texts.error ? errorColour : (labelColour ?? Colors.secondaryText);
  const rise = raised === 1 ? still : raised;
  // Halfway up, at 0.5, the label has size 14 and sits 6 higher. The font size rules out the
  // native driver for `raised`.
  const move = (from: number, to: number) => rise.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // Takes the label back over the icon box and the margin after it, to the left edge of the icon.
  // Otherwise a shake of 1 moves it 4 to the right.
  const aside = labelOverIcon
    ? -(ICON_CONTAINER_WIDTH + Metrics.baseMargin)
    : shake.interpolate({ inputRange: [0, 1], outputRange: [0, 4] });
  const { text, variant } = assistiveText(texts);
  // `press` comes after `keepFocus` and wins where both set a prop, but its `style` is replaced by
  // the frame's. With `accessible: false` in `press`, the visible label is hidden from screen
  // readers.
  return (
    <View style={containerStyle}>
      <Pressable {...keepFocus} {...press} style={styles.body}>
        {left && <View style={[styles.left, labelOverIcon && styles.underLabel]}>{left}</View>}
        <View style={styles.area}>
          {label ? (
            <View pointerEvents="none" style={styles.labelHolder}>
              <AnimatedTypography
                numberOfLines={labelLines}
                // The inner input has the same accessible label.
                aria-hidden={press.accessible === false}
                style={[
                  styles.label,
                  {
                    fontSize: move(16, 12),
                    color: colour,
                    transform: [{ translateY: move(0, -12) }, { translateX: aside }],
                  },
                  labelStyle,
                ]}
              >
                {label}
              </AnimatedTypography>
            </View>
          ) : null}
          {children}
        </View>
        {right && <View style={styles.right}>{right}</View>}
        {underline && (
          <View style={[styles.line, { backgroundColor: texts.error ? errorColour : Colors.secondaryText }]} />
        )}
        {focusBar && (
          <Animated.View
            style={[
              styles.bar,
              {
                backgroundColor: colour,
                transform: [{ scaleX: focusBar.interpolate({ inputRange: [0, 1], outputRange: [0.0001, 1] }) }],
              },
            ]}
          />
        )}
      </Pressable>
      <AssistiveText
        {...assistive}
        accessible={Boolean(text)}
        // Android would read the label of an empty line.
        aria-hidden={!text}
        variant={variant}
        accessibilityValue={{ text }}
      >
        {text}
      </AssistiveText>
    </View>
  );
}

const boxHeight = 56;
/**
 * The positions rest on the height of 56. The label is centred at 28 and rises by 12 to 16. A
 * single line of text is centred at 16 + 8 + 12 = 36, and `underLabel` puts the icon there too: 16
 * + 40 / 2 = 36.
 */
const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    minHeight: boxHeight,
    backgroundColor: Colors.canvas,
    borderTopLeftRadius: Metrics.roundness,
    borderTopRightRadius: Metrics.roundness,
  },
  left: {
    width: ICON_CONTAINER_WIDTH,
    height: boxHeight,
    marginLeft: Metrics.baseMargin,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  // Level with the text.
  underLabel: { marginTop: 16, height: boxHeight - 16 },
  area: { flex: 1, marginHorizontal: Metrics.baseMargin },
  right: {
    width: ICON_CONTAINER_WIDTH,
    height: boxHeight,
    marginRight: Metrics.baseMargin,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  labelHolder: { position: 'absolute', top: 0, left: 0, right: 0, height: boxHeight, justifyContent: 'center' },
  label: { lineHeight: 20 },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 },
});

/** Position and size of a field's text inside the frame. */
export const fieldTextStyles = StyleSheet.create({
  holder: { marginTop: 16, paddingVertical: 8 },
  text: { fontSize: 16, lineHeight: 24 },
});
