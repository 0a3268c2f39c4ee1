import type { invitationCode as english } from '../../en/screens/invitationCode';
import type { Some } from '../../types';

export const invitationCode: Some<typeof english> = {
  header: 'Ange inbjudningskod',
  description: 'Inbjudningskoden på 36 tecken ska du ha fått tillsammans med QR-koden',
  label: 'Inbjudningskod',
  invalidFormat: 'Inbjudningskoden har ogiltigt format. Den ska vara exakt 36 tecken lång.',
  verify: 'Kontrollera',
};
