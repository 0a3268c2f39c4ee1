import type { accountCreated as english } from '../../en/screens/accountCreated';
import type { Full } from '../../types';

export const accountCreated: Full<typeof english> = {
  header: 'Kontoen din er opprettet',
  verificationText: 'Vi har sendt deg en e-post. Åpne lenken i den for å bekrefte e-postadressen din.',
  continue: 'Fortsett',
};
