// Keyboard and autofill props, to spread into a text field.
import type { TextFieldProps } from '.';

/** For text that the keyboard must not change. */
export const verbatimInput = { autoCapitalize: 'none', autoCorrect: false } satisfies TextFieldProps;

/**
 * Someone else's address, so without the autofill of the user's own account. A suggestion or a paste may leave a blank
 * behind an address, which nobody sees.
 */
export const contactEmailInput = {
  ...verbatimInput,
  keyboardType: 'email-address',
  autoTrim: true,
} satisfies TextFieldProps;

/** The address of the user's own account. */
export const emailInput = {
  ...contactEmailInput,
  textContentType: 'username',
  autoComplete: 'username',
} satisfies TextFieldProps;

export const passwordInput = {
  showSecureTextEntrySwitch: true,
  textContentType: 'password',
} satisfies TextFieldProps;
