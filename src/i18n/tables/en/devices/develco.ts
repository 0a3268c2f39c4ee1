export const develco = {
  develcoSmartCable: {
    displayName: 'Smart Cable',
    installationGuide: {
      page0: {
        li1: 'The Smart Cable runs on mains voltage and must be installed by an authorized electrician.',
        li2: 'Switch off the power at the fuse box before the work starts.',
        li3: "Check that the connected equipment does not exceed the load stated in the manufacturer's manual.",
        li4: 'Keep the cable where it stays dry and the LED can be seen.',
      },
      page1: {
        li5: 'Have the electrician open the cover.',
        li6: "Have the supply and the equipment connected as shown in the manufacturer's manual.",
        li7: 'Close the cover before the power is switched on again.',
        li8: 'Switch on the power at the fuse box.',
        li9: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li10: 'The device will start searching for a Gateway.',
        li11: 'The LED flashes red while the device is searching for a Gateway.',
        li12: 'The LED stops flashing when the device has joined the Gateway.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Make sure that the Smart Cable has been installed by an authorized electrician.',
        li2: 'Switch on the power to the Smart Cable.',
        li3: 'The Smart Cable will start searching for a network.\nMake sure that the gateway is in search mode.',
        li4: 'The LED flashes red while the device is searching for a Gateway.',
        li5: 'The LED stops flashing when the device has joined the Gateway.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Humidity Sensor',
    installationGuide: {
      page0: {
        li1: 'Open the casing by pushing the switch and pulling the top.',
        li2: 'Insert the batteries. Make sure that they face the right way.',
        li3: 'Go to add device in your app and choose %{modelName}. The Gateway is now automatically set to pairing mode.',
        li4: 'The LED flashes red while the %{modelName} is searching for a Gateway.',
        li5: 'When the LED stops flashing the %{modelName} has successfully joined the Gateway.',
      },
      page1: {
        li6: 'Open the casing of the %{modelName} and remove the batteries.',
        li7: 'Fasten the back of the casing to the wall, away from heaters, windows and direct sunlight.',
        li8: 'Put the batteries back in. Make sure that they face the right way.',
        li9: 'Make sure that the %{modelName} has joined a Gateway before closing the casing.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the %{modelName} by pushing the switch and pulling the top of the casing.',
      },
      page1: {
        description:
          'Insert AA batteries to your %{modelName} respecting the polarities. Device will start searching (up to 15 minutes) for a ZigBee network to join.',
      },
      page2: {
        description: 'When the LED stops flashing, the %{modelName} has successfully joined the ZigBee network.',
      },
      page3: {
        description: 'Close the casing. The Humidity Sensor is ready for use.',
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: 'Air Quality Sensor',
    installationGuide: {
      page0: {
        li2: 'Insert the batteries. Make sure that they face the right way.',
        li3: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li4: 'The LED flashes red while the device is searching for a Gateway.',
        li5: 'The LED stops flashing when the device has joined the Gateway.',
        li1: 'Open the casing of the Air Quality Sensor.',
      },
      page1: {
        li6: 'Choose a place where the air can move freely around the sensor.',
        li7: 'Keep the sensor away from windows, vents, heaters and direct sunlight.',
        li8: 'Open the casing and fasten the back to the wall.',
        li9: 'Make sure that the sensor has joined the Gateway before you close the casing.',
        li10: 'Put the front back on.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the casing of the Air Quality Sensor.',
      },
      page1: {
        description: 'Insert the batteries. Make sure that they face the right way.',
      },
      page2: {
        description: 'The sensor will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page3: {
        description: 'The LED flashes red while the sensor is searching for a network to join.',
      },
      page4: {
        description: 'When the LED stops flashing, the sensor has successfully joined the network.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Heat Sensor',
    installationGuide: {
      page0: {
        li1: 'Remove the sensor from its mounting plate and insert the battery, or pull out the battery strip if there is one.',
        li2: 'Go to add device in your app and choose %{modelName}. The Gateway is now automatically set to pairing mode.',
        li3: 'The LED flashes red while the %{modelName} is searching for a Gateway.',
        li4: 'The LED button stops flashing when the %{modelName} has joined the Gateway.',
      },
      page1: {
        li5: "Choose a place on the ceiling. Follow the distances in the manufacturer's manual.",
        li6: 'Fasten the mounting plate to the ceiling.',
        li7: 'Make sure that the sensor has joined the Gateway before you mount it.',
        li8: 'Place the sensor on the mounting plate and twist it until it locks.',
        li9: "Test the sensor as described in the manufacturer's manual.",
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Remove the sensor from its mounting plate and insert the battery, or pull out the battery strip if there is one.',
        warning: 'Never paint or cover the Heat Sensor.',
      },
      page1: {
        description:
          'The %{modelName} will now start searching for a network to join. This will take up to 15 minutes.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description:
          'While searching for a network, the LED button on the back of the %{modelName} is flashing. If the scanning has timed out, press and hold the LED-indicator for 10 seconds to restart it.',
      },
      page3: {
        description: 'When the LED stops flashing, the %{modelName} has successfully joined the network.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: 'Water Leak Sensor',
    installationGuide: {
      placementInfo: 'The %{modelName} should be placed on the ground, where water is suspected.',
      li1: 'Remove the top cover.',
      li2: 'Insert the batteries. Make sure that they face the right way.',
      li3: 'The device will start searching for a Gateway.',
      li4: 'Go to add device in your app and choose %{modelName}. The Gateway is now automatically set to pairing mode.',
      li5: 'The LED flashes red while the %{modelName} is searching for a Gateway.',
      li6: 'The LED button stops flashing when the %{modelName} has joined the Gateway.',
    },
    pairingInstruction: {
      page0: {
        description: 'Keep the Water Leak Sensor close to the gateway while you connect it.',
        warning: 'Do not insert the batteries yet.',
      },
      page1: {
        description: 'Remove the top cover of the Water Leak Sensor.',
      },
      page2: {
        description: 'Insert the batteries. Make sure that they face the right way.',
      },
      page3: {
        description:
          'The %{modelName} will start searching for a network. This will take up to 15 minutes.\nMake sure that the gateway is in search mode.',
        warning: 'While the %{modelName} is searching for a network to join the LED flashes red.',
      },
      page4: {
        description: 'When the LED stops flashing the %{modelName} has successfully joined the network.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Smart Relay 16A DIN',
    installationGuide: {
      page0: {
        li1: 'The relay must be installed by an authorized electrician. Switch off the power at the fuse box before the work starts.',
        li2: "Have the relay fastened to the DIN rail and connected as shown in the manufacturer's manual.",
      },
      page1: {
        li3: 'Switch the power back on when the electrician has finished the work.',
      },
      page2: {
        li4: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li5: 'The device will start searching for a Gateway.',
        li6: 'The LED flashes red while the device is searching for a Gateway.',
        li7: 'The LED stops flashing when the device has joined the Gateway.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Make sure that the relay has been installed by an authorized electrician.',
        warning: 'The relay runs on mains voltage. Do not open it or touch the wires.',
      },
      page1: {
        description: 'Switch on the power to the relay.',
      },
      page2: {
        description: 'The relay will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page3: {
        description: 'The LED flashes red while the device is searching for a Gateway.',
      },
      page4: {
        description:
          "When the LED stops flashing, the relay has successfully joined the network.\n\nIf it does not connect, see the manufacturer's manual for how to restart the search.",
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Smart Plug Mini UK',
    installationGuide: {
      li1: 'Plug the Smart Plug into a socket.',
      li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
      li3: 'The device will start searching for a Gateway.',
      li4: 'The LED flashes red while the device is searching for a Gateway.',
      li5: 'The LED stops flashing when the device has joined the Gateway.',
      li6: 'If the search has timed out, press and hold the button for 10 seconds until the red LED flashes continuously.',
      li7: 'The output of the Smart Plug is active while the green LED is on.',
    },
    pairingInstruction: {
      page0: {
        description: 'Plug the Smart Plug into a socket.',
        warning: "Do not connect more than the maximum load stated in the manufacturer's manual.",
      },
      page1: {
        description:
          'The Smart Plug will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description:
          'The LED flashes red while the Smart Plug is searching for a network to join. If the search has timed out, press and hold the button for 10 seconds to restart it.',
      },
      page3: {
        description: 'When the LED stops flashing, the Smart Plug has successfully joined the network.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Smart Plug Mini French',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Smart Plug Mini DK',
  },
  develcoMotionSensor: {
    displayName: 'Motion Sensor',
    installationGuide: {
      page0: {
        li1: 'Open the casing of the Motion Sensor.',
        li2: 'Insert the batteries. Make sure that they face the right way.',
        li3: 'The %{modelName} will start searching for a Gateway.',
        li4: 'Go to add device in your app and choose %{modelName}. The Gateway is now automatically set to pairing mode.',
        li5: 'The LED flashes red while the %{modelName} is searching for a Gateway.',
        li6: 'When the LED stops flashing the %{modelName} has joined the Gateway.',
      },
      page1: {
        openingInfo: 'Open the casing before you mount the sensor. It can be mounted in two ways:',
        mountingTypeA: 'Flat on the wall.',
        mountingTypeB: 'In a corner.',
        heading: 'Choose how to mount the sensor',
      },
      page2: {
        placementInfo: 'Place the sensor where it overlooks the room. Keep it away from heaters and direct sunlight.',
        mountingInfo1: "Fasten the back of the sensor. You find the mounting height in the manufacturer's manual.",
        mountingInfo2: 'Put the front back on and check that the sensor detects you when you walk through the room.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the casing of the Motion Sensor and insert the batteries.',
        warning: 'Make sure that the batteries face the right way.',
      },
      page1: {
        description:
          'The %{modelName} will start searching for a network. This will take up to 15 minutes.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description: 'The LED flashes red while the %{modelName} is searching for a network to join.',
      },
      page3: {
        description: 'The %{modelName} has successfully joined the network when the LED stops flashing.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Motion Sensor Mini',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Smart Plug Mini Schuko',
    installationGuide: {
      li1: 'Plug the Smart Plug into a socket.',
      li2: 'The device will start searching for a Gateway.',
      li3: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
      li4: 'The LED flashes red while the device is searching for a Gateway.',
      li5: 'The LED stops flashing when the device has joined the Gateway.',
    },
    pairingInstruction: {
      page0: {
        description: 'Plug the Smart Plug into a socket.',
        warning: "Do not connect more than the maximum load stated in the manufacturer's manual.",
      },
      page1: {
        description:
          'The Smart Plug will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description: 'The LED flashes red while the Smart Plug is searching for a network to join.',
      },
      page3: {
        description: 'When the LED stops flashing, the Smart Plug has successfully joined the network.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Door and Window Sensor',
    offline: 'Offline',
    open: 'Open',
    closed: 'Closed',
    installationGuide: {
      page0: {
        li1: 'Open the casing of the sensor.',
        li2: 'Insert the batteries. Make sure that they face the right way.',
        li3: 'The device will start searching for a Gateway.',
        li4: 'Go to add device in your app and choose %{modelName}. The Gateway is now automatically set to pairing mode.',
        li5: 'The LED flashes red while the %{modelName} is searching for a Gateway.',
        li6: 'When the LED stops flashing the %{modelName} has joined the Gateway.',
      },
      page1: {
        mountingInfo1: 'Fasten the sensor to the frame and the magnet to the door or window.',
        mountingInfo2:
          "Place the magnet close to the sensor when the door or window is closed. You find the largest gap in the manufacturer's manual.",
        mountingInfo3: 'Open and close the door or window and check that the app shows the change.',
      },
    },
    currentState: 'Current state',
    pairingInstruction: {
      page0: {
        description: 'Open the casing of the sensor.',
        warning: 'Keep the sensor close to the gateway while you connect it.',
      },
      page1: {
        description:
          'Insert the batteries. The sensor will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description:
          'The red LED-indicator will flash while the unit is searching for the gateway. If the unit times out without connecting to the gateway, press and hold the white button on the front of the device for approximately 17 seconds to restart.',
      },
      page3: {
        description: 'When the LED stops flashing, the sensor has successfully joined the network.',
      },
      page4: {
        description: 'Close the casing. The sensor is ready to be mounted.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Smoke Sensor',
    installationGuide: {
      page0: {
        li1: 'Remove the sensor from the mounting socket by twisting it counter clockwise. Insert the battery, or pull out the battery isolation strip if there is one.',
        li2: 'The %{modelName} will start searching for a Gateway.',
        li3: 'Go to add device in your app and choose %{modelName}. The Gateway is now automatically set to pairing mode.',
        li4: 'The LED flashes red while the %{modelName} is searching for a Gateway.',
        li5: 'The LED button stops flashing when the %{modelName} has joined the Gateway.',
      },
      page1: {
        li6: "Choose a place on the ceiling. Follow the distances in the manufacturer's manual.",
        li7: 'Fasten the mounting socket to the ceiling.',
        li8: 'Make sure that the battery is in place and that the sensor has joined the Gateway.',
        li9: 'Place the sensor in the mounting socket and twist it clockwise until it locks.',
        li10: "Test the smoke sensor as described in the manufacturer's manual.",
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Remove the sensor from the mounting socket by twisting it counter clockwise. If present, pull out the battery isolation strip. Otherwise: Insert the battery. The %{modelName} will start searching for a network. Make sure the gateway is in scanning mode.',
        warning: 'Never paint or cover the Smoke Sensor.',
      },
      page1: {
        description:
          'The sensor will now start searching for a network to join.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description:
          'While searching for a network, the LED button on the back of the %{modelName} is flashing. If the scanning has timed out, press on the LED button for 17 seconds to restart it.',
      },
      page3: {
        description: 'If the LED stops flashing the %{modelName} has successfully joined a network.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Keypad',
    installationGuide: {
      page0: {
        li1: 'Open the casing of the keypad.',
        li2: 'Insert the batteries. Make sure that they face the right way.',
        li3: 'Go to add device in your app and choose Keypad. The LED flashes yellow while the keypad is searching for a Gateway.',
      },
      page1: {
        li4: 'Make sure that the keypad has joined the Gateway before you mount it.',
        li5: 'Choose a place by the entrance that is easy to reach.',
        li6: 'Open the casing of the keypad.',
        li7: 'Fasten the back of the casing to the wall.',
        li8: 'Put the front back on.',
        li9: 'Check that the keypad works where it is mounted.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Open the casing of the keypad.',
      },
      page1: {
        description: 'Insert the batteries. Make sure that they face the right way.',
      },
      page2: {
        description: 'The keypad will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page3: {
        description: 'The LED flashes yellow while the keypad is searching for a Gateway.',
      },
      page4: {
        description: 'When the LED stops flashing, the keypad has successfully joined the network.',
      },
      page5: {
        description: 'Close the casing. The keypad is ready to be mounted.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Smart Siren',
    installationGuide: {
      page0: {
        li1: "Connect the siren to power as described in the manufacturer's manual.",
        li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li3: 'The device will start searching for a Gateway.',
        li4: 'The LED flashes red while the device is searching for a Gateway.',
        li5: 'The LED stops flashing when the device has joined the Gateway.',
      },
      page1: {
        li6: 'Choose a place where the siren is easy to hear and hard to reach.',
        li7: 'Do not mount the siren where people stay close to it. The sound can harm your hearing.',
        li8: 'Fasten the mounting plate to the wall.',
        li9: 'Fasten the siren to the mounting plate.',
        li10: "Test the siren as described in the manufacturer's manual.",
      },
    },
    pairingInstruction: {
      page0: {
        description: "Connect the siren to power as described in the manufacturer's manual.",
      },
      page1: {
        description: 'The siren will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description: 'The LED flashes red while the siren is searching for a network to join.',
      },
      page3: {
        description: 'When the LED stops flashing, the siren has successfully joined the network.',
      },
      page4: {
        description: 'The siren is ready to be mounted.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: 'Switch on the power to the thermostat when the installation is finished.',
        li2: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
        li3: "Start pairing on the thermostat as described in the manufacturer's manual.",
        li4: 'Wait until the app shows that the thermostat is connected.',
        installationMessage: 'The thermostat must be installed by an authorized electrician.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Make sure that the thermostat has been installed by an authorized electrician and that the power is on.',
      },
      page1: {
        description: "Start pairing on the thermostat as described in the manufacturer's manual.",
      },
      page2: {
        description: 'Wait until the app shows that the thermostat is connected.',
      },
    },
    displayName: 'ELKO Super Thermostat',
  },
  develcoSmartPlugDovral: {
    displayName: 'DOVRAL Smart plug',
    installationGuide: {
      li1: 'Plug the Smart Plug into a socket.',
      li2: 'The device will start searching for a Gateway.',
      li3: 'Go to add device in your app and choose this device. The Gateway is now automatically set to pairing mode.',
      li4: 'The LED flashes red while the device is searching for a Gateway.',
      li5: 'The LED stops flashing when the device has joined the Gateway.',
    },
    pairingInstruction: {
      page0: {
        description: 'Plug the Smart Plug into a socket.',
        warning: "Do not connect more than the maximum load stated in the manufacturer's manual.",
      },
      page1: {
        description:
          'The Smart Plug will start searching for a network.\n\nMake sure that the gateway is in search mode.',
      },
      page2: {
        description: 'The LED flashes red while the Smart Plug is searching for a network to join.',
      },
      page3: {
        description: 'When the LED stops flashing, the Smart Plug has successfully joined the network.',
      },
    },
  },
};
