import type { TextFieldProps } from '#/components/TextField';

/** For text that the keyboard must not change. */
export const verbatimInput = { autoCapitalize: 'none', autoCorrect: false } satisfies TextFieldProps;
/** Someone else's address, so without the autofill of the user's own account. */
export const contactEmailInput = { ...verbatimInput, keyboardType: 'email-address' } satisfies TextFieldProps;
