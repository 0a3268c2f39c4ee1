export const resetPassword = {
  header: 'Reset password',
  success: 'Your password has been reset.',
};
