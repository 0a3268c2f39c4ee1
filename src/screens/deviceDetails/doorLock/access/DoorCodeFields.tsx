import { useRef } from 'react';
import { CodeInput } from '#/components/CodeInput';
import type { Form } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { deviceCatalog } from '#/Devices/catalog';

/** The shortest and the longest code of a lock model; four digits while the model is unknown. */
export function codeLimitsOf(modelId: string | undefined) {
  const lengths: readonly number[] = deviceCatalog[modelId ?? '']?.supportedCodeLengths ?? [4];
  return { length: Math.min(...lengths), maxLength: Math.max(...lengths) };
}

type Props = {
  form: Pick<Form<{ code: string; confirmCode: string }>, 'field' | 'setValues' | 'clearErrors'>;
  limits: ReturnType<typeof codeLimitsOf>;
  label: string;
  confirmLabel: string;
  autoFocus?: boolean;
  disabled?: boolean;
};

/** A new door code and its confirmation. A complete code empties the confirmation and moves the focus there. */
export function DoorCodeFields({ form, limits, label, confirmLabel, autoFocus, disabled }: Props) {
  const t = useTexts();
  const confirmField = useRef<{ focus: () => void; blur: () => void }>(null);
  function startConfirming() {
    form.setValues({ confirmCode: '' });
    confirmField.current?.focus();
  }
  return (
    <>
      <CodeInput
        {...form.field('code')}
        {...limits}
        autoFocus={autoFocus}
        disabled={disabled}
        label={label}
        helper={limits.length === 4 && limits.maxLength === 6 ? t('doorCodeInput.4to6CodeLengthInfo') : undefined}
        onPress={form.clearErrors}
        onFulfill={startConfirming}
      />
      <CodeInput
        {...form.field('confirmCode')}
        {...limits}
        ref={confirmField}
        disabled={disabled}
        label={confirmLabel}
        onFulfill={() => confirmField.current?.blur()}
      />
    </>
  );
}
