export const services = {
  list: {
    screenTitle: 'Overview services',
    availableServices: 'Services',
    arc: 'Alarm Centre Service',
    notAvailable: 'Not available',
    noLocation:
      "It seems that you don't have location connected to your account. Please add one in order to manage services.",
    enterPassword: 'Enter password',
    serviceEnabled: 'Service enabled',
    serviceNotEnabled: 'Service not enabled',
    arcNotAvailableAlertTitle: 'Service not available',
    arcNotAvailableAlertMessage:
      'Alarm Centre Service is not available at your address. Please contact your support center if you want to enable the service.',
    ezviz: 'Ezviz Camera Solution',
    worksWithSectionTitle: 'Works with',
    liveMonitoring: '24/7 Live Monitoring',
    remoteConnection: 'Remote connection',
    unavailableServices: 'Disabled services',
    onlineStore: 'Online store',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: 'Buy additional products',
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Services will be available later.',
    ustrelMyPages: 'My pages - ustrel.example.com',
    accessManagementSystem: 'Access Management System',
    aubrel: 'Aubrel',
    dorrant: 'Service Access at Dorrant',
    movrasen: {
      subtitle: 'Buy additional devices',
    },
  },
  arc: {
    headerTitle: 'Alarm Centre Service',
    phoneNumber: '24/7 phone number',
    codeWord: 'Code Word',
    emergencyDoorCode: 'Emergency Door Code',
    additionalInformation:
      'Register information about those who will be contacted by the alarm centre in the event of a triggered alarm. You can register up to 4 contacts.\nYou must also select a code word to be used for verification when contacting the alarm centre.',
    contacts: 'Alarm contacts',
    addLabel: 'Add alarm contact person',
    backdropHeader: 'Alarm contacts',
    atLeast1ContactRequired: 'Register at least one contact person.',
    installationFlowInfoTolvmark:
      'Register your alarm contacts and choose a Code Word to complete the Alarm Centre Service.',
  },
  codeWord: {
    headerTitle: 'Code Word',
    description: 'The Code Word is required when in contact with the Alarm Receiving Centre.',
    currentCodeWord: 'Current Code Word',
    setNewCodeWord: 'Set new Code Word',
    advice: 'Please choose a Code Word which is easy for all members of the household to remember.',
  },
  emergencyDoorCode: {
    headerTitle: 'Emergency Door Code',
    description:
      'The door codes are passed on to the Alarm Receiving Centre, which may give them to security guards and emergency services in an emergency.',
    currentDoorCode: 'Current Door Code',
    setNewDoorCode: 'Set new Door Code',
    advice:
      'If access requires both a common entrance door and an apartment door, please enter both codes.\nExample: Common 1234 / Private 5678',
  },
  emergencyContact: {
    newContact: 'New Contact Person',
    editContact: 'Edit Contact Person',
    firstNameLabel: 'First name',
    lastNameLabel: 'Last name',
    phonePrefixLabel: 'Country prefix',
    phoneNumberLabel: 'Phone number',
    priorityLabel: 'Priority',
    descriptionLabel: 'Relation',
    descriptionHelper: 'e.g. Owner, Father, Daughter',
    addContact: 'Save',
    selectPriority: 'Select priority',
    information:
      'Alarm Receiving Centre will call the contact persons in prioritized order when an alarm incident occurs.',
    alreadyExists: 'Phone number already exists at another contact person.',
  },
  ezviz: {
    screenTitle: 'Ezviz Camera Solution',
    camerasNotInBuild: 'This build of the app cannot show cameras.',
    previewUnavailablePlaceholder: 'Reference picture not available',
    encryptedVideoPasswordInstruction:
      'The video is encrypted for security. Input the device password to view. The default password is the "Verification Code" printed on the product label.',
    serviceDisabledErrorMessage:
      'Service is disabled. Please do a new login to the service to get access to the cameras.',
    openInEzvizAppButtonLabel: 'Open in Ezviz app',
    signIn: {
      signInButtonLabel: 'Log In',
      emailFieldLabel: 'Email',
      passwordFieldLabel: 'Password',
      title: 'Sign in to Ezviz app',
      subtitle: 'Sign in with your Ezviz credentials to get access to your cameras.',
    },
    settings: {
      screenTitle: 'Service settings',
      logOutButtonLabel: 'Log Out',
      logOutAlert: {
        title: 'Log Out',
        message: 'Are you sure you want to log out from the Ezviz camera solution?',
      },
    },
    devices: {
      devicesSectionHeader: 'Cameras',
    },
    tokenExpiredAlert: {
      message: 'Your access to Ezviz account has expired. Please do a new login to the service.',
      loginButtonLabel: 'Login Ezviz',
      title: 'Access Expired',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Capture a reference picture',
      message: 'Are you sure you want to change the reference picture?',
      captureButtonLabel: 'Capture',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: '24/7 Live monitoring service',
    liveMonitoringServiceDescription:
      'The live monitoring service connects your Brostal installation to a certified monitoring centre, available 24/7.\n\nThe centre handles burglary, fire and flood alerts and helps to prevent false alerts.\n\nThe service will be available during 2022.',
    liveMonitoringServiceName: '24/7 Live monitoring service',
    enabled: 'This service is enabled',
    notEnabled: 'This service is not yet available',
    moreInfoLabel: 'Want to know more?',
    moreInfoEmailPart: 'Our team remains at your disposal to answer all your questions by email: ',
    moreInfoPhonePart: 'or by phone from 9 a.m. to 5 p.m. Monday to Friday (except bank holidays) at',
    remoteConnectionScreenTitle: 'Remote connection service',
    remoteConnectionServiceDescription:
      'The remote connection service gives you access to your Brostal installation from anywhere.\n\nIt includes an emergency 4G connection that keeps your installation running if the internet connection fails.',
    remoteConnectionServiceName: 'Remote connection service',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: 'I accept the service conditions',
      enableServiceButtonLabel: 'Enable service',
      subscriptionCostDetails: 'Subscription cost',
      freeServiceLabel: 'Free of charge',
      description: {
        paragraph1: '<b>Lumbra</b> is a service you can connect to your location.',
        paragraph2: 'Accept the service conditions and enable the service to start using <b>Lumbra</b>.',
      },
      subscriptionPeriod: {
        monthly: 'per month',
        annual: 'per year',
        daily: 'per day',
        weekly: 'per week',
        quarterly: 'per quarter',
      },
    },
  },
  ams: {
    overview: {
      information: {
        header: 'About the Access Management System',
        section1: {
          content:
            'The Access Management System (AMS) lets your organization manage access to the doors at this location.\n\nA door must have a door lock device that is added to an access point before it can be used at AMS.\n\nADD NEW ACCESS POINT\nChoose this if the door is not registered at AMS yet. You select the door lock device and fill in the details of the new access point.\n\nADD DEVICE TO EXISTING ACCESS POINT\nChoose this if the access point is already registered at AMS, but has no door lock device. You select the door lock device and the access point it belongs to.',
        },
        section2: {
          title: 'Access point',
          content:
            'An access point is a door or gate that is registered at AMS, with its address and a description of where to find it.',
        },
        section3: {
          title: 'Access device',
          content: 'An access device is the door lock device that locks and unlocks the access point.',
        },
        section4: {
          title: 'Remove or replace a device',
          content:
            'A device can be removed from its access point and replaced with another one. The access point remains at AMS, but is inactive until a new device is added.',
        },
      },
      screenTitle: 'Access Management System',
      description: 'Add door lock devices to the Access Management System to manage access to your doors.',
      organizationProfileSectionTitle: 'Organization profile data',
      countryItemLabel: 'Country',
      organizationNumberItemLabel: 'Organization number',
      nameItemLabel: 'Name',
      organizationProfileUpdateInfo: 'Contact support to update the organization profile.',
      doorLockDevicesSectionTitle: 'Door lock devices',
      addDeviceItemLabel: 'Add new access point',
      replaceDeviceItemLabel: 'Add device to existing access point',
      organizationTypeItemLabel: 'Organization type',
      externalManagementSystemItemLabel: 'External Management System',
      replaceDeviceValidationAlert: {
        title: 'No available Access Points',
        message:
          'There are no Access Points assigned to your Organization Profile which you can assign a device to. \nYou can create it as a new access point instead.',
      },
    },
    selectDevice: {
      add: {
        description: 'Select the door lock device you want to add as a new access point.',
        screenTitle: 'Add new access point',
      },
      noDevicesPlaceholder: 'No devices are available.',
      ioModuleOutput1DefaultName: 'Output 1',
      replace: {
        screenTitle: 'Add device to existing access point',
        description: 'Select the door lock device you want to add to an existing access point.',
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Add device - AMS',
      },
      deviceDetailsSectionTitle: 'Device details',
      externalIdItemLabel: 'External ID',
      productTypeItemLabel: 'Product type',
      floorItemLabel: 'Floor',
      roomItemLabel: 'Room',
      accessTypeItemLabel: 'Access type',
      accessMethodItemLabel: 'Access method',
      deviceNameItemLabel: 'Device name',
      barrierTypeItemLabel: 'Barrier type',
      gpsCoordinatesItemLabel: 'GPS coordinates',
      addressItemLabel: 'Address',
      descriptionSectionTitle: 'Description - where to find',
      descriptionFieldLabel: 'Access point description',
      externalIdInputLabel: 'Enter External ID',
      commonDoorItemLabel: 'Common door',
      noFloorPlaceholder: 'No floor',
      noRoomPlaceholder: 'No room',
      removeDeviceButtonLabel: 'Remove device',
      accessMethodNoValuePlaceholder: 'No values added',
      enabledAtDorrant: 'Enabled at the Dorrant',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        "This access point cannot be used, because selected device doesn't support all access methods. This access point has been registrered with the following access methods:",
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: 'Invalid External ID!',
          message:
            'This external ID is already enabled at AMS as device <b>%{productType}, %{deviceName}, %{address}</b>.\n\nIt is not possible to add your device with this ID. Please check the External ID before saving the device.',
        },
        viewDeviceButtonLabel: 'View device',
        addDeviceButtonLabel: 'Add device',
        changeIdButtonLabel: 'Change External ID',
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            'An access point with provided External ID exists at AMS, but has no door lock device added. Would you like to add the device to existing access point?\n\nAccess Point:\n<b>%{deviceName}</b>\n<b>%{address}</b>',
          title: 'Caution!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Invalid value.',
          invalidFormat: 'Invalid format.',
        },
      },
      accessMethod: {
        command: 'Command',
        doorCode: 'Door code',
        keyTag: 'Key tag',
        fingerprint: 'Fingerprint',
        digitalKey: 'Digital key',
        otp: 'One-time password',
      },
      barrierType: {
        door: 'Door',
        gate: 'Gate',
      },
      removeDeviceAlert: {
        title: 'Remove device',
        message:
          'Are you sure you want to remove the device from the Access Management System?\nDevice will then be removed from the access point and the access point will be set as inactive at AMS. ',
        removeButtonLabel: 'Remove',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Common door',
          message:
            'Are you sure you want to change common door type? The change might impact on the accesses provided at Access Management System.',
        },
        accessType: {
          title: 'Access type',
          message:
            'Are you sure you want to change the access type? The change might impact on the accesses provided at Access Management System.',
        },
      },
      edit: {
        screenTitle: 'Device details - AMS',
      },
    },
    addressForm: {
      screenTitle: 'Edit address - AMS device',
      streetFieldLabel: 'Street',
      zipCodeFieldLabel: 'Postal code',
      streetNumberFieldLabel: 'Street number',
      countryFieldLabel: 'Country',
      cityFieldLabel: 'City',
    },
    selectAccessPoint: {
      description: {
        paragraph1:
          'Select the access point you want to add the device to. Only access points without a door lock device are shown.',
        paragraph2: 'Available access points',
      },
      screenTitle: 'Select access point',
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'External ID: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Edit coordinates - AMS device',
    },
    grovant: {
      overview: {
        information: {
          header: 'About the Access Management System',
          section1: {
            content:
              'The Access Management System (AMS) lets you manage access to the doors at this location.\n\nRENTAL UNITS AND EXTERNAL BOOKING SYSTEMS\nIf you rent out the unit through an external booking system, the door can be connected to that system through AMS. Guests can then get access to the door for the period they have booked.\n\nADD A DOOR\nSelect "Add new access point" if the door is not registered at AMS yet. Select "Add device to existing access point" if the access point is already registered, but has no door lock device.',
          },
          section2: {
            title: 'Access point',
            content:
              'An access point is a door or gate that is registered at AMS, with its address and a description of where to find it.',
          },
          section3: {
            title: 'Access device',
            content: 'An access device is the door lock device that locks and unlocks the access point.',
          },
          section4: {
            title: 'Remove or replace a device',
            content:
              'A device can be removed from its access point and replaced with another one. The access point remains at AMS, but is inactive until a new device is added.',
          },
        },
        description: 'Add door lock devices to the Access Management System to manage access to your rental unit.',
      },
      selectDevice: {
        add: {
          description: 'Select the door lock device you want to add as a new access point.',
          screenTitle: 'Add new access point',
        },
        replace: {
          description: 'Select the door lock device you want to add to an existing access point.',
          screenTitle: 'Add device to existing access point',
        },
        noDevicesPlaceholder: 'No devices are available.',
        ioModuleOutput1DefaultName: 'Output 1',
      },
    },
    selectPartner: {
      screenTitle: 'Select External Management System',
      choosePartnerDescription:
        'Please enter the verification codes to the External Management System (EMS) you want to assign the door/access point to.',
      confirmPartnerDescription:
        'Is this the External Management System and rental partner the door/access point should be assigned to?',
      emsTokenInputLabel: 'Enter 3 first letters of External Management System name:',
      verificationCodeInputLabel: 'Enter a 4 digit code:',
      rentalPartnerNameLabel: 'Rental partner name:',
      externalManagementSystemLabel: 'External Management System:',
      noEmsFound: 'No External Management System found. Check the letters you entered.',
      emsCodeOptionLabel: 'Enter code to the 3rd party Administration System',
      smallOrganizationOptionLabel:
        'No transfer to 3rd party administration system. See more details in the info button.',
      screenTitleSmallOrganization: 'Enter 3rd party Administration System',
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          'Please enter the verification code to the 3rd party Administration System you want to assign the door/access point to.',
        rentalPartnerNameLabel: 'Organization name:',
        confirmPartnerDescription:
          'Is this the 3rd party Administration System that the door/access point should be assigned to?',
        externalManagementSystemLabel: '3rd party Administration System:',
      },
      overview: {
        externalManagementSystemItemLabel: '3rd party Administration System',
      },
    },
  },
};
