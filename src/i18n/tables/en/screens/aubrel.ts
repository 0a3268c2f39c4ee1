/**
 * Holds English text for a home monitoring service, grouped by rule type, with alarms for the
 * event list and alarm for one alarm's details. %{...} names must stay unchanged, since values are
 * filled in by name. Units are fixed in the text: a noMovementPeriod of 90 fits
 * alarmMovementMinutesDetails, while alarmMovementDetails would read 90 hours. Temperature texts
 * differ by limit and by reached or exceeded: maximum 25 and reading 27 in
 * alarmExceedUpperTemperatureDetails gives "(25℃) and reached 27℃". temperature.screenTitle is an
 * object with edit and add, whereas movement.screenTitle is a string. The long description is
 * duplicated in enableService and infoPage, so edit both.
 */
export const aubrel = {
  details: {
    screenTitle: 'Aubrel',
    servicesSectionTitle: 'Services',
    otherSettingsSectionTitle: 'Other settings',
    servicesSectionDescription:
      'You can configure a set of Aubrel services which will allow you to monitor your loved ones at the location.',
    disableServiceButtonLabel: 'Disable service',
    alarmsSectionTitle: 'Alert event log',
    alarmsLabel: 'Alert events',
    userSectionTitle: 'User information',
    userNameItemLabel: 'Name',
    userPhoneItemLabel: 'Phone number',
    alarmsSectionDescription:
      'All alerts must be confirmed by a user.\nNew alerts for the same service (rule) will not be triggered as long as an active alert exist.',
    serviceActivityLabel: 'Service activity log',
    services: {
      lackOfMovement: 'Lack of movement',
      roomOccupancy: 'Room occupancy time',
      roomTemperature: 'Room temperature',
    },
    otherSettings: {
      relatives: 'Relatives',
      messages: 'Messages',
    },
  },
  enableService: {
    screenTitle: 'Aubrel',
    enableServiceButtonLabel: 'Enable service',
    description:
      'Aubrel helps people to live safely at home for longer.\n\nYou set up rules for movement, time spent in a room and room temperature. If something differs from the normal routine, relatives are notified in the app.\n\nSafety sensors in the home can also warn of fire and water leaks.\n\nWith a digital door lock, home care and other suppliers can be let in without a key.',
    checkboxLabel: 'I accept <link>the service conditions</link>',
    phone: 'Phone number',
    phonePrefix: 'Country prefix',
    userName: 'User name',
    userNameSectionTitle: 'User name',
    subscriptionDetails: {
      monthlySubscription: 'Monthly subscription',
      taxIncluded: 'VAT included',
    },
  },
  temperature: {
    overview: {
      screenTitle: 'Temperature',
      alertsSectionTitle: 'Alerts',
      addAlertItemLabel: 'Add new alert',
      description: 'Get an alert when the temperature in a room gets too low or too high.',
    },
    settingUpSectionTitle: 'Setting up temperature alert',
    settingUpSectionDescription: 'Give the alert a name, and set a lower limit, an upper limit or both.',
    dateSelectionSectionDescription: 'Pick which days the rule should be applied:',
    temperatureAlertSectionDescription: 'Set the temperature limits that should trigger an alert:',
    addTemperatureAlertItem: 'Add temperature alert',
    alertNameInputPlaceholder: 'Alert name',
    lowerLimitSectionTitle: 'Lower limit',
    upperLimitSectionTitle: 'Upper limit',
    upperLimitItemLabel: 'Upper limit',
    lowerLimitItemLabel: 'Lower limit',
    enableItemLabel: 'Enabled',
    addRoomsSectionTitle: 'Set belonging temperature devices',
    upperLimitValueItemLabel: 'Temperature value',
    lowerLimitValueItemLabel: 'Temperature value',
    addRoomsSectionDescription: 'Keep in mind that offline devices cannot be edited',
    screenTitle: {
      edit: 'Edit temperature alert',
      add: 'Add temperature alert',
    },
    editService: {
      screenTitle: 'Edit temperature alert',
      timeSettingSectionTitle: 'Time settings',
      temperatureAlertsSectionTitle: 'Temperature alerts',
      addTemperatureAlertItem: 'Add temperature alert',
    },
    deleteLastRangeAlert: {
      title: 'Delete temperature rule',
      message:
        'If you delete the last remaining temperature alert, the temperature rule will be automatically deleted. Do you want to proceed and delete the temperature rule?',
    },
  },
  movement: {
    days: {
      screenTitle: 'Lack of movement alert',
      settingUpSectionTitle: 'Setting up lack of movement alert',
      settingUpSectionDescription:
        'Get an alert when no movement has been detected in the home for a while. Start by giving the alert a name.',
      dateSelectionSectionDescription: 'Pick which days the rule should be applied:',
      alertNameInputPlaceholder: 'Alert name',
    },
    time: {
      screenTitle: 'Lack of movement alert',
      timeSettingsSectionTitle: 'Time settings',
      timeSettingsSectionDescription:
        'At night it is natural with no or little movement. Here you define the time period for when it is natural not to be notified.',
      notificationSettingsSectionDescription:
        'Select how long it should take without any movement before a notification is sent.',
      notificationSettingsSectionTitle: 'Notification settings',
      bedTimeItemLabel: 'Bedtime',
      wakeTimeItemLabel: 'Wake-up time',
      lackOfMovementPeriodItemLabel: 'Lack of movement period',
    },
    rooms: {
      screenTitle: 'Lack of movement alert',
      monitoringSectionTitle: 'Which rooms should be monitored',
      monitoringSectionDescription:
        'Select the devices that should monitor movement. A device must be online to be added.',
    },
    editRule: {
      screenTitle: 'Edit Lack of Movement service',
      timeSettingsSectionTitle: 'Time settings',
      notificationSettingsSectionTitle: 'Notification settings',
      bedTimeItemLabel: 'Bedtime',
      wakeTimeItemLabel: 'Wake-up time',
      lackOfMovementPeriodItemLabel: 'Lack of movement period',
      monitoringSectionTitle: 'Which rooms should be monitored',
      alertNameInputPlaceholder: 'Alert name',
    },
    screenTitle: 'Lack of movement',
    overview: {
      description:
        'Lack of movement alerts notify you when the user has not moved for a defined period of time within the specified home area.',
      alertsSectionTitle: 'Alerts',
      screenTitle: 'Lack of movement',
      addAlertItemLabel: 'Add new alert',
    },
  },
  bathroomTime: {
    screenTitle: 'Time in bathroom',
    settingUpSectionTitle: 'Setting up time in bathroom alert',
    settingUpSectionDescription: 'Get an alert when someone stays in the bathroom longer than usual.',
    dateSelectionSectionDescription: 'Pick which days the rule should be applied:',
    timeInRoomSectionDescription: 'Select how long someone can stay in the bathroom before a notification is sent.',
    timeInRoomItemLabel: 'Time in bathroom',
    monitoringSectionTitle: 'Which rooms should be monitored',
    monitoringSectionDescription: 'Select the devices that should monitor movement.',
    editService: {
      monitoringSectionTitle: 'Which rooms should be monitored',
      timeSettingSectionTitle: 'Time settings',
      timeInRoomItemLabel: 'Time in bathroom',
      screenTitle: 'Edit time in bathroom alert',
    },
  },
  deleteRuleAlertTitle: 'Deleting rule',
  deleteRuleAlertDescription: 'Are you sure you would like to delete the rule: %{name}?',
  alarms: {
    detailsHeader: 'Alert details',
    noAlarms: 'No alarms available',
    showOnlyUnresolvedSwitchLabel: 'Show only active alerts',
    detailsButtonLabel: 'Details',
    resolveButtonLabel: 'Confirm',
    minutes: '%{value} minutes',
    hours: '%{value} hours',
    active: 'Active',
    resolved: 'Confirmed',
    screenTitle: 'Aubrel alarms',
    eventList: {
      resolvedBy: 'Confirmed by %{resolvedBy} at %{resolvedAt}',
      resolvedByYou: 'Confirmed by you',
      markAsResolved: 'Confirm',
      alarmTemperatureDetails:
        'Temperature exceeded defined limits (%{minTemperature}-%{maxTemperature}℃) and reached %{temperatureReached}℃',
      alarmRoomOccupancyDetails:
        'The person has not left the room within the specified time period of %{roomOccupancyTime}. \nLast movement logged %{lastMovement}.',
      alarmMovementDetails:
        'No movement detected in last %{noMovementPeriod} hours.\nLast movement logged %{lastMovement}.',
      alarmReachedLowerTemperatureDetails: 'Temperature reached defined lower limit %{minTemperature}℃',
      alarmExceedLowerTemperatureDetails:
        'Temperature exceeded defined lower limit (%{minTemperature}℃) and reached %{temperatureReached}℃',
      alarmExceedUpperTemperatureDetails:
        'Temperature exceeded defined upper limit (%{maxTemperature}℃) and reached %{temperatureReached}℃',
      alarmReachedUpperTemperatureDetails: 'Temperature reached defined upper limit %{maxTemperature}℃',
      alarmReachedTemperatureDetails:
        'Temperature reached defined limits (%{minTemperature}-%{maxTemperature}℃) and reached %{temperatureReached}℃',
      alarmMovementMinutesDetails:
        'No movement detected in last %{noMovementPeriod} minutes.\nLast movement logged %{lastMovement}.',
      alertType: 'Alert type: %{type}',
      userName: 'User name: %{userName}',
      address: 'Address: %{address}',
      confirmedByYou: 'you',
    },
    type: {
      movement: 'Lack of movement alert',
      temperature: 'Temperature alert',
      roomOccupancy: 'Room occupancy alert',
    },
    timePeriod: {
      hours: '%{value} h',
      minutes: '%{value} min',
    },
  },
  noDevicesAssignedToRoomsAlert: {
    title: 'Assign devices to rooms',
    description: 'You will need motion sensors added to a room in order to use this rule.',
  },
  roomOccupancy: {
    overview: {
      screenTitle: 'Room occupancy time',
      description: 'Get an alert when someone stays in a room longer than the time you have set.',
      alertsSectionTitle: 'Alerts',
      addAlertItemLabel: 'Add new alert',
    },
    setup: {
      screenTitle: 'Room occupancy time alert',
      settingUpSectionTitle: 'Setting up Stay in Room alert',
      settingUpSectionDescription: 'Give the alert a name and select the room that should be monitored.',
      alertNameInputPlaceholder: 'Alert name',
      roomItemLabel: 'Room',
      timeInRoomItemLabel: 'Stay time in room',
      timeInRoomSectionDescription:
        'Define how long it should take before a notifications is sent in the event of someone not leaving the room. The system resets the time after each movement.',
    },
    roomSelection: {
      screenTitle: 'Select room',
    },
    insideDevices: {
      devicesSectionTitle: 'Which devices should monitor the movement in the room',
      devicesSectionDescription:
        'Select the device(s) that should be responsible for monitoring movement within the room. Minimum one sensor is required.',
    },
    outsideDevices: {
      devicesSectionDescription:
        'Decide which devices should monitor the movement outside the room. Movements from these devices will be traced once the person enters the room to check if the user has left the room. Minimum one sensor is required.',
      devicesSectionTitle: 'Which devices outside of the specified room should be a part of the monitoring',
      noDevicesAlertDescription:
        "This rule requires that you have some devices outside the room you want to monitor.\nCurrently there are no devices installed in other rooms, so this rule can't be created.",
      noDevicesAlertTitle: 'No outside devices found',
    },
    editRule: {
      screenTitle: 'Edit Room occupancy time alert',
      alertNameInputPlaceholder: 'Alert name',
      timeSettingSectionTitle: 'Stay in a room time',
      timeInRoomItemLabel: 'Time in room',
      insideDevicesSectionTitle: 'Motion sensors within the room',
      insideDevicesItemLabel: 'Manage devices',
      outsideDevicesItemLabel: 'Manage devices',
      outsideDevicesSectionTitle: 'Motion sensors outside the room',
    },
  },
  alarm: {
    information: {
      title: 'Alarm information',
      status: 'Status',
      alarmTriggered: 'Alarm triggered',
      user: 'User',
      address: 'Address',
      unresolved: 'Unresolved',
    },
    unresolved: {
      callUser: 'Call User',
      confirmAlarm: {
        title: 'Confirm alarm',
        label: 'Action',
        commentPlaceholder: 'Comment',
        action: {
          allOk: 'All OK',
          calledEmergencyService: 'Called Emergency Service',
          noContactWithUser: 'No contact with a user',
        },
      },
    },
    resolved: {
      confirmationData: {
        title: 'Confirmation data',
        resolvedBy: 'Confirmed by',
        comment: 'Comment',
        resolvedAt: 'Confirmed at',
        confirmedByYou: 'You',
        action: {
          label: 'Action',
          allOk: 'All Ok',
          calledEmergencyService: 'Called emergency service',
          noContactWithUser: 'No contact with user',
        },
      },
    },
  },
  infoPage: {
    screenTitle: 'Aubrel',
    description:
      'Aubrel helps people to live safely at home for longer.\n\nYou set up rules for movement, time spent in a room and room temperature. If something differs from the normal routine, relatives are notified in the app.\n\nSafety sensors in the home can also warn of fire and water leaks.\n\nWith a digital door lock, home care and other suppliers can be let in without a key.',
  },
  activityLog: {
    eventTitle: {
      activated: 'Aubrel activated',
      deactivated: 'Aubrel deactivated',
    },
    screenTitle: 'Activity log',
    noActivityPlaceholder: 'No activity available',
  },
};
