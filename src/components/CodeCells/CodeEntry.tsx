import { type ReactNode, type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { latinDigits } from '#/core/utils/conversions';
import { deviceFacts } from '#/platform/deviceFacts';
import { keyboard } from '#/platform/keyboard';
import { reducedMotion } from '#/platform/motion';

export type CodeEntryRef = { focus: () => void; blur: () => void; isFocused: () => boolean };

export type CodeEntryProps = Omit<TextInputProps, 'value' | 'style' | 'maxLength' | 'children'> & {
  ref?: Ref<CodeEntryRef>;
  value: string;
  /** Maximum length. */
  length: number;
  /** Filters typed or pasted text. Defaults to digits only. */
  clean?: (text: string) => string;
  /** Renders the code. The input itself is invisible and ignores touches: the parent calls `focus` on a tap. */
  children: (focused: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

const digits = (text: string) => text.replace(/\D/g, '');

/**
 * Blurs the input when the keyboard is dismissed. Android keeps the focus then, and `focus` on a focused input does not
 * reopen the keyboard. Not on emulators, which may never show one.
 */
function useBlurWithKeyboard(input: RefObject<TextInput | null>) {
  useEffect(() => {
    let unsubscribe: (() => void) | undefined;
    let unmounted = false;
    deviceFacts.isEmulator().then((emulator) => {
      if (!emulator && !unmounted) unsubscribe = keyboard.onHide(() => input.current?.blur());
    });
    return () => {
      unmounted = true;
      unsubscribe?.();
    };
  }, [input]);
}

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
  useBlurWithKeyboard(input);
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
        // Truncate after filtering, so that a pasted "12 34" is a whole code.
        onChangeText={(text) => onChangeText?.(clean(latinDigits(text)).slice(0, length))}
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

/** Blinking caret. */
export function Caret({ style }: { style: StyleProp<ViewStyle> }) {
  const [shown, setShown] = useState(true);
  useEffect(() => {
    if (reducedMotion()) return;
    const blinking = setInterval(() => setShown((before) => !before), 500);
    return () => clearInterval(blinking);
  }, []);
  return <View style={[styles.caret, style, { opacity: shown ? 1 : 0 }]} />;
}

/** A masked character. Not a glyph, since bullet sizes vary between fonts. */
export const Dot = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.dot, style]} />;

const styles = StyleSheet.create({
  // Nearly transparent: mobile screen readers skip views with opacity 0.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent', outlineStyle: 'solid', outlineWidth: 0 },
  dot: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: Colors.secondaryText },
  caret: { width: 2, borderRadius: 1 },
});
