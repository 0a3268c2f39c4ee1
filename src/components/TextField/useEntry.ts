import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { FocusEvent, TextInput, TextInputProps } from 'react-native';
import { textFieldErrorAnimation, textFieldFocusAnimation } from '#/components/FieldFrame/animations';
import { useAnimatedValue } from '#/components/motion';
import { runtime } from '#/platform/runtime';
import type { TextFieldProps } from './types';

function usualKeyboard(hasEye: boolean, hidden: boolean): TextInputProps['keyboardType'] {
  if (runtime.os === 'ios') return 'ascii-capable';
  return hasEye && !hidden ? 'visible-password' : 'default';
}

/** What a text field does, whatever it looks like. */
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
  const wanted = useRef(false);
  // An iPhone corrects the last word as the field is left: two events before the next drawing.
  const newest = useRef(text);
  const report = (typed: string) => onChangeText?.(autoTrim ? typed.trim() : typed);

  const before = useRef({ value, defaultValue, error });
  useEffect(() => {
    const was = before.current;
    before.current = { value, defaultValue, error };
    newest.current = text;
    if (!was.defaultValue && defaultValue) setText(defaultValue);
    // Outlined fields keep what was typed, and stand still.
    if (!outlined && was.value && !value && text) {
      setText('');
      report('');
    }
    if (!outlined && !was.error && error) textFieldErrorAnimation(shake);
    if (value && value !== was.value && (was.value || !outlined)) setText(value);
  });

  function start() {
    if (!editable) return;
    wanted.current = true;
    textFieldFocusAnimation(focus, {}, () => {
      // Who has gone on to the next field meanwhile is not called back.
      if (!wanted.current) return;
      input.current?.focus();
      setFocused(true);
    });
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
    onPress: start,
    inputProps: {
      ref: input,
      value: text,
      editable,
      secureTextEntry: showSecureTextEntrySwitch ? hidden : secureTextEntry,
      keyboardType: keyboardType ?? usualKeyboard(showSecureTextEntrySwitch, hidden),
      onChangeText: (typed: string) => {
        newest.current = typed;
        setText(typed);
        report(typed);
      },
      onFocus: (event: FocusEvent) => {
        if (!isFocused) start();
        onFocus?.(event);
      },
      onBlur: (event: FocusEvent) => {
        wanted.current = false;
        textFieldFocusAnimation(focus, { toValue: 0 }, () => setFocused(wanted.current));
        const final = autoTrim ? newest.current.trim() : newest.current;
        setText(final);
        onBlur?.(event);
        // Browsers know no end of editing, so that it is told here for all, and nowhere else.
        onEndEditing?.({ nativeEvent: { text: final } });
      },
      onEndEditing: undefined,
    },
  };
}
