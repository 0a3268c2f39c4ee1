/**
 * Groups the English wording for device screens by feature, so the nesting is part of each lookup
 * path. Tokens such as %{hours} mark where runtime values go and must keep their names: 2 hours
 * and 5 minutes turn autoOffTimeLeftInHours into "2h 5m left". Equal texts under different keys
 * are separate entries, so rewording one leaves its twins unchanged. Shapes differ between
 * siblings: vocStates.unknown is a plain string, while the other levels hold a label and a
 * description. In ioModule, switch.close reads "Close" as an action, but outputController.close
 * reads "Closed" as a state. Embedded \n sequences are the line breaks inside numbered steps.
 */
export const deviceDetails = {
  eventsHistory: 'Event history',
  currentEnergyConsumption: 'Current consumption',
  averageConsumptionDay: 'Average consumption for 1 day',
  averageConsumptionWeek: 'Average consumption for 1 week',
  temperature: 'Temperature',
  humidity: 'Humidity',
  batteryStatus: {
    '0': 'Battery status',
    ok: 'OK',
    low: 'Low',
    defect: 'Defect',
    unknown: 'Unknown',
  },
  batteryLow: 'Low battery',
  batteryUnknown: 'Battery status unknown',
  batteryOk: 'Battery OK',
  demand: 'Consumption',
  status: 'Status',
  consumption: 'Total consumption',
  battery: 'Battery',
  acMains: 'AC mains',
  currentState: 'Current state',
  last24HoursOfPowerConsumption: 'Last 24 hours of power consumption',
  doorLock: {
    accessManagement: {
      screenTitle: 'Access management',
      doorCodeSectionTitle: 'Door code',
      createDoorCode: 'Create door code',
      editDoorCode: 'Change door code',
      deleteDoorCode: 'Delete door code',
      keyTagSectionTitle: 'Key tag',
      createKeyTag: 'Add key tag',
      deleteKeyTag: 'Delete key tag',
      manageUserAccessScreenTitle: 'Manage access',
      deleteKeyTagConfirmationAlert: {
        title: 'Delete key tag',
        message: 'Are you sure you want to delete this key tag?',
      },
      deleteDoorCodeConfirmationAlert: {
        message: 'Are you sure you want to delete this door code?',
        title: 'Delete door code',
      },
      doorCodeLabel: 'Door code',
      confirmDoorCodeLabel: 'Confirm door code',
      sendEmailInvitationLabel: 'Send email invitation',
      emailInvitationDoorCodeDescription:
        'Email will be sent with information to user with provided access to the door lock device. ',
      emailInvitationKeyTagDescription:
        'The user will receive an email with information about the access to the door lock.',
      keyTagLabel: 'Key tag',
      keyTagScanner: {
        keyTagAddedMessage: 'Key tag has been successfully added.',
        scanning: 'Scanning...',
        keyTagAddedTitle: 'Done',
        scanningInstruction: 'Move your key tag close to the door lock.',
        scanningTitle: 'Scanning...',
        startScanningTitle: 'Add key tag',
        startScanningMessage: 'Press the button below to start scanning.',
      },
      doorCodeCreated: 'Door code has been created.',
      doorCodeUpdated: 'Door code has been changed.',
      doorCodeDeleted: 'Door code has been deleted.',
      keyTagDeleted: 'Key tag has been deleted.',
      accessDisarmsSectionTitle: 'Alarm system',
      accessDisarmsLocationSwitch: 'Access disarms location',
      changesSavedSuccessMessage: 'The changes have been saved.',
      sectionInfoTitle: 'Access disarms location',
      sectionInfoDescription:
        'This feature will turn off the alarm in any arm state when the user uses their door access.\nThe registered user with this door access also needs to be registered with a valid alarm pin on the same location.  If the alarm pin is not valid the alarm will not turn off if it’s in armed state. \n',
      appUsersTabTitle: 'App users',
      guestsTabTitle: 'Guests',
      accessDisarmsLocationNoAlarmPinInfo:
        'Function cannot be enabled, because the alarm PIN for this user is not registered.',
      fingerprintSectionTitle: 'Fingerprint',
      fingerprintDeleted: 'Fingerprint has been deleted.',
      fingerprintLabel: 'Fingerprint',
      createFingerprint: 'Add fingerprint',
      serviceUnavailableAlert: {
        title: 'Not available',
        message: 'This service will be available soon.',
      },
      cannotAssignTemporaryAccess:
        'The first two codes created will be the master code at the door lock device and can’t be deleted. Please create a door code to an administrator/owner before creating guest users.',
      accessDisarmsLocationNoDoorAccessInfo: 'Function cannot be enabled, because the user has no door access created.',
      fingerprintScanner: {
        startScanningTitle: 'Add fingerprint',
        startScanningMessage: 'Press the button below to start scanning.',
        scanningTitle: 'Scanning...',
        scanningInstruction:
          'Place your finger on the scanner.\n\nWhen the lock beeps, lift your finger off and place it back on the scanner. When the lock beeps again, lift your finger off and put it back on.\n\nYou will now hear a long beep indicating that the fingerprint has been approved.',
        fingerprintAddedMessage: 'Fingerprint was successfully added.',
        fingerprintAddedTitle: 'Done',
      },
      deleteFingerprintConfirmationAlert: {
        title: 'Delete fingerprint',
        message: 'Are you sure you want to delete this fingerprint?',
      },
      deleteFingerprint: 'Delete fingerprint',
      deleteCommandConfirmationAlert: {
        message: 'Are you sure you want to delete this command?',
        title: 'Delete command',
      },
      deleteOneTimePasswordConfirmationAlert: {
        message: 'Are you sure you want to delete this one-time password?',
        title: 'Delete one-time password',
      },
      deleteDigitalKeyPasswordConfirmationAlert: {
        message: 'Are you sure you want to delete this digital key?',
        title: 'Delete digital key',
      },
      appUsersList: {
        emptyListPlaceholder: 'There are no app users in this location.',
      },
      emailFieldLabel: 'Email',
      guestUserEmailDescription:
        'Email will be sent to the guest user with information about address, device name, door code, validity period.',
    },
    settings: {
      doorLockSettingsSectionTitle: 'Door lock settings',
      partOfAlarmSystemOptionLabel: 'Part of the alarm system',
      volume: {
        label: 'Volume',
        low: 'Low',
        silent: 'Silent',
        high: 'High',
        normal: 'Normal',
      },
      languageOptionLabel: 'Language',
      autoLockTypeSectionTitle: 'Automatic locking',
      autoLockWhenDoorClosedOptionLabel: 'Auto lock',
      autoLockTimeSetting1Label: 'Auto lock on time (1)',
      autoLockTimeSetting2Label: 'Auto lock on time (2)',
      autoLockOnTimeSectionTitle: 'Auto lock on time',
      unlockFromAppRequirementsSectionTitle: 'Unlocking from the app',
      doorCodeRequiredSettingLabel: 'Require door code',
      autoLockTimeSetting3Label: 'Auto lock on time (3)',
      autoLockTimeNotSetPlaceholder: 'Not set',
      advancedSettingsPlaceholder: 'These functions will soon be available.',
      timeoutErrorMessage: 'Door lock settings are not available for the moment. Please try again later.',
      hingeDirection: {
        label: 'Hinge direction',
        left: 'Left',
        right: 'Right',
        screenTitle: 'Hinge direction',
        confirmationDialog: {
          title: 'Change hinge direction',
          message:
            'The hinge direction is automatically detected. Are you sure you want to change the hinge direction?',
        },
        currentlySetDirectionDescription: 'The hinges of the door are on this side:',
        viewPointInfo: 'Seen from the outside.',
        switchLabel: {
          left: 'Left',
          right: 'Right',
        },
      },
      masterCodeSectionTitle: 'Master code',
      showMasterCodeLabel: 'Show master code',
      masterCodeCanUnlockDoorLabel: 'Master code can unlock the door',
      autoLockAwayModeOptionLabel: 'Away mode',
      relockTypeSectionTitle: 'Relocking',
      relockOptionLabel: 'Auto relock',
      rulesSectionTitle: 'Door lock rules',
      addRuleItemLabel: 'Add door lock rule',
      masterPinSettingLabel: 'Master code can unlock the door',
      masterPinSectionTitle: 'Master code',
    },
    showMoreEventsButtonLabel: 'Show more',
    accessActivity: {
      screenTitle: 'Access activity',
      apartmentBuildingMemberDisplayName: 'Resident',
    },
    enterDoorCodeDialogTitle: 'Enter your door code',
    secureLock: {
      leftSideText: 'Secure',
      rightSideText: 'Mode',
    },
  },
  lastEventsSectionTitle: 'Last events',
  deviceSettingsScreenTitle: 'Device settings',
  advancedSettingsTabTitle: 'Advanced',
  generalSettingsTabTitle: 'General',
  dimmer: 'Dimmer',
  colorTemperature: 'Colour temperature',
  reactions: {
    title: 'Alarm reactions',
    awayArm: 'Away',
    nightArm: 'Night',
    exitOrEntryLabel: 'Entry/Exit',
    followerLabel: 'Follower',
    normalLabel: 'Normal',
    partlyArm: 'Partly',
    informationDialog: {
      exitEntryLabel: 'Entry/Exit',
      exitEntryDescription:
        'Provides entry delay whenever the zone is triggered and the system is armed in the Away, Night or Partly mode. Exit delay begins whenever the system is armed, regardless of the arming mode selected.',
      followerLabel: 'Follower',
      followerDescription:
        'Provides a delayed alarm if an entry/exit zone is triggered first. Otherwise, it produces an instant alarm. Follower zones are automatically bypassed when an entry/exit zone is triggered first. Assign this zone type to a zone covering an area such as a foyer, lobby or hallway through which one must pass upon entry or exit (to and from the keypad).',
      normalLabel: 'Normal',
      normalDescription:
        'Provides an instant alarm if the zone is triggered and the system is armed in the Away, Night or Partly mode.',
      title: 'Alarm reactions',
    },
    mode: {
      screenTitle: 'Alarm reaction',
      alarmReactionAway: 'Away',
      alarmReactionNight: 'Night',
      alarmReactionStay: 'Partly',
      normalLabel: 'Normal',
      followerLabel: 'Follower',
      exitOrEntryLabel: 'Entry/Exit',
    },
  },
  tempUpdatedLabel: 'Temperature updated',
  lastActivityLabel: 'Last activity',
  lastUpdatedLabel: 'Last update',
  VOCLevel: 'Air Quality',
  vocStates: {
    excellent: {
      label: 'Excellent!',
      description: 'Nothing to do',
    },
    good: {
      label: 'Good',
      description: 'Air the room as usual',
    },
    poor: {
      label: 'Poor',
      description: 'Air the room well',
    },
    veryLow: {
      label: 'Very low',
      description: 'The air quality is very low. Air the room now.',
    },
    hazardous: {
      label: 'Hazardous',
      description: 'The air is hazardous. Air the room well and stay out of it.',
    },
    unknown: 'Unknown',
    unhealthy: {
      label: 'Unhealthy',
      description: 'Air the room now and stay out',
    },
    moderate: {
      label: 'Moderate',
      description: 'Consider airing the room',
    },
  },
  advancedSirenSettings: {
    title: 'Siren settings',
    label: 'Volume',
    lowLabel: 'Low',
    mediumLabel: 'Medium',
    highLabel: 'High',
    veryHighLabel: 'Very high',
  },
  switch: {
    unknown: 'Unknown',
  },
  windowSensor: {
    state: {
      unknown: 'Unknown',
    },
  },
  lastPowerFailureLabel: 'Last power failure',
  temperatureControl: 'Temperature control',
  elko: {
    settings: {
      nightLabel: 'Night lowering',
      childLockLabel: 'Child lock',
      frostGuardLabel: 'Frost guard',
      informationDialog: {
        nightDescription:
          'See the ELKO Super manuals on how to set the lowering temperature after activating this feature.\nWith the weekly program you can select lowering periods down to 1 hour intervals. \n"Night lowering" can also be used during the daytime and one can have several lowering periods per day.',
        nightLabel: 'Night lowering',
        frostGuardDescription:
          'The factory settings are set to start heating if the temperature is below 10 degrees. You can adjust this on the thermostat.',
        frostGuardLabel: 'Frost guard',
        childLockLabel: 'Child lock',
        childLockDescription:
          'If you enable this feature, you will not be able to change any settings on the thermostat.',
      },
    },
  },
  nightLabel: 'Night',
  frostGuardLabel: 'Frost guard',
  childLockLabel: 'Child lock',
  energySave: 'Energy saving',
  quickCooling: 'Quick cooling',
  advancedAirQualitySettings: {
    airQualityAlertSwitchLabel: 'Air quality alert',
    frostGuardAlertSwitchLabel: 'Frost guard alert',
    informationDialog: {
      frostGuardLabel: 'Frost guard alert',
      airQualityLabel: 'Air quality alert',
      airQualityDescription:
        'If the setting is enabled a notification will be sent if the air quality is low and air ventilation is recommended. For more information see the data table below.',
      frostGuardDescription:
        'If the setting is enabled a notification will be sent once the temperature drops below 5 Celsius degrees.',
    },
  },
  smartPlug: {
    autoOffTimeLeftInHours: '%{hours}h %{minutes}m left',
    autoOffTimeLeftInMinutes: '%{minutes}m left',
  },
  lastAlarmLabel: 'Last alarm',
  ioModule: {
    screenTitle: 'IO module',
    tableRow: {
      input: 'Input %{input}',
      open: 'Open',
      closed: 'Closed',
    },
    usbPowerPresent: 'USB power connected',
    output1: 'Output 1',
    output2: 'Output 2',
    switch: {
      on: 'On',
      off: 'Off',
      open: 'Open',
      close: 'Close',
    },
    outputController: {
      stateLabel: 'State: %{state}',
      on: 'On',
      off: 'Off',
      unlocked: 'Unlocked',
      locked: 'Locked',
      open: 'Open',
      close: 'Closed',
    },
  },
  sabotageLabel: 'Sabotage',
  deviceOffline: {
    title: 'Device is offline',
    description:
      '1. Check if the device has power/battery.\n2. Use a signal amplifier to improve the signal.\n3. Move the device closer to the gateway.',
    supportPageDescription: 'Press MORE DETAILS button to check the support page for more information.',
    moreDetailsButtonLabel: 'More details',
    sectionHeader: 'What you can do:',
    subtitle: 'The gateway has no contact with the device.',
  },
  powerConsumptionChartHeader: 'Power consumption',
  consumptionSince: {
    label: 'Consumption since %{dateTime}',
    resetConfirmationAlert: {
      message: 'Consumption since %{dateTime} will be reset and start from 0. Are you sure you want to continue?',
      title: 'Warning',
    },
    resetButtonLabel: 'Reset',
  },
  energySaveMode: 'Energy saving mode',
  initializationModal: {
    title: 'Initialization in progress',
    status: 'Initializing',
    description: 'Initialization process is taking place. Please wait for it to be finished before using the device.',
  },
  keychain: {
    AMSDevice: {
      title: 'Access point',
      deviceName: 'Device name',
      barrierTypeLabel: 'Barrier type',
      organizationProfileName: 'Organization',
      permission: 'Permission',
      roomAndFloor: 'Room and floor',
      address: 'Address',
      lock: 'Lock',
      unlock: 'Unlock',
      addressTemplate: '%{street} %{streetNumber}\n%{postalCode} %{city}, %{country}',
      barrierType: {
        door: 'Door',
        gate: 'Gate',
        box: 'Box',
      },
      floor: 'Floor',
      room: 'Room',
    },
  },
  petMotion: {
    petSensitivity: {
      title: 'Pet sensitivity',
      label: 'Sensitivity level',
      informationDialog: {
        title: 'Pet sensitivity',
        description:
          'There are 4 sensitivity levels for this device. Level 1 is the least sensitive level, meaning that it’s suited for bigger pets. Sensitivity level 4 is the most sensitive one and is suited for smaller pets.',
      },
    },
    ledIndicators: {
      title: 'LED indicators',
      activityLed: 'Activity LED',
      faultLed: 'Fault LED',
    },
  },
  extensionCord: {
    titleOutlet: 'Outlets',
    titleOnfOff: 'Off/On',
    outletStandard: 'Outlet %{outletNumber}',
    outletUsb: 'Outlet %{outletNumber} (USB)',
  },
  namronHeatingPanel: 'Namron Heater Panel',
  alarmAlert: {
    burglaryAlarm: {
      title: 'Burglary alarm triggered.',
    },
    waterAlarm: {
      title: 'Water alarm triggered.',
    },
    smokeAlarm: {
      title: 'Smoke alarm triggered.',
    },
    sosAlarm: {
      title: 'SOS alert triggered.',
    },
    powerFailureAlarm: {
      title: 'Power failure.',
    },
    noConsumptionAlarm: {
      title: 'Power warning! No consumption.',
    },
    abnormalConsumptionAlarm: {
      title: 'Abnormal consumption detected.',
    },
    internalTemperatureAlarm: {
      title: 'Internal temperature too high.',
    },
    communicationLossAlarm: {
      title: 'Communication loss.',
    },
  },
  lowBatteryAlert: {
    title: 'Device has low battery',
    message: 'Please charge the device.',
  },
  sabotageAlert: {
    title: 'Device is in sabotage',
    message: 'A sabotage alarm has been triggered.',
    instruction:
      '1. Check if the sensor has been damaged in some way\n2. Check if the cover is loose or has been removed',
  },
};
