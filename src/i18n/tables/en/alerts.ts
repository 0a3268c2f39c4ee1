export const alerts = {
  alarmDisarmed: {
    title: 'Alarm disarmed',
    message: 'The alarm has been disarmed.',
  },
  alarmArmed: {
    title: 'Alarm armed',
    message: 'The alarm has been armed.',
  },
  burglaryAlarm: {
    title: 'Burglar Alarm',
    message: 'The burglar alarm has been triggered.',
  },
  fireAlarm: {
    title: 'Smoke alarm',
    message: 'The smoke/heat alarm has been triggered. ',
  },
  sabotageAlarm: {
    title: 'Sabotage Alarm',
    message:
      'Sabotage alarm has been triggered. This is either due to (1) that the sensor has been damaged in some way, or (2) that the cover is loose or has been removed. Please check your device.',
  },
  floodAlarm: {
    title: 'Water Alarm',
    message: 'The water alarm has been activated. Please investigate.',
  },
  gatewayOffline: {
    title: 'Gateway Offline',
    message: 'Please check if gateway is connected to power and has internet connection.',
  },
  deviceOffline: {
    title: 'Communication loss',
    message: 'Your DOVRAL smart plug has detected an unwanted event. Please check the device that is connected.',
  },
  goToLocation: 'Go to location',
  doorLockUnlocked: {
    title: 'Door unlocked',
    message: 'The door lock has been unlocked.',
  },
  doorLockLocked: {
    title: 'Door locked',
    message: 'The door lock has been locked.',
  },
  arcCallInfo: 'If Alarm Receiving Centre service is enabled, they will call the contact persons registered.',
  gatewayLowBattery: {
    title: 'Low battery gateway',
    message: 'Battery of the gateway is low.',
  },
  userLocationChanged: {
    title: 'Access changed',
    message: 'Your access to the location has been changed.',
  },
  userLocationDeleted: {
    message: 'Your access to the location has been revoked.',
    title: 'Access Revoked',
  },
  gatewayNoPowerSupply: {
    title: 'AC loss gateway',
    message: 'Gateway has lost AC power. Please check the power supply.',
  },
  restoreGatewayNoPowerSupply: {
    title: 'AC power restored on gateway',
    message: 'The gateway has AC power again.',
  },
  partlyArmed: {
    title: 'Alarm armed - PARTLY',
    message: 'The alarm has been armed in PARTLY mode.',
  },
  awayArmed: {
    message: 'The alarm has been armed in AWAY mode.',
    title: 'Alarm armed - AWAY',
  },
  nightArmed: {
    message: 'The alarm has been armed in NIGHT mode.',
    title: 'Alarm armed - NIGHT',
  },
  gatewayOnline: {
    title: 'Gateway online',
    message: 'The gateway is online.',
  },
  restoreGatewayOffline: {
    message: 'The gateway is back online.',
    title: 'Gateway back online',
  },
  restoreGatewayLowBattery: {
    title: 'Gateway battery back to normal',
    message: 'The battery of the gateway is no longer low.',
  },
  doorLockFailedToLock: {
    title: 'Failed to lock the door',
    message: 'Failed to lock the door',
  },
  alarmPowerFailure: {
    title: 'Power Failure ',
    message: 'The device has lost power. Please check the power supply.',
  },
  dovralSmartPlugAlarm: {
    message: 'Your DOVRAL smart plug has detected an unwanted event. Please check the device that is connected.',
  },
  restoreAlarmPowerFailure: {
    title: 'Power restored',
    message: 'The device has power again.',
  },
  alarmOvercurrent: {
    title: 'Overload alarm',
    message: 'The connected appliance uses more power than the device can handle. Please check the appliance. ',
  },
  restoreAlarmOvercurrent: {
    title: 'Overload ended',
    message: 'The power use is back within the limit of the device.',
  },
  overtemperature: {
    title: 'Internal temperature too high',
    message:
      'The temperature inside the device is too high. Please check the device and the appliance connected to it.',
  },
  restoreOvertemperature: {
    title: 'Internal temperature back to normal',
    message: 'The temperature inside the device is back to normal.',
  },
  lowconsumption: {
    title: 'Power warning! No consumption',
    message: 'The connected appliance uses no power. Please check that it is switched on and works.',
  },
  restoreLowconsumption: {
    title: 'Power consumption restored',
    message: 'The connected appliance uses power again.',
  },
  highconsumption: {
    title: 'Abnormal consumption is detected',
    message: 'The connected appliance uses more power than normal. Please check the appliance.',
  },
  restoreHighconsumption: {
    title: 'Consumption back to normal',
    message: 'The power use of the connected appliance is back to normal. ',
  },
  restoreDeviceOffline: {
    title: 'Communication restored',
    message: 'The device is communicating again.',
  },
  doorLockTampered: {
    title: 'Sabotage alarm door lock',
    message: 'The door lock has reported an alarm, check the device as soon as possible.',
  },
  doorLockLowBattery: {
    title: 'Low battery door lock',
    message: 'The door lock is reporting low battery. Please change the batteries.',
  },
  alarmFrost: {
    title: 'Frost guard alert',
    message: 'Low temperature detected',
  },
  airQualityAlert: {
    title: 'Air quality alert',
    message: 'Poor air quality detected. Please air the room.',
  },
  sosAlert: {
    title: 'SOS Alert',
    message: 'The SOS button has been pressed.',
  },
  assistanceAlert: {
    title: 'Assistance Alert',
    message: 'Contact the SOS button user.',
  },
  panicAlert: {
    message: 'SOS Alert',
    title: 'SOS Alert',
  },
  gatewayUsingGsm: {
    message: 'Your Gateway is currently using GSM. Please connect the Gateway to WiFi.',
    title: 'Gateway on GSM',
  },
  goToGatewaySettings: 'Go to gateway settings',
  gatewaySabotage: {
    title: 'Sabotage alarm',
    message: 'Sabotage detected on Gateway. Please check gateway and the security bracket.',
  },
  iasZoneError: {
    title: 'Open zones',
    message: 'The alarm could not be armed because one or more zones are open.',
  },
  restoreGatewaySabotage: {
    title: 'Gateway sabotage ended',
    message: 'The gateway no longer reports sabotage.',
  },
  gasAlarm: {
    title: 'Gas alarm',
    message: 'A gas alarm has been triggered.',
  },
  maintenanceModeActivated: {
    message: 'The alarm system has been set to maintenance mode.',
    title: 'Maintenance mode activated',
  },
  deviceLowBattery: {
    title: 'Low battery',
    message: 'The device is reporting low battery. Please change the batteries.',
  },
  restoreDeviceLowBattery: {
    title: 'Battery back to normal',
    message: 'The battery of the device is no longer low.',
  },
  genericAlarmDeviceOffline: {
    title: 'Device is offline',
    message: 'The device is offline. Please check your device.',
  },
  restoreGenericAlarmDeviceOffline: {
    title: 'Device is online',
  },
  localAlarm: {
    title: 'Local alarm triggered',
    message: 'Local alarm triggered. Please check the location.',
  },
  armFailed: {
    message: 'Arming is not possible. At least one of the devices is in active/open state.',
    title: 'Arm Failed',
  },
  sendNotifyEmail: 'Send notification email',
  restoreFireAlarm: {
    title: 'Smoke alarm ended',
    message: 'The smoke/heat alarm is no longer active.',
  },
  restoreFloodAlarm: {
    title: 'Water alarm ended',
    message: 'The water alarm is no longer active.',
  },
  aubrelMovementAlert: {
    title: 'Lack of movement',
    message:
      '<b>%{ruleName}</b>\nNo movement detected in last %{noMovementPeriod}.\nLast movement logged %{lastMovement}.',
  },
  aubrelRoomOccupancyAlert: {
    title: 'Room occupancy',
    message:
      '<b>%{ruleName}</b>\nThe person has not left the room within the specified time period of %{roomOccupancyTime}. \nLast movement logged %{lastMovement}.',
  },
  aubrelTemperatureAlert: {
    title: 'Temperature',
    message:
      '<b>%{ruleName}</b>\nTemperature exceeded defined limits (%{minTemperature}-%{maxTemperature}℃) and reached %{temperatureReached}℃.',
    userName: '%{userName} (user name)',
  },
  resolveAlarm: 'Confirm alarm',
  aubrel: {
    callUser: 'Call user',
    confirmAlarm: {
      title: 'Confirm alarm',
      label: 'Action',
      commentPlaceHolder: 'Comment',
      action: {
        allOk: 'All OK',
        calledEmergencyService: 'Called emergency service',
        noContactWithUser: 'No contact with user',
      },
    },
  },
  ruleEngineDeviceOfflineAlert: {
    title: 'Alert - Rule with offline devices',
    message: 'Please check your rules: %{ruleNames}. Some devices in the rules are offline.',
  },
  confirm: 'Confirm',
  aubrelActivated: {
    message: 'The Aubrel service has been activated.',
    title: 'Aubrel activated',
  },
  aubrelDeactivated: {
    message: 'The Aubrel service has been deactivated.',
    title: 'Aubrel deactivated',
  },
};
