import type { pairingInstruction as english } from '../../en/screens/pairingInstruction';
import type { Some } from '../../types';

export const pairingInstruction: Some<typeof english> = {
  subtitle: 'Instrucciones de emparejamiento',
};
