import { messageWith } from '#/core/utils/formatters/messages';
import { number, object, string } from '#/core/utils/validation';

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

const requiredText = string().required('validations.required').noEmoji('validations.invalidSymbol');

export const contactSchema = (takenPhones: string[]) =>
  object({
    firstName: requiredText,
    lastName: requiredText,
    phoneCountryCode: requiredText,
    phone: string()
      .required('validations.required')
      .phone('phoneCountryCode', 'validations.invalidPhoneNumber')
      .test('unique', 'screens.services.emergencyContact.alreadyExists', (phone) => !takenPhones.includes(phone)),
    priority: number().required('validations.required'),
    description: string().noEmoji('validations.invalidSymbol'),
  });
