/*
 * Danish wording for the guest user list, with a text for the empty list and an information
 * section on the ways a guest can get access without the app.
 */
import type { guestUsersList as english } from '../../en/screens/guestUsersList';
import type { Some } from '../../types';

/**
 * The empty-list text also states a precondition: a door lock or a control panel must be linked to
 * the home before a guest can be created. The information entries follow the same split, with
 * alarmPin and alarmTag used on the control panel and doorCode, keyTag and fingerprint on the door
 * lock.
 */
export const guestUsersList: Some<typeof english> = {
  headerTitle: 'Gæstebrugere',
  emptyListPlaceholder:
    'Der er ikke tilføjet nogen gæstebrugere endnu.\n\nFor at kunne oprette en gæstebruger skal der være knyttet en dørlås eller et betjeningspanel til hjemmet.\nEn gæstebruger har ikke adgang til appen, men kan få adgang til en dørlås eller et betjeningspanel.',
  information: {
    description:
      'En gæstebruger kan få adgang til dørlåsen og alarmen uden at bruge appen. Du bestemmer, hvilke adgange gæsten får, og hvor længe de er gyldige.',
    headerTitle: 'Om gæstebrugere',
    alarmPin: {
      title: 'Alarm-PIN',
      message:
        'En alarm-PIN er en kode på 4 cifre, som brugeren kan slå alarmen til og fra med på betjeningspanelet. Du kan give brugeren en alarm-PIN i indstillingerne for alarmadgang.',
    },
    alarmTag: {
      title: 'Alarmbrik',
      message: 'Med en alarmbrik kan brugeren slå alarmen til og fra ved at holde brikken mod betjeningspanelet.',
    },
    doorCode: {
      title: 'Dørkode',
      message: 'Med en dørkode kan brugeren låse døren op ved at indtaste koden på dørlåsen.',
    },
    keyTag: {
      title: 'Nøglebrik',
      message: 'Med en nøglebrik kan brugeren låse døren op ved at holde brikken mod dørlåsen.',
    },
    fingerprint: {
      title: 'Fingeraftryk',
      message: 'Med et fingeraftryk kan brugeren låse døren op ved at lægge en finger på dørlåsens scanner.',
    },
  },
};
