import type { aubrel as english } from '../en/aubrel';
import type { Some } from '../types';

export const aubrel: Some<typeof english> = {
  widgets: {
    lastMovement: {
      title: 'Seneste bevægelse',
      rulesLabel: 'Regel',
    },
    lastAlarmTriggered: 'Senest udløste alarm',
    lastUpdated: 'Senest opdateret',
    temperature: {
      temperatureLabel: 'Gennemsnitstemperatur',
      title: 'Temperatur',
      rulesLabel: 'Regel',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Tjenesten er deaktiveret',
      alarmStateAway: 'Alarmtilstand UDE',
      buttonLabel: {
        activate: 'Aktivér',
        deactivate: 'Deaktivér',
      },
      state: {
        deactivated: 'Deaktiveret',
        activated: 'Aktiveret',
        alarmTriggered: 'Alarm udløst',
      },
      deactivateServiceAlert: {
        description:
          'Du er ved at deaktivere Aubrel-tjenesten. Alle regler for manglende bevægelse og opholdstid i rum bliver deaktiveret.\nEr du sikker på, at du vil deaktivere tjenesten?',
        title: 'Deaktivér tjeneste',
        deactivateLabel: 'Deaktivér',
      },
      noMovementRulesAlert: {
        title: 'Aktivering af tjenesten',
        description:
          'Der er ingen regler for bevægelse eller opholdstid i rum, som kan aktiveres. Tjenesten bliver aktiv, når du opretter din første regel for bevægelse eller opholdstid i rum. Dine regler for rumtemperatur er altid aktive og kan deaktiveres hver for sig i oversigten over tjenesten.',
      },
    },
    ruleName: {
      movement: 'Manglende bevægelse',
      bathroom: 'Badeværelse',
    },
  },
};
