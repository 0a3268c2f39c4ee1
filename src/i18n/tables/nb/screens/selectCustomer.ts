import type { selectCustomer as english } from '../../en/screens/selectCustomer';
import type { Full } from '../../types';

export const selectCustomer: Full<typeof english> = {
  customerAccount: 'Kundekonto',
};
