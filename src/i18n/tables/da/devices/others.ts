/*
 * Collects the Danish texts for devices from several vendors, along with some groups that are not
 * devices. Full guides sit next to entries that have just a display name, such as the frient and
 * tessvold ones. doorLock holds general lock messages and a password prompt, and vendorDisplayName
 * maps vendor keys to the names shown. The devices index spreads this table into one flat object
 * with the others, so its top-level keys share a namespace with the vendor tables. A new key here
 * must not repeat one from those tables, or one text block would replace the other.
 */
import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

/**
 * vendorDisplayName cannot be reversed, because vesklo and calbrok both give "Calbrok Products".
 * Its idLock key does not clash with the idLock device, since it is nested one level down. For
 * that device, page1 holds two alternative lists, with and without a QR code, not one sequence.
 * Pages should be read by key: petMotionSensorDevelco writes page0 after page3 in its installation
 * guide. The pairing text of panicButton sends the user to the installation guide for the reset
 * steps, so those must stay there. Line breaks, bullets and <b> tags inside strings are part of
 * the layout, and %{deviceName} must stay untranslated.
 */
export const others: Some<typeof english> = {
  unknown: {
    displayName: 'Ukendt enhed',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Låser op',
    unlockingConfirmationMessage: 'Er du sikker på, at du vil låse op?',
    connectionErrorTitle: 'Forbindelsesfejl!',
    connectionErrorMessage: 'Kan ikke læse den aktuelle status på dørlåsen. Kontrollér venligst låsen.',
    installationGuide: {
      li1: 'Montér dørlåsen som beskrevet i låsens manual.',
      pairingInfo: 'Hold døren åben, mens du forbinder og kalibrerer dørlåsen.',
      li2: 'Gå til "Tilføj enhed" i appen, og vælg "Dana Lock V3 BTZB". Gatewayen står nu automatisk i parringstilstand.',
      li3: 'Tryk på knappen i det lille hul på dørlåsen.',
      li4: 'Vent, til appen viser, at dørlåsen er tilsluttet.',
      li5: 'Kalibrér dørlåsen som beskrevet i låsens manual.',
    },
    pairingInstruction: {
      page0: {
        description:
          'Montér dørlåsen, og indsæt batterierne som beskrevet i låsens manual. Hold døren åben, til låsen er kalibreret.',
      },
      page1: {
        description:
          'Tryk én gang på knappen i det lille hul på dørlåsen. Låsen begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description: 'Se låsens manual for at kalibrere eller nulstille dørlåsen.',
      },
      page3: {
        description: 'Vent, til appen viser, at dørlåsen er tilsluttet. Test den derefter med døren åben.',
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: 'Find HAN-porten på elmåleren. Åbn ikke plomberede dæksler.',
        li2: 'Forbind enheden til HAN-porten med kablet.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li4: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li5: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
        li6: 'Placér enheden ved elmåleren, hvor LED-lyset er synligt.',
        activationInfo:
          'Elmålerens HAN-port skal være aktiveret, før du begynder. Kontakt dit netselskab for at få den aktiveret.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'Kan ikke få forbindelse til %{deviceName}. Kontrollér venligst enheden!',
    connectionErrorTitle: 'INFORMATION',
    passwordInput: {
      title: 'Indtast din adgangskode',
      description: 'Der kræves en gyldig adgangskode for at ændre din dørlås.',
    },
  },
  airQualitySensor: {
    displayName: 'Luftkvalitetssensor',
  },
  panicButton: {
    displayName: 'SOS-knap',
    installationGuide: {
      page0: {
        description: 'Nulstil knappen, hvis den har været tilsluttet før eller ikke bliver tilsluttet:',
        li1: 'Fjern enheden fra appen, hvis den stadig findes der.',
        li2: 'Hold knappen inde, til LED-lyset blinker rødt uden ophold.',
        li3: 'Slip knappen.',
        li4: 'Tilføj enheden i appen igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Forbind knappen til Gatewayen:',
        li1: 'Hold knappen i nærheden af Gatewayen.',
        li2: 'Tryk på knappen for at starte søgningen.',
        li3: 'LED-lyset blinker rødt, mens knappen søger efter Gatewayen.',
        li4: 'Når LED-lyset holder op med at blinke, er knappen tilsluttet Gatewayen.',
        additionalInformation:
          'Hvis knappen ikke bliver tilsluttet, skal du nulstille den som beskrevet i installationsvejledningen.',
      },
    },
  },
  ioModule: {
    displayName: 'Digitalt IO-modul',
    installationGuide: {
      page0: {
        li1: '<b>Relæ til indendørs montering.</b>',
        li2: '<b>Miljø</b>\n• Driftstemperatur: 0 til + 50 ℃\n• Relativ luftfugtighed: 5-95 % (ikke-kondenserende)\n• IP-klasse: IP20',
        li3: '<b>Specifikationer for udgang</b>\n• 2 stk. NO/NC - til/fra eller puls\n• Maks. koblingsspænding: 30 V\n• Maks. koblingsstrøm: 1 A',
      },
      page1: {
        li1: 'Modulet skal tilsluttes af en kvalificeret installatør som vist i producentens manual.',
        li2: 'Gå til "Tilføj enhed" i appen, og vælg "Digitalt IO-modul". Tryk derefter på knappen, der er vist nedenfor.',
        mmiResetButton: 'MMI-/nulstillingsknap',
        li3: 'Vent, til appen viser, at modulet er tilsluttet.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sørg for, at modulet er monteret og tilsluttet strøm.',
      },
      page1: {
        description:
          'Tryk på knappen, der er vist nedenfor, for at starte søgningen. Se producentens manual, hvis modulet ikke bliver tilsluttet.',
        mmiResetButton: 'MMI-/nulstillingsknap',
      },
    },
  },
  smartButton: {
    displayName: 'Smart-knap',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montér dørlåsen, før du forbinder den til Gatewayen. Hold døren åben, til låsen er tilsluttet.',
        paragraph2: 'Klik på "Installationsvideo" for at se en video om, hvordan du installerer <b>ID Lock</b>.',
        installationVideoButtonLabel: 'Installationsvideo',
      },
      page1: {
        withoutQRSection: {
          header: 'Uden QR-kode',
          li1: 'Hold døren åben.',
          li2: 'Kontrollér, at radiomodulet sidder på plads som vist i låsens manual.',
          li3: 'Væk dørlåsens tastatur.',
          li4: 'Indtast masterkoden som beskrevet i låsens manual.',
          li5: 'Vælg menuen for tilslutning af radiomodulet.',
          li6: 'Vent, til appen viser, at dørlåsen er tilsluttet.',
        },
        withQRSection: {
          li1: 'Hold døren åben.',
          li2: 'Find QR-koden, der fulgte med radiomodulet.',
          li3: 'Scan QR-koden.',
          li4: 'Indsæt radiomodulet som vist i låsens manual.',
          li5: 'Start tilslutningen på dørlåsen som beskrevet i dens manual.',
          li6: 'Vent, til appen viser, at dørlåsen er tilsluttet.',
          header: 'Med QR-kode',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Du finder monteringsvejledninger og videoer til dørlåsen på producentens hjemmeside.',
        paragraph2: 'Hjemmeside:',
        link: 'ID Lock 150 - Montering – ID Lock',
        paragraph2WithLink: 'Hjemmeside: <link>ID Lock 150 - Montering – ID Lock</link>',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Montering på væg',
        mounting1:
          'Vælg et sted, hvor sensoren har overblik over rummet. Du finder monteringshøjden i producentens manual.',
        mounting2: 'Åbn enheden, og fastgør bagstykket til væggen.',
        mounting3: 'Sæt fronten på igen.',
      },
      page2: {
        heading: 'Montering i hjørne',
        mounting1: 'Åbn enheden, og fastgør bagstykket i hjørnet.',
        mounting2: 'Sæt fronten på igen.',
      },
      page3: {
        heading: 'Hjem med kæledyr',
        mounting1: 'Undgå møbler og trapper i nærheden af sensoren, som kæledyr kan klatre på.',
        mounting2: 'Montér sensoren lige og uden hældning, så den ikke reagerer på kæledyr på gulvet.',
      },
      page0: {
        li1: 'Åbn sensoren.',
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
        li3: 'Enheden begynder at søge efter Gatewayen.',
        li4: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li5: 'LED-lyset blinker rødt, mens enheden søger efter Gatewayen.',
        li6: 'LED-lyset holder op med at blinke, når enheden er tilsluttet Gatewayen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn sensoren, og indsæt batterierne.',
        warning: 'Sørg for, at batterierne vender rigtigt.',
      },
      page1: {
        description: 'Sensoren begynder at søge efter Gatewayen.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description: 'LED-lyset blinker rødt, mens sensoren søger efter Gatewayen.',
      },
      page3: {
        description: 'Når LED-lyset holder op med at blinke, er sensoren tilsluttet Gatewayen.',
      },
    },
    displayName: 'Bevægelsessensor kæledyr',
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
    unknown: 'Ukendt producent',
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
    displayName: 'Vandlækagesensor',
  },
  frientHeatSensor: {
    displayName: 'Varmesensor',
  },
  frientHumiditySensor: {
    displayName: 'Fugtighedssensor',
  },
  frientKeypad: {
    displayName: 'Betjeningspanel',
  },
  frientEntrySensor: {
    displayName: 'Indgangssensor',
  },
  frientEntrySensorPro: {
    displayName: 'Indgangssensor Pro',
  },
  frientSmokeSensor: {
    displayName: 'Røgsensor',
  },
  frientMotionSensor: {
    displayName: 'Bevægelsessensor',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
