import type { TextFieldProps } from '#/components/TextField';

export const emailInput = {
  keyboardType: 'email-address',
  textContentType: 'username',
  autoComplete: 'username',
  autoCapitalize: 'none',
  autoCorrect: false,
} satisfies TextFieldProps;

export const passwordInput = {
  showSecureTextEntrySwitch: true,
  textContentType: 'password',
  autoCapitalize: 'none',
} satisfies TextFieldProps;
