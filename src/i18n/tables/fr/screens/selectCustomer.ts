import type { selectCustomer as english } from '../../en/screens/selectCustomer';
import type { Some } from '../../types';

export const selectCustomer: Some<typeof english> = {
  customerAccount: 'Compte client',
};
