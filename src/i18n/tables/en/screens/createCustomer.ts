/**
 * Holds the English wording for an account form, from field labels to the notices for a running
 * email check and a duplicate address.
 */
export const createCustomer = {
  title: 'Create account',
  email: 'Email',
  firstName: 'First name',
  lastName: 'Last name',
  phoneNumber: 'Phone number',
  prefix: 'Country prefix',
  alreadyExists: 'Email already exists',
  checkingEmail: 'Checking email...',
  emailFieldAdvice:
    'If you are going to connect a new gateway, please use the same email as you have provided to Varnik, or let us know if you use a different one.',
};
