export const fireAngel = {
  fireangelSmokeSensor: {
    displayName: 'FireAngel Smoke Sensor',
    installationGuide: {
      page0: {
        listHeader: 'Before you mount the smoke sensor',
        li1: "Read the manufacturer's manual.",
        li2: "Choose a place on the ceiling. Follow the distances in the manufacturer's manual.",
        li3: 'Connect the smoke sensor to the Gateway before you mount it.',
      },
      page1: {
        listHeader: 'Mounting the smoke sensor',
        li1: 'Remove the mounting plate from the smoke sensor.',
        li2: 'Fasten the mounting plate to the ceiling.',
        li3: 'Fasten the smoke sensor to the mounting plate.',
        li4: "Test the smoke sensor as described in the manufacturer's manual.",
        li5: "Test it regularly, as often as the manufacturer's manual says.",
        li6: 'Never paint or cover the smoke sensor.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Keep the smoke sensor close to the gateway while you connect it.',
        li2: 'Remove the mounting plate from the smoke sensor.',
        li3: "Check that the radio module is in place, as shown in the manufacturer's manual.",
        li4: "Switch on the smoke sensor as described in the manufacturer's manual.",
        li5: "Start the search on the smoke sensor as described in the manufacturer's manual.",
      },
      page1: {
        li6: 'Wait until the app shows that the smoke sensor is connected.',
        li7: "Test the smoke sensor as described in the manufacturer's manual.",
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'FireAngel Smoke Sensor SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Before you mount the smoke sensor',
        li3: 'Keep the gateway within reach of the smoke sensor.',
        li2: "Choose a place on the ceiling. Follow the distances in the manufacturer's manual.",
        li1: 'The smoke sensor runs on 230V and must be installed by an authorized electrician.',
      },
      page1: {
        li6: 'Never paint or cover the smoke sensor.',
        li5: "Test it regularly, as often as the manufacturer's manual says.",
        li4: "Test the smoke sensor as described in the manufacturer's manual.",
        li3: 'Fasten the smoke sensor to the mounting plate and switch the power back on.',
        li2: "Have the electrician fasten the mounting plate and connect the power as shown in the manufacturer's manual.",
        li1: 'Switch off the power at the fuse box before the work starts.',
        listHeader: 'Mounting the smoke sensor',
      },
    },
    pairingInstruction: {
      page1: {
        li7: "Test the smoke sensor as described in the manufacturer's manual.",
        li6: 'Wait until the app shows that the smoke sensor is connected.',
      },
      page0: {
        li5: "Start the search on the smoke sensor as described in the manufacturer's manual.",
        li4: 'Make sure that the power to the smoke sensor is on.',
        li3: "Have the electrician check that the radio module is in place, as shown in the manufacturer's manual.",
        li2: 'Make sure that the smoke sensor has been installed by an authorized electrician.',
        li1: 'Keep the gateway close to the smoke sensor while you connect it.',
      },
    },
  },
};
