/**
 * Yup plus the app's string rules. Forms import it from here, so that the rules are registered
 * and both stay out of the first web bundle:
 *
 *   const schema = object({ name: nameRule, email: emailRule });
 *
 * Some rules load their data on demand, so use `validate`, never `validateSync`.
 */
import {
  type AnyObject,
  addMethod,
  type Flags,
  type Maybe,
  type Message,
  type Schema,
  StringSchema,
  string,
} from 'yup';
import { isEmail, isEmoji, isPhone } from './rules';

export * from 'yup';

declare module 'yup' {
  interface StringSchema<
    TType extends Maybe<string> = string | undefined,
    TContext = AnyObject,
    TDefault = undefined,
    TFlags extends Flags = '',
  > extends Schema<TType, TContext, TDefault, TFlags> {
    /** A phone number of the country whose ISO code is in the sibling field `countryField`. */
    phone(countryField: string, message?: Message): this;
    noEmoji(message?: Message): this;
  }
}

/** A rule that throws counts as failed. */
const passes = async (check: () => boolean | Promise<boolean>) => {
  try {
    return await check();
  } catch {
    return false;
  }
};

addMethod(StringSchema, 'email', function (message) {
  return this.test({
    name: 'email-validation',
    message,
    test: (value?: unknown) => !value || passes(() => isEmail(value)),
  });
});
addMethod(StringSchema, 'phone', function (countryField: string, message) {
  return this.test({
    name: 'phone-validation',
    message,
    test: (value, { parent }) => !value || passes(() => isPhone(value, parent[countryField])),
  });
});
addMethod(StringSchema, 'noEmoji', function (message) {
  return this.test({
    name: 'emoji-validation',
    exclusive: true,
    message,
    test: (value) => !value || !isEmoji(value),
  });
});

/** A new password: at least eight characters, with a digit, a lower-case and an upper-case letter. */
export const passwordValidation = string()
  .required('validations.required')
  .matches(/^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z]).{8,}$/u, 'validations.invalidFormat');

export const requiredRule = string().required('validations.required');
/** A name, or another required text that must hold more than blanks, and no emoji. */
export const nameRule = requiredRule.matches(/\S/, 'validations.required').noEmoji('validations.invalidSymbol');
export const emailRule = string().email('validations.invalidEmail');
export const requiredEmailRule = requiredRule.email('validations.invalidEmail');
/** A required number of the country in the sibling field `countryField`. */
export const phoneRule = (countryField: string) => requiredRule.phone(countryField, 'validations.invalidPhoneNumber');
