import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { CodeCells, type CodeCellsProps, type CodeCellsRef, CodeField, Container } from '#/components/CodeCells';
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
  /** Clears the code on focus, and when a complete code is tapped. */
  clearOnFocus?: boolean;
  /** Called instead of `onCleared`. */
  onClearRequest?: () => void;
  onCleared?: () => void;
  onPress?: () => void;
  onFulfill?: (code: string) => void;
  /** When false, the characters are not masked. */
  password?: boolean;
  inputProps?: TextInputProps;
};

const lettersKeyboard = runtime.os === 'android' ? 'visible-password' : 'default';

/** Fixed-length code input. Calls `onFulfill` once when complete; an incomplete code is cleared on blur. */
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
  // `onFulfill` may move the focus before the next render, so `onBlur` reads the code from a ref.
  const typed = useRef('');
  function updateCode(next: string) {
    typed.current = next;
    setCode(next);
  }

  function clear() {
    updateCode('');
    (onClearRequest ?? onCleared)?.();
  }
  useImperativeHandle(ref, () => ({
    focus: () => cells.current?.focus(),
    blur: () => cells.current?.blur(),
    clear,
  }));

  function change(next: string) {
    if (next === typed.current) return;
    updateCode(next);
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
