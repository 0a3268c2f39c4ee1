import type { scanInvitationQRCode as english } from '../../en/screens/scanInvitationQRCode';
import type { Some } from '../../types';

export const scanInvitationQRCode: Some<typeof english> = {
  header: "Scanner l'invitation",
  description: 'Scannez le code QR de votre invitation.',
  link: 'Impossible de scanner le code QR?',
  verifying: "Vérification de l'invitation...",
  verified: 'Invitation vérifiée',
  invalidFormat: "Ce code QR n'est pas une invitation valide.",
  retry: 'Réessayer',
};
