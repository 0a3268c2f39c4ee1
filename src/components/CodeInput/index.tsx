import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, type TextInputProps, View } from 'react-native';
import { CodeCells, type CodeCellsRef, CodeField, Container } from '#/components/CodeCells';
import { Caret, CodeEntry, Dot } from '#/components/CodeCells/CodeEntry';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { keepFocus } from '#/platform/keepFocus';

export type CodeInputProps = Omit<TextInputProps, 'value' | 'maxLength' | 'onPress' | 'style'> & {
  ref?: Ref<{ focus: () => void; blur: () => void }>;
  value: string;
  /** Minimum length. */
  length?: number;
  /** Maximum length. If it differs from `length`, a single box replaces the cells. */
  maxLength?: number;
  name?: string;
  onChangeFieldValue?: (name: string, code: string) => void;
  /** Called when the code reaches its maximum length. */
  onFulfill?: (code: string) => void;
  onPress?: () => void;
  label?: string;
  helper?: string;
  error?: string;
  disabled?: boolean;
  /** Extra props for the hidden input. */
  inputProps?: TextInputProps;
};

/** Masked numeric code input. A tap clears it. */
export function CodeInput({
  ref,
  value,
  length,
  maxLength,
  name,
  onChangeFieldValue,
  onChangeText,
  onFulfill,
  onPress,
  label,
  accessibilityLabel = label,
  helper,
  error,
  disabled = false,
  autoFocus,
  inputProps,
  ...rest
}: CodeInputProps) {
  const entry = useRef<CodeCellsRef>(null);
  useImperativeHandle(ref, () => ({
    focus: () => entry.current?.focus(),
    blur: () => entry.current?.blur(),
  }));
  const longest = maxLength ?? length ?? 0;
  const varies = maxLength !== undefined && maxLength !== length;

  const fulfill = useEffectEvent(() => onFulfill?.(value));
  useEffect(() => {
    if (longest > 0 && value.length === longest) fulfill();
  }, [value.length, longest]);

  const change = (code: string) => {
    if (name !== undefined) onChangeFieldValue?.(name, code);
    onChangeText?.(code);
  };
  const press = () => {
    onPress?.();
    if (disabled && !varies) return;
    change('');
    entry.current?.focus();
  };
  const input = { ref: entry, value, length: longest, onChangeText: change, autoFocus, accessibilityLabel };

  if (!varies) {
    return (
      <CodeField label={label} helper={helper} error={error} onPress={press}>
        <Container>
          <CodeCells {...inputProps} {...rest} {...input} masked quiet editable={!disabled} />
        </Container>
      </CodeField>
    );
  }
  return (
    <CodeField label={label} helper={helper} error={error}>
      <Pressable accessible={false} tabIndex={-1} onPress={press} {...keepFocus} style={styles.target}>
        <CodeEntry {...input} secureTextEntry>
          {(focused) => (
            <View style={[styles.box, { width: longest * 20 }, focused && styles.focused]}>
              {Array.from({ length: value.length }, (_, index) => (
                <Dot key={index} />
              ))}
              {focused && <Caret style={styles.caret} />}
            </View>
          )}
        </CodeEntry>
      </Pressable>
    </CodeField>
  );
}

const styles = StyleSheet.create({
  target: { alignSelf: 'center', paddingVertical: Metrics.smallMargin },
  box: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: Metrics.roundness,
    borderColor: Colors.border,
    backgroundColor: Colors.canvas,
  },
  focused: { backgroundColor: '#fff' },
  caret: { height: 18, backgroundColor: Colors.textFieldColor },
});
