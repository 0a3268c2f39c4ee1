import type { invitationCode as english } from '../../en/screens/invitationCode';
import type { Some } from '../../types';

export const invitationCode: Some<typeof english> = {
  header: 'Introducir código de invitación',
  description: 'El código de invitación de 36 caracteres debe haberse facilitado junto con el código QR',
  label: 'Código de invitación',
  invalidFormat: 'El código de invitación tiene un formato inválido. Debe tener exactamente 36 caracteres.',
  verify: 'Comprobar',
};
