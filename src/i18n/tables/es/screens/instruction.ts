import type { instruction as english } from '../../en/screens/instruction';
import type { Some } from '../../types';

export const instruction: Some<typeof english> = {
  subtitle: 'Instrucciones',
};
