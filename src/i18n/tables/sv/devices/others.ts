import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

export const others: Some<typeof english> = {
  unknown: {
    displayName: 'Okänd enhet',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Lås upp',
    unlockingConfirmationMessage: 'Är du säker på att du önskar låsa upp?',
    connectionErrorTitle: 'Anslutningsfel!',
    connectionErrorMessage: 'Kan inte läsa nuvarande status från dörrlåset. Vänligen kontrollera låset.',
    installationGuide: {
      li1: 'Montera dörrlåset enligt låsets manual.',
      pairingInfo: 'Håll dörren öppen medan du ansluter och kalibrerar dörrlåset.',
      li2: 'Gå till «Lägg till enhet» i appen och välj Danalock V3 BTZB. Hemcentralen är nu automatiskt i anslutningsläge.',
      li3: 'Tryck på knappen i det lilla hålet på dörrlåset.',
      li4: 'Vänta tills appen visar att dörrlåset är anslutet.',
      li5: 'Kalibrera dörrlåset enligt låsets manual.',
    },
    pairingInstruction: {
      page0: {
        description:
          'Montera dörrlåset och sätt i batterierna enligt låsets manual. Håll dörren öppen tills låset är kalibrerat.',
      },
      page1: {
        description:
          'Tryck en gång på knappen i det lilla hålet på dörrlåset. Låset börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description:
          'Tryck 3 gånger på knappen för att kalibrera dörrlåset. Tryck 7 gånger för att avbryta. Mer information finns i låsets manual.',
      },
      page3: {
        description: 'Vänta tills appen visar att dörrlåset är anslutet. Testa det sedan med dörren öppen.',
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: 'Hitta HAN-porten på elmätaren. Öppna inga plomberade kåpor.',
        li2: 'Anslut enheten till HAN-porten med kabeln.',
        li3: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
        li6: 'Placera enheten vid elmätaren så att LED-lampan syns.',
        activationInfo:
          'HAN-porten på elmätaren måste vara aktiverad innan du börjar. Kontakta ditt elnätsbolag för att få den aktiverad.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'Kan inte ansluta %{deviceName}. Vänligen kontrollera din enhet!',
    connectionErrorTitle: 'INFORMATION',
    passwordInput: {
      title: 'Ange ditt lösenord',
      description: 'Ett giltigt lösenord krävs för att utföra ändringar på ditt dörrlås.',
    },
  },
  airQualitySensor: {
    displayName: 'Luftkvalitetssensor',
  },
  panicButton: {
    displayName: 'SOS-knapp',
    installationGuide: {
      page0: {
        description: 'Återställ knappen om den har varit ansluten tidigare eller inte ansluts:',
        li1: 'Ta bort enheten från appen om den fortfarande finns där.',
        li2: 'Håll knappen intryckt tills LED-lampan blinkar rött kontinuerligt.',
        li3: 'Släpp knappen.',
        li4: 'Lägg till enheten i appen igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Anslut knappen till Hemcentralen:',
        li1: 'Ha knappen nära Hemcentralen.',
        li2: 'Tryck på knappen för att starta sökningen.',
        li3: 'LED-lampan blinkar rött medan knappen söker efter Hemcentralen. ',
        li4: 'När LED-lampan slutar blinka har knappen anslutits till Hemcentralen.',
        additionalInformation: 'Om knappen inte ansluts återställer du den enligt monteringsanvisningen.',
      },
    },
  },
  ioModule: {
    displayName: 'Digital IO-modul',
    installationGuide: {
      page0: {
        li1: '<b>Relä för montering inomhus.</b>',
        li2: '<b> Miljö </b>\n• Driftstemperatur: 0 till + 50 ℃\n• Relativ luftfuktighet: 5 - 95% (icke-kondenserande)\n• IP-klass: IP20',
        li3: '<b> Specifikationer för utdata </b>\n• 2 st NÖ / NS - på / av eller puls\n• Max växelspänning: 30V\n• Max växelström: 1A',
      },
      page1: {
        li1: 'Modulen måste anslutas av en behörig installatör enligt tillverkarens manual.',
        li2: 'Gå till «Lägg till enhet» i appen och välj Digital IO-modul. Tryck sedan på knappen som visas nedan.',
        mmiResetButton: 'MMI-/återställningsknapp',
        li3: 'Vänta tills appen visar att modulen är ansluten.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Kontrollera att modulen är monterad och ansluten till ström.',
      },
      page1: {
        description:
          'Tryck på knappen som visas nedan för att starta sökningen. Läs tillverkarens manual om modulen inte ansluts.',
        mmiResetButton: 'MMI-/återställningsknapp',
      },
    },
  },
  smartButton: {
    displayName: 'Smart knapp',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1:
          'Montera dörrlåset innan du ansluter det till Hemcentralen. Håll dörren öppen tills låset är anslutet.',
        paragraph2:
          'Klicka på "Installationsvideo" för att se en video i full längd om hur du installerar <b>ID Lock</b>.',
        installationVideoButtonLabel: 'Installationsvideo',
      },
      page1: {
        withoutQRSection: {
          header: 'Utan QR-kod',
          li1: 'Håll dörren öppen.',
          li2: 'Kontrollera att radiomodulen är på plats enligt låsets manual.',
          li3: 'Väck knappsatsen på dörrlåset.',
          li4: 'Ange masterkoden enligt låsets manual.',
          li5: 'Välj menyn för att ansluta radiomodulen.',
          li6: 'Vänta tills appen visar att dörrlåset är anslutet.',
        },
        withQRSection: {
          li1: 'Håll dörren öppen.',
          li2: 'Ta fram QR-koden som följde med radiomodulen.',
          li3: 'Skanna QR-koden.',
          li4: 'Sätt i radiomodulen enligt låsets manual.',
          li5: 'Starta anslutningen på dörrlåset enligt låsets manual.',
          li6: 'Vänta tills appen visar att dörrlåset är anslutet.',
          header: 'Med QR-kod',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Monteringsanvisningar och videor för dörrlåset hittar du på tillverkarens webbplats.',
        paragraph2: 'Webbplats:',
        link: 'ID Lock 150 - Montering – ID Lock',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Montering på vägg',
        mounting1:
          'Välj en plats där sensorn har överblick över rummet. Monteringshöjden hittar du i tillverkarens manual.',
        mounting2: 'Öppna höljet och fäst baksidan på väggen.',
        mounting3: 'Sätt tillbaka framsidan.',
      },
      page2: {
        heading: 'Montering i hörn',
        mounting1: 'Öppna höljet och fäst baksidan i hörnet.',
        mounting2: 'Sätt tillbaka framsidan.',
      },
      page3: {
        heading: 'Hem med husdjur',
        mounting1: 'Undvik att placera sensorn nära möbler och trappor som husdjur kan klättra på.',
        mounting2: 'Montera sensorn rakt och luta den inte, så att den inte reagerar på husdjur på golvet.',
      },
      page0: {
        li1: 'Öppna sensorns hölje.',
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li3: 'Enheten börjar söka efter en Hemcentral.',
        li4: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li5: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li6: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna sensorns hölje och sätt i batterierna.',
        warning: 'Kontrollera att batterierna är vända åt rätt håll.',
      },
      page1: {
        description: 'Sensorn börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description: 'LED-lampan blinkar rött medan sensorn söker efter ett nätverk.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har sensorn anslutits till nätverket.',
      },
    },
    displayName: 'Husdjursanpassad rörelsesensor',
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
    unknown: 'Okänd tillverkare',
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
    displayName: 'Läckagesensor',
  },
  frientHeatSensor: {
    displayName: 'Värmesensor',
  },
  frientHumiditySensor: {
    displayName: 'Fuktsensor',
  },
  frientKeypad: {
    displayName: 'Manöverpanel',
  },
  frientEntrySensor: {
    displayName: 'Entrésensor',
  },
  frientEntrySensorPro: {
    displayName: 'Entrésensor Pro',
  },
  frientSmokeSensor: {
    displayName: 'Rökdetektor',
  },
  frientMotionSensor: {
    displayName: 'Rörelsesensor',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
