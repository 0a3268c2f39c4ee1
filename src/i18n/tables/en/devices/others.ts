/**
 * Collects English text for a mixed set of devices, plus a vendorDisplayName map from vendor key
 * to readable name. That map runs one way: vesklo and calbrok give the same text, so a name cannot
 * be turned back into one key. Entry shapes vary, so a lookup must suit the device: many have just
 * a displayName, doorLock has none, danalockV3 keeps its installation steps directly under
 * installationGuide without pages, and idLock splits pairing page1 into sections with and without
 * a QR code. petMotionSensorDevelco lists page0 last, which matters to code that enumerates keys
 * but not to lookup by name. Keep %{deviceName}, <b>, <link> and \n intact when editing.
 */
export const others = {
  unknown: {
    displayName: 'Unknown device',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Unlocking',
    unlockingConfirmationMessage: 'Are you sure you want to UNLOCK the Danalock?',
    connectionErrorTitle: 'Connection error!',
    connectionErrorMessage: 'Unable to retrieve a current status of the Danalock. Please check your device.',
    installationGuide: {
      li1: "Mount the door lock as described in the lock's manual.",
      pairingInfo: 'Keep the door open while you connect and calibrate the door lock.',
      li2: 'Go to add device in your app and choose Danalock V3 BTZB. The Gateway is now automatically set to pairing mode.',
      li3: 'Press the button in the small hole on the door lock.',
      li4: 'Wait until the app shows that the door lock is connected.',
      li5: "Calibrate the door lock as described in the lock's manual.",
    },
    pairingInstruction: {
      page0: {
        description:
          "Mount the door lock and insert the batteries as described in the lock's manual. Keep the door open until the lock is calibrated.",
      },
      page1: {
        description:
          'Press the button in the small hole on the door lock once. The lock will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description:
          "To calibrate the door lock, press the button 3 times. To cancel, press it 7 times. See the lock's manual for details.",
      },
      page3: {
        description: 'Wait until the app shows that the door lock is connected. Then test it with the door open.',
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: 'Find the HAN port on your electricity meter. Do not open any sealed cover.',
        li2: 'Connect the device to the HAN port with its cable.',
        li3: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li4: 'The LED flashes red while the device is searching for a Gateway.',
        li5: 'The LED stops flashing when the device has joined the Gateway.',
        li6: 'Place the device by the meter, where the LED can be seen.',
        activationInfo:
          'The HAN port of your electricity meter must be activated before you start. Contact your grid company to have it activated.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'Not able to connect with %{deviceName}. Please check your device!',
    connectionErrorTitle: 'INFORMATION',
    passwordInput: {
      title: 'Enter your password',
      description: 'A valid password is required to perform changes to your door lock.\n',
    },
  },
  airQualitySensor: {
    displayName: 'Air Quality Sensor',
  },
  panicButton: {
    displayName: 'SOS Button',
    installationGuide: {
      page0: {
        description: 'Reset the button if it has been connected before or does not connect:',
        li1: 'Remove the device from the app if it is still there.',
        li2: 'Press and hold the button until the red LED flashes continuously.',
        li3: 'Release the button.',
        li4: 'Add the device in the app again.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Connect the button to the gateway:',
        li1: 'Keep the button close to the gateway.',
        li2: 'Press the button to start the search.',
        li3: 'The LED flashes red while the button is searching for the gateway.',
        li4: 'When the LED stops flashing, the button has joined the gateway.',
        additionalInformation: 'If the button does not connect, reset it as described in the installation guide.',
      },
    },
  },
  ioModule: {
    displayName: 'Digital IO Module',
    installationGuide: {
      page0: {
        li1: '<b>Relay for indoor mounting.</b>',
        li2: '<b>Environment</b>\n• Operation temperature: 0 to + 50℃\n• Relative humidity: 5 - 95% (non-condensing)\n• IP-class: IP20',
        li3: '<b>Specifications for output</b>\n• 2 pcs NO/NC - on/off or pulse\n• Max switch voltage: 30V\n• Max switch current: 1A',
      },
      page1: {
        li1: "The module must be connected by a qualified installer, as shown in the manufacturer's manual.",
        li2: 'Go to add device in your app and choose Digital IO Module. Then press the button shown below.',
        mmiResetButton: 'MMI/reset button',
        li3: 'Wait until the app shows that the module is connected.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Make sure that the module is mounted and connected to power.',
      },
      page1: {
        description:
          "Press the button shown below to start the search. See the manufacturer's manual if the module does not connect.",
        mmiResetButton: 'MMI/reset button',
      },
    },
  },
  smartButton: {
    displayName: 'Smart Button',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1:
          'Mount the door lock before you connect it to the gateway. Keep the door open until the lock is connected.',
        paragraph2: 'Click "Installation video" to watch a full-length video on how to install <b>ID Lock</b>.',
        installationVideoButtonLabel: 'Installation video',
      },
      page1: {
        withoutQRSection: {
          header: 'Without QR code',
          li1: 'Keep the door open.',
          li2: "Make sure that the radio module is in place, as shown in the lock's manual.",
          li3: 'Wake up the keypad on the door lock.',
          li4: "Enter the master code as described in the lock's manual.",
          li5: 'Choose the menu for connecting the radio module.',
          li6: 'Wait until the app shows that the door lock is connected.',
        },
        withQRSection: {
          li1: 'Keep the door open.',
          li2: 'Find the QR code that came with the radio module.',
          li3: 'Scan the QR code.',
          li4: "Insert the radio module as shown in the lock's manual.",
          li5: 'Start the connection on the door lock as described in its manual.',
          li6: 'Wait until the app shows that the door lock is connected.',
          header: 'With QR code',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: "You find mounting instructions and videos for the door lock on the manufacturer's web page.",
        paragraph2: 'Web page:',
        link: 'ID Lock 150 - Montering – ID Lock',
        paragraph2WithLink: 'Web page: <link>ID Lock 150 - Montering – ID Lock</link>',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Mounting on a wall',
        mounting1:
          "Choose a place where the sensor overlooks the room. You find the mounting height in the manufacturer's manual.",
        mounting2: 'Open the casing and fasten the back to the wall.',
        mounting3: 'Put the front back on.',
      },
      page2: {
        heading: 'Mounting in a corner',
        mounting1: 'Open the casing and fasten the back in the corner.',
        mounting2: 'Put the front back on.',
      },
      page3: {
        heading: 'Homes with pets',
        mounting1: 'Keep the sensor away from furniture and stairs that pets can climb on.',
        mounting2: 'Mount the sensor upright and do not tilt it, so that it does not react to pets on the floor.',
      },
      page0: {
        li1: 'Open the casing of the sensor.',
        li2: 'Insert the batteries. Make sure that they face the right way.',
        li3: 'The device will start searching for a Gateway.',
        li4: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li5: 'The LED flashes red while the device is searching for a Gateway.',
        li6: 'The LED stops flashing when the device has joined the Gateway.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the casing of the sensor and insert the batteries.',
        warning: 'Make sure that the batteries face the right way.',
      },
      page1: {
        description: 'The sensor will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description: 'The LED flashes red while the sensor is searching for a network to join.',
      },
      page3: {
        description: 'When the LED stops flashing, the sensor has successfully joined the network.',
      },
    },
    displayName: 'Pet Motion Sensor',
  },
  tessvoldTouch: {
    displayName: 'Touch',
  },
  tessvoldTouchPro: {
    displayName: 'Touch Pro',
  },
  tessvoldCode: {
    displayName: 'Code',
  },
  vendorDisplayName: {
    unknown: 'Unknown manufacturer',
    develco: 'Develco Products',
    climax: 'Climax Technology',
    danalock: 'Danalock',
    idLock: 'ID Lock 150',
    grovant: 'Grovant',
    ikea: 'IKEA',
    osram: 'OSRAM',
    yale: 'Yale',
    datek: 'Datek Wireless',
    vesklo: 'Calbrok Products',
    namron: 'Namron',
    elko: 'ELKO',
    calbrok: 'Calbrok Products',
    fireAngel: 'FireAngel',
    frient: 'frient',
    tessvold: 'tessvold',
  },
  frientWaterLeakSensor: {
    displayName: 'Water Leak Sensor',
  },
  frientHeatSensor: {
    displayName: 'Heat Sensor',
  },
  frientHumiditySensor: {
    displayName: 'Humidity Sensor',
  },
  frientKeypad: {
    displayName: 'Keypad',
  },
  frientEntrySensor: {
    displayName: 'Entry Sensor',
  },
  frientEntrySensorPro: {
    displayName: 'Entry Sensor Pro',
  },
  frientSmokeSensor: {
    displayName: 'Smoke Sensor',
  },
  frientMotionSensor: {
    displayName: 'Motion Sensor',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
