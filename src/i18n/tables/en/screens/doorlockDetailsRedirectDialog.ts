/**
 * Explains why a user cannot be removed while theirs is the last door code, with a separate title
 * for someone leaving the location themselves.
 */
export const doorlockDetailsRedirectDialog = {
  doorlockDetailsButton: 'Go to door lock',
  title: 'Cannot delete user',
  message:
    'Minimum one door code needs to be assigned to the door lock. Please add an access to another user before leaving the location or delete the device before leaving.',
  currentUser: {
    title: 'Cannot leave location',
  },
};
