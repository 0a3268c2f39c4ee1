import { Checkbox, type CheckboxProps } from '#/components/Checkbox';
import type { FieldBinding } from '#/components/FormFields';

export type FormikCheckboxProps = Omit<CheckboxProps, 'value' | 'onPress' | 'ref'> &
  FieldBinding<boolean> & {
    value?: boolean;
    /** Part of a form's binding; a checkbox has no place to show it. */
    error?: string;
  };

/** The kit's checkbox, bound to a form. */
export const FormikCheckbox = ({
  name,
  onChangeFieldValue,
  value = false,
  error: _error,
  ...rest
}: FormikCheckboxProps) => <Checkbox {...rest} value={value} onPress={(next) => onChangeFieldValue(name, next)} />;
