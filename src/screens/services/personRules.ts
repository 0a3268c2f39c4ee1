// Validation of a person's name and phone number.
import { string } from '#/core/utils/validation';

export const nameRule = string().required('validations.required').noEmoji('validations.invalidSymbol');

export const phoneRule = (countryField: string) =>
  string().required('validations.required').phone(countryField, 'validations.invalidPhoneNumber');
