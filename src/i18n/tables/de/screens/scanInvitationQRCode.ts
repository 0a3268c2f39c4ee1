import type { scanInvitationQRCode as english } from '../../en/screens/scanInvitationQRCode';
import type { Some } from '../../types';

export const scanInvitationQRCode: Some<typeof english> = {
  header: 'Einladung scannen',
  description: 'Scannen Sie den QR-Code in Ihrer Einladung.',
  link: 'QR-Code lässt sich nicht scannen?',
  verifying: 'Einladung wird geprüft...',
  verified: 'Einladung geprüft',
  invalidFormat: 'Dieser QR-Code ist keine gültige Einladung.',
  retry: 'Erneut versuchen',
};
