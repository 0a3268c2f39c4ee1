import { useImperativeHandle, useRef } from 'react';
import type { FieldBinding } from '#/components/FormFields';
import { PinInput, type PinInputProps, type PinInputRef } from '#/components/PinInput';
import { useDidMountEffect } from '#/core/utils/hooks/effects';

export type PinInputFieldProps = Omit<PinInputProps, 'onPress' | 'onCleared' | 'onFulfill' | 'onSubmitEditing'> &
  FieldBinding<string> & {
    /** The cells are cleared when it becomes empty, e.g. at a form's reset. */
    value?: string;
    onPressField?: (name: string) => void;
    /** By default a clear is reported to `onChangeFieldValue` as ''. */
    onClearedField?: (name: string) => void;
    /** Called by the return key, and when the last cell is filled. */
    onSubmitEditing?: () => void;
  };

/** PIN cells bound to a form. The form gets a whole code or '', never a partial one. */
export function PinInputField({
  ref,
  name,
  value,
  onChangeFieldValue,
  onPressField,
  onClearedField,
  onSubmitEditing,
  ...rest
}: PinInputFieldProps) {
  const input = useRef<PinInputRef>(null);
  const filled = useRef(false);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear: () => input.current?.clear(),
  }));
  useDidMountEffect(() => {
    if (!value && filled.current) input.current?.clear();
  }, [value]);
  return (
    <PinInput
      {...rest}
      ref={input}
      onPress={() => onPressField?.(name)}
      onSubmitEditing={onSubmitEditing}
      onFulfill={(code) => {
        filled.current = true;
        onChangeFieldValue(name, code);
        onSubmitEditing?.();
      }}
      onCleared={() => {
        filled.current = false;
        if (onClearedField) onClearedField(name);
        else onChangeFieldValue(name, '');
      }}
    />
  );
}
