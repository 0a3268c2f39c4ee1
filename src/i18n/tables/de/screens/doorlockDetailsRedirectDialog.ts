/*
 * Holds the German text of a dialog that explains why a user cannot be removed while a door lock
 * would be left without a door code, and offers a button leading to the lock.
 */
import type { doorlockDetailsRedirectDialog as english } from '../../en/screens/doorlockDetailsRedirectDialog';
import type { Some } from '../../types';

/**
 * `currentUser` carries a title of its own but no message, so the shared `message` has to suit
 * both deleting another user and leaving the location oneself. Keep both ways out in it: giving
 * someone else access, or deleting the device.
 */
export const doorlockDetailsRedirectDialog: Some<typeof english> = {
  doorlockDetailsButton: 'Zum Türschloss',
  title: 'Benutzer kann nicht gelöscht werden',
  message:
    'Dem Türschloss muss mindestens ein Türcode zugeordnet sein. Bitte geben Sie einem anderen Benutzer Zugang oder löschen Sie das Gerät, bevor Sie den Standort verlassen.',
  currentUser: {
    title: 'Standort kann nicht verlassen werden',
  },
};
