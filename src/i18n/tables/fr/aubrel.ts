/*
 * Holds the French texts for the Aubrel widgets: last movement, temperature, service state and the
 * dialogs around switching the service on or off. The section and one of its widgets share a name,
 * so from the French root the service title is at aubrel.widgets.aubrel.title.
 */
import type { aubrel as english } from '../en/aubrel';
import type { Some } from '../types';

/**
 * buttonLabel names the action and state the result, so 'Activer' and 'Activé' aren't
 * interchangeable. The two dialog descriptions make promises about behaviour: deactivating stops
 * the movement and room presence rules, while temperature rules remain active and are switched off
 * separately. If that behaviour changes, both texts must follow.
 */
export const aubrel: Some<typeof english> = {
  widgets: {
    lastMovement: {
      title: 'Dernier mouvement',
      rulesLabel: 'Règle',
    },
    lastAlarmTriggered: 'Dernière alarme déclenchée',
    lastUpdated: 'Mise à jour',
    temperature: {
      temperatureLabel: 'Température moyenne',
      title: 'Température',
      rulesLabel: 'Règle',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Service désactivé',
      alarmStateAway: 'Alarme en mode ABSENT',
      buttonLabel: {
        activate: 'Activer',
        deactivate: 'Désactiver',
      },
      state: {
        deactivated: 'Désactivé',
        activated: 'Activé',
        alarmTriggered: 'Alarme déclenchée',
      },
      deactivateServiceAlert: {
        description:
          "Vous êtes sur le point de désactiver le service Aubrel. Toutes les règles d'absence de mouvement et de présence dans la pièce seront désactivées.\nÊtes-vous sûr de vouloir désactiver le service?",
        title: 'Désactiver le service',
        deactivateLabel: 'Désactiver',
      },
      noMovementRulesAlert: {
        title: 'Activation du service',
        description:
          "Aucune règle de mouvement ou de présence dans la pièce ne peut être activée. Le service deviendra actif lorsque vous créerez votre première règle de mouvement ou de présence. Vos règles de température restent toujours actives et peuvent être désactivées séparément dans l'aperçu du service.",
      },
    },
    ruleName: {
      movement: 'Absence de mouvement',
      bathroom: 'Salle de bain',
    },
  },
};
