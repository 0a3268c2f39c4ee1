import { messageWith } from '#/core/utils/formatters/messages';
import { nameRule, number, object, phoneRule, string } from '#/core/utils/validation';

/** Removes all ASCII punctuation but the backslash. */
export const cleanCodeWord = (text: string) => text.replace(/[-!$%^&*()_+|~=`{}@#[\]:";'<>?,./]/g, '');

export const codeWordSchema = (maxLength: number) =>
  object({
    newCodeWord: string()
      .min(4, 'validations.atLeast4')
      .max(maxLength, messageWith('validations.atMostSetCharactersValue', { maxLength }))
      .required('validations.required')
      .noEmoji('validations.invalidSymbol'),
  });

export const doorCodeSchema = object({ newDoorCode: string().noEmoji('validations.invalidSymbol') });

export const contactSchema = (takenPhones: string[]) =>
  object({
    firstName: nameRule,
    lastName: nameRule,
    phoneCountryCode: nameRule,
    phone: phoneRule('phoneCountryCode').test(
      'unique',
      'screens.services.emergencyContact.alreadyExists',
      (phone) => !takenPhones.includes(phone),
    ),
    priority: number().required('validations.required'),
    description: string().noEmoji('validations.invalidSymbol'),
  });
