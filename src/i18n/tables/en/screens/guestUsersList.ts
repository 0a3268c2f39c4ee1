export const guestUsersList = {
  headerTitle: 'Guest users',
  emptyListPlaceholder:
    'No guest users added yet.\n\nTo be able to create a guest user, a door lock or a keypad must be assigned to the location.\nA guest user will not have access to the application, but can be provided access to a door lock or to a keypad.\n\n\n',
  information: {
    description:
      'A guest user can get access to the door lock and the alarm without using the app. You decide which accesses the guest gets and how long they are valid.',
    headerTitle: 'About guest users',
    alarmPin: {
      title: 'Alarm PIN',
      message:
        'Alarm PIN is a 4 digit code allowing user to disarm/arm location through keypad device. It can be provided to the user in alarm system access settings.',
    },
    alarmTag: {
      title: 'Alarm tag',
      message: 'Alarm tag allows the user to disarm/arm the location by holding the tag against the keypad.',
    },
    doorCode: {
      title: 'Door code',
      message: 'Door code allows the user to unlock the door by entering the code on the door lock.',
    },
    keyTag: {
      title: 'Key tag',
      message: 'Key tag allows the user to unlock the door by holding the tag against the door lock.',
    },
    fingerprint: {
      title: 'Fingerprint',
      message: 'Fingerprint allows the user to unlock the door by placing a finger on the scanner of the door lock.',
    },
  },
};
