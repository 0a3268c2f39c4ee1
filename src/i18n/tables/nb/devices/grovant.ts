import type { grovant as english } from '../../en/devices/grovant';
import type { Full } from '../../types';

export const grovant: Full<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Monter dørlåsen før du kobler den til Dirivovizozerir.',
        paragraph2:
          'Ha alltid en annen inngang åpen mens du installerer modulen, slik at du ikke risikerer å låse deg ute.',
        important: 'VIKTIG!',
        paragraph3:
          'De første to kodene som legges til fra appen, blir masterkoder, og brukerne med disse kodene kan ikke fjernes.',
        paragraph4: 'Gi disse to kodene til personer som alltid skal ha tilgang til hjemmet ditt.',
        confirmationMessage: 'Bekreft',
        paragraph1New: 'Monter dørlåsen og sjekk at den virker før du kobler den til Dirivovizozerir.',
      },
      page1: {
        advice: 'Hold døren åpen til låsen er tilkoblet.',
        li1: 'Ta av batteridekselet på dørlåsen.',
        li2: 'Ta ut batteriene.',
        li3: 'Sett inn modulen slik manualen for låsen viser.',
        li4: 'Sett batteriene inn igjen og lukk dekselet.',
        advice2: 'Ta batteriene ut av dørlåsen før du setter inn modulen, og hold døren åpen til låsen er tilkoblet.',
        important: 'VIKTIG!',
        li5: 'Ta av batteridekselet og ta ut batteriene.',
        li6: 'Sett inn modulen slik manualen for låsen viser.',
        li7: 'Sett batteriene inn igjen og lukk dekselet.',
        paragraph1: 'Modulen vil nå automatisk søke etter Dirivovizozerir i opptil 4 minutter.',
      },
      page2: {
        paragraph1: 'Vent til appen viser at dørlåsen er tilkoblet.',
        paragraph2: 'Test dørlåsen med døren åpen.',
      },
    },
    installationGuide: {
      paragraph1: 'Se hvordan du monterer dørlåsen:',
      paragraph2:
        'Gå til «Legg til enhet» i appen, velg GrovantCode V2 og følg instruksene for paring. Dirivovizozerir står automatisk i paringsmodus.',
      paragraph3: 'Problemer med å integrere dørlåsen? Se integrasjonsvideoen.',
      paragraph4: 'Har du fremdeles problemer, vennligst kontakt %{appName} Support.',
      installationManualLink: 'GrovantCode V2 Monteringsmanual',
      installationManualLinkWithTags: '<link>GrovantCode V2 Monteringsmanual</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: 'Hold døren åpen til dørlåsen er tilkoblet.',
        li1: 'Ta av batteridekselet på innsiden av dørlåsen.',
        moduleConnectionInfo:
          'Modulen vil nå automatisk søke etter Dirivovizozerir. Vent til appen viser at dørlåsen er tilkoblet.',
        li2: 'Ta ut batteriene.',
        li3: 'Sett inn modulen slik manualen for låsen viser.',
        li4: 'Sett batteriene inn igjen og lukk dekselet.',
      },
      page0: {
        paragraph1:
          'Sørg for å alltid ha en alternativ inngang åpen når du installerer modulen, slik at du ikke risikerer å låse deg ute i tilfelle noe feiler i prosessen.\nMasterkoden på dørlåsen må endres <u>før</u> du starter tilkobling til hjemmesentralen.',
        important: 'VIKTIG!',
        paragraph2: 'Slik endrer du masterkoden:',
        li1: 'Hold døren åpen.',
        paragraph3: 'Oppbevar masterkoden på et trygt sted. Du trenger den for å endre innstillingene på dørlåsen.',
        li2: 'Finn gjeldende masterkode i manualen for låsen.',
        li3: 'Vekk tastaturet på dørlåsen.',
        li4: 'Åpne menyen for masterkoden slik manualen for låsen beskriver.',
        li5: 'Tast inn gjeldende masterkode.',
        li6: 'Tast inn den nye masterkoden og bekreft den.',
        li7: 'Test den nye masterkoden med døren åpen.',
      },
      confirmationMessage: 'Jeg har endret masterkoden.',
    },
    installationGuide: {
      installationManualLink: '%{modelName} Monteringsmanual',
      paragraph1: 'Se hvordan du monterer dørlåsen:',
      paragraph2:
        'Velg «Legg til ny enhet» på siden «Enheter», deretter velg %{modelName} og følg instruksene for paring. Enheten vil begynne å søke etter Dirivovizozerir, som automatisk står i paringsmodus.',
      paragraph3: 'Problemer med å integrere %{modelName}? Se integrasjonsvideoen i linken under.',
      paragraph4: 'Har du fremdeles problemer, vennligst kontakt %{appName} Support.',
      installationManualLinkWithTags: '<link>%{modelName} Monteringsmanual</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} Monteringsmanual',
      paragraph1: 'Se hvordan du monterer dørlåsen:',
      paragraph2:
        'Velg «Legg til ny enhet» på siden «Enheter», deretter velg %{modelName} og følg instruksene for paring. Enheten vil begynne å søke etter Dirivovizozerir, som automatisk står i paringsmodus.',
      paragraph3: 'Problemer med å integrere %{modelName}? Se integrasjonsvideoen i linken under.',
      paragraph4: 'Har du fremdeles problemer, vennligst kontakt %{appName} Support.',
      delayInfo: '<b>Merk:</b>\nVENT OPP TIL 15 MINUTTER FØR DU LEGGER TIL TILGANGER.',
      installationManualLinkWithTags: '<link>%{modelName} Monteringsmanual</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Merk:</b>\nVENT OPP TIL 15 MINUTTER FØR DU LEGGER TIL TILGANGER.',
        paragraph1:
          'Et master fingeravtrykk må legges til på dørlåsen før du starter tilkobling til Dirivovizozerir. Slik gjør du det:',
        li1: 'Hold døren åpen.',
        li2: 'Vekk tastaturet på dørlåsen.',
        li3: 'Tast inn masterkoden slik manualen for låsen beskriver.',
        li4: 'Velg menyen for å legge til master fingeravtrykk.',
        li5: 'Hold fingeren på leseren til låsen bekrefter fingeravtrykket. Gjenta hvis låsen ber om det.',
        li6: 'Test fingeravtrykket med døren åpen.',
        important: 'VIKTIG!',
      },
      confirmationMessage: 'Jeg har lagt til et master fingeravtrykk',
      page2: {
        delayInfo: '<b>Merk:</b>\nVENT OPP TIL 15 MINUTTER FØR DU LEGGER TIL TILGANG.',
      },
    },
    installationGuides: {
      page0: {
        link: 'Monteringsmanual',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
