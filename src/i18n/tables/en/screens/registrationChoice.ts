export const registrationChoice = {
  createAccount: 'Create account',
  invitedUser: 'I have been invited',
  loginLink: 'Back to login',
};
