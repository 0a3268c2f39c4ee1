import type { TextFieldProps } from '#/components/TextField';

/** For somebody else's address, so without the autofill hints of the sign-in form. */
export const emailField = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoTrim: true,
} satisfies TextFieldProps;
