import type { aubrel as english } from '../en/aubrel';
import type { Some } from '../types';

export const aubrel: Some<typeof english> = {
  widgets: {
    lastMovement: {
      title: 'Senaste rörelse',
      rulesLabel: 'Regel',
    },
    lastAlarmTriggered: 'Senast utlösta larm',
    lastUpdated: 'Uppdaterad',
    temperature: {
      temperatureLabel: 'Medeltemperatur',
      title: 'Temperatur',
      rulesLabel: 'Regel',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Tjänsten är inaktiverad',
      alarmStateAway: 'Larmläge BORTA',
      buttonLabel: {
        activate: 'Aktivera',
        deactivate: 'Inaktivera',
      },
      state: {
        deactivated: 'Inaktiverad',
        activated: 'Aktiverad',
        alarmTriggered: 'Larm utlöst',
      },
      deactivateServiceAlert: {
        description:
          'Du är på väg att inaktivera Aubrel-tjänsten. Alla regler för utebliven rörelse och vistelsetid i rum kommer att inaktiveras.\nÄr du säker på att du vill inaktivera tjänsten?',
        title: 'Inaktivera tjänst',
        deactivateLabel: 'Inaktivera',
      },
      noMovementRulesAlert: {
        title: 'Aktivering av tjänst',
        description:
          'Det finns inga regler för rörelse eller vistelsetid i rum som kan aktiveras. Tjänsten blir aktiv när du skapar din första regel för rörelse eller vistelsetid i rum. Dina regler för rumstemperatur är alltid aktiva och kan inaktiveras separat i tjänsteöversikten.',
      },
    },
    ruleName: {
      movement: 'Utebliven rörelse',
      bathroom: 'Badrum',
    },
  },
};
