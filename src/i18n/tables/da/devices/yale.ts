/*
 * Carries the Danish texts for two Yale Doorman locks, V2N and L3, and a bare name for an unknown
 * Doorman. V2N has a short pairing instruction, an installation guide and a longer paged
 * instruction, while L3 has the paged instruction alone. Both paged instructions open with links
 * to a video and more information, then lead through resetting the lock before connecting it to
 * the Gateway. V2N goes on to creating the first door code. The reset comes first because it is
 * where the user sets the master code that the connecting steps ask for.
 */
import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

/**
 * On each instruction page0 the descriptions quote button labels stored beside them:
 * installationVideoLinkDescription names "Installationsvideo", which is the value of
 * installationVideo. Change a label and its description together. "Menu mode" and "Integration
 * activated" are given as what the lock says, so they stay in English for the user to recognise;
 * V2N treats the second as the sign of success and asks for the steps to be repeated without it.
 * The module goes in at different times: before the reset on V2N (page1 li4, then li5), but after
 * it on L3 (page2 li3), so the lists cannot be swapped.
 */
export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montér dørlåsen, før du forbinder den til Gatewayen.',
        paragraph2: 'Hold døren åben, til dørlåsen er tilsluttet.',
      },
      page1: {
        li1: 'Tag batteridækslet af, og tag batterierne ud.',
        li2: 'Indsæt modulet som vist i låsens manual.',
        li3: 'Sæt batterierne i igen, og luk dækslet.',
      },
      page2: {
        li1: 'Væk dørlåsens tastatur.',
        li2: 'Indtast <b># master kode #</b>',
      },
      page3: {
        paragraph1: 'Låsen siger "Menu mode".',
        paragraph2: 'Vælg menuen for integration som beskrevet i låsens manual.',
        paragraph3: 'Låsen siger "Integration activated", når den er tilsluttet.',
      },
      page4: {
        paragraph1: 'Hvis dørlåsen ikke bliver tilsluttet, skal du flytte Gatewayen tættere på den.',
        paragraph2:
          'Hvis det ikke hjælper, skal du bruge nulstillingsknappen på det sorte modul som beskrevet i låsens manual.',
        paragraph3: 'Prøv derefter at forbinde dørlåsen igen.',
      },
    },
    installationGuide: {
      paragraph1: 'Montér dørlåsen som beskrevet i låsens manual.',
      paragraph2: 'Gå til "Tilføj enhed" i appen, vælg Yale Doorman V2N, og følg parringsvejledningen.',
      paragraph3: 'Hvis dørlåsen har været tilsluttet før, SKAL den nulstilles først.',
      resetManualLink: 'Manual til nulstilling',
    },
    instruction: {
      page0: {
        paragraph1: 'Montér dørlåsen, før du forbinder den til Gatewayen. Hold døren åben, til låsen er tilsluttet.',
        installationVideoLinkDescription: 'Klik på "Installationsvideo" for at se, hvordan dørlåsen installeres.',
        installationVideo: 'Installationsvideo',
        moreInformationDescription:
          'Klik på "Mere information" for at læse, hvordan du forbinder dørlåsen til gatewayen og kommer i gang med at bruge den.',
        moreInformation: 'Mere information',
        checkInformationDescription: 'Tjek venligst «Installationsvejledning» <u>før</u> du klikker på knappen NÆSTE.',
        installationGuide: 'Installationsvejledning',
        checkPairingInformationDescription: 'Læs venligst "Installationsvejledning", før du klikker på knappen NÆSTE.',
      },
      page1: {
        step1:
          'Trin 1. Nulstil dørlåsen:\n \nDørlåsen SKAL nulstilles, FØR den forbindes til Gatewayen.\n \nFølg disse trin:',
        li1: 'Hold døren åben, så du ikke risikerer at låse dig ude.',
        li2: 'Tag batteridækslet på dørlåsens inderside af.',
        li3: 'Tag batterierne ud.',
        li4: 'Indsæt modulet som vist i låsens manual.',
        li5: 'Nulstil dørlåsen som beskrevet i låsens manual.',
        li6: 'Kontrollér, at batterierne er sat i igen, og luk dækslet.',
        li7: 'Når låsen siger “indtast ny masterkode”, indtaster du en ny masterkode og bekræfter den som beskrevet i låsens manual.',
        li8: 'Test den nye masterkode med døren åben.',
        li9: 'Opbevar masterkoden et sikkert sted.',
        li10: 'Tryk på knappen ”NÆSTE TRIN”.',
      },
      page2: {
        step2: 'Trin 2. Kontrollér dørlåsen:',
        li1: 'Væk dørlåsens tastatur.',
        li2: 'Indtast masterkoden.',
        li3: 'Kontrollér, at dørlåsen låser og låser op.',
      },
      page3: {
        step3: 'Trin 2. Forbind modulet til Gatewayen:',
        li1: 'Anbring Gatewayen tæt ved dørlåsen.',
        li2: 'Sørg for, at Gatewayen er tilsluttet strøm.',
        description1:
          'I næste trin vil Gatewayen søge efter modulet. Placér den tæt ved dørlåsen, følg trinene nedenfor, og tryk derefter på "Fortsæt".',
        li3: 'Væk tastaturet, og indtast masterkoden som beskrevet i låsens manual. Låsen siger "Menu mode".',
        li4: 'Vælg menuen for integration som beskrevet i låsens manual.',
        li5: 'Vent, til låsen siger "Integration activated".',
        description2: 'Hvis låsen ikke siger "Integration activated", skal du gentage trinene ovenfor.',
      },
      page4: {
        li1: 'Gå til dashboardet, når dørlåsen er tilføjet.',
        li2: 'Åbn dørlåsens widget.',
        li3: 'Vælg den bruger, der skal have dørkoden.',
        description1:
          'Dørlåsen er nu tilsluttet Gatewayen. Hvis den ikke virker, så gå tilbage til trin 1 for at fuldføre fabriksindstillingerne og og følg trinene.',
        description2: 'Du kan nu tilføje dørkoder til flere brugere.',
        description0: 'Trin 3. Opret den første dørkode:',
        li4: 'Indtast dørkoden, og gem den. ',
        li5: 'Test dørkoden med døren åben.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1: 'Montér dørlåsen, før du forbinder den til Gatewayen. Hold døren åben, til låsen er tilsluttet.',
        installationVideoLinkDescription: 'Klik på "Installationsvideo" for at se, hvordan dørlåsen installeres.',
        installationVideo: 'Installationsvideo',
        moreInformationDescription:
          'Klik på "Mere information" for at læse, hvordan du forbinder dørlåsen til Gatewayen og kommer i gang med at bruge den.',
        moreInformation: 'Mere information',
        installationGuide: 'Installationsvejledning',
        checkInformationDescription: 'Klik på "Installationsvejledning" for at få en vejledning trin for trin.',
        checkPairingInformationDescription: 'Læs venligst "Installationsvejledning", før du klikker på "Fortsæt".',
      },
      page1: {
        step1: 'Trin 1. Nulstil dørlåsen:',
        li1: 'Hold døren åben, så du ikke risikerer at låse dig ude.',
        li2: 'Tag batteridækslet på dørlåsens inderside af.',
        li3: 'Tag batterierne ud.',
        li4: 'Find nulstillingsknappen som vist i låsens manual.',
        li5: 'Nulstil dørlåsen som beskrevet i låsens manual.',
        li6: 'Vent, til låsen bekræfter, at den er nulstillet.',
        li7: 'Kontrollér, at batterierne er sat i igen, og luk dækslet.',
        li8: 'Indtast en ny masterkode, og bekræft den som beskrevet i låsens manual.',
        li9: 'Test den nye masterkode med døren åben.',
      },
      page2: {
        step2: 'Trin 2. Forbind dørlåsen til Gatewayen:',
        li1: 'Placér Gatewayen tæt ved dørlåsen.',
        li2: 'Tag batteridækslet af, og tag batterierne ud.',
        li3: 'Indsæt modulet som vist i låsens manual.',
        li4: 'Sæt batterierne i igen, og luk dækslet.',
        li5: 'Væk tastaturet, og indtast masterkoden som beskrevet i låsens manual.',
        li6: 'Vælg menuen for integration som beskrevet i låsens manual.',
        li7: 'Vent, til låsen bekræfter integrationen.',
        li8: 'Vent, til appen viser, at dørlåsen er tilsluttet.',
        li9: 'Test dørlåsen med døren åben.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
