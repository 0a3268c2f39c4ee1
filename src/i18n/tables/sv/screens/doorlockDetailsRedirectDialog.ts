import type { doorlockDetailsRedirectDialog as english } from '../../en/screens/doorlockDetailsRedirectDialog';
import type { Some } from '../../types';

export const doorlockDetailsRedirectDialog: Some<typeof english> = {
  doorlockDetailsButton: 'Gå till dörrlås',
  title: 'Kan inte ta bort användare',
  message:
    'Minst en dörrkod måste vara tilldelad dörrlåset. Vänligen ge en annan användare åtkomst innan du lämnar hemmet eller ta bort enheten innan du lämnar.',
  currentUser: {
    title: 'Kan inte lämna hemmet',
  },
};
