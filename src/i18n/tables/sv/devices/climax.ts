import type { climax as english } from '../../en/devices/climax';
import type { Some } from '../../types';

export const climax: Some<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Husdjursanpassad rörelsesensor',
    installationGuide: {
      page0: {
        li1: 'Öppna sensorns batterifack.',
        li3: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li4: 'Starta sökningen på sensorn enligt tillverkarens manual och vänta tills appen visar att den är ansluten.',
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      },
      page1: {
        placementInfo:
          'Placera sensorn så att den har överblick över rummet. Undvik element, direkt solljus och möbler som husdjur kan klättra på.',
        li1: 'Monteringshöjden hittar du i tillverkarens manual.',
        li2: 'Fäst sensorns baksida på väggen.',
        li3: 'Sätt tillbaka framsidan.',
        li4: 'Gå genom rummet och kontrollera att sensorn upptäcker dig.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna sensorns batterifack.',
      },
      page1: {
        description: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      },
      page2: {
        description:
          'Starta sökningen på sensorn enligt tillverkarens manual.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page3: {
        description: 'Vänta tills appen visar att sensorn är ansluten.',
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Rökdetektor',
    installationGuide: {
      page0: {
        note: 'Rökdetektorn får aldrig målas över eller täckas.',
        li1: 'Sätt i batterierna.',
        li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li3: 'Starta sökningen på sensorn enligt tillverkarens manual.',
        li4: 'Vänta tills appen visar att sensorn är ansluten.',
      },
      page1: {
        li1: 'Välj en plats i taket. Följ avstånden i tillverkarens manual.',
        li2: 'Fäst monteringsplattan i taket.',
        li3: 'Fäst sensorn på monteringsplattan.',
        li4: 'Testa sensorn enligt tillverkarens manual.',
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Magnetkontakt',
    installationGuide: {
      page0: {
        li1: 'Magnetkontakten ska monteras på insidan av dörr- eller fönsterkarmen och magneten på dörren eller fönstret.',
        li2: 'Sätt i batteriet. Kontrollera att det är vänt åt rätt håll.',
        li3: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li4: 'Starta sökningen på magnetkontakten enligt tillverkarens manual.',
        li5: 'Vänta tills appen visar att magnetkontakten är ansluten.',
      },
      page1: {
        li1: 'Rengör ytorna före monteringen.',
        li2: 'Fäst magnetkontakten på karmen.',
        li3: 'Fäst magneten på dörren eller fönstret, intill magnetkontakten.',
        li4: 'Öppna och stäng dörren eller fönstret och kontrollera att appen visar ändringen.',
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Smartkontakt',
    installationGuide: {
      li1: 'Sätt smartkontakten i ett eluttag.',
      li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
      li3: 'Starta sökningen på smartkontakten enligt tillverkarens manual och vänta tills appen visar att den är ansluten.',
    },
  },
  climaxIndoorSiren: {
    displayName: 'Inomhussiren',
    installationGuide: {
      li1: 'Anslut sirenen till ström enligt tillverkarens manual.',
      li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
      li3: 'Starta sökningen på sirenen enligt tillverkarens manual och vänta tills appen visar att den är ansluten.',
    },
    pairingInstruction: {
      page0: {
        description: 'Anslut sirenen till ström enligt tillverkarens manual.',
      },
      page1: {
        description:
          'Starta sökningen på sirenen enligt tillverkarens manual.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description: 'Vänta tills appen visar att sirenen är ansluten.',
      },
    },
  },
  climaxKeypad: {
    displayName: 'Manöverpanel',
    installationGuide: {
      page0: {
        li1: 'Öppna batterifacket och sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li3: 'Starta sökningen på manöverpanelen enligt tillverkarens manual.',
        li4: 'Vänta tills appen visar att manöverpanelen är ansluten.',
      },
      page1: {
        li1: 'Välj en plats vid entrén som är lätt att nå.',
        li2: 'Fäst manöverpanelens baksida på väggen.',
        li3: 'Sätt tillbaka framsidan.',
        li4: 'Kontrollera att manöverpanelen fungerar där den är monterad.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna manöverpanelens batterifack.',
      },
      page1: {
        description: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      },
      page2: {
        description:
          'Starta sökningen på manöverpanelen enligt tillverkarens manual.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page3: {
        description: 'Vänta tills appen visar att manöverpanelen är ansluten.',
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Rökdetektor - Climax',
  },
  climaxDoorContact: {
    displayName: 'Dörr- och fönstersensor - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Dörr- och fönstersensor 03.12 - Climax',
  },
};
