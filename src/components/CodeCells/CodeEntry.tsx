import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { reducedMotion } from '#/platform/motion';

export type CodeEntryRef = { focus: () => void; blur: () => void; isFocused: () => boolean };

export type CodeEntryProps = Omit<TextInputProps, 'value' | 'style' | 'maxLength' | 'children'> & {
  ref?: Ref<CodeEntryRef>;
  value: string;
  /** The longest code. */
  length: number;
  /** What of a typed or pasted text belongs to the code. */
  clean?: (text: string) => string;
  /** Draws the code; the input itself is not seen, and takes no touches: its owner calls `focus` when it is tapped. */
  children: (focused: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

const digits = (text: string) => text.replace(/\D/g, '');

export function CodeEntry({
  ref,
  value,
  length,
  clean = digits,
  children,
  style,
  onChangeText,
  onFocus,
  onBlur,
  ...rest
}: CodeEntryProps) {
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
  }));
  return (
    <View pointerEvents="none" style={style}>
      {children(focused)}
      <TextInput
        keyboardType="number-pad"
        autoComplete="one-time-code"
        {...rest}
        ref={input}
        autoCorrect={false}
        spellCheck={false}
        caretHidden
        value={value}
        // Cut only after cleaning, so that a pasted "12 34" is a whole code.
        onChangeText={(text) => onChangeText?.(clean(text).slice(0, length))}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={styles.input}
      />
    </View>
  );
}

/** Where the next character comes. */
export function Caret({ style }: { style: StyleProp<ViewStyle> }) {
  const [shown, setShown] = useState(true);
  useEffect(() => {
    if (reducedMotion()) return;
    const blinking = setInterval(() => setShown((before) => !before), 500);
    return () => clearInterval(blinking);
  }, []);
  return <View style={[styles.caret, style, { opacity: shown ? 1 : 0 }]} />;
}

/** Stands for a character. Typefaces draw theirs in all sizes. */
export const Dot = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.dot, style]} />;

const styles = StyleSheet.create({
  // Not seen, yet not quite transparent: phones' screen readers pass over what is.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent', outlineStyle: 'solid', outlineWidth: 0 },
  dot: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: Colors.secondaryText },
  caret: { width: 2, borderRadius: 1 },
});
