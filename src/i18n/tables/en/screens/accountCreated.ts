/**
 * Gives the English text shown after sign-up, which asks for email verification.
 */
export const accountCreated = {
  header: 'Your account has been created',
  verificationText: 'We have sent you an email. Open the link in it to verify your email address.',
  continue: 'Continue',
};
