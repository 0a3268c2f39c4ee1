import { SelectField, type SelectFieldProps } from '#/components/ControlledSelectField';
import type { PickerValueType } from '#/components/DialogPicker';
import type { FieldBinding } from '#/components/FormFields';

export type FormikSelectFieldProps = SelectFieldProps & FieldBinding<PickerValueType | undefined>;

export const FormikSelectField = ({ name, onChangeFieldValue, ...rest }: FormikSelectFieldProps) => (
  <SelectField {...rest} onChange={(value) => onChangeFieldValue(name, value)} />
);
