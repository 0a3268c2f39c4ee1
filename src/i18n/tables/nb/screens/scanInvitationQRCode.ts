import type { scanInvitationQRCode as english } from '../../en/screens/scanInvitationQRCode';
import type { Full } from '../../types';

export const scanInvitationQRCode: Full<typeof english> = {
  header: 'Skann invitasjon',
  description: 'Skann QR-koden i invitasjonen din.',
  link: 'Kan du ikke skanne QR-koden?',
  verifying: 'Kontrollerer invitasjonen...',
  verified: 'Invitasjonen er godkjent',
  invalidFormat: 'Denne QR-koden er ikke en gyldig invitasjon.',
  retry: 'Prøv igjen',
};
