import type { scanInvitationQRCode as english } from '../../en/screens/scanInvitationQRCode';
import type { Some } from '../../types';

export const scanInvitationQRCode: Some<typeof english> = {
  header: 'Scan invitation',
  description: 'Scan QR-koden i din invitation.',
  link: 'Kan du ikke scanne QR-koden?',
  verifying: 'Kontrollerer invitationen...',
  verified: 'Invitationen er godkendt',
  invalidFormat: 'Denne QR-kode er ikke en gyldig invitation.',
  retry: 'Prøv igen',
};
