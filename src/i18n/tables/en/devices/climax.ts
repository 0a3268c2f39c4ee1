export const climax = {
  climaxPetImmuneSensor: {
    displayName: 'Pet Immune Sensor',
    installationGuide: {
      page0: {
        li1: 'Open the battery compartment of the sensor.',
        li3: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li4: "Start the search on the sensor as described in the manufacturer's manual, and wait until the app shows that it is connected.",
        li2: 'Insert the batteries. Make sure that they face the right way.',
      },
      page1: {
        placementInfo:
          'Place the sensor where it overlooks the room. Keep it away from heaters and direct sunlight, and from furniture that pets can climb on.',
        li1: "Find the mounting height in the manufacturer's manual.",
        li2: 'Fasten the back of the sensor to the wall.',
        li3: 'Put the front back on.',
        li4: 'Walk through the room and check that the sensor detects you.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the battery compartment of the sensor.',
      },
      page1: {
        description: 'Insert the batteries. Make sure that they face the right way.',
      },
      page2: {
        description:
          "Start the search on the sensor as described in the manufacturer's manual.\n\nMake sure that the gateway is in search mode.",
      },
      page3: {
        description: 'Wait until the app shows that the sensor is connected.',
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Smoke Sensor',
    installationGuide: {
      page0: {
        note: 'Never paint or cover the Smoke Sensor.',
        li1: 'Insert the batteries.',
        li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li3: "Start the search on the sensor as described in the manufacturer's manual.",
        li4: 'Wait until the app shows that the sensor is connected.',
      },
      page1: {
        li1: "Choose a place on the ceiling. Follow the distances in the manufacturer's manual.",
        li2: 'Fasten the mounting plate to the ceiling.',
        li3: 'Fasten the sensor to the mounting plate.',
        li4: "Test the sensor as described in the manufacturer's manual.",
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Magnet Contact',
    installationGuide: {
      page0: {
        li1: 'The magnet contact must be mounted on the inner door or window frame, and the magnet on the door or window.',
        li2: 'Insert the battery. Make sure that it faces the right way.',
        li3: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li4: "Start the search on the magnet contact as described in the manufacturer's manual.",
        li5: 'Wait until the app shows that the magnet contact is connected.',
      },
      page1: {
        li1: 'Clean the surfaces before mounting.',
        li2: 'Fasten the magnet contact to the frame.',
        li3: 'Fasten the magnet to the door or window, next to the magnet contact.',
        li4: 'Open and close the door or window and check that the app shows the change.',
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Smart Plug',
    installationGuide: {
      li1: 'Plug the Smart Plug into a socket.',
      li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
      li3: "Start the search on the Smart Plug as described in the manufacturer's manual, and wait until the app shows that it is connected.",
    },
  },
  climaxIndoorSiren: {
    displayName: 'Indoor Siren',
    installationGuide: {
      li1: "Connect the siren to power as described in the manufacturer's manual.",
      li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
      li3: "Start the search on the siren as described in the manufacturer's manual, and wait until the app shows that it is connected.",
    },
    pairingInstruction: {
      page0: {
        description: "Connect the siren to power as described in the manufacturer's manual.",
      },
      page1: {
        description:
          "Start the search on the siren as described in the manufacturer's manual.\n\nMake sure that the gateway is in search mode.",
      },
      page2: {
        description: 'Wait until the app shows that the siren is connected.',
      },
    },
  },
  climaxKeypad: {
    displayName: 'Keypad',
    installationGuide: {
      page0: {
        li1: 'Open the battery compartment and insert the batteries. Make sure that they face the right way.',
        li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li3: "Start the search on the keypad as described in the manufacturer's manual.",
        li4: 'Wait until the app shows that the keypad is connected.',
      },
      page1: {
        li1: 'Choose a place by the entrance that is easy to reach.',
        li2: 'Fasten the back of the keypad to the wall.',
        li3: 'Put the front back on.',
        li4: 'Check that the keypad works where it is mounted.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the battery compartment of the keypad.',
      },
      page1: {
        description: 'Insert the batteries. Make sure that they face the right way.',
      },
      page2: {
        description:
          "Start the search on the keypad as described in the manufacturer's manual.\n\nMake sure that the gateway is in search mode.",
      },
      page3: {
        description: 'Wait until the app shows that the keypad is connected.',
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Smoke Sensor - Climax',
  },
  climaxDoorContact: {
    displayName: 'Door and Window sensor - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Door and Window sensor 03.12 - Climax',
  },
};
