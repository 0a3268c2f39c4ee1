import { LabeledSwitch, type LabeledSwitchProps } from '#/components/LabeledSwitch';
import { SelectField as PlainSelectField, type SelectFieldProps } from '#/components/SelectField';
import { type EndEditingEvent, TextField as PlainTextField, type TextFieldProps } from '#/components/TextField';

/** Binds a field to a form: `name` is the key of its value. */
export type FieldBinding<Value> = { name: string; onChangeFieldValue: (name: string, value: Value) => void };

type SubmitEvent = Parameters<NonNullable<TextFieldProps['onSubmitEditing']>>[0];
export type FormikTextFieldProps = TextFieldProps &
  FieldBinding<string> & {
    onEndFieldEditing?: (event: EndEditingEvent, name: string) => void;
    onSubmitFieldEditing?: (event: SubmitEvent, name: string) => void;
  };

/** The kit's fields, bound to a form. */
export function TextField({
  name,
  onChangeFieldValue,
  onEndFieldEditing,
  onSubmitFieldEditing,
  onEndEditing,
  onSubmitEditing,
  ...rest
}: FormikTextFieldProps) {
  return (
    <PlainTextField
      {...rest}
      onChangeText={(text) => onChangeFieldValue(name, text)}
      onEndEditing={onEndFieldEditing ? (event) => onEndFieldEditing(event, name) : onEndEditing}
      onSubmitEditing={onSubmitFieldEditing ? (event) => onSubmitFieldEditing(event, name) : onSubmitEditing}
    />
  );
}

export const SelectField = ({
  name,
  onChangeFieldValue,
  ...rest
}: SelectFieldProps & FieldBinding<string | number> & { value?: string | number | null }) => (
  <PlainSelectField {...rest} onValueChange={(value) => onChangeFieldValue(name, value)} />
);

export const Switch = ({ name, onChangeFieldValue, ...rest }: LabeledSwitchProps & FieldBinding<boolean>) => (
  <LabeledSwitch {...rest} onValueChange={(value) => onChangeFieldValue(name, value)} />
);
