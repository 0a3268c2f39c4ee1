import type { automation as english } from '../../en/screens/automation';
import type { Some } from '../../types';

export const automation: Some<typeof english> = {
  predefinedRulesDescription: 'Usa reglas predefinidas para configurar diferentes acciones inteligentes en tu lugar.',
  tab: {
    predefinedRulesDescription: 'Usa reglas predefinidas para configurar diferentes acciones inteligentes en tu lugar.',
  },
};
