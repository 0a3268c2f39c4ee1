import type { automation as english } from '../../en/screens/automation';
import type { Some } from '../../types';

export const automation: Some<typeof english> = {
  predefinedRulesDescription:
    'Utilisez des règles prédéfinies pour configurer différentes actions intelligentes à votre emplacement.',
  tab: {
    predefinedRulesDescription:
      'Utilisez des règles prédéfinies pour configurer différentes actions intelligentes à votre emplacement.',
  },
};
