import type { pairingInstruction as english } from '../../en/screens/pairingInstruction';
import type { Full } from '../../types';

export const pairingInstruction: Full<typeof english> = {
  subtitle: 'Tilkoblingsveiledning',
};
