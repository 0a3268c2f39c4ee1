import { TextField as BoundTextField, type FieldBinding, type FormikTextFieldProps } from '#/components/FormFields';
import { type FieldSpacing, PhoneFieldContainer, PhoneWrapper } from '#/components/FormLayout';
import { PrefixPicker, type PrefixPickerProps } from '#/components/PrefixPicker';
import { useTexts } from '#/core/i18n';
import { trimPhoneNumber } from '#/core/utils/conversions';

export type PhoneRowProps = FieldSpacing & {
  /** Binding of the country's ISO code. */
  country: FieldBinding<string> &
    Pick<PrefixPickerProps, 'error' | 'label' | 'editable' | 'testID' | 'accessibilityLabel'> & {
      value?: string | null;
    };
  /** Binding of the national number, with any other prop of a text field. */
  phone: FormikTextFieldProps;
};

/** Country prefix picker beside a digits-only phone field. */
export function PhoneRow({ country, phone, ...spacing }: PhoneRowProps) {
  const t = useTexts();
  return (
    <PhoneFieldContainer {...spacing}>
      <PrefixPicker
        name={country.name}
        countryCode={country.value}
        onChangeFieldValue={country.onChangeFieldValue}
        error={country.error}
        label={country.label ?? t('screens.createCustomer.prefix')}
        editable={country.editable}
        testID={country.testID}
        accessibilityLabel={country.accessibilityLabel}
      />
      <PhoneWrapper>
        <BoundTextField
          label={t('screens.createCustomer.phoneNumber')}
          keyboardType="number-pad"
          returnKeyType="done"
          {...phone}
          onChangeFieldValue={(name, text) => phone.onChangeFieldValue(name, trimPhoneNumber(text))}
        />
      </PhoneWrapper>
    </PhoneFieldContainer>
  );
}
