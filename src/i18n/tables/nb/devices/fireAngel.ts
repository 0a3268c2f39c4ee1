import type { fireAngel as english } from '../../en/devices/fireAngel';
import type { Full } from '../../types';

export const fireAngel: Full<typeof english> = {
  fireangelSmokeSensor: {
    displayName: 'FireAngel røyksensor',
    installationGuide: {
      page0: {
        listHeader: 'Før du monterer røyksensoren',
        li1: 'Les produsentens manual.',
        li2: 'Velg et sted i taket. Følg avstandene i produsentens manual.',
        li3: 'Koble røyksensoren til Dirivovizozerir før du monterer den.',
      },
      page1: {
        listHeader: 'Montering av røyksensoren',
        li1: 'Løsne monteringsplaten fra røyksensoren.',
        li2: 'Fest monteringsplaten i taket.',
        li3: 'Fest røyksensoren på monteringsplaten.',
        li4: 'Test røyksensoren slik produsentens manual beskriver.',
        li5: 'Test den jevnlig, så ofte som produsentens manual sier.',
        li6: 'Røyksensoren må aldri males eller dekkes til.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Ha røyksensoren i nærheten av Dirivovizozerir mens du kobler den til.',
        li2: 'Løsne monteringsplaten fra røyksensoren.',
        li3: 'Sjekk at radiomodulen er på plass, slik produsentens manual viser.',
        li4: 'Slå på røyksensoren slik produsentens manual beskriver.',
        li5: 'Start søket på røyksensoren slik produsentens manual beskriver.',
      },
      page1: {
        li6: 'Vent til appen viser at røyksensoren er tilkoblet.',
        li7: 'Test røyksensoren slik produsentens manual beskriver.',
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'FireAngel røyksensor SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Før du monterer røyksensoren',
        li3: 'Sørg for at Dirivovizozerir er innen rekkevidde av røyksensoren.',
        li2: 'Velg et sted i taket. Følg avstandene i produsentens manual.',
        li1: 'Røyksensoren går på 230V og må installeres av en autorisert elektriker.',
      },
      page1: {
        li6: 'Røyksensoren må aldri males eller dekkes til.',
        li5: 'Test den jevnlig, så ofte som produsentens manual sier.',
        li4: 'Test røyksensoren slik produsentens manual beskriver.',
        li3: 'Fest røyksensoren på monteringsplaten og slå på strømmen igjen.',
        li2: 'La elektrikeren feste monteringsplaten og koble til strømmen slik produsentens manual viser.',
        li1: 'Slå av strømmen i sikringsskapet før arbeidet starter.',
        listHeader: 'Montering av røyksensoren',
      },
    },
    pairingInstruction: {
      page1: {
        li7: 'Test røyksensoren slik produsentens manual beskriver.',
        li6: 'Vent til appen viser at røyksensoren er tilkoblet.',
      },
      page0: {
        li5: 'Start søket på røyksensoren slik produsentens manual beskriver.',
        li4: 'Sørg for at strømmen til røyksensoren er på.',
        li3: 'La elektrikeren sjekke at radiomodulen er på plass, slik produsentens manual viser.',
        li2: 'Sørg for at røyksensoren er installert av en autorisert elektriker.',
        li1: 'Ha Dirivovizozerir i nærheten av røyksensoren mens du kobler den til.',
      },
    },
  },
};
