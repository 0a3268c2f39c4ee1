/*
 * Draws the fields of an organisation for both the installation step and the view of an existing
 * home's owner. It keeps no state: values and handlers come from the caller's form, and `editable`
 * says which fields may change. The chosen country determines the permitted length of the
 * organisation number.
 */
import { type FormikTextFieldProps, TextField } from '#/components/FormFields';
import { FormikSelectField, type FormikSelectFieldProps } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { PhoneRow } from '#/components/PhoneRow';
import { BaseSpacer } from '#/components/Spacer';
import { contactEmailInput, verbatimInput } from '#/components/TextField/inputs';
import { EditionConfig } from '#/core/config';
import type { Form } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { countries, type OrganizationValues } from './form';

const texts = 'screens.organizationOwnerData';

type OrganizationFieldsProps = {
  /**
   * Just these two members are used, so forms with different schemas and save actions fit.
   */
  form: Pick<Form<OrganizationValues>, 'field' | 'values'>;
  /** A field that is not named here is read-only. */
  editable: Partial<Record<'country' | 'organizationNumber' | 'name' | 'email' | 'phone', boolean>>;
  /**
   * Spread after the defaults, as `numberProps` is, so a caller can replace the change handler or
   * the error that the form supplies.
   */
  countryProps?: Partial<FormikSelectFieldProps>;
  numberProps?: Partial<FormikTextFieldProps>;
};

export function OrganizationFields({ form, editable, countryProps, numberProps }: OrganizationFieldsProps) {
  const t = useTexts();
  const { country } = form.values;
  // The editable flag comes after the form's props and therefore wins. The phone prefix has no
  // flag of its own and follows `phone`, so the two parts of a number are locked or open together.
  const field = (name: keyof typeof editable) => ({ ...form.field(name), editable: editable[name] ?? false });
  // An organisation may be registered in a country that this edition does not offer.
  const offered = [...new Set([...EditionConfig.organizationCountries, country])];

  return (
    <>
      <TextFieldContainer first>
        <FormikSelectField
          {...field('country')}
          label={t(`${texts}.countryFieldLabel`)}
          items={offered.map((value) => ({ value, label: t(`${texts}.countries.${countries[value].label}`) }))}
          {...countryProps}
        />
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField
          {...field('organizationNumber')}
          label={t(`${texts}.organizationNumber`)}
          keyboardType="number-pad"
          maxLength={Math.max(...countries[country].lengths)}
          {...numberProps}
        />
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField {...verbatimInput} {...field('name')} label={t(`${texts}.organizationName`)} />
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField {...contactEmailInput} {...field('email')} label={t(`${texts}.organizationEmail`)} />
      </TextFieldContainer>
      <PhoneRow
        country={{ ...form.field('phoneCountryCode'), editable: editable.phone ?? false, label: t(`${texts}.prefix`) }}
        phone={{ ...field('phone'), label: t(`${texts}.phoneNumber`) }}
      />
      <BaseSpacer />
    </>
  );
}
