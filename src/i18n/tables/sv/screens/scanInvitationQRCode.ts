import type { scanInvitationQRCode as english } from '../../en/screens/scanInvitationQRCode';
import type { Some } from '../../types';

export const scanInvitationQRCode: Some<typeof english> = {
  header: 'Skanna inbjudan',
  description: 'Skanna QR-koden i din inbjudan.',
  link: 'Kan du inte skanna QR-koden?',
  verifying: 'Kontrollerar inbjudan...',
  verified: 'Inbjudan är godkänd',
  invalidFormat: 'Denna QR-kod är inte en giltig inbjudan.',
  retry: 'Försök igen',
};
