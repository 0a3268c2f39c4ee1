/**
 * Provides English instructions for door locks, split into pages that follow the physical order of
 * work: mount with the door open, reset, set a new master code, then connect. That order matters
 * in yaleDoormanV2N, whose text demands a reset before connection and whose later pages use the
 * master code entered on page1. Its page4 then covers the first door code; yaleDoormanL3 ends at
 * connection and has just the instruction group. Button labels such as INSTALLATION VIDEO are also
 * quoted inside the sentences beside them, so a renamed label needs the same change there. Key
 * order inside a page is not reading order: description0, which opens Step 3, is declared after
 * description1 and description2.
 */
export const yale = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Mount the door lock before you connect it to the gateway.',
        paragraph2: 'Keep the door open until the door lock is connected.',
      },
      page1: {
        li1: 'Remove the battery cover and take out the batteries.',
        li2: "Insert the module as shown in the lock's manual.",
        li3: 'Put the batteries back in and close the cover.',
      },
      page2: {
        li1: 'Wake up the keypad on the door lock.',
        li2: 'Enter <b># master code #</b>.',
      },
      page3: {
        paragraph1: 'The lock says "Menu mode".',
        paragraph2: "Choose the menu for integration as described in the lock's manual.",
        paragraph3: 'The lock says "Integration activated" when it is connected.',
      },
      page4: {
        paragraph1: 'If the door lock does not connect, move the gateway closer to it.',
        paragraph2:
          "If this does not help, use the reset button on the black module as described in the lock's manual.",
        paragraph3: 'Then try to connect the door lock again.',
      },
    },
    installationGuide: {
      paragraph1: "Mount the door lock as described in the lock's manual.",
      paragraph2: 'Go to add device in your app, choose Yale Doorman V2N and follow the pairing instructions.',
      paragraph3: 'If the door lock has been connected before, it must be reset first.',
      resetManualLink: 'Reset manual',
    },
    instruction: {
      page0: {
        paragraph1:
          'Mount the door lock before you connect it to the gateway. Keep the door open until the lock is connected.',
        installationVideoLinkDescription: 'Click «INSTALLATION VIDEO» to see how the door lock is installed.',
        installationVideo: 'INSTALLATION VIDEO',
        moreInformationDescription: 'Click «MORE INFORMATION» to read more about the door lock.',
        moreInformation: 'MORE INFORMATION',
        checkInformationDescription: 'Click at «INSTALLATION GUIDE»  for step by step instructions.',
        installationGuide: 'INSTALLATION GUIDE',
        checkPairingInformationDescription: 'Please read the «INSTALLATION GUIDE» before you click NEXT.',
      },
      page1: {
        step1:
          'Step 1. Reset the door lock:\n\nThe door lock MUST be reset BEFORE it is connected to the gateway.\n\nFollow these steps:',
        li1: 'Keep the door open, so that you do not risk locking yourself out.',
        li2: 'Remove the battery cover on the inside of the door lock.',
        li3: 'Take out the batteries.',
        li4: "Insert the module as shown in the lock's manual.",
        li5: "Reset the door lock as described in the lock's manual.",
        li6: 'Make sure that the batteries are back in and close the cover.',
        li7: 'When the lock says "enter new master code", enter a new master code and confirm it as described in the lock\'s manual.',
        li8: 'Test the new master code with the door open.',
        li9: 'Keep the master code in a safe place.',
        li10: 'Go to the next step.',
      },
      page2: {
        step2: 'Step 2. Check the door lock:',
        li1: 'Wake up the keypad on the door lock.',
        li2: 'Enter the master code.',
        li3: 'Check that the door lock opens and locks.',
      },
      page3: {
        step3: 'Step 2. Connect the module to the Gateway:',
        li1: 'Place the Gateway close to the door lock.',
        li2: 'Make sure that the Gateway is connected to power.',
        description1: 'Place the Gateway close to the door lock. It is automatically set to pairing mode.',
        li3: 'Wake up the keypad and enter the master code as described in the lock\'s manual. The lock says "Menu mode".',
        li4: "Choose the menu for integration as described in the lock's manual.",
        li5: 'Wait until the lock says "Integration activated".',
        description2: 'If the lock does not say "Integration activated", repeat the steps above.',
      },
      page4: {
        li1: 'Go to the dashboard when the door lock has been added.',
        li2: 'Open the widget of the door lock.',
        li3: 'Choose the user who should get the door code.',
        description1: 'The door lock is now connected to the Gateway.',
        description2: 'You can now add door codes for more users.',
        description0: 'Step 3. Set the first door code:',
        li4: 'Enter the door code and save it.',
        li5: 'Test the door code with the door open.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1:
          'Mount the door lock before you connect it to the gateway. Keep the door open until the lock is connected.',
        installationVideoLinkDescription: 'Click «INSTALLATION VIDEO» to see how the door lock is installed.',
        installationVideo: 'INSTALLATION VIDEO',
        moreInformationDescription: 'Click «MORE INFORMATION» to read more about the door lock.',
        moreInformation: 'MORE INFORMATION',
        installationGuide: 'INSTALLATION GUIDE',
        checkInformationDescription: 'Click «INSTALLATION GUIDE» for step by step instructions.',
        checkPairingInformationDescription: 'Please read the «INSTALLATION GUIDE» before you click NEXT.',
      },
      page1: {
        step1: 'Step 1. Reset the door lock:',
        li1: 'Keep the door open, so that you do not risk locking yourself out.',
        li2: 'Remove the battery cover on the inside of the door lock.',
        li3: 'Take out the batteries.',
        li4: "Find the reset button as shown in the lock's manual.",
        li5: "Reset the door lock as described in the lock's manual.",
        li6: 'Wait until the lock confirms that it has been reset.',
        li7: 'Make sure that the batteries are back in and close the cover.',
        li8: "Enter a new master code and confirm it as described in the lock's manual.",
        li9: 'Test the new master code with the door open.',
      },
      page2: {
        step2: 'Step 2. Connect the door lock to the Gateway:',
        li1: 'Place the Gateway close to the door lock.',
        li2: 'Remove the battery cover and take out the batteries.',
        li3: "Insert the module as shown in the lock's manual.",
        li4: 'Put the batteries back in and close the cover.',
        li5: "Wake up the keypad and enter the master code as described in the lock's manual.",
        li6: "Choose the menu for integration as described in the lock's manual.",
        li7: 'Wait until the lock confirms the integration.',
        li8: 'Wait until the app shows that the door lock is connected.',
        li9: 'Test the door lock with the door open.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
