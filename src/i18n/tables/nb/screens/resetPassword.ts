import type { resetPassword as english } from '../../en/screens/resetPassword';
import type { Full } from '../../types';

export const resetPassword: Full<typeof english> = {
  header: 'Tilbakestill passord',
  success: 'Passordet ditt er tilbakestilt.',
};
