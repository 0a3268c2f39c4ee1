import type { instruction as english } from '../../en/screens/instruction';
import type { Full } from '../../types';

export const instruction: Full<typeof english> = {
  subtitle: 'Veiledning',
};
