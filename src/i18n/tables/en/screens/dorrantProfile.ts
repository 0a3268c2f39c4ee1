/**
 * Labels a profile form that serves both creation and editing, with a progress text for the phone
 * number check.
 */
export const dorrantProfile = {
  headerTitle: {
    create: 'Create Dorrant Profile',
    edit: 'Edit Dorrant profile',
  },
  phonePrefix: 'Country prefix',
  phone: 'Phone number',
  checkingPhoneNumber: 'Checking phone number...',
  firstName: 'First Name',
  lastName: 'Last Name',
  emailAddress: 'Email address',
};
