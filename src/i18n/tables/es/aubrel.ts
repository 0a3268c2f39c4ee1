/*
 * Supplies the Spanish texts for the Aubrel widgets: last movement, last alarm, temperature and
 * the switch that turns the service on or off. The alerts table has a separate aubrel group for
 * confirming alarms, so the two are told apart by their path, not by the key name.
 */
import type { aubrel as english } from '../en/aubrel';
import type { Some } from '../types';

/**
 * Under buttonLabel the words name the action to take (Activar), under state the result
 * (Activado), so they are not interchangeable. The two dialog texts promise behaviour:
 * deactivating stops the no-movement and occupancy rules, while temperature rules stay active and
 * are turned off separately. Change them together with the logic they describe.
 */
export const aubrel: Some<typeof english> = {
  widgets: {
    lastMovement: {
      title: 'Último movimiento',
      rulesLabel: 'Regla',
    },
    lastAlarmTriggered: 'Última alarma',
    lastUpdated: 'Actualizado',
    temperature: {
      temperatureLabel: 'Temperatura media',
      title: 'Temperatura',
      rulesLabel: 'Regla',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Servicio desactivado',
      alarmStateAway: 'Alarma en modo AUSENTE',
      buttonLabel: {
        activate: 'Activar',
        deactivate: 'Desactivar',
      },
      state: {
        deactivated: 'Desactivado',
        activated: 'Activado',
        alarmTriggered: 'Ha saltado la alarma',
      },
      deactivateServiceAlert: {
        description:
          'Vas a desactivar el servicio Aubrel. Se desactivarán todas las reglas de falta de movimiento y de ocupación de la habitación.\n¿Estás seguro de que deseas desactivar el servicio?',
        title: 'Desactivar servicio',
        deactivateLabel: 'Desactivar',
      },
      noMovementRulesAlert: {
        title: 'Activación del servicio',
        description:
          'No hay reglas de movimiento ni de ocupación de la habitación que se puedan activar. El servicio se activará cuando crees tu primera regla de movimiento o de ocupación de la habitación. Tus reglas de temperatura de la habitación seguirán siempre activas y se pueden desactivar por separado en el resumen del servicio.',
      },
    },
    ruleName: {
      movement: 'Falta de movimiento',
      bathroom: 'Baño',
    },
  },
};
