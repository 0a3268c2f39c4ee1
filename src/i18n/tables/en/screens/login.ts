export const login = {
  logInHeader: 'Log in',
  email: 'Email',
  password: 'Password',
  logInButton: 'Log in',
  forgotPassword: 'Forgot password?',
  registerButtonLabel: "Don't have an account yet? <b>Sign up now.</b>",
};
