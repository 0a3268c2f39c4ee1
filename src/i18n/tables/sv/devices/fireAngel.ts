import type { fireAngel as english } from '../../en/devices/fireAngel';
import type { Some } from '../../types';

export const fireAngel: Some<typeof english> = {
  fireangelSmokeSensor: {
    displayName: 'FireAngel rökdetektor',
    installationGuide: {
      page0: {
        listHeader: 'Innan du monterar rökdetektorn',
        li1: 'Läs tillverkarens manual.',
        li2: 'Välj en plats i taket. Följ avstånden i tillverkarens manual.',
        li3: 'Anslut rökdetektorn till Hemcentralen innan du monterar den.',
      },
      page1: {
        listHeader: 'Montera rökdetektorn',
        li1: 'Ta bort monteringsplattan från rökdetektorn.',
        li2: 'Fäst monteringsplattan i taket.',
        li3: 'Fäst rökdetektorn på monteringsplattan.',
        li4: 'Testa rökdetektorn enligt tillverkarens manual.',
        li5: 'Testa den regelbundet, så ofta som tillverkarens manual anger.',
        li6: 'Rökdetektorn får aldrig målas över eller täckas.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Ha rökdetektorn nära Hemcentralen medan du ansluter den.',
        li2: 'Ta bort monteringsplattan från rökdetektorn.',
        li3: 'Kontrollera att radiomodulen är på plats enligt tillverkarens manual.',
        li4: 'Slå på rökdetektorn enligt tillverkarens manual.',
        li5: 'Starta sökningen på rökdetektorn enligt tillverkarens manual.',
      },
      page1: {
        li6: 'Vänta tills appen visar att rökdetektorn är ansluten.',
        li7: 'Testa rökdetektorn enligt tillverkarens manual.',
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'FireAngel rökdetektor SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Innan du monterar rökdetektorn',
        li3: 'Kontrollera att Hemcentralen är inom räckvidd för rökdetektorn.',
        li2: 'Välj en plats i taket. Följ avstånden i tillverkarens manual.',
        li1: 'Rökdetektorn är ansluten till 230V och måste installeras av en auktoriserad elinstallatör.',
      },
      page1: {
        li6: 'Rökdetektorn får aldrig målas över eller täckas.',
        li5: 'Testa den regelbundet, så ofta som tillverkarens manual anger.',
        li4: 'Testa rökdetektorn enligt tillverkarens manual.',
        li3: 'Fäst rökdetektorn på monteringsplattan och slå på strömmen igen.',
        li2: 'Låt elinstallatören fästa monteringsplattan och ansluta strömmen enligt tillverkarens manual.',
        li1: 'Stäng av strömmen i elcentralen innan arbetet påbörjas.',
        listHeader: 'Montera rökdetektorn',
      },
    },
    pairingInstruction: {
      page1: {
        li7: 'Testa rökdetektorn enligt tillverkarens manual.',
        li6: 'Vänta tills appen visar att rökdetektorn är ansluten.',
      },
      page0: {
        li5: 'Starta sökningen på rökdetektorn enligt tillverkarens manual.',
        li4: 'Kontrollera att strömmen till rökdetektorn är påslagen.',
        li3: 'Låt elinstallatören kontrollera att radiomodulen är på plats enligt tillverkarens manual.',
        li2: 'Kontrollera att rökdetektorn har installerats av en auktoriserad elinstallatör.',
        li1: 'Ha Hemcentralen nära rökdetektorn medan du ansluter den.',
      },
    },
  },
};
