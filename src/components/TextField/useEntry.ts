import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { FocusEvent, TextInput, TextInputProps } from 'react-native';
import { textFieldErrorAnimation, textFieldFocusAnimation } from '#/components/FieldFrame/animations';
import { useAnimatedValue } from '#/components/motion';
import { latinDigits } from '#/core/utils/conversions';
import { runtime } from '#/platform/runtime';
import type { TextFieldProps } from './types';

function defaultKeyboard(hasEye: boolean, hidden: boolean): TextInputProps['keyboardType'] {
  if (runtime.os === 'ios') return 'ascii-capable';
  return hasEye && !hidden ? 'visible-password' : 'default';
}

/** State and input props shared by both variants of `TextField`. */
export function useEntry({
  ref,
  outlined = false,
  value,
  defaultValue,
  error,
  editable = true,
  autoTrim = false,
  showSecureTextEntrySwitch = false,
  secureTextEntry = false,
  keyboardType,
  onChangeText,
  onEndEditing,
  onFocus,
  onBlur,
}: TextFieldProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(value || defaultValue || '');
  const [isFocused, setFocused] = useState(false);
  const [hidden, setHidden] = useState(showSecureTextEntrySwitch);
  const focus = useAnimatedValue(0);
  const shake = useAnimatedValue(0);
  const hasFocus = useRef(false);
  // iOS autocorrects on blur: change and blur arrive before the next render, so `onBlur` reads a ref.
  const latestText = useRef(text);
  const report = (typed: string) => onChangeText?.(autoTrim ? typed.trim() : typed);

  const before = useRef({ value, defaultValue, error });
  useEffect(() => {
    const was = before.current;
    before.current = { value, defaultValue, error };
    latestText.current = text;
    if (!was.defaultValue && defaultValue) setText(defaultValue);
    // Outlined fields neither clear with `value` nor shake on an error.
    if (!outlined && was.value && !value && text) {
      setText('');
      report('');
    }
    if (!outlined && !was.error && error) textFieldErrorAnimation(shake);
    if (value && value !== was.value && (was.value || !outlined)) setText(value);
  });

  // A form may drop a typed character, which leaves `value` unchanged. Check after a tick: inside a portal the new
  // `value` arrives one render later than the text.
  const [edits, setEdits] = useState(0);
  const revertDropped = useEffectEvent(() => {
    if (onChangeText && typeof value === 'string' && value !== (autoTrim ? text.trim() : text)) setText(value);
  });
  useEffect(() => {
    if (!edits) return;
    const timer = setTimeout(() => revertDropped());
    return () => clearTimeout(timer);
  }, [edits]);

  /** `isFocused` follows when the label has moved. The keyboard focus does not wait for it, or keys would be lost. */
  function animateFocus(focused: boolean) {
    hasFocus.current = focused;
    textFieldFocusAnimation(focus, { toValue: Number(focused) }, () => setFocused(hasFocus.current));
  }
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));

  return {
    text,
    isFocused,
    focus,
    shake,
    eye: showSecureTextEntrySwitch ? { hidden, toggle: () => setHidden(!hidden) } : undefined,
    onPress: () => {
      if (editable) input.current?.focus();
    },
    inputProps: {
      ref: input,
      value: text,
      editable,
      secureTextEntry: showSecureTextEntrySwitch ? hidden : secureTextEntry,
      keyboardType: keyboardType ?? defaultKeyboard(showSecureTextEntrySwitch, hidden),
      onChangeText: (entered: string) => {
        const typed = keyboardType === 'number-pad' || keyboardType === 'numeric' ? latinDigits(entered) : entered;
        latestText.current = typed;
        setText(typed);
        setEdits((count) => count + 1);
        report(typed);
      },
      onFocus: (event: FocusEvent) => {
        if (editable) animateFocus(true);
        onFocus?.(event);
      },
      onBlur: (event: FocusEvent) => {
        animateFocus(false);
        const final = autoTrim ? latestText.current.trim() : latestText.current;
        setText(final);
        onBlur?.(event);
        // Browsers have no end-editing event, so it is emitted from blur on all platforms.
        onEndEditing?.({ nativeEvent: { text: final } });
      },
      onEndEditing: undefined,
    },
  };
}
