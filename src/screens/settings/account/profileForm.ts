/*
 * Converts between stored user data and the profile form, and validates the form in between.
 */
import { EditionConfig } from '#/core/config';
import { getPrefixFormattedValue } from '#/core/countries';
import type { UserData } from '#/core/store/user';
import { nameRule, object, phoneRule, requiredRule, string } from '#/core/utils/validation';

/**
 * Missing names and numbers become empty strings, which text inputs need. `||` lets an empty
 * country code take the edition's default too, where `??` would keep it.
 */
export const profileValues = ({ firstName, lastName, phone, phoneCountryCode, language }: UserData) => ({
  firstName: firstName ?? '',
  lastName: lastName ?? '',
  phoneCountryCode: phoneCountryCode || EditionConfig.defaultPhonePrefixCountryCode,
  phone: phone ?? '',
  language,
});
type Values = ReturnType<typeof profileValues>;

/** The stored phone number is not validated again unless it or its country has changed. */
export const profileSchema = (stored: Pick<UserData, 'phone' | 'phoneCountryCode'>) =>
  object({
    firstName: nameRule,
    lastName: nameRule,
    phoneCountryCode: requiredRule,
    phone: string().when('phoneCountryCode', ([country], optional, { value }) =>
      (value ?? '') === (stored.phone ?? '') && country === stored.phoneCountryCode
        ? optional
        : phoneRule('phoneCountryCode'),
    ),
  });

/**
 * An empty phone is left out of the patch instead of being sent as an empty string, and so is a
 * language that is not a string. `phonePrefix` is derived from the chosen country, so the two
 * change together.
 */
export const profilePatch = ({ phone, language, ...values }: Values): Partial<UserData> => ({
  ...values,
  ...(phone && { phone }),
  ...(typeof language === 'string' && { language }),
  phonePrefix: getPrefixFormattedValue(values.phoneCountryCode),
});
