import type { automation as english } from '../../en/screens/automation';
import type { Some } from '../../types';

export const automation: Some<typeof english> = {
  predefinedRulesDescription:
    'Verwenden Sie vordefinierte Regeln, um verschiedene intelligente Aktionen an Ihrem Standort zu konfigurieren.',
  tab: {
    predefinedRulesDescription:
      'Verwenden Sie vordefinierte Regeln, um verschiedene intelligente Aktionen an Ihrem Standort zu konfigurieren.',
  },
};
