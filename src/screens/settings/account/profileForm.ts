import { EditionConfig } from '#/core/config';
import { getPrefixFormattedValue } from '#/core/countries';
import { object, string } from '#/core/utils/validation';
import type { UserData } from '#/screens/login/user';

export const profileValues = ({ firstName, lastName, phone, phoneCountryCode, language }: UserData) => ({
  firstName: firstName ?? '',
  lastName: lastName ?? '',
  phoneCountryCode: phoneCountryCode || EditionConfig.defaultPhonePrefixCountryCode,
  phone: phone ?? '',
  language,
});
type Values = ReturnType<typeof profileValues>;

const required = string().required('validations.required');
const name = required.noEmoji('validations.invalidSymbol');

/** The stored phone number is not validated again unless it or its country has changed. */
export const profileSchema = (stored: Pick<UserData, 'phone' | 'phoneCountryCode'>) =>
  object({
    firstName: name,
    lastName: name,
    phoneCountryCode: required,
    phone: string().when('phoneCountryCode', ([country], optional, { value }) =>
      (value ?? '') === (stored.phone ?? '') && country === stored.phoneCountryCode
        ? optional
        : required.phone('phoneCountryCode', 'validations.invalidPhoneNumber'),
    ),
  });

export const profilePatch = ({ phone, language, ...values }: Values): Partial<UserData> => ({
  ...values,
  ...(phone && { phone }),
  ...(typeof language === 'string' && { language }),
  phonePrefix: getPrefixFormattedValue(values.phoneCountryCode),
});
