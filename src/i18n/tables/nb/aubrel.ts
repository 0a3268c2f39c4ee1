import type { aubrel as english } from '../en/aubrel';
import type { Full } from '../types';

export const aubrel: Full<typeof english> = {
  widgets: {
    lastMovement: {
      title: 'Siste bevegelse',
      rulesLabel: 'Regel',
    },
    lastAlarmTriggered: 'Siste utløste alarm',
    lastUpdated: 'Sist oppdatert',
    temperature: {
      temperatureLabel: 'Snittemperatur',
      title: 'Temperatur',
      rulesLabel: 'Regel',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Tjenesten er deaktivert',
      alarmStateAway: 'BORTE modus aktivert',
      buttonLabel: {
        activate: 'Aktiver',
        deactivate: 'Deaktiver',
      },
      state: {
        deactivated: 'Deaktivert',
        activated: 'Aktivert',
        alarmTriggered: 'Alarm utløst',
      },
      deactivateServiceAlert: {
        description:
          'Du er i ferd med å deaktivere Aubrel-tjenesten. Alle regler for manglende bevegelse og oppholdstid i rom vil bli deaktivert.\nEr du sikker på at du vil deaktivere tjenesten?',
        title: 'Deaktiver tjeneste',
        deactivateLabel: 'Deaktiver',
      },
      noMovementRulesAlert: {
        title: 'Tjenesteaktivering',
        description:
          'Det er ingen regler for bevegelse eller oppholdstid i rom som kan aktiveres. Tjenesten blir aktiv når du oppretter din første regel for bevegelse eller oppholdstid i rom. Dine temperaturregler vil være aktive til enhver tid, og de kan deaktiveres separat i tjenesteoversikten.',
      },
    },
    ruleName: {
      movement: 'Manglende bevegelse',
      bathroom: 'Bad',
    },
  },
};
