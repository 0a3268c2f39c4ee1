export const grovant = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Mount the door lock before you connect it to the gateway.',
        paragraph2:
          'Always keep another entrance open while you install the module, so that you do not risk locking yourself out.',
        important: 'IMPORTANT!',
        paragraph3:
          'The first two codes added from the app will become the mastercodes and the users with these codes cannot be removed.',
        paragraph4: 'Give these two codes to people who will always have access to your home.',
        confirmationMessage: 'Confirm',
        paragraph1New: 'Mount the door lock and check that it works before you connect it to the gateway.',
      },
      page1: {
        advice: 'Keep the door open until the lock is connected.',
        li1: 'Remove the battery cover of the door lock.',
        li2: 'Take out the batteries.',
        li3: "Insert the module as shown in the lock's manual.",
        li4: 'Put the batteries back in and close the cover.',
        advice2:
          'Take the batteries out of the door lock before you insert the module, and keep the door open until the lock is connected.',
        important: 'IMPORTANT!',
        li5: 'Remove the battery cover and take out the batteries.',
        li6: "Insert the module as shown in the lock's manual.",
        li7: 'Put the batteries back in and close the cover.',
        paragraph1: 'The module will now automatically search for up to 4 minutes for a network to connect to. ',
      },
      page2: {
        paragraph1: 'Wait until the app shows that the door lock is connected.',
        paragraph2: 'Test the door lock with the door open.',
      },
    },
    installationGuide: {
      paragraph1: 'See how to mount the door lock:',
      paragraph2:
        'Go to «Add device» in your app, choose GrovantCode V2 and follow the pairing instructions. The Gateway is automatically set to pairing mode.',
      paragraph3: 'Having problems integrating the door lock? Check out this video.',
      paragraph4: 'Still have problems, please contact %{appName} Support.',
      installationManualLink: 'GrovantCode V2 Installation Manual',
      installationManualLinkWithTags: '<link>GrovantCode V2 Installation Manual</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: 'Keep the door open until the door lock is connected.',
        li1: 'Remove the battery cover on the inside of the door lock.',
        moduleConnectionInfo:
          'The module will now automatically search for the gateway. Wait until the app shows that the door lock is connected.',
        li2: 'Take out the batteries.',
        li3: "Insert the module as shown in the lock's manual.",
        li4: 'Put the batteries back in and close the cover.',
      },
      page0: {
        paragraph1:
          'Be sure to always have an alternative entrance open when installing the module, so that you do not risk locking yourself out in case something fails in the process.\nThe master code at the door lock must be changed <u>before</u> you start pairing it to the gateway.',
        important: 'IMPORTANT!',
        paragraph2: 'Change the master code like this:',
        li1: 'Keep the door open.',
        paragraph3: 'Keep the master code in a safe place. You need it to change the settings of the door lock.',
        li2: "Find the current master code in the lock's manual.",
        li3: 'Wake up the keypad on the door lock.',
        li4: "Open the menu for the master code as described in the lock's manual.",
        li5: 'Enter the current master code.',
        li6: 'Enter the new master code and confirm it.',
        li7: 'Test the new master code with the door open.',
      },
      confirmationMessage: 'I have changed the master code.',
    },
    installationGuide: {
      installationManualLink: '%{modelName} Installation Manual',
      paragraph1: 'See how to mount the door lock:',
      paragraph2:
        'Go to «Add device» on the device screen, then choose %{modelName} and follow the pairing instructions. The Gateway is automatically set to pairing mode when ready.',
      paragraph3: 'Having problems integrating %{modelName}? Check out this video.',
      paragraph4: 'Still have problems, please contact %{appName} Support.',
      installationManualLinkWithTags: '<link>%{modelName} Installation Manual</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} Installation Manual',
      paragraph1: 'See how to mount the door lock:',
      paragraph2:
        'Go to «Add device» on the device screen, then choose %{modelName} and follow the pairing instructions. The Gateway is automatically set to pairing mode when ready.',
      paragraph3: 'Having problems integrating %{modelName}? Check out this video.',
      paragraph4: 'Still have problems, please contact %{appName} Support.',
      delayInfo: '<b>Note:</b>\nWAIT UP TO 15 MINUTES BEFORE ADDING ACCESSES.',
      installationManualLinkWithTags: '<link>%{modelName} Installation Manual</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Note:</b>\nWAIT UP TO 15 MINUTES BEFORE ADDING ACCESSES.',
        paragraph1:
          'A master fingerprint must be added at the door lock before you start pairing it to the gateway. Add it like this:',
        li1: 'Keep the door open.',
        li2: 'Wake up the keypad on the door lock.',
        li3: "Enter the master code as described in the lock's manual.",
        li4: 'Choose the menu for adding a master fingerprint.',
        li5: 'Place your finger on the reader until the lock confirms the fingerprint. Repeat if the lock asks for it.',
        li6: 'Test the fingerprint with the door open.',
        important: 'IMPORTANT!',
      },
      confirmationMessage: 'I have added a master fingerprint',
      page2: {
        delayInfo: '<b>Note:</b>\nWAIT UP TO 15 MINUTES BEFORE ADDING ACCESSES.',
      },
    },
    installationGuides: {
      page0: {
        link: 'Installation Manual',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
