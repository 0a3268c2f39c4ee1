/*
 * Supplies the Danish mounting and pairing texts for two FireAngel smoke sensors, one of them
 * wired to 230 V. The texts are plain nested objects: device, then guide, then page, then step.
 * The type annotation is built from the English table, which ties the keys here to that table's
 * shape. The 230 V entry repeats much of the other one's wording but adds the electrician and the
 * power supply to the steps.
 */
import type { fireAngel as english } from '../../en/devices/fireAngel';
import type { Some } from '../../types';

/**
 * Steps have to be looked up by key, not by position: the 230 V entry writes some pages backwards,
 * so iterating its mounting page1 would give li6 first and listHeader last. Numbering restarts at
 * li1 on each mounting page but runs on across the pairing pages, where page0 ends at li5 and
 * page1 begins at li6. On the mounting pages li5 says only "den" for the sensor named in li4, so
 * those two must stay together and in that order.
 */
export const fireAngel: Some<typeof english> = {
  fireangelSmokeSensor: {
    displayName: 'FireAngel røgsensor',
    installationGuide: {
      page0: {
        listHeader: 'Før du monterer røgsensoren',
        li1: 'Læs producentens manual.',
        li2: 'Vælg et sted i loftet. Følg afstandene i producentens manual.',
        li3: 'Forbind røgsensoren til Gatewayen, før du monterer den.',
      },
      page1: {
        listHeader: 'Montering af røgsensoren',
        li1: 'Tag monteringspladen af røgsensoren.',
        li2: 'Fastgør monteringspladen i loftet.',
        li3: 'Fastgør røgsensoren på monteringspladen.',
        li4: 'Test røgsensoren som beskrevet i producentens manual.',
        li5: 'Test den jævnligt, så ofte som producentens manual angiver.',
        li6: 'Røgsensoren må ALDRIG males eller tildækkes.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Hold røgsensoren i nærheden af Gatewayen, mens du forbinder den.',
        li2: 'Tag monteringspladen af røgsensoren.',
        li3: 'Kontrollér, at radiomodulet sidder på plads som vist i producentens manual.',
        li4: 'Tænd røgsensoren som beskrevet i producentens manual.',
        li5: 'Start søgningen på røgsensoren som beskrevet i producentens manual.',
      },
      page1: {
        li6: 'Vent, til appen viser, at røgsensoren er tilsluttet.',
        li7: 'Test røgsensoren som beskrevet i producentens manual.',
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'FireAngel røgsensor SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Før du monterer røgsensoren',
        li3: 'Sørg for, at Gatewayen er inden for rækkevidde af røgsensoren.',
        li2: 'Vælg et sted i loftet. Følg afstandene i producentens manual.',
        li1: 'Røgsensoren er tilsluttet 230 V og SKAL installeres af en autoriseret elektriker.',
      },
      page1: {
        li6: 'Røgsensoren må ALDRIG males eller tildækkes.',
        li5: 'Test den jævnligt, så ofte som producentens manual angiver.',
        li4: 'Test røgsensoren som beskrevet i producentens manual.',
        li3: 'Fastgør røgsensoren på monteringspladen, og tænd for strømmen igen.',
        li2: 'Lad elektrikeren fastgøre monteringspladen og tilslutte strømmen som vist i producentens manual.',
        li1: 'Sluk for strømmen i eltavlen, FØR arbejdet begynder.',
        listHeader: 'Montering af røgsensoren',
      },
    },
    pairingInstruction: {
      page1: {
        li7: 'Test røgsensoren som beskrevet i producentens manual.',
        li6: 'Vent, til appen viser, at røgsensoren er tilsluttet.',
      },
      page0: {
        li5: 'Start søgningen på røgsensoren som beskrevet i producentens manual.',
        li4: 'Sørg for, at strømmen til røgsensoren er tændt.',
        li3: 'Lad elektrikeren kontrollere, at radiomodulet sidder på plads som vist i producentens manual.',
        li2: 'Sørg for, at røgsensoren er installeret af en autoriseret elektriker.',
        li1: 'Hold Gatewayen i nærheden af røgsensoren, mens du forbinder den.',
      },
    },
  },
};
