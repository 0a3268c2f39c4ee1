import type { develco as english } from '../../en/devices/develco';
import type { Full } from '../../types';

export const develco: Full<typeof english> = {
  develcoSmartCable: {
    displayName: 'Smartkabel',
    installationGuide: {
      page0: {
        li1: 'Smartkabelen er koblet til nettspenning og må installeres av en autorisert elektriker.',
        li2: 'Slå av strømmen i sikringsskapet før arbeidet starter.',
        li3: 'Sjekk at utstyret som kobles til, ikke overskrider belastningen som står i produsentens manual.',
        li4: 'Plasser kabelen tørt og slik at LED-lyset er synlig.',
      },
      page1: {
        li5: 'La elektrikeren åpne dekselet.',
        li6: 'La elektrikeren koble til strømforsyningen og utstyret slik produsentens manual viser.',
        li7: 'Lukk dekselet før strømmen slås på igjen.',
        li8: 'Slå på strømmen i sikringsskapet.',
        li9: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li10: 'Enheten vil begynne å søke etter Dirivovizozerir.',
        li11: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li12: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Sørg for at smartkabelen er installert av en autorisert elektriker.',
        li2: 'Slå på strømmen til smartkabelen.',
        li3: 'Smartkabelen vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
        li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Fuktsensor',
    installationGuide: {
      page0: {
        li1: 'Åpne enheten ved å trykke på det merkede området og ta av lokket.',
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
        li3: 'Gå til "Legg til enhet" i appen og velg Fuktsensor. Enheten vil begynne å søke etter Dirivovizozerir,\u00a0som automatisk står i paringsmodus.',
        li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
      page1: {
        li6: 'Åpne enheten og ta ut batteriene.',
        li7: 'Monter bakstykket minst 150 cm fra gulvet og 50 cm fra tilstøtende vegg.',
        li8: 'Sett batteriene inn igjen. Pass på at de står riktig vei.',
        li9: 'Sjekk at fuktsensoren har koblet seg til hjemmesentralen før du lukker enheten.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne fuktsensoren ved å trykke på merket område og ta deretter av lokket.',
      },
      page1: {
        description: 'Sett i batteriene.',
      },
      page2: {
        description: 'Når LED lyset slutter å blinke, er fuktsensoren tilkoblet hjemmesentralen.',
      },
      page3: {
        description: 'Lukk enheten. Fuktsensoren er klar til bruk.',
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: 'Luftkvalitetssensor',
    installationGuide: {
      page0: {
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
        li3: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
        li1: 'Åpne luftkvalitetssensoren.',
      },
      page1: {
        li6: 'Velg et sted der luften kan bevege seg fritt rundt sensoren.',
        li7: 'Unngå vinduer, ventiler, varmeovner og direkte sollys.',
        li8: 'Åpne enheten og fest bakstykket til veggen.',
        li9: 'Sjekk at sensoren har koblet seg til Dirivovizozerir før du lukker enheten.',
        li10: 'Sett fronten på igjen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne luftkvalitetssensoren.',
      },
      page1: {
        description: 'Sett i batteriene. Pass på at de står riktig vei.',
      },
      page2: {
        description:
          'Luftkvalitetssensoren vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page3: {
        description: 'LED-lyset blinker rødt mens luftkvalitetssensoren søker etter Dirivovizozerir.',
      },
      page4: {
        description: 'Når LED-lyset slutter å blinke, er luftkvalitetssensoren tilkoblet Dirivovizozerir.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Varmesensor',
    installationGuide: {
      page0: {
        li1: 'Løsne sensoren fra monteringsplaten og sett i batteriet, eller fjern isolasjonsstripen hvis det er en.',
        li2: 'Gå til «Legg til enhet» i appen og velg Varmesensor. Enheten vil begynne å søke etter Dirivovizozerir,\u00a0som automatisk står i paringsmodus.',
        li3: 'LED-lyset blinker rødt mens enheten søker  etter Dirivovizozerir.',
        li4: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
      page1: {
        li5: 'Velg et sted i taket. Følg avstandene i produsentens manual.',
        li6: 'Fest monteringsplaten i taket.',
        li7: 'Sjekk at sensoren har koblet seg til Dirivovizozerir før du monterer den.',
        li8: 'Sett sensoren på monteringsplaten og vri til den låses.',
        li9: 'Test sensoren slik produsentens manual beskriver.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Løsne sensoren fra monteringsplaten og sett i batteriet, eller fjern isolasjonsstripen hvis det er en.',
        warning: 'Varmesensoren må aldri males eller dekkes til.',
      },
      page1: {
        description:
          'Varmesensoren vil begynne å søke etter Dirivovizozerir. Det kan ta opptil 15 minutter. \n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description:
          'Når varmesensoren søker etter Dirivovizozerir blinker LED-lyset på baksiden. Hvis tilkoblingen mislykkes innen tiden, må du utføre en fabrikkresett ved å holde inne LED-knappen i 17 sekunder. Da vil tilkoblingsprosessen begynne på nytt.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke er varmesensoren tilkoblet Dirivovizozerir.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: 'Vannsensor',
    installationGuide: {
      placementInfo: 'Vannsensoren bør plasseres på gulvet hvor den kan komme i kontakt med vann ved en lekkasje.',
      li1: 'Ta av toppdekselet.',
      li2: 'Sett i batteriene. Pass på at de står riktig vei.',
      li3: 'Enheten vil begynne å søke etter Dirivovizozerir.',
      li4: 'Gå til «Legg til enhet» i appen og velg Vannsensor. Enheten vil begynne å søke etter Dirivovizozerir,\u00a0som automatisk står i paringsmodus.',
      li5: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
      li6: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
    },
    pairingInstruction: {
      page0: {
        description: 'Ha vannsensoren i nærheten av Dirivovizozerir mens du kobler den til.',
        warning: 'Ikke sett i batteriene ennå.',
      },
      page1: {
        description: 'Ta av toppdekselet på vannsensoren.',
      },
      page2: {
        description: 'Sett i batteriene. Pass på at de står riktig vei.',
      },
      page3: {
        description:
          'Vannsensoren vil begynne å søke etter Dirivovizozerir. Det kan ta opptil 17 minutter. Sørg for at Dirivovizozerir er aktivert for skanning. Hvis tilkoblingen mislykkes innen tiden, må du utføre en fabrikkresett ved å holde inne LED-knappen i 17 sekunder. Da vil tilkoblingsprosessen begynne på nytt.',
        warning: 'Når vannsensoren søker etter Dirivovizozerir blinker LED-lyset under toppdekselet rødt.',
      },
      page4: {
        description: 'Når lysdioden slutter å blinke er vannsensoren tilkoblet Dirivovizozerir.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Smart rele 16A DIN',
    installationGuide: {
      page0: {
        li1: 'Releet må installeres av en autorisert elektriker. Slå av strømmen i sikringsskapet før arbeidet starter.',
        li2: 'La elektrikeren feste releet på DIN-skinnen og koble det til slik produsentens manual viser.',
      },
      page1: {
        li3: 'Slå på strømmen igjen når elektrikeren er ferdig med arbeidet.',
      },
      page2: {
        li4: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li5: 'Enheten vil begynne å søke etter Dirivovizozerir.',
        li6: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li7: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sørg for at releet er installert av en autorisert elektriker.',
        warning: 'Releet er koblet til nettspenning. Ikke åpne det eller ta på ledningene.',
      },
      page1: {
        description: 'Slå på strømmen til releet.',
      },
      page2: {
        description:
          'Releet vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page3: {
        description: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
      },
      page4: {
        description:
          'Når LED-lyset slutter å blinke, er releet tilkoblet Dirivovizozerir.\n\nHvis det ikke kobler seg til, finner du i produsentens manual hvordan søket startes på nytt.',
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Smartkontakt UK',
    installationGuide: {
      li1: 'Sett smartkontakten i en stikkontakt.',
      li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
      li3: 'Enheten vil begynne å søke etter Dirivovizozerir.',
      li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
      li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      li6: 'Hvis søket har utløpt, holder du inne knappen i 17 sekunder til LED-lyset blinker rødt kontinuerlig.',
      li7: 'Utgangen på smartkontakten er aktiv når LED-lyset er grønt.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sett smartkontakten i en stikkontakt.',
        warning: 'Ikke koble til mer enn den maksimale belastningen som står i produsentens manual.',
      },
      page1: {
        description:
          'Smartkontakten vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description:
          'LED-lyset blinker rødt mens smartkontakten søker etter Dirivovizozerir. Hvis søket har utløpt, holder du inne knappen i 17 sekunder for å starte det på nytt.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke, er smartkontakten tilkoblet Dirivovizozerir.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Smartkontakt Frankrike',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Smartkontakt DK',
  },
  develcoMotionSensor: {
    displayName: 'Bevegelsessensor',
    installationGuide: {
      page0: {
        li1: 'Åpne bevegelsessensoren.',
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
        li3: 'Enheten vil nå starte et søk etter Dirivovizozerir.',
        li4: 'Gå til «Legg til enhet» i appen og velg Bevegelsessensor mini. Enheten vil begynne å søke etter Dirivovizozerir, som automatisk står i paringsmodus.',
        li5: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li6: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
      page1: {
        openingInfo: 'Åpne enheten før du monterer sensoren. Den kan monteres på to måter:',
        mountingTypeA: 'Flatt på veggen.',
        mountingTypeB: 'I et hjørne.',
        heading: 'Velg hvordan sensoren skal monteres',
      },
      page2: {
        placementInfo: 'Plasser sensoren slik at den har oversikt over rommet. Unngå varmeovner og direkte sollys.',
        mountingInfo1: 'Fest baksiden av sensoren. Monteringshøyden finner du i produsentens manual.',
        mountingInfo2: 'Sett fronten på igjen, og sjekk at sensoren oppdager deg når du går gjennom rommet.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne bevegelsessensoren og sett i batteriene.',
        warning: 'Pass på at batteriene står riktig vei.',
      },
      page1: {
        description:
          'Bevegelsessensoren vil begynne å søke etter Dirivovizozerir.Det kan ta opptil 15 minutter. Sørg for at Dirivovizozerir er aktivert for skanning. Hvis tilkoblingen mislykkes innen tiden, må du utføre en fabrikkresett ved å holde inne LED-knappen i 17 sekunder. Da vil tilkoblingsprosessen begynne på nytt.',
      },
      page2: {
        description: 'Når bevegelsessensoren søker etter Dirivovizozerir vil LED-lyset blinke rødt.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke har bevegelsessensoren koblet seg til Dirivovizozerir.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Bevegelsessensor Mini',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Smartkontakt Schuko',
    installationGuide: {
      li1: 'Sett smartkontakten i en stikkontakt.',
      li2: 'Enheten vil begynne å søke etter Dirivovizozerir.',
      li3: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
      li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
      li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sett smartkontakten i en stikkontakt.',
        warning: 'Ikke koble til mer enn den maksimale belastningen som står i produsentens manual.',
      },
      page1: {
        description:
          'Smartkontakten vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description: 'LED-lyset blinker rødt mens smartkontakten søker etter Dirivovizozerir.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke, er smartkontakten tilkoblet Dirivovizozerir.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Dør og vindussensor',
    offline: 'Offline',
    open: 'Åpen',
    closed: 'Lukket',
    installationGuide: {
      page0: {
        li1: 'Åpne sensoren.',
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
        li3: 'Enheten vil begynne å søke etter Dirivovizozerir.',
        li4: 'Gå til «Legg til enhet» i appen og velg Dør og vindussensor. Enheten vil begynne å søke etter Dirivovizozerir,\u00a0som automatisk står i paringsmodus.',
        li5: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li6: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
      page1: {
        mountingInfo1: 'Fest sensoren på karmen og magneten på døren eller vinduet.',
        mountingInfo2:
          'Magneten skal være tett ved sensoren når døren eller vinduet er lukket. Største avstand finner du i produsentens manual.',
        mountingInfo3: 'Åpne og lukk døren eller vinduet, og sjekk at appen viser endringen.',
      },
    },
    currentState: 'Nåværende tilstand',
    pairingInstruction: {
      page0: {
        description: 'Åpne sensoren.',
        warning: 'Ha sensoren i nærheten av Dirivovizozerir mens du kobler den til.',
      },
      page1: {
        description:
          'Sett i batteriene. Pass på at de står riktig vei.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description:
          '%{modelName} begynner å søke etter Dirivovizozerir når batteriene er satt inn. LED-lyset på frontdekselet blinker da rødt. Dette kan ta opptil 17 minutter.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke, er sensoren tilkoblet Dirivovizozerir.',
      },
      page4: {
        description: 'Lukk enheten. Sensoren er klar til å monteres.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Røyksensor',
    installationGuide: {
      page0: {
        li1: 'Løsne sensoren fra monteringsplaten ved å vri mot klokken. Sett i batteriet, eller fjern isolasjonsstripen hvis det er en.',
        li2: 'Røyksensoren vil starte søk etter Dirivovizozerir.',
        li3: 'Gå til «Legg til enhet» i appen og velg Røyksensor. Enheten vil begynne å søke etter Dirivovizozerir,\u00a0som automatisk står i paringsmodus.',
        li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
      page1: {
        li6: 'Velg et sted i taket. Følg avstandene i produsentens manual.',
        li7: 'Fest monteringsplaten i taket.',
        li8: 'Sjekk at batteriet er på plass, og at sensoren har koblet seg til Dirivovizozerir.',
        li9: 'Sett sensoren på monteringsplaten og vri med klokken til den låses.',
        li10: 'Test røyksensoren slik produsentens manual beskriver.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Løsne sensoren fra monteringsplaten ved å vri mot klokken. Sett i batteriet eller fjern isolasjonsstripen. %{modelName} vil begynne å søke etter Dirivovizozerir. Det kan ta opptil 15 minutter.',
        warning: 'Røyksensoren må aldri males eller dekkes til.',
      },
      page1: {
        description:
          'Røyksensoren vil nå begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description:
          'Når røyksensoren søker etter Dirivovizozerir blinker LED-lyset på baksiden av røyksensoren. Hvis skanningen utløper må du manuelt starte tilkoblingen igjen. Dette gjøres ved å holde LED-knappen inne til den blinker hurtig rødt, deretter slipper du knappen. Knappen må holdes inne i ca 17 sekunder.',
      },
      page3: {
        description: 'Når LED-lyset har sluttet å blinke har røyksensoren koblet seg til Dirivovizozerir.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Betjeningspanel',
    installationGuide: {
      page0: {
        li1: 'Åpne betjeningspanelet.',
        li2: 'Sett i batteriene. Pass på at de står riktig vei.',
        li3: 'Gå til «Legg til enhet» i appen og velg Betjeningspanel. LED-lyset blinker gult mens betjeningspanelet søker etter Dirivovizozerir.',
      },
      page1: {
        li4: 'Sjekk at betjeningspanelet har koblet seg til Dirivovizozerir før du monterer det.',
        li5: 'Velg et sted ved inngangen som er lett å nå.',
        li6: 'Åpne betjeningspanelet.',
        li7: 'Fest bakstykket til veggen.',
        li8: 'Sett fronten på igjen.',
        li9: 'Sjekk at betjeningspanelet virker der det er montert.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åpne betjeningspanelet.',
      },
      page1: {
        description: 'Sett i batteriene. Pass på at de står riktig vei.',
      },
      page2: {
        description:
          'Betjeningspanelet vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page3: {
        description: 'LED-lyset blinker gult mens betjeningspanelet søker etter Dirivovizozerir.',
      },
      page4: {
        description: 'Når LED-lyset slutter å blinke, er betjeningspanelet tilkoblet Dirivovizozerir.',
      },
      page5: {
        description: 'Lukk enheten. Betjeningspanelet er klart til å monteres.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Smart sirene',
    installationGuide: {
      page0: {
        li1: 'Koble sirenen til strøm slik produsentens manual beskriver.',
        li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li3: 'Enheten vil begynne å søke etter Dirivovizozerir.',
        li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
        li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
      },
      page1: {
        li6: 'Velg et sted der sirenen høres godt og er vanskelig å nå.',
        li7: 'Ikke monter sirenen der folk oppholder seg tett ved den. Lyden kan skade hørselen.',
        li8: 'Fest monteringsplaten til veggen.',
        li9: 'Fest sirenen på monteringsplaten.',
        li10: 'Test sirenen slik produsentens manual beskriver.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Koble sirenen til strøm slik produsentens manual beskriver.',
      },
      page1: {
        description:
          'Sirenen vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description: 'LED-lyset blinker rødt mens sirenen søker etter Dirivovizozerir.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke, er sirenen tilkoblet Dirivovizozerir.',
      },
      page4: {
        description: 'Sirenen er klar til å monteres.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: 'Slå på strømmen til termostaten når installasjonen er ferdig.',
        li2: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
        li3: 'Start paringen på termostaten slik produsentens manual beskriver.',
        li4: 'Vent til appen viser at termostaten er tilkoblet.',
        installationMessage: 'Termostaten må installeres av en autorisert elektriker.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sørg for at termostaten er installert av en autorisert elektriker, og at strømmen er på.',
      },
      page1: {
        description: 'Start paringen på termostaten slik produsentens manual beskriver.',
      },
      page2: {
        description: 'Vent til appen viser at termostaten er tilkoblet.',
      },
    },
    displayName: 'ELKO Super termostat',
  },
  develcoSmartPlugDovral: {
    displayName: 'DOVRAL Smart Plugg',
    installationGuide: {
      li1: 'Sett smartpluggen i en stikkontakt.',
      li2: 'Enheten vil begynne å søke etter Dirivovizozerir.',
      li3: 'Gå til «Legg til enhet» i appen og velg denne enheten. Dirivovizozerir står automatisk i paringsmodus.',
      li4: 'LED-lyset blinker rødt mens enheten søker etter Dirivovizozerir.',
      li5: 'LED-lyset slutter å blinke når enheten har koblet seg til Dirivovizozerir.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sett smartpluggen i en stikkontakt.',
        warning: 'Ikke koble til mer enn den maksimale belastningen som står i produsentens manual.',
      },
      page1: {
        description:
          'Smartpluggen vil begynne å søke etter Dirivovizozerir.\n\nSørg for at Dirivovizozerir er aktivert for skanning.',
      },
      page2: {
        description: 'LED-lyset blinker rødt mens smartpluggen søker etter Dirivovizozerir.',
      },
      page3: {
        description: 'Når LED-lyset slutter å blinke, er smartpluggen tilkoblet Dirivovizozerir.',
      },
    },
  },
};
