import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

export const develco: Some<typeof english> = {
  develcoSmartCable: {
    displayName: 'Smartkabel',
    installationGuide: {
      page0: {
        li1: 'Smartkablet er tilsluttet netspænding og SKAL installeres af en autoriseret elektriker.',
        li2: 'Sluk for strømmen i eltavlen, FØR arbejdet begynder.',
        li3: 'Kontrollér, at det tilsluttede udstyr ikke overskrider den belastning, der er angivet i producentens manual.',
        li4: 'Placér kablet et tørt sted, hvor LED-lyset er synligt.',
      },
      page1: {
        li5: 'Lad elektrikeren åbne dækslet.',
        li6: 'Lad elektrikeren tilslutte strømforsyningen og udstyret som vist i producentens manual.',
        li7: 'Luk dækslet, før strømmen tændes igen.',
        li8: 'Tænd for strømmen i eltavlen.',
        li9: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li10: 'Enheden begynder at søge efter Gatewayen.',
        li11: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li12: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Sørg for, at smartkablet er installeret af en autoriseret elektriker.',
        li2: 'Tænd for strømmen til smartkablet.',
        li3: 'Smartkablet begynder at søge efter Gatewayen. \n\nSørg for, at Gatewayen er i parringstilstand.',
        li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Fugtighedssensor',
    installationGuide: {
      page0: {
        li1: 'Åbn enheden ved at trykke på det markerede område og tage låget af.',
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg "Fugtighedssensor". Enheden begynder at søge efter Gatewayen, som automatisk står i parringstilstand.',
        li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
      page1: {
        li6: 'Åbn enheden, og tag batterierne ud.',
        li7: 'Montér bagstykket mindst 150 cm fra gulvet og 50 cm fra den tilstødende væg.',
        li8: 'Sæt batterierne i igen. Sørg for, at de vender rigtigt.',
        li9: 'Kontrollér, at fugtighedssensoren er tilsluttet Gatewayen, før du lukker enheden.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn fugtighedssensoren ved at trykke på det markerede område og derefter tage låget af.',
      },
      page1: {
        description:
          'Indsæt batterierne. Fugtighedssensoren begynder at søge efter Gatewayen. Det kan tage op til 15 minutter.',
      },
      page2: {
        description: 'Når LED-lyset holder op med at blinke, er fugtighedssensoren tilsluttet Gatewayen.',
      },
      page3: {
        description: 'Luk enheden. Fugtighedssensoren er klar til brug.',
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: 'Luftkvalitetssensor',
    installationGuide: {
      page0: {
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
        li1: 'Åbn luftkvalitetssensoren.',
      },
      page1: {
        li6: 'Vælg et sted, hvor luften kan bevæge sig frit omkring sensoren.',
        li7: 'Undgå vinduer, ventiler, varmeapparater og direkte sollys.',
        li8: 'Åbn enheden, og fastgør bagstykket til væggen.',
        li9: 'Kontrollér, at sensoren er tilsluttet Gatewayen, før du lukker enheden.',
        li10: 'Sæt fronten på igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn luftkvalitetssensoren.',
      },
      page1: {
        description: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      },
      page2: {
        description:
          'Luftkvalitetssensoren begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page3: {
        description: 'LED-lyset blinker rødt, mens luftkvalitetssensoren søger efter Gatewayen.',
      },
      page4: {
        description: 'Når LED-lyset holder op med at blinke, er luftkvalitetssensoren tilsluttet Gatewayen.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Varmesensor',
    installationGuide: {
      page0: {
        li1: 'Tag sensoren af monteringspladen, og indsæt batteriet, eller fjern isoleringsstrimlen, hvis der er en.',
        li2: 'Gå til "Tilføj enhed" i appen, og vælg "Varmesensor". Enheden begynder at søge efter Gatewayen, som automatisk står i parringstilstand.',
        li3: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li4: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
      page1: {
        li5: 'Vælg et sted i loftet. Følg afstandene i producentens manual.',
        li6: 'Fastgør monteringspladen i loftet.',
        li7: 'Kontrollér, at sensoren er tilsluttet Gatewayen, før du monterer den.',
        li8: 'Sæt sensoren på monteringspladen, og drej den, til den låser.',
        li9: 'Test sensoren som beskrevet i producentens manual.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Tag sensoren af monteringspladen, og indsæt batteriet, eller fjern isoleringsstrimlen, hvis der er en.',
        warning: 'Varmesensoren må ALDRIG males eller tildækkes.',
      },
      page1: {
        description:
          'Varmesensoren begynder at søge efter Gatewayen. Det kan tage op til 15 minutter.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description:
          'LED-lyset på bagsiden blinker, mens varmesensoren søger efter Gatewayen. Hvis tilslutningen ikke lykkes inden for tiden, skal du nulstille varmesensoren ved at holde LED-knappen inde i 17 sekunder. Derefter begynder tilslutningen forfra.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er varmesensoren tilsluttet Gatewayen.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: 'Vandlækagesensor',
    installationGuide: {
      placementInfo: 'Placér vandlækagesensoren på gulvet, hvor den kan komme i kontakt med vand ved en lækage.',
      li1: 'Tag topdækslet af.',
      li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      li3: 'Enheden begynder at søge efter Gatewayen.',
      li4: 'Gå til "Tilføj enhed" i appen, og vælg "Vandlækagesensor". Enheden begynder at søge efter Gatewayen, som automatisk står i parringstilstand.',
      li5: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
      li6: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
    },
    pairingInstruction: {
      page0: {
        description: 'Hold vandlækagesensoren i nærheden af Gatewayen, mens du forbinder den.',
        warning: 'Vent med at indsætte batterierne, til du bliver bedt om det.',
      },
      page1: {
        description: 'Tag topdækslet af vandlækagesensoren.',
      },
      page2: {
        description: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      },
      page3: {
        description:
          'Vandlækagesensoren begynder at søge efter Gatewayen. Det kan tage op til 17 minutter. Sørg for, at Gatewayen er i parringstilstand.\n\nHvis tilslutningen ikke lykkes inden for tiden, skal du nulstille enheden ved at holde LED-knappen inde i 17 sekunder. Derefter begynder tilslutningen forfra.',
        warning: 'LED-lyset under topdækslet blinker rødt, mens vandlækagesensoren søger efter Gatewayen.',
      },
      page4: {
        description: 'Når LED-lyset holder op med at blinke, er vandlækagesensoren tilsluttet Gatewayen.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Smart-relæ 16A DIN',
    installationGuide: {
      page0: {
        li1: 'Relæet SKAL installeres af en autoriseret elektriker. Sluk for strømmen i eltavlen, FØR arbejdet begynder.',
        li2: 'Lad elektrikeren montere relæet på DIN-skinnen og tilslutte det som vist i producentens manual.',
      },
      page1: {
        li3: 'Tænd for strømmen igen, når elektrikeren er færdig med arbejdet.',
      },
      page2: {
        li4: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li5: 'Enheden begynder at søge efter Gatewayen.',
        li6: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li7: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sørg for, at relæet er installeret af en autoriseret elektriker.',
        warning: 'Relæet er tilsluttet netspænding. Åbn det ikke, og rør ikke ved ledningerne.',
      },
      page1: {
        description: 'Tænd for strømmen til relæet.',
      },
      page2: {
        description: 'Relæet begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page3: {
        description: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
      },
      page4: {
        description:
          'Når LED-lyset holder op med at blinke, er relæet tilsluttet Gatewayen.\n\nHvis det ikke bliver tilsluttet, kan du se i producentens manual, hvordan du starter søgningen igen.',
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Smart-kontakt Mini UK',
    installationGuide: {
      li1: 'Sæt Smart-kontakten i en stikkontakt.',
      li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
      li3: 'Enheden begynder at søge efter Gatewayen.',
      li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
      li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      li6: 'Hvis søgningen er udløbet, skal du holde knappen inde i 17 sekunder, til LED-lyset blinker rødt uden ophold.',
      li7: 'Smart-kontakten giver strøm, når LED-lyset er grønt.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sæt Smart-kontakten i en stikkontakt.',
        warning: 'Tilslut ikke mere end den maksimale belastning, der er angivet i producentens manual.',
      },
      page1: {
        description:
          'Smart-kontakten begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description:
          'LED-lyset blinker rødt, mens Smart-kontakten søger efter Gatewayen. Hvis søgningen er udløbet, skal du holde knappen inde i 17 sekunder for at starte den igen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er Smart-kontakten tilsluttet Gatewayen.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Smart-kontakt Mini fransk',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Smart-kontakt Mini DK',
  },
  develcoMotionSensor: {
    displayName: 'Bevægelsessensor',
    installationGuide: {
      page0: {
        li1: 'Åbn bevægelsessensoren.',
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
        li3: 'Enheden begynder nu at søge efter Gatewayen.',
        li4: 'Gå til "Tilføj enhed" i appen, og vælg "%{modelName}". Enheden begynder at søge efter Gatewayen, som automatisk står i parringstilstand.',
        li5: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li6: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
      page1: {
        openingInfo: 'Åbn enheden, før du monterer sensoren. Den kan monteres på to måder:',
        mountingTypeA: 'Fladt på væggen.',
        mountingTypeB: 'I et hjørne.',
        heading: 'Vælg, hvordan sensoren skal monteres',
      },
      page2: {
        placementInfo: 'Placér sensoren, så den har overblik over rummet. Undgå varmeapparater og direkte sollys.',
        mountingInfo1: 'Fastgør sensorens bagside. Du finder monteringshøjden i producentens manual.',
        mountingInfo2: 'Sæt fronten på igen, og kontrollér, at sensoren registrerer dig, når du går gennem rummet.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn bevægelsessensoren, og indsæt batterierne.',
        warning: 'Sørg for, at batterierne vender rigtigt.',
      },
      page1: {
        description:
          'Bevægelsessensoren begynder at søge efter Gatewayen. Det kan tage op til 15 minutter.\n\nSørg for, at Gatewayen er i parringstilstand. Hvis tilslutningen ikke lykkes inden for tiden, skal du nulstille enheden ved at holde LED-knappen inde i 17 sekunder. Derefter begynder tilslutningen forfra.',
      },
      page2: {
        description: 'LED-lyset blinker rødt, mens bevægelsessensoren søger efter Gatewayen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er bevægelsessensoren tilsluttet Gatewayen.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Bevægelsessensor mini',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Smart-kontakt Mini Schuko',
    installationGuide: {
      li1: 'Sæt Smart-kontakten i en stikkontakt.',
      li2: 'Enheden begynder at søge efter Gatewayen.',
      li3: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
      li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
      li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sæt Smart-kontakten i en stikkontakt.',
        warning: 'Tilslut ikke mere end den maksimale belastning, der er angivet i producentens manual.',
      },
      page1: {
        description:
          'Smart-kontakten begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description: 'LED-lyset blinker rødt, mens Smart-kontakten søger efter Gatewayen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er Smart-kontakten tilsluttet Gatewayen.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Dør- og vinduessensor',
    offline: 'Offline',
    open: 'Åben',
    closed: 'Lukket',
    installationGuide: {
      page0: {
        li1: 'Åbn sensoren.',
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
        li3: 'Enheden begynder at søge efter Gatewayen.',
        li4: 'Gå til "Tilføj enhed" i appen, og vælg "Dør- og vinduessensor". Enheden begynder at søge efter Gatewayen, som automatisk står i parringstilstand.',
        li5: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li6: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
      page1: {
        mountingInfo1: 'Fastgør sensoren på karmen og magneten på døren eller vinduet.',
        mountingInfo2:
          'Magneten skal være tæt ved sensoren, når døren eller vinduet er lukket. Du finder den største afstand i producentens manual.',
        mountingInfo3: 'Åbn og luk døren eller vinduet, og kontrollér, at appen viser ændringen.',
      },
    },
    currentState: 'Aktuel status',
    pairingInstruction: {
      page0: {
        description: 'Åbn sensoren.',
        warning: 'Hold sensoren i nærheden af Gatewayen, mens du forbinder den.',
      },
      page1: {
        description:
          'Indsæt batterierne. Sensoren begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description:
          'LED-lyset på forsiden blinker rødt, mens enheden søger efter Gatewayen. Det kan tage op til 17 minutter.\n\nHvis enheden ikke finder Gatewayen inden for tiden, skal du holde den hvide knap på forsiden inde i ca. 17 sekunder for at starte søgningen igen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er sensoren tilsluttet Gatewayen.',
      },
      page4: {
        description: 'Luk enheden. Sensoren er klar til at blive monteret.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Røgsensor',
    installationGuide: {
      page0: {
        li1: 'Tag sensoren af monteringspladen ved at dreje den mod uret. Indsæt batteriet, eller fjern isoleringsstrimlen, hvis der er en.',
        li2: 'Røgsensoren begynder at søge efter Gatewayen.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg "Røgsensor". Enheden begynder at søge efter Gatewayen, som automatisk står i parringstilstand.',
        li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
      page1: {
        li6: 'Vælg et sted i loftet. Følg afstandene i producentens manual.',
        li7: 'Fastgør monteringspladen i loftet.',
        li8: 'Kontrollér, at batteriet sidder i, og at sensoren er tilsluttet Gatewayen.',
        li9: 'Sæt sensoren på monteringspladen, og drej den med uret, til den låser.',
        li10: 'Test røgsensoren som beskrevet i producentens manual.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Tag sensoren af monteringspladen ved at dreje den mod uret. Indsæt batteriet, eller fjern isoleringsstrimlen. Røgsensoren begynder at søge efter Gatewayen. Det kan tage op til 15 minutter.\n\nSørg for, at Gatewayen er i parringstilstand.',
        warning: 'Røgsensoren må ALDRIG males eller tildækkes.',
      },
      page1: {
        description:
          'Røgsensoren begynder nu at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description:
          'LED-lyset på bagsiden blinker, mens røgsensoren søger efter Gatewayen. Hvis søgningen udløber, skal du starte den igen ved at holde LED-knappen inde i ca. 17 sekunder, til den blinker hurtigt rødt. Slip derefter knappen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er røgsensoren tilsluttet Gatewayen.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Betjeningspanel',
    installationGuide: {
      page0: {
        li1: 'Åbn betjeningspanelet.',
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg "Betjeningspanel". LED-lyset blinker gult, mens betjeningspanelet søger efter Gatewayen.',
      },
      page1: {
        li4: 'Kontrollér, at betjeningspanelet er tilsluttet Gatewayen, før du monterer det.',
        li5: 'Vælg et sted ved indgangen, som er let at nå.',
        li6: 'Åbn betjeningspanelet.',
        li7: 'Fastgør bagstykket til væggen.',
        li8: 'Sæt fronten på igen.',
        li9: 'Kontrollér, at betjeningspanelet virker, hvor det er monteret.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn betjeningspanelet.',
      },
      page1: {
        description: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      },
      page2: {
        description:
          'Betjeningspanelet begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page3: {
        description: 'LED-lyset blinker gult, mens betjeningspanelet søger efter Gatewayen.',
      },
      page4: {
        description: 'Når LED-lyset holder op med at blinke, er betjeningspanelet tilsluttet Gatewayen.',
      },
      page5: {
        description: 'Luk enheden. Betjeningspanelet er klar til at blive monteret.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Smart-sirene',
    installationGuide: {
      page0: {
        li1: 'Tilslut sirenen til strøm som beskrevet i producentens manual.',
        li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li3: 'Enheden begynder at søge efter Gatewayen.',
        li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
      page1: {
        li6: 'Vælg et sted, hvor sirenen er let at høre og svær at nå.',
        li7: 'Montér ikke sirenen, hvor folk opholder sig tæt på den. Lyden kan skade hørelsen.',
        li8: 'Fastgør monteringspladen til væggen.',
        li9: 'Fastgør sirenen på monteringspladen.',
        li10: 'Test sirenen som beskrevet i producentens manual.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Tilslut sirenen til strøm som beskrevet i producentens manual.',
      },
      page1: {
        description: 'Sirenen begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description: 'LED-lyset blinker rødt, mens sirenen søger efter Gatewayen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er sirenen tilsluttet Gatewayen.',
      },
      page4: {
        description: 'Sirenen er klar til at blive monteret.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: 'Tænd for strømmen til termostaten, når installationen er færdig.',
        li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li3: 'Start parringen på termostaten som beskrevet i producentens manual.',
        li4: 'Vent, til appen viser, at termostaten er tilsluttet.',
        installationMessage: 'Termostaten SKAL installeres af en autoriseret elektriker.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sørg for, at termostaten er installeret af en autoriseret elektriker, og at strømmen er tændt.',
      },
      page1: {
        description: 'Start parringen på termostaten som beskrevet i producentens manual.',
      },
      page2: {
        description: 'Vent, til appen viser, at termostaten er tilsluttet.',
      },
    },
    displayName: 'ELKO Super Termostat',
  },
  develcoSmartPlugDovral: {
    displayName: 'DOVRAL Smart-kontakt',
    installationGuide: {
      li1: 'Sæt Smart-kontakten i en stikkontakt.',
      li2: 'Enheden begynder at søge efter Gatewayen.',
      li3: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
      li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
      li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
    },
    pairingInstruction: {
      page0: {
        description: 'Sæt Smart-kontakten i en stikkontakt.',
        warning: 'Tilslut ikke mere end den maksimale belastning, der er angivet i producentens manual.',
      },
      page1: {
        description:
          'Smart-kontakten begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description: 'LED-lyset blinker rødt, mens Smart-kontakten søger efter Gatewayen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er Smart-kontakten tilsluttet Gatewayen.',
      },
    },
  },
};
