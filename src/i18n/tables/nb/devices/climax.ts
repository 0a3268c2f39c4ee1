import type { climax as english } from '../../en/devices/climax';
import type { Full } from '../../types';

export const climax: Full<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Bevegelsessensor kjæledyr',
    installationGuide: {
      page0: {
        li1: 'Åpne batterirommet på sensoren.',
        li3: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li4: 'Start søket på sensoren slik produsentens manual beskriver, og vent til appen viser at den er tilkoblet.',
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
      },
      page1: {
        placementInfo:
          'Plasser sensoren slik at den har oversikt over rommet. Unngå varmeovner, direkte sollys og møbler som kjæledyr kan klatre på.',
        li1: 'Finn monteringshøyden i produsentens manual.',
        li2: 'Fest baksiden av sensoren til veggen.',
        li3: 'Sett fronten på igjen.',
        li4: 'Gå gjennom rommet og sjekk at sensoren oppdager deg.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne batterirommet på sensoren.',
      },
      page1: {
        description: 'Sett i batteriene. Pass på at de står riktig vei.',
      },
      page2: {
        description:
          'Start søket på sensoren slik produsentens manual beskriver.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page3: {
        description: 'Vent til appen viser at sensoren er tilkoblet.',
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Røyksensor',
    installationGuide: {
      page0: {
        note: 'Røyksensoren må aldri males eller dekkes til.',
        li1: 'Sett inn batteriene.',
        li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li3: 'Start søket på sensoren slik produsentens manual beskriver.',
        li4: 'Vent til appen viser at sensoren er tilkoblet.',
      },
      page1: {
        li1: 'Velg et sted i taket. Følg avstandene i produsentens manual.',
        li2: 'Fest monteringsplaten i taket.',
        li3: 'Fest sensoren på monteringsplaten.',
        li4: 'Test sensoren slik produsentens manual beskriver.',
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Magnetkontakt',
    installationGuide: {
      page0: {
        li1: 'Magnetkontakten skal monteres på døren eller vinduskarmen, og magneten på døren eller vinduet.',
        li2: 'Sett i batteriet. Pass på at det står riktig vei.',
        li3: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li4: 'Start søket på magnetkontakten slik produsentens manual beskriver.',
        li5: 'Vent til appen viser at magnetkontakten er tilkoblet.',
      },
      page1: {
        li1: 'Rengjør flatene før montering.',
        li2: 'Fest magnetkontakten på karmen.',
        li3: 'Fest magneten på døren eller vinduet, ved siden av magnetkontakten.',
        li4: 'Åpne og lukk døren eller vinduet, og sjekk at appen viser endringen.',
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Smartplugg',
    installationGuide: {
      li1: 'Sett smartpluggen i en stikkontakt.',
      li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
      li3: 'Start søket på smartpluggen slik produsentens manual beskriver, og vent til appen viser at den er tilkoblet.',
    },
  },
  climaxIndoorSiren: {
    displayName: 'Sirene',
    installationGuide: {
      li1: 'Koble sirenen til strøm slik produsentens manual beskriver.',
      li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
      li3: 'Start søket på sirenen slik produsentens manual beskriver, og vent til appen viser at den er tilkoblet.',
    },
    pairingInstruction: {
      page0: {
        description: 'Koble sirenen til strøm slik produsentens manual beskriver.',
      },
      page1: {
        description:
          'Start søket på sirenen slik produsentens manual beskriver.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description: 'Vent til appen viser at sirenen er tilkoblet.',
      },
    },
  },
  climaxKeypad: {
    displayName: 'Betjeningspanel',
    installationGuide: {
      page0: {
        li1: 'Åpne batterirommet og sett i batteriene. Pass på at de står riktig vei.',
        li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li3: 'Start søket på betjeningspanelet slik produsentens manual beskriver.',
        li4: 'Vent til appen viser at betjeningspanelet er tilkoblet.',
      },
      page1: {
        li1: 'Velg et sted ved inngangen som er lett å nå.',
        li2: 'Fest baksiden av betjeningspanelet til veggen.',
        li3: 'Sett fronten på igjen.',
        li4: 'Sjekk at betjeningspanelet virker der det er montert.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne batterirommet på betjeningspanelet.',
      },
      page1: {
        description: 'Sett i batteriene. Pass på at de står riktig vei.',
      },
      page2: {
        description:
          'Start søket på betjeningspanelet slik produsentens manual beskriver.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page3: {
        description: 'Vent til appen viser at betjeningspanelet er tilkoblet.',
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Røyksensor - Climax',
  },
  climaxDoorContact: {
    displayName: 'Dør og vindussensor - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Dør og vindus sensor - Climax',
  },
};
