import type { invitationCode as english } from '../../en/screens/invitationCode';
import type { Some } from '../../types';

export const invitationCode: Some<typeof english> = {
  header: 'Einladungscode eingeben',
  description: 'Den 36-stelligen Einladungscode sollten Sie zusammen mit dem QR-Code erhalten haben',
  label: 'Einladungscode',
  invalidFormat: 'Der Einladungscode hat ein ungültiges Format. Er muss genau 36 Zeichen lang sein.',
  verify: 'Prüfen',
};
