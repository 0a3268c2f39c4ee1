/**
 * Labels a password form whose second field repeats the first entry.
 */
export const customerPassword = {
  password: 'Password',
  confirmPassword: 'Confirm password',
  header: 'Create password',
};
