export const aubrel = {
  widgets: {
    lastMovement: {
      title: 'Last movement',
      rulesLabel: 'Rule',
    },
    lastAlarmTriggered: 'Last alarm triggered',
    lastUpdated: 'Last update',
    temperature: {
      temperatureLabel: 'Average temperature',
      title: 'Temperature',
      rulesLabel: 'Rule',
    },
    aubrel: {
      title: 'Aubrel',
      serviceDeactivated: 'Service deactivated',
      alarmStateAway: 'Alarm state AWAY',
      buttonLabel: {
        activate: 'Activate',
        deactivate: 'Deactivate',
      },
      state: {
        deactivated: 'Deactivated',
        activated: 'Activated',
        alarmTriggered: 'Alarm triggered',
      },
      deactivateServiceAlert: {
        description:
          'You are about to deactivate Aubrel service. All Lack of movement and Room occupancy rules will be disabled. \nAre you sure you want to deactivate the service?',
        title: 'Deactivate service',
        deactivateLabel: 'Deactivate',
      },
      noMovementRulesAlert: {
        title: 'Service activation',
        description:
          'There are no movement or room occupancy rules that could be activated. The service will become active when you create your first movement or room occupancy rule. Your room temperature rules will remain active at all times and they can be disabled separately in the service overview.',
      },
    },
    ruleName: {
      movement: 'Lack of movement',
      bathroom: 'Bathroom',
    },
  },
};
