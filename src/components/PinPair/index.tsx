import { PinInputField, type PinInputFieldProps } from '#/components/PinInputField';
import type { Field } from '#/core/forms/useForm';
import { messageWith } from '#/core/utils/formatters/messages';
import { requiredRule, string } from '#/core/utils/validation';

const length = 4;

/** Spread into the schema of a form with the fields `pin` and `confirmPin`. */
export const pinPairRules = {
  pin: requiredRule.length(length, messageWith('validations.exactly', { length })),
  confirmPin: string().test('confirms-pin', (value, { parent, createError }) => {
    if (value !== parent.pin) return createError({ message: 'validations.pinsDontMatch' });
    return Boolean(value) || createError({ message: 'validations.required' });
  }),
};

type Name = 'pin' | 'confirmPin';
export type PinPairProps = Record<Name, Partial<PinInputFieldProps>> & {
  /** Its `chain` must end with both fields. */
  form: { field: (name: Name) => Field<string>; focus: (name: Name) => void };
};

/**
 * A new alarm PIN and its confirmation. `pin` and `confirmPin` are further props of the two fields:
 *
 *   <PinPair form={form} pin={{ label, autoFocus: true }} confirmPin={{ label }} />
 */
export const PinPair = ({ form, pin, confirmPin }: PinPairProps) => (
  <>
    <PinInputField
      clearOnFocus
      length={length}
      {...form.field('pin')}
      // The chain would skip a filled confirmation, but a new PIN needs a new one.
      onSubmitEditing={() => form.focus('confirmPin')}
      {...pin}
    />
    <PinInputField clearOnFocus length={length} {...form.field('confirmPin')} {...confirmPin} />
  </>
);
