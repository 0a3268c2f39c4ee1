import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

export const develco: Some<typeof english> = {
  develcoSmartCable: {
    displayName: 'Smart kabel',
    installationGuide: {
      page0: {
        li1: 'Den smarta kabeln är ansluten till nätspänning och måste installeras av en auktoriserad elinstallatör.',
        li2: 'Stäng av strömmen i elcentralen innan arbetet påbörjas.',
        li3: 'Kontrollera att den anslutna utrustningen inte överskrider den belastning som anges i tillverkarens manual.',
        li4: 'Placera kabeln torrt och så att LED-lampan syns.',
      },
      page1: {
        li5: 'Låt elinstallatören öppna kåpan.',
        li6: 'Låt elinstallatören ansluta strömförsörjningen och utrustningen enligt tillverkarens manual.',
        li7: 'Stäng kåpan innan strömmen slås på igen.',
        li8: 'Slå på strömmen i elcentralen.',
        li9: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li10: 'Enheten börjar söka efter en Hemcentral.',
        li11: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li12: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Kontrollera att den smarta kabeln har installerats av en auktoriserad elinstallatör.',
        li2: 'Slå på strömmen till den smarta kabeln.',
        li3: 'Den smarta kabeln börjar söka efter ett nätverk.\nKontrollera att Hemcentralen är i sökläge.',
        li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Fuktsensor',
    installationGuide: {
      page0: {
        li1: 'Öppna höljet genom att trycka på knappen och dra i överdelen.',
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li3: 'Gå till «Lägg till enhet» i appen och välj Fuktsensor. Hemcentralen är nu automatiskt i anslutningsläge.',
        li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li5: 'När LED-lampan slutar blinka har enheten anslutits till Hemcentralen.',
      },
      page1: {
        li6: 'Öppna enheten och ta ut batterierna.',
        li7: 'Fäst höljets baksida på väggen, på avstånd från element, fönster och direkt solljus.',
        li8: 'Sätt tillbaka batterierna. Kontrollera att de är vända åt rätt håll.',
        li9: 'Kontrollera att enheten har anslutits till Hemcentralen innan du stänger höljet.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna fuktsensorn genom att trycka på knappen och dra i höljets överdel.',
      },
      page1: {
        description:
          'Sätt i AA-batterier i fuktsensorn. Kontrollera att de är vända åt rätt håll. Enheten börjar söka efter ett ZigBee-nätverk (upp till 15 minuter).',
      },
      page2: {
        description: 'När LED-lampan slutar blinka har fuktsensorn anslutits till ZigBee-nätverket.',
      },
      page3: {
        description: 'Stäng höljet. Fuktsensorn är klar att användas.',
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: 'Luftkvalitetssensor',
    installationGuide: {
      page0: {
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li3: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
        li1: 'Öppna luftkvalitetssensorns hölje.',
      },
      page1: {
        li6: 'Välj en plats där luften kan röra sig fritt runt sensorn.',
        li7: 'Undvik fönster, ventiler, element och direkt solljus.',
        li8: 'Öppna höljet och fäst baksidan på väggen.',
        li9: 'Kontrollera att sensorn har anslutits till Hemcentralen innan du stänger höljet.',
        li10: 'Sätt tillbaka framsidan.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna luftkvalitetssensorns hölje.',
      },
      page1: {
        description: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      },
      page2: {
        description: 'Sensorn börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page3: {
        description: 'LED-lampan blinkar rött medan sensorn söker efter ett nätverk.',
      },
      page4: {
        description: 'När LED-lampan slutar blinka har sensorn anslutits till nätverket.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Värmesensor',
    installationGuide: {
      page0: {
        li1: 'Lossa sensorn från monteringsplattan och sätt i batteriet, eller dra ut batteriremsan om det finns en.',
        li2: 'Gå till «Lägg till enhet» i appen och välj Värmesensor. Hemcentralen är nu automatiskt i anslutningsläge.',
        li3: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li4: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
      page1: {
        li5: 'Välj en plats i taket. Följ avstånden i tillverkarens manual.',
        li6: 'Fäst monteringsplattan i taket.',
        li7: 'Kontrollera att sensorn har anslutits till Hemcentralen innan du monterar den.',
        li8: 'Sätt sensorn på monteringsplattan och vrid tills den låses fast.',
        li9: 'Testa sensorn enligt tillverkarens manual.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Lossa sensorn från monteringsplattan och sätt i batteriet, eller dra ut batteriremsan om det finns en.',
        warning: 'Värmesensorn får aldrig målas över eller täckas.',
      },
      page1: {
        description:
          'Värmesensorn börjar nu söka efter ett nätverk. Det kan ta upp till 15 minuter.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description:
          'Medan värmesensorn söker efter ett nätverk blinkar LED-knappen på baksidan. Om sökningen har avbrutits håller du LED-knappen intryckt i 10 sekunder för att starta om den.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har värmesensorn anslutits till nätverket.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: 'Läckagesensor',
    installationGuide: {
      placementInfo: 'Läckagesensorn ska placeras på golvet, där det finns risk för vatten.',
      li1: 'Ta av det övre locket.',
      li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      li3: 'Enheten börjar söka efter en Hemcentral.',
      li4: 'Gå till «Lägg till enhet» i appen och välj Läckagesensor. Hemcentralen är nu automatiskt i anslutningsläge.',
      li5: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
      li6: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
    },
    pairingInstruction: {
      page0: {
        description: 'Ha läckagesensorn nära Hemcentralen medan du ansluter den.',
        warning: 'Vänta med batterierna tills du uppmanas att sätta i dem.',
      },
      page1: {
        description: 'Ta av det övre locket på läckagesensorn.',
      },
      page2: {
        description: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      },
      page3: {
        description:
          'Läckagesensorn börjar söka efter ett nätverk. Det kan ta upp till 15 minuter.\nKontrollera att Hemcentralen är i sökläge.',
        warning: 'LED-lampan blinkar rött medan läckagesensorn söker efter ett nätverk.',
      },
      page4: {
        description: 'När LED-lampan slutar blinka har läckagesensorn anslutits till nätverket.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Smart relä 16A DIN',
    installationGuide: {
      page0: {
        li1: 'Reläet måste installeras av en auktoriserad elinstallatör. Stäng av strömmen i elcentralen innan arbetet påbörjas.',
        li2: 'Låt elinstallatören fästa reläet på DIN-skenan och ansluta det enligt tillverkarens manual.',
      },
      page1: {
        li3: 'Slå på strömmen igen när elinstallatören är klar med arbetet.',
      },
      page2: {
        li4: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li5: 'Enheten börjar söka efter en Hemcentral.',
        li6: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li7: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Kontrollera att reläet har installerats av en auktoriserad elinstallatör.',
        warning: 'Reläet är anslutet till nätspänning. Öppna det inte och rör inte ledningarna.',
      },
      page1: {
        description: 'Slå på strömmen till reläet.',
      },
      page2: {
        description: 'Reläet börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page3: {
        description: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
      },
      page4: {
        description:
          'När LED-lampan slutar blinka har reläet anslutits till nätverket.\n\nOm det inte ansluts hittar du i tillverkarens manual hur du startar om sökningen.',
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Smartkontakt Mini UK',
    installationGuide: {
      li1: 'Sätt smartkontakten i ett eluttag.',
      li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
      li3: 'Enheten börjar söka efter en Hemcentral.',
      li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
      li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      li6: 'Om sökningen har avbrutits håller du knappen intryckt i 10 sekunder tills LED-lampan blinkar rött kontinuerligt.',
      li7: 'Smartkontaktens utgång är aktiv när LED-lampan lyser grönt.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sätt smartkontakten i ett eluttag.',
        warning: 'Anslut inte mer än den maximala belastning som anges i tillverkarens manual.',
      },
      page1: {
        description: 'Smartkontakten börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description:
          'LED-lampan blinkar rött medan smartkontakten söker efter ett nätverk. Om sökningen har avbrutits håller du knappen intryckt i 10 sekunder för att starta om den.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har smartkontakten anslutits till nätverket.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Smartkontakt Mini Frankrike',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Smartkontakt Mini DK',
  },
  develcoMotionSensor: {
    displayName: 'Rörelsesensor',
    installationGuide: {
      page0: {
        li1: 'Öppna rörelsesensorns hölje.',
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li3: 'Enheten börjar söka efter en Hemcentral.',
        li4: 'Gå till «Lägg till enhet» i appen och välj rörelsesensorn. Hemcentralen är nu automatiskt i anslutningsläge.',
        li5: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li6: 'När LED-lampan slutar blinka har enheten anslutits till Hemcentralen.',
      },
      page1: {
        openingInfo: 'Öppna höljet innan du monterar sensorn. Den kan monteras på två sätt:',
        mountingTypeA: 'Plant på väggen.',
        mountingTypeB: 'I ett hörn.',
        heading: 'Välj hur sensorn ska monteras',
      },
      page2: {
        placementInfo: 'Placera sensorn så att den har överblick över rummet. Undvik element och direkt solljus.',
        mountingInfo1: 'Fäst sensorns baksida. Monteringshöjden hittar du i tillverkarens manual.',
        mountingInfo2: 'Sätt tillbaka framsidan och kontrollera att sensorn upptäcker dig när du går genom rummet.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna rörelsesensorns hölje och sätt i batterierna.',
        warning: 'Kontrollera att batterierna är vända åt rätt håll.',
      },
      page1: {
        description:
          'Rörelsesensorn börjar söka efter ett nätverk. Det kan ta upp till 15 minuter.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description: 'LED-lampan blinkar rött medan rörelsesensorn söker efter ett nätverk.',
      },
      page3: {
        description: 'Rörelsesensorn har anslutits till nätverket när LED-lampan slutar blinka.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Rörelsesensor Mini',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Smartkontakt Mini Schuko',
    installationGuide: {
      li1: 'Sätt smartkontakten i ett eluttag.',
      li2: 'Enheten börjar söka efter en Hemcentral.',
      li3: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
      li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
      li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sätt smartkontakten i ett eluttag.',
        warning: 'Anslut inte mer än den maximala belastning som anges i tillverkarens manual.',
      },
      page1: {
        description: 'Smartkontakten börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description: 'LED-lampan blinkar rött medan smartkontakten söker efter ett nätverk.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har smartkontakten anslutits till nätverket.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Dörr- och fönstersensor',
    offline: 'Offline',
    open: 'Öppen',
    closed: 'Stängd',
    installationGuide: {
      page0: {
        li1: 'Öppna sensorns hölje.',
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li3: 'Enheten börjar söka efter en Hemcentral.',
        li4: 'Gå till «Lägg till enhet» i appen och välj Dörr- och fönstersensor. Hemcentralen är nu automatiskt i anslutningsläge.',
        li5: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li6: 'När LED-lampan slutar blinka har enheten anslutits till Hemcentralen.',
      },
      page1: {
        mountingInfo1: 'Fäst sensorn på karmen och magneten på dörren eller fönstret.',
        mountingInfo2:
          'Magneten ska vara nära sensorn när dörren eller fönstret är stängt. Det största tillåtna avståndet hittar du i tillverkarens manual.',
        mountingInfo3: 'Öppna och stäng dörren eller fönstret och kontrollera att appen visar ändringen.',
      },
    },
    currentState: 'Nuvarande status',
    pairingInstruction: {
      page0: {
        description: 'Öppna sensorns hölje.',
        warning: 'Ha sensorn nära Hemcentralen medan du ansluter den.',
      },
      page1: {
        description:
          'Sätt i batterierna. Sensorn börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description:
          'Den röda LED-lampan blinkar medan enheten söker efter Hemcentralen. Om sökningen avbryts utan att enheten har anslutits håller du den vita knappen på enhetens framsida intryckt i ungefär 17 sekunder för att starta om den.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har sensorn anslutits till nätverket.',
      },
      page4: {
        description: 'Stäng höljet. Sensorn är klar att monteras.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Rökdetektor',
    installationGuide: {
      page0: {
        li1: 'Lossa sensorn från monteringssockeln genom att vrida den moturs. Sätt i batteriet, eller dra ut isoleringsremsan om det finns en.',
        li2: 'Enheten börjar söka efter en Hemcentral.',
        li3: 'Gå till «Lägg till enhet» i appen och välj Rökdetektor. Hemcentralen är nu automatiskt i anslutningsläge.',
        li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
      page1: {
        li6: 'Välj en plats i taket. Följ avstånden i tillverkarens manual.',
        li7: 'Fäst monteringssockeln i taket.',
        li8: 'Kontrollera att batteriet är på plats och att sensorn har anslutits till Hemcentralen.',
        li9: 'Sätt sensorn i monteringssockeln och vrid medurs tills den låses fast.',
        li10: 'Testa rökdetektorn enligt tillverkarens manual.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Lossa sensorn från monteringssockeln genom att vrida den moturs. Dra ut isoleringsremsan om det finns en. Sätt annars i batteriet. %{modelName} börjar söka efter ett nätverk. Kontrollera att Hemcentralen är i sökläge.',
        warning: 'Rökdetektorn får aldrig målas över eller täckas.',
      },
      page1: {
        description: 'Sensorn börjar nu söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description:
          'Medan rökdetektorn söker efter ett nätverk blinkar LED-knappen på baksidan. Om sökningen har avbrutits håller du LED-knappen intryckt i 17 sekunder för att starta om den.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har rökdetektorn anslutits till ett nätverk.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Manöverpanel',
    installationGuide: {
      page0: {
        li1: 'Öppna manöverpanelens hölje.',
        li2: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
        li3: 'Gå till «Lägg till enhet» i appen och välj Manöverpanel. LED-lampan blinkar gult medan manöverpanelen söker efter Hemcentralen.',
      },
      page1: {
        li4: 'Kontrollera att manöverpanelen har anslutits till Hemcentralen innan du monterar den.',
        li5: 'Välj en plats vid entrén som är lätt att nå.',
        li6: 'Öppna manöverpanelens hölje.',
        li7: 'Fäst höljets baksida på väggen.',
        li8: 'Sätt tillbaka framsidan.',
        li9: 'Kontrollera att manöverpanelen fungerar där den är monterad.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öppna manöverpanelens hölje.',
      },
      page1: {
        description: 'Sätt i batterierna. Kontrollera att de är vända åt rätt håll.',
      },
      page2: {
        description: 'Manöverpanelen börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page3: {
        description: 'LED-lampan blinkar gult medan manöverpanelen söker efter Hemcentralen.',
      },
      page4: {
        description: 'När LED-lampan slutar blinka har manöverpanelen anslutits till nätverket.',
      },
      page5: {
        description: 'Stäng höljet. Manöverpanelen är klar att monteras.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Smart siren',
    installationGuide: {
      page0: {
        li1: 'Anslut sirenen till ström enligt tillverkarens manual.',
        li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li3: 'Enheten börjar söka efter en Hemcentral.',
        li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
        li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
      },
      page1: {
        li6: 'Välj en plats där sirenen hörs väl och är svår att nå.',
        li7: 'Montera inte sirenen där människor vistas nära den. Ljudet kan skada hörseln.',
        li8: 'Fäst monteringsplattan på väggen.',
        li9: 'Fäst sirenen på monteringsplattan.',
        li10: 'Testa sirenen enligt tillverkarens manual.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Anslut sirenen till ström enligt tillverkarens manual.',
      },
      page1: {
        description: 'Sirenen börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description: 'LED-lampan blinkar rött medan sirenen söker efter ett nätverk.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har sirenen anslutits till nätverket.',
      },
      page4: {
        description: 'Sirenen är klar att monteras.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: 'Slå på strömmen till termostaten när installationen är klar.',
        li2: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
        li3: 'Starta anslutningen på termostaten enligt tillverkarens manual.',
        li4: 'Vänta tills appen visar att termostaten är ansluten.',
        installationMessage: 'Termostaten måste installeras av en auktoriserad elinstallatör.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Kontrollera att termostaten har installerats av en auktoriserad elinstallatör och att strömmen är påslagen.',
      },
      page1: {
        description: 'Starta anslutningen på termostaten enligt tillverkarens manual.',
      },
      page2: {
        description: 'Vänta tills appen visar att termostaten är ansluten.',
      },
    },
    displayName: 'ELKO Super Thermostat',
  },
  develcoSmartPlugDovral: {
    displayName: 'DOVRAL smartkontakt',
    installationGuide: {
      li1: 'Sätt smartkontakten i ett eluttag.',
      li2: 'Enheten börjar söka efter en Hemcentral.',
      li3: 'Gå till «Lägg till enhet» i appen och välj denna enhet. Hemcentralen är nu automatiskt i anslutningsläge.',
      li4: 'LED-lampan blinkar rött medan enheten söker efter Hemcentralen.',
      li5: 'LED-lampan slutar blinka när enheten har anslutits till Hemcentralen.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sätt smartkontakten i ett eluttag.',
        warning: 'Anslut inte mer än den maximala belastning som anges i tillverkarens manual.',
      },
      page1: {
        description: 'Smartkontakten börjar söka efter ett nätverk.\n\nKontrollera att Hemcentralen är i sökläge.',
      },
      page2: {
        description: 'LED-lampan blinkar rött medan smartkontakten söker efter ett nätverk.',
      },
      page3: {
        description: 'När LED-lampan slutar blinka har smartkontakten anslutits till nätverket.',
      },
    },
  },
};
