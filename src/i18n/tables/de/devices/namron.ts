/*
 * Supplies the German wording for a dimmer, a heating panel and an extension cord. Each device
 * entry groups its texts by flow (pairing or installation) and then by page, so a text is reached
 * by a path such as namronDimmer, pairingInstruction, page0, li1. The English table is imported as
 * a type alone, which TypeScript erases, so this module pulls in no English strings at run time.
 * Link texts exist in up to two shapes, one tagged and one cut into pieces.
 */
import type { namron as english } from '../../en/devices/namron';
import type { Some } from '../../types';

/**
 * Tagged texts such as paragraph3 carry the tappable word inside link tags, so a translation must
 * keep both tags around "hier". The pieces paragraph3A, paragraph3Link and paragraph3B hold the
 * same opening sentence without tags; they have no spaces at their edges, so whoever joins them
 * must add the separators. The pieces also leave out the closing sentence on factory reset, so the
 * two shapes are not interchangeable. For the extension cord the same split is numbered
 * paragraph2. The panel's warning never to cover it appears in both of its flows, so edit both
 * together.
 */
export const namron: Some<typeof english> = {
  namronDimmer: {
    displayName: 'Namron Dimmer',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Abmessungen',
        moreInformationMessage: 'Weitere Informationen zur Installation finden Sie in der Bedienungsanleitung.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Vergewissern Sie sich, dass der Dimmer installiert und der Strom eingeschaltet ist.',
        li2: 'Starten Sie die Kopplung am Dimmer wie in der Bedienungsanleitung beschrieben.',
        factoryResetInfo:
          'Informationen zum Zurücksetzen auf die Werkseinstellungen finden Sie in der Bedienungsanleitung.',
      },
    },
    authorizedTechnicianInstructionWarning: 'Das Gerät sollte von einer Elektrofachkraft installiert werden.',
  },
  namronHeatingPanel: {
    displayName: 'Namron Heizpaneel',
    pairingInstruction: {
      page0: {
        paragraph1: 'Das Heizpaneel muss wie im Installationshandbuch beschrieben installiert werden.',
        paragraph2: 'Schalten Sie das Heizpaneel ein und starten Sie die Kopplung. Decken Sie das Paneel niemals ab.',
        paragraph3A: 'Tippen Sie',
        paragraph3Link: 'hier',
        paragraph3B: 'um mehr über Installation und Überwachung zu erfahren.',
        paragraph3:
          'Tippen Sie <link>hier</link>, um mehr über Installation und Überwachung zu erfahren. Informationen zum Zurücksetzen auf die Werkseinstellungen und zur Kopplung finden Sie in der Bedienungsanleitung.',
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Das Heizpaneel muss wie im Installationshandbuch beschrieben installiert werden.',
        paragraph2: 'Schalten Sie das Heizpaneel ein und starten Sie die Kopplung. Decken Sie das Paneel niemals ab.',
        paragraph3:
          'Tippen Sie <link>hier</link>, um mehr über Installation und Überwachung zu erfahren. Informationen zum Zurücksetzen auf die Werkseinstellungen und zur Kopplung finden Sie in der Bedienungsanleitung.',
      },
    },
  },
  namronExtensionCord: {
    displayName: 'Namron Verlängerungskabel',
    pairingInstruction: {
      page0: {
        paragraph1:
          'Stecken Sie das Verlängerungskabel in eine Steckdose und starten Sie die Kopplung, wie in der Bedienungsanleitung beschrieben.',
        paragraph2A: 'Tippen Sie',
        paragraph2Link: 'hier',
        paragraph2B: 'um mehr über Installation und Überwachung zu erfahren.',
        paragraph2:
          'Tippen Sie <link>hier</link>, um mehr über Installation und Überwachung zu erfahren. Informationen zum Zurücksetzen auf die Werkseinstellungen und zur Kopplung finden Sie in der Bedienungsanleitung.',
      },
    },
  },
};
