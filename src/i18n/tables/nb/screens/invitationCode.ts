import type { invitationCode as english } from '../../en/screens/invitationCode';
import type { Full } from '../../types';

export const invitationCode: Full<typeof english> = {
  header: 'Registrer invitasjonskode',
  description: 'Invitasjonskoden på 36 tegn skal være mottatt sammen med QR-koden',
  label: 'Invitasjonskode',
  invalidFormat: 'Ugyldig format på invitasjonskoden. Skal inneholde 36 tegn.',
  verify: 'Kontroller',
};
