import type { guestUsersList as english } from '../../en/screens/guestUsersList';
import type { Full } from '../../types';

export const guestUsersList: Full<typeof english> = {
  headerTitle: 'Gjestebrukere',
  emptyListPlaceholder:
    'Ingen gjestebrukere lagt til ennå.\n\nFor å kunne opprette en gjestebruker må en dørlås eller et betjeningspanel være lagt til på lokasjonen.\nEn gjestebruker vil ikke ha tilgang til applikasjonen, men kan gis tilgang til en dørlås eller til et tastatur.',
  information: {
    description:
      'En gjestebruker kan få tilgang til dørlåsen og alarmen uten å bruke appen. Du bestemmer hvilke tilganger gjesten får, og hvor lenge de er gyldige.',
    headerTitle: 'Om gjestebrukere',
    alarmPin: {
      title: 'Alarm-PIN',
      message:
        'Alarm-PIN er en firesifret kode som tillater brukeren å slå av eller på alarmen via betjeningspanelet. Den kan gis til brukeren i innstillinger for alarmsystemtilgang.',
    },
    alarmTag: {
      title: 'Alarmbrikke',
      message: 'Alarmbrikke tillater brukeren å slå av eller på alarmen ved å holde brikken mot betjeningspanelet.',
    },
    doorCode: {
      title: 'Dørkode',
      message: 'Dørkode tillater brukeren å låse opp døren ved å taste koden på dørlåsen.',
    },
    keyTag: {
      title: 'Nøkkelbrikke',
      message: 'Nøkkelbrikke tillater brukeren å låse opp døren ved å holde brikken mot dørlåsen.',
    },
    fingerprint: {
      title: 'Fingeravtrykk',
      message: 'Fingeravtrykk tillater brukeren å låse opp døren ved å legge en finger på dørlåsens skanner.',
    },
  },
};
