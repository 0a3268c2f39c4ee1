/**
 * The library of form schemas with the app's own rules for texts. Forms import it from here, so that the rules are there
 * and the first page of the web build goes without both:
 *
 *   const schema = object({ email: string().required('validations.required').email('validations.invalidEmail') });
 *
 * Rules wait for their tables, so a schema is asked with `validate`, never with `validateSync`.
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
    /** A number of the country whose ISO code the form holds in the field of this name. */
    phone(countryField: string, message?: Message): this;
    noEmoji(message?: Message): this;
  }
}

/** A rule that cannot be checked counts as broken. */
const holds = async (check: () => boolean | Promise<boolean>) => {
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
    test: (value?: unknown) => !value || holds(() => isEmail(value)),
  });
});
addMethod(StringSchema, 'phone', function (countryField: string, message) {
  return this.test({
    name: 'phone-validation',
    message,
    test: (value, { parent }) => !value || holds(() => isPhone(value, parent[countryField])),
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

/** A new password: at least eight characters, with a digit, a small and a capital letter. */
export const passwordValidation = string()
  .required('validations.required')
  .matches(/^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z]).{8,}$/u, 'validations.invalidFormat');
