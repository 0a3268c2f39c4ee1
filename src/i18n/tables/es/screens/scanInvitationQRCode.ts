import type { scanInvitationQRCode as english } from '../../en/screens/scanInvitationQRCode';
import type { Some } from '../../types';

export const scanInvitationQRCode: Some<typeof english> = {
  header: 'Escanear invitación',
  description: 'Escanea el código QR de tu invitación.',
  link: '¿No puedes escanear el código QR?',
  verifying: 'Comprobando la invitación...',
  verified: 'Invitación comprobada',
  invalidFormat: 'Este código QR no es una invitación válida.',
  retry: 'Reintentar',
};
