import type { accountCreated as english } from '../../en/screens/accountCreated';
import type { Some } from '../../types';

export const accountCreated: Some<typeof english> = {
  header: 'Ditt konto har skapats',
  verificationText:
    'Vi har skickat ett e-postmeddelande till dig. Öppna länken i det för att bekräfta din e-postadress.',
  continue: 'Fortsätt',
};
