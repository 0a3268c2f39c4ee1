import type { ikea as english } from '../../en/devices/ikea';
import type { Full } from '../../types';

export const ikea: Full<typeof english> = {
  IKEATradfriGU10: {
    displayName: 'Lyspære Trådfri IKEA GU10',
    installationGuide: {
      li1: 'Slå av lampen og la den gamle pæren kjøle seg ned.',
      li2: 'Sett i lyspæren og vri til den låses.',
      'li3:': 'Slå på lampen.',
      li4: 'Ha Dirivovizozerir i nærheten av lampen mens du kobler til lyspæren.',
      li5: 'Gå til «Legg til enhet» i appen og velg lyspæren. Dirivovizozerir står automatisk i paringsmodus.',
      li6: 'Vent til appen viser at lyspæren er tilkoblet.',
      page0: {
        li1: 'Slå av lampen og la den gamle pæren kjøle seg ned.',
        li2: 'Sett i lyspæren og vri til den låses.',
        li3: 'Slå på lampen.',
        li4: 'Ha Dirivovizozerir i nærheten av lampen mens du kobler til lyspæren.',
        li5: 'Gå til «Legg til enhet» i appen og velg lyspæren. Dirivovizozerir står automatisk i paringsmodus.',
        li6: 'Vent til appen viser at lyspæren er tilkoblet.',
      },
      page1: {
        li5: 'Dirivovizozerir vil nå søke etter lyspæren. La lampen være på.',
        li6: 'Vent til appen viser at lyspæren er tilkoblet.',
        li7: 'Hvis lyspæren ikke kobler seg til, tilbakestiller du den slik produsentens manual beskriver, og prøver på nytt.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sett i lyspæren og slå på lampen.',
        li1: 'Slå av lampen og la den gamle pæren kjøle seg ned.',
        li2: 'Sett i lyspæren og vri til den låses.',
        li3: 'Slå på lampen.',
        li4: 'Ha Dirivovizozerir i nærheten av lampen mens du kobler til lyspæren.',
        li5: 'Gå til «Legg til enhet» i appen og velg lyspæren. Dirivovizozerir står automatisk i paringsmodus.',
      },
      page1: {
        description: 'Koble lyspæren til Dirivovizozerir.',
        li5: 'Dirivovizozerir vil nå søke etter lyspæren. La lampen være på.',
        li6: 'Vent til appen viser at lyspæren er tilkoblet.',
        li7: 'Hvis lyspæren ikke kobler seg til, tilbakestiller du den slik produsentens manual beskriver, og prøver på nytt.',
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Lyspære Trådfri IKEA E27',
    installationGuide: {
      li1: 'Slå av lampen og la den gamle pæren kjøle seg ned.',
      li2: 'Skru i lyspæren.',
      'li3:': 'Slå på lampen.',
      li4: 'Ha Dirivovizozerir i nærheten av lampen mens du kobler til lyspæren.',
      li5: 'Gå til «Legg til enhet» i appen og velg lyspæren. Dirivovizozerir står automatisk i paringsmodus.',
      li6: 'Vent til appen viser at lyspæren er tilkoblet.',
      page0: {
        li1: 'Slå av lampen og la den gamle pæren kjøle seg ned.',
        li2: 'Skru i lyspæren.',
        li3: 'Slå på lampen.',
        li4: 'Ha Dirivovizozerir i nærheten av lampen mens du kobler til lyspæren.',
        li5: 'Gå til «Legg til enhet» i appen og velg lyspæren. Dirivovizozerir står automatisk i paringsmodus.',
        li6: 'Vent til appen viser at lyspæren er tilkoblet.',
      },
      page1: {
        li5: 'Dirivovizozerir vil nå søke etter lyspæren. La lampen være på.',
        li6: 'Vent til appen viser at lyspæren er tilkoblet.',
        li7: 'Hvis lyspæren ikke kobler seg til, tilbakestiller du den slik produsentens manual beskriver, og prøver på nytt.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sett i lyspæren og slå på lampen.',
        li1: 'Slå av lampen og la den gamle pæren kjøle seg ned.',
        li2: 'Skru i lyspæren.',
        li3: 'Slå på lampen.',
        li4: 'Ha Dirivovizozerir i nærheten av lampen mens du kobler til lyspæren.',
        li5: 'Gå til «Legg til enhet» i appen og velg lyspæren. Dirivovizozerir står automatisk i paringsmodus.',
      },
      page1: {
        description: 'Koble lyspæren til Dirivovizozerir.',
        li5: 'Dirivovizozerir vil nå søke etter lyspæren. La lampen være på.',
        li6: 'Vent til appen viser at lyspæren er tilkoblet.',
        li7: 'Hvis lyspæren ikke kobler seg til, tilbakestiller du den slik produsentens manual beskriver, og prøver på nytt.',
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Lyspære',
  },
};
