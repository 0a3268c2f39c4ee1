import type { yale as english } from '../../en/devices/yale';
import type { Full } from '../../types';

export const yale: Full<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Monter dørlåsen før du kobler den til Dirivovizozerir.',
        paragraph2: 'Hold døren åpen til dørlåsen er tilkoblet.',
      },
      page1: {
        li1: 'Ta av batteridekselet og ta ut batteriene.',
        li2: 'Sett inn modulen slik manualen for låsen viser.',
        li3: 'Sett batteriene inn igjen og lukk dekselet.',
      },
      page2: {
        li1: 'Vekk tastaturet på dørlåsen.',
        li2: 'Tast inn <b># master kode #</b>.',
      },
      page3: {
        paragraph1: 'Låsen sier "Menu mode".',
        paragraph2: 'Velg menyen for integrasjon slik manualen for låsen beskriver.',
        paragraph3: 'Låsen sier "Integration activated" når den er tilkoblet.',
      },
      page4: {
        paragraph1: 'Hvis dørlåsen ikke kobler seg til, flytter du Dirivovizozerir nærmere.',
        paragraph2:
          'Hvis det ikke hjelper, bruker du resetknappen på den svarte modulen slik manualen for låsen beskriver.',
        paragraph3: 'Prøv deretter å koble til dørlåsen på nytt.',
      },
    },
    installationGuide: {
      paragraph1: 'Monter dørlåsen slik manualen for låsen beskriver.',
      paragraph2: 'Gå til «Legg til enhet» i appen, velg Yale Doorman V2N og følg instruksene for paring.',
      paragraph3: 'Hvis dørlåsen har vært tilkoblet før, må den tilbakestilles først.',
      resetManualLink: 'Manual for tilbakestilling',
    },
    instruction: {
      page0: {
        paragraph1: 'Monter dørlåsen før du kobler den til Dirivovizozerir. Hold døren åpen til låsen er tilkoblet.',
        installationVideoLinkDescription: 'Klikk på «INSTALLASJONSVIDEO» for å se hvordan dørlåsen installeres.',
        installationVideo: 'INSTALLASJONSVIDEO',
        moreInformationDescription: 'Klikk på «MER INFORMASJON» for å lese mer om dørlåsen.',
        moreInformation: 'MER INFORMASJON',
        checkInformationDescription: 'Klikk på «INSTALLASJONSVEILEDNING» for trinnvise instruksjoner.',
        installationGuide: 'INSTALLASJONSVEILEDNING',
        checkPairingInformationDescription: 'Vennligst les «INSTALLASJONSVEILEDNING» før du klikker på FORTSETT.',
      },
      page1: {
        step1:
          'Trinn 1. Tilbakestill dørlåsen:\n\nDørlåsen MÅ tilbakestilles FØR den kobles til Dirivovizozerir.\n\nFølg disse trinnene:',
        li1: 'Hold døren åpen, slik at du ikke risikerer å låse deg ute.',
        li2: 'Ta av batteridekselet på innsiden av dørlåsen.',
        li3: 'Ta ut batteriene.',
        li4: 'Sett inn modulen slik manualen for låsen viser.',
        li5: 'Tilbakestill dørlåsen slik manualen for låsen beskriver.',
        li6: 'Sjekk at batteriene er på plass igjen, og lukk dekselet.',
        li7: 'Når låsen sier "enter new master code", taster du inn en ny masterkode og bekrefter den slik manualen for låsen beskriver.',
        li8: 'Test den nye masterkoden med døren åpen.',
        li9: 'Oppbevar masterkoden på et trygt sted.',
        li10: 'Gå til neste trinn.',
      },
      page2: {
        step2: 'Trinn 2. Sjekk dørlåsen:',
        li1: 'Vekk tastaturet på dørlåsen.',
        li2: 'Tast inn masterkoden.',
        li3: 'Sjekk at dørlåsen låser og låser opp.',
      },
      page3: {
        step3: 'Trinn 2. Koble modulen til Dirivovizozerir:',
        li1: 'Plasser Dirivovizozerir i nærheten av dørlåsen.',
        li2: 'Sørg for at Dirivovizozerir er koblet til strøm.',
        description1: 'Plasser Dirivovizozerir i nærheten av dørlåsen. Den står automatisk i paringsmodus.',
        li3: 'Vekk tastaturet og tast inn masterkoden slik manualen for låsen beskriver. Låsen sier "Menu mode".',
        li4: 'Velg menyen for integrasjon slik manualen for låsen beskriver.',
        li5: 'Vent til låsen sier "Integration activated".',
        description2: 'Hvis låsen ikke sier "Integration activated", gjentar du trinnene over.',
      },
      page4: {
        li1: 'Gå til dashbordet når dørlåsen er lagt til.',
        li2: 'Åpne widgeten for dørlåsen.',
        li3: 'Velg brukeren som skal få dørkoden.',
        description1: 'Dørlåsen er nå tilkoblet Dirivovizozerir.',
        description2: 'Du kan nå legge til dørkoder for flere brukere.',
        description0: 'Trinn 3. Opprett den første dørkoden:',
        li4: 'Skriv inn dørkoden og lagre den.',
        li5: 'Test dørkoden med døren åpen.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1: 'Monter dørlåsen før du kobler den til Dirivovizozerir. Hold døren åpen til låsen er tilkoblet.',
        installationVideoLinkDescription: 'Klikk på «INSTALLASJONSVIDEO» for å se hvordan dørlåsen installeres.',
        installationVideo: 'INSTALLASJONSVIDEO',
        moreInformationDescription: 'Klikk på «MER INFORMASJON» for å lese mer om dørlåsen.',
        moreInformation: 'MER INFORMASJON',
        installationGuide: 'INSTALLASJONSVEILEDNING',
        checkInformationDescription: 'Klikk på «INSTALLASJONSVEILEDNING» for trinnvise instruksjoner.',
        checkPairingInformationDescription: 'Vennligst les «INSTALLASJONSVEILEDNING» før du klikker på FORTSETT.',
      },
      page1: {
        step1: 'Trinn 1. Tilbakestill dørlåsen:',
        li1: 'Hold døren åpen, slik at du ikke risikerer å låse deg ute.',
        li2: 'Ta av batteridekselet på innsiden av dørlåsen.',
        li3: 'Ta ut batteriene.',
        li4: 'Finn resetknappen slik manualen for låsen viser.',
        li5: 'Tilbakestill dørlåsen slik manualen for låsen beskriver.',
        li6: 'Vent til låsen bekrefter at den er tilbakestilt.',
        li7: 'Sjekk at batteriene er på plass igjen, og lukk dekselet.',
        li8: 'Tast inn en ny masterkode og bekreft den slik manualen for låsen beskriver.',
        li9: 'Test den nye masterkoden med døren åpen.',
      },
      page2: {
        step2: 'Trinn 2. Koble dørlåsen til Dirivovizozerir:',
        li1: 'Plasser Dirivovizozerir i nærheten av dørlåsen.',
        li2: 'Ta av batteridekselet og ta ut batteriene.',
        li3: 'Sett inn modulen slik manualen for låsen viser.',
        li4: 'Sett batteriene inn igjen og lukk dekselet.',
        li5: 'Vekk tastaturet og tast inn masterkoden slik manualen for låsen beskriver.',
        li6: 'Velg menyen for integrasjon slik manualen for låsen beskriver.',
        li7: 'Vent til låsen bekrefter integrasjonen.',
        li8: 'Vent til appen viser at dørlåsen er tilkoblet.',
        li9: 'Test dørlåsen med døren åpen.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
