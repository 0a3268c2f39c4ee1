import type { others as english } from '../../en/devices/others';
import type { Full } from '../../types';

export const others: Full<typeof english> = {
  unknown: {
    displayName: 'Ukjent enhet',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Låser opp',
    unlockingConfirmationMessage: 'Er du sikker på at du vil låse opp?',
    connectionErrorTitle: 'Tilkoblingsfeil',
    connectionErrorMessage: 'Kan ikke lese nåværende status fra dørlåsen. Vennligst sjekk låsen.',
    installationGuide: {
      li1: 'Monter dørlåsen slik manualen for låsen beskriver.',
      pairingInfo: 'Hold døren åpen mens du kobler til og kalibrerer dørlåsen.',
      li2: 'Gå til «Legg til enhet» i appen og velg Danalock V3 BTZB. Dirivovizozerir står automatisk i paringsmodus.',
      li3: 'Trykk på knappen i det lille hullet på dørlåsen.',
      li4: 'Vent til appen viser at dørlåsen er tilkoblet.',
      li5: 'Kalibrer dørlåsen slik manualen for låsen beskriver.',
    },
    pairingInstruction: {
      page0: {
        description:
          'Monter dørlåsen og sett i batteriene slik manualen for låsen beskriver. Hold døren åpen til låsen er kalibrert.',
      },
      page1: {
        description:
          'Trykk én gang på knappen i det lille hullet på dørlåsen. Låsen vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description: 'Se manualen for låsen for å kalibrere eller tilbakestille den.',
      },
      page3: {
        description: 'Vent til appen viser at dørlåsen er tilkoblet. Test den deretter med døren åpen.',
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: 'Finn HAN-porten på strømmåleren. Ikke åpne plomberte deksler.',
        li2: 'Koble enheten til HAN-porten med kabelen.',
        li3: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
        li6: 'Plasser enheten ved strømmåleren, slik at LED-lyset er synlig.',
        activationInfo:
          'HAN-porten på strømmåleren må være aktivert før du starter. Kontakt nettselskapet ditt for å få den aktivert.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'Får ikke kontakt med %{deviceName}. Vennligst sjekk enheten!',
    connectionErrorTitle: 'INFORMASJON',
    passwordInput: {
      title: 'Skriv inn passordet ditt',
      description: 'Det kreves et gyldig passord før du kan foreta endringer på din dørlås.',
    },
  },
  airQualitySensor: {
    displayName: 'Luftkvalitetssensor',
  },
  panicButton: {
    displayName: 'Panikk knapp',
    installationGuide: {
      page0: {
        description: 'Tilbakestill knappen hvis den har vært tilkoblet før eller ikke kobler seg til:',
        li1: 'Fjern enheten fra appen hvis den fortsatt ligger der.',
        li2: 'Hold inne knappen til LED-lyset blinker rødt kontinuerlig.',
        li3: 'Slipp knappen.',
        li4: 'Legg til enheten i appen på nytt.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Koble knappen til Dirivovizozerir:',
        li1: 'Ha knappen i nærheten av Dirivovizozerir.',
        li2: 'Trykk på knappen for å starte søket.',
        li3: 'LED-lyset blinker rødt mens knappen søker etter Dirivovizozerir.',
        li4: 'Når LED-lyset slutter å blinke, har knappen koblet seg til Dirivovizozerir.',
        additionalInformation:
          'Hvis knappen ikke kobler seg til, tilbakestiller du den slik installasjonsveiledningen beskriver.',
      },
    },
  },
  ioModule: {
    displayName: 'Digital IO Modul',
    installationGuide: {
      page0: {
        li1: '<b>Relé for innendørs montering.</b>',
        li2: '<b>Miljø</b>\n• Driftstemperatur: 0 til + 50℃\n• Relativ luftfuktighet: 5 - 95% (ikke-kondenserende)\n• IP-klasse: IP20',
        li3: '<b>Spesifikasjoner for utgang</b>\n• 2 stk utganger NO/NC - på/av eller puls\n• Maks bryterspenning: 30V\n• Maks bryterstrøm: 1A',
      },
      page1: {
        li1: 'Modulen må kobles til av en kvalifisert installatør, slik produsentens manual viser.',
        li2: 'Gå til «Legg til enhet» i appen og velg Digital IO Modul. Trykk deretter på knappen som vises under.',
        mmiResetButton: 'MMI-/resetknapp',
        li3: 'Vent til appen viser at modulen er tilkoblet.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sørg for at modulen er montert og koblet til strøm.',
      },
      page1: {
        description:
          'Trykk på knappen som vises under for å starte søket. Se produsentens manual hvis modulen ikke kobler seg til.',
        mmiResetButton: 'MMI-/resetknapp',
      },
    },
  },
  smartButton: {
    displayName: 'Panikk knapp',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1: 'Monter dørlåsen før du kobler den til Dirivovizozerir. Hold døren åpen til låsen er tilkoblet.',
        paragraph2: 'Klikk på "Installasjonsvideo" for å se en video om hvordan du installerer <b>ID Lock</b>.',
        installationVideoButtonLabel: 'Installasjonsvideo',
      },
      page1: {
        withoutQRSection: {
          header: 'Uten QR-kode',
          li1: 'Hold døren åpen.',
          li2: 'Sjekk at radiomodulen er på plass, slik manualen for låsen viser.',
          li3: 'Vekk tastaturet på dørlåsen.',
          li4: 'Tast inn masterkoden slik manualen for låsen beskriver.',
          li5: 'Velg menyen for tilkobling av radiomodulen.',
          li6: 'Vent til appen viser at dørlåsen er tilkoblet.',
        },
        withQRSection: {
          li1: 'Hold døren åpen.',
          li2: 'Finn QR-koden som fulgte med radiomodulen.',
          li3: 'Skann QR-koden.',
          li4: 'Sett inn radiomodulen slik manualen for låsen viser.',
          li5: 'Start tilkoblingen på dørlåsen slik manualen beskriver.',
          li6: 'Vent til appen viser at dørlåsen er tilkoblet.',
          header: 'Med QR-kode',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Du finner monteringsanvisninger og videoer for dørlåsen på produsentens hjemmeside.',
        paragraph2: 'Hjemmeside:',
        link: 'ID Lock 150 - Montering – ID Lock',
        paragraph2WithLink: 'Hjemmeside: <link>ID Lock 150 - Montering – ID Lock</link>',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Montering på vegg',
        mounting1:
          'Velg et sted der sensoren har oversikt over rommet. Monteringshøyden finner du i produsentens manual.',
        mounting2: 'Åpne enheten og fest bakstykket til veggen.',
        mounting3: 'Sett fronten på igjen.',
      },
      page2: {
        heading: 'Montering i hjørne',
        mounting1: 'Åpne enheten og fest bakstykket i hjørnet.',
        mounting2: 'Sett fronten på igjen.',
      },
      page3: {
        heading: 'Hjem med kjæledyr',
        mounting1: 'Unngå møbler og trapper som kjæledyr kan klatre på i nærheten av sensoren.',
        mounting2: 'Monter sensoren rett og uten helling, slik at den ikke reagerer på kjæledyr på gulvet.',
      },
      page0: {
        li1: 'Åpne sensoren.',
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
        li3: 'Enheten vil begynne å søke etter Dirivovizozerir.',
        li4: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li5: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li6: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne sensoren og sett i batteriene.',
        warning: 'Pass på at batteriene står riktig vei.',
      },
      page1: {
        description:
          'Sensoren vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description: 'LED-lyset blinker rødt mens sensoren søker etter Dirivovizozerir.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke, er sensoren tilkoblet Dirivovizozerir.',
      },
    },
    displayName: 'Bevegelsessensor kjæledyr',
  },
  tessvoldTouch: {
    displayName: 'Touch',
  },
  tessvoldTouchPro: {
    displayName: 'Touch Pro',
  },
  tessvoldCode: {
    displayName: 'Code',
  },
  vendorDisplayName: {
    unknown: 'Ukjent produsent',
    develco: 'Develco Products',
    climax: 'Climax Technology',
    danalock: 'Danalock',
    idLock: 'ID Lock 150',
    grovant: 'Grovant',
    ikea: 'IKEA',
    osram: 'OSRAM',
    yale: 'Yale',
    datek: 'Datek Wireless',
    vesklo: 'Calbrok Products',
    namron: 'Namron',
    elko: 'ELKO',
    calbrok: 'Calbrok Products',
    fireAngel: 'FireAngel',
    frient: 'frient',
    tessvold: 'tessvold',
  },
  frientWaterLeakSensor: {
    displayName: 'Vannsensor',
  },
  frientHeatSensor: {
    displayName: 'Varmesensor',
  },
  frientHumiditySensor: {
    displayName: 'Fuktsensor',
  },
  frientKeypad: {
    displayName: 'Betjeningspanel',
  },
  frientEntrySensor: {
    displayName: 'Inngangssensor',
  },
  frientEntrySensorPro: {
    displayName: 'Inngangssensor Pro',
  },
  frientSmokeSensor: {
    displayName: 'Røyksensor',
  },
  frientMotionSensor: {
    displayName: 'Bevegelsessensor',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
