/*
 * Danish wording for the screen where an invitation code is typed in and checked.
 */
import type { invitationCode as english } from '../../en/screens/invitationCode';
import type { Some } from '../../types';

/**
 * The length of 36 characters is written into both description and invalidFormat, so change them
 * together.
 */
export const invitationCode: Some<typeof english> = {
  header: 'Indtast invitationskode',
  description: 'Du har modtaget invitationskoden på 36 tegn sammen med QR-koden',
  label: 'Invitationskode',
  invalidFormat: 'Invitationskoden har et ugyldigt format. Den skal være på præcis 36 tegn.',
  verify: 'Kontrollér',
};
