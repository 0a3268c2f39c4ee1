import { TextField as BoundTextField, type FieldBinding, type FormikTextFieldProps } from '#/components/FormFields';
import { type FieldSpacing, PhoneFieldContainer, PhoneWrapper } from '#/components/FormLayout';
import { PrefixPicker, type PrefixPickerProps } from '#/components/PrefixPicker';
import { findCountryByCode, getPrefixFormattedValue } from '#/core/countries/countryList';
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

/** The digits of a number. A pasted one may begin with the country's code ("+47" or "0047"), which the picker holds. */
function nationalDigits(text: string, country?: string | null) {
  const number = text.replace(/[^0-9+]/g, '');
  const codes = [findCountryByCode(country ?? undefined)?.dialling_code, getPrefixFormattedValue(country ?? undefined)];
  const code = codes.find((each) => each && number.startsWith(each)) ?? '';
  return trimPhoneNumber(number.slice(code.length));
}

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
          onChangeFieldValue={(name, text) => phone.onChangeFieldValue(name, nationalDigits(text, country.value))}
        />
      </PhoneWrapper>
    </PhoneFieldContainer>
  );
}
