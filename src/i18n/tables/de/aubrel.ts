/*
 * Supplies the German text for the Aubrel dashboard widgets: last movement, temperature, and the
 * service's own status with its activate and deactivate dialogs. It is static data shaped by the
 * English type.
 */
import type { aubrel as english } from '../en/aubrel';
import type { Some } from '../types';

/**
 * The two dialogs describe one behaviour and must stay in agreement: deactivating the service
 * switches off the missing-movement and room-occupancy rules, while temperature rules stay active
 * and are switched off separately. Under buttonLabel are actions ("Aktivieren"), under state are
 * conditions ("Aktiviert"), so they are not interchangeable. ruleName.movement has the same
 * wording as the title of aubrelMovementAlert in the alerts table; change both together so a rule
 * and its alert stay recognisable as one thing.
 */
export const aubrel: Some<typeof english> = {
  widgets: {
    lastMovement: {
      title: 'Letzte Bewegung',
      rulesLabel: 'Regel',
    },
    lastAlarmTriggered: 'Letzter ausgelöster Alarm',
    lastUpdated: 'Aktualisiert',
    temperature: {
      temperatureLabel: 'Durchschnittstemperatur',
      title: 'Temperatur',
      rulesLabel: 'Regel',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Dienst deaktiviert',
      alarmStateAway: 'Alarmmodus ABWESEND',
      buttonLabel: {
        activate: 'Aktivieren',
        deactivate: 'Deaktivieren',
      },
      state: {
        deactivated: 'Deaktiviert',
        activated: 'Aktiviert',
        alarmTriggered: 'Alarm ausgelöst',
      },
      deactivateServiceAlert: {
        description:
          'Sie sind dabei, den Dienst Aubrel zu deaktivieren. Alle Regeln für fehlende Bewegung und Aufenthaltsdauer im Raum werden deaktiviert.\nMöchten Sie den Dienst wirklich deaktivieren?',
        title: 'Dienst deaktivieren',
        deactivateLabel: 'Deaktivieren',
      },
      noMovementRulesAlert: {
        title: 'Dienst aktivieren',
        description:
          'Es gibt keine Regeln für Bewegung oder Aufenthaltsdauer im Raum, die aktiviert werden könnten. Der Dienst wird aktiv, sobald Sie Ihre erste Regel für Bewegung oder Aufenthaltsdauer erstellen. Ihre Regeln für die Raumtemperatur bleiben immer aktiv und können in der Dienstübersicht separat deaktiviert werden.',
      },
    },
    ruleName: {
      movement: 'Fehlende Bewegung',
      bathroom: 'Badezimmer',
    },
  },
};
