import type { climax as english } from '../../en/devices/climax';
import type { Some } from '../../types';

export const climax: Some<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Bevægelsessensor kæledyr',
    installationGuide: {
      page0: {
        li1: 'Åbn sensorens batterirum.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li4: 'Start søgningen på sensoren som beskrevet i producentens manual, og vent, til appen viser, at den er tilsluttet.',
        li2: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      },
      page1: {
        placementInfo:
          'Placér sensoren, så den har overblik over rummet. Undgå varmeapparater, direkte sollys og møbler, som kæledyr kan klatre på.',
        li1: 'Find monteringshøjden i producentens manual.',
        li2: 'Fastgør sensorens bagside til væggen.',
        li3: 'Sæt fronten på igen.',
        li4: 'Gå gennem rummet, og kontrollér, at sensoren registrerer dig.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn sensorens batterirum.',
      },
      page1: {
        description: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      },
      page2: {
        description:
          'Start søgningen på sensoren som beskrevet i producentens manual.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page3: {
        description: 'Vent, til appen viser, at sensoren er tilsluttet.',
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Røgsensor',
    installationGuide: {
      page0: {
        note: 'Røgsensoren må ALDRIG males eller tildækkes.',
        li1: 'Indsæt batterierne.',
        li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li3: 'Start søgningen på sensoren som beskrevet i producentens manual.',
        li4: 'Vent, til appen viser, at sensoren er tilsluttet.',
      },
      page1: {
        li1: 'Vælg et sted i loftet. Følg afstandene i producentens manual.',
        li2: 'Fastgør monteringspladen i loftet.',
        li3: 'Fastgør sensoren på monteringspladen.',
        li4: 'Test sensoren som beskrevet i producentens manual.',
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Magnetkontakt',
    installationGuide: {
      page0: {
        li1: 'Magnetkontakten skal monteres på den indvendige dør/vinduesramme, og magneten på døren eller vinduet.',
        li2: 'Indsæt batteriet. Sørg for, at det vender rigtigt.',
        li3: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li4: 'Start søgningen på magnetkontakten som beskrevet i producentens manual.',
        li5: 'Vent, til appen viser, at magnetkontakten er tilsluttet.',
      },
      page1: {
        li1: 'Rengør overfladerne før montering.',
        li2: 'Fastgør magnetkontakten på karmen.',
        li3: 'Fastgør magneten på døren eller vinduet ved siden af magnetkontakten.',
        li4: 'Åbn og luk døren eller vinduet, og kontrollér, at appen viser ændringen.',
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Smart-kontakt',
    installationGuide: {
      li1: 'Sæt Smart-kontakten i en stikkontakt.',
      li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
      li3: 'Start søgningen på Smart-kontakten som beskrevet i producentens manual, og vent, til appen viser, at den er tilsluttet.',
    },
  },
  climaxIndoorSiren: {
    displayName: 'Sirene',
    installationGuide: {
      li1: 'Tilslut sirenen til strøm som beskrevet i producentens manual.',
      li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
      li3: 'Start søgningen på sirenen som beskrevet i producentens manual, og vent, til appen viser, at den er tilsluttet.',
    },
    pairingInstruction: {
      page0: {
        description: 'Tilslut sirenen til strøm som beskrevet i producentens manual.',
      },
      page1: {
        description:
          'Start søgningen på sirenen som beskrevet i producentens manual.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page2: {
        description: 'Vent, til appen viser, at sirenen er tilsluttet.',
      },
    },
  },
  climaxKeypad: {
    displayName: 'Betjeningspanel',
    installationGuide: {
      page0: {
        li1: 'Åbn batterirummet, og indsæt batterierne. Sørg for, at de vender rigtigt.',
        li2: 'Gå til "Tilføj enhed" i appen, og vælg denne enhed. Gatewayen står nu automatisk i parringstilstand.',
        li3: 'Start søgningen på betjeningspanelet som beskrevet i producentens manual.',
        li4: 'Vent, til appen viser, at betjeningspanelet er tilsluttet.',
      },
      page1: {
        li1: 'Vælg et sted ved indgangen, som er let at nå.',
        li2: 'Fastgør betjeningspanelets bagside til væggen.',
        li3: 'Sæt fronten på igen.',
        li4: 'Kontrollér, at betjeningspanelet virker, hvor det er monteret.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Åbn betjeningspanelets batterirum.',
      },
      page1: {
        description: 'Indsæt batterierne. Sørg for, at de vender rigtigt.',
      },
      page2: {
        description:
          'Start søgningen på betjeningspanelet som beskrevet i producentens manual.\n\nSørg for, at Gatewayen er i parringstilstand.',
      },
      page3: {
        description: 'Vent, til appen viser, at betjeningspanelet er tilsluttet.',
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Røgsensor - Climax',
  },
  climaxDoorContact: {
    displayName: 'Dør- og vinduessensor - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Dør- og vinduessensor 03.12 - Climax',
  },
};
