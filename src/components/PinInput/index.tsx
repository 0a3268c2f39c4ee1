import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { CodeCells, type CodeCellsProps, type CodeCellsRef, CodeField, Container } from '#/components/CodeCells';
import { deviceFacts } from '#/platform/deviceFacts';
import { keyboard } from '#/platform/keyboard';
import { runtime } from '#/platform/runtime';
import { type CharacterType, cleanCode } from './cleanCode';

export type PinInputRef = { focus: () => void; blur: () => void; clear: () => void };

export type PinInputProps = Omit<CodeCellsProps, 'ref' | 'value' | 'length' | 'masked' | 'clean' | 'onChangeText'> & {
  ref?: Ref<PinInputRef>;
  length?: number;
  allowedCharacterType?: CharacterType;
  label?: string;
  error?: string;
  disabled?: boolean;
  /** A code that is there when the field is entered, or tapped once complete, makes room for a new one. */
  clearOnFocus?: boolean;
  /** Told in the place of `onCleared`. */
  onClearRequest?: () => void;
  onCleared?: () => void;
  onPress?: () => void;
  onFulfill?: (code: string) => void;
  /** False: what is typed can be read. */
  password?: boolean;
  inputProps?: TextInputProps;
};

const lettersKeyboard = runtime.os === 'android' ? 'visible-password' : 'default';

/** On a phone, whoever puts the keyboard away has finished with the field. An emulator may never show one. */
function useKeyboardHidden(handle: () => void) {
  const hidden = useEffectEvent(handle);
  useEffect(() => {
    let leave: (() => void) | undefined;
    let gone = false;
    deviceFacts.isEmulator().then((emulator) => {
      if (!emulator && !gone) leave = keyboard.onHide(() => hidden());
    });
    return () => {
      gone = true;
      leave?.();
    };
  }, []);
}

/** A short secret of fixed length. It is told once, when it is complete; what was left incomplete is dropped. */
export function PinInput({
  ref,
  length = 4,
  allowedCharacterType = 'digit',
  label,
  error,
  disabled = false,
  clearOnFocus = false,
  onClearRequest,
  onCleared,
  onPress,
  onFulfill,
  password = true,
  inputProps,
  onFocus,
  onBlur,
  ...rest
}: PinInputProps) {
  const cells = useRef<CodeCellsRef>(null);
  const [code, setCode] = useState('');
  // Whoever is told the code may move the focus on at once, before the next drawing.
  const typed = useRef('');
  function keep(next: string) {
    typed.current = next;
    setCode(next);
  }

  function clear() {
    keep('');
    (onClearRequest ?? onCleared)?.();
  }
  useImperativeHandle(ref, () => ({
    focus: () => cells.current?.focus(),
    blur: () => cells.current?.blur(),
    clear,
  }));
  useKeyboardHidden(() => cells.current?.blur());

  function change(next: string) {
    if (next === typed.current) return;
    keep(next);
    if (next.length === length) onFulfill?.(next);
  }
  function press() {
    if (clearOnFocus && code.length === length && (disabled || cells.current?.isFocused())) clear();
    if (!disabled) cells.current?.focus();
    onPress?.();
  }
  return (
    <CodeField label={label} error={error} onPress={press}>
      <Container>
        <CodeCells
          keyboardType={allowedCharacterType === 'digit' ? 'number-pad' : lettersKeyboard}
          accessibilityLabel={label}
          {...rest}
          {...inputProps}
          ref={cells}
          length={length}
          masked={password}
          clean={(text) => cleanCode(text, allowedCharacterType)}
          editable={!disabled}
          value={code}
          onChangeText={change}
          onFocus={(event) => {
            if (clearOnFocus && typed.current) clear();
            onFocus?.(event);
          }}
          onBlur={(event) => {
            if (typed.current.length < length) clear();
            onBlur?.(event);
          }}
        />
      </Container>
    </CodeField>
  );
}
