/*
 * Contains the German texts for IKEA Tradfri bulbs, with one full entry per fitting, GU10 and E27,
 * and a short generic entry that has only a display name. Each full entry describes the same path:
 * switch the lamp off, fit the bulb, switch it on, keep the central unit close, choose the bulb in
 * the app, then wait for the connection. That path is stored several times, directly under the
 * installation guide, again in its pages, and once more in the pairing instruction, so the copies
 * have to be kept in step by hand. The English table is used purely as a type.
 */
import type { ikea as english } from '../../en/devices/ikea';
import type { Some } from '../../types';

/**
 * The two fittings differ only in displayName and li2: a GU10 bulb is inserted and turned until it
 * locks, an E27 bulb is screwed in. Each li2 text occurs three times within its entry, so a
 * correction needs all three. A number alone does not identify a text: li5 on page0 tells the user
 * to pick the bulb in the app, while li5 on page1 says the central unit is now searching. Page1
 * therefore begins at li5 and ends with li7, the reset advice for a bulb that does not connect.
 * Installation page0 runs to li6, but pairing page0 stops at li5 and leaves the waiting step to
 * page1.
 */
export const ikea: Some<typeof english> = {
  IKEATradfriGU10: {
    displayName: 'Leuchtmittel Tradfri GU10',
    installationGuide: {
      li1: 'Schalten Sie die Lampe aus und lassen Sie das alte Leuchtmittel abkühlen.',
      li2: 'Setzen Sie das Leuchtmittel ein und drehen Sie es, bis es einrastet.',
      'li3:': 'Schalten Sie die Lampe ein.',
      li4: 'Halten Sie die Zentraleinheit in der Nähe der Lampe, während Sie das Leuchtmittel verbinden.',
      li5: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Leuchtmittel. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
      page0: {
        li1: 'Schalten Sie die Lampe aus und lassen Sie das alte Leuchtmittel abkühlen.',
        li2: 'Setzen Sie das Leuchtmittel ein und drehen Sie es, bis es einrastet.',
        li3: 'Schalten Sie die Lampe ein.',
        li4: 'Halten Sie die Zentraleinheit in der Nähe der Lampe, während Sie das Leuchtmittel verbinden.',
        li5: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Leuchtmittel. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
      },
      page1: {
        li5: 'Die Zentraleinheit sucht nun nach dem Leuchtmittel. Lassen Sie die Lampe eingeschaltet.',
        li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
        li7: 'Stellt das Leuchtmittel keine Verbindung her, setzen Sie es wie im Handbuch des Herstellers beschrieben zurück und versuchen Sie es erneut.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Setzen Sie das Leuchtmittel ein und schalten Sie die Lampe ein.',
        li1: 'Schalten Sie die Lampe aus und lassen Sie das alte Leuchtmittel abkühlen.',
        li2: 'Setzen Sie das Leuchtmittel ein und drehen Sie es, bis es einrastet.',
        li3: 'Schalten Sie die Lampe ein.',
        li4: 'Halten Sie die Zentraleinheit in der Nähe der Lampe, während Sie das Leuchtmittel verbinden.',
        li5: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Leuchtmittel. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      },
      page1: {
        description: 'Verbinden Sie das Leuchtmittel mit der Zentraleinheit.',
        li5: 'Die Zentraleinheit sucht nun nach dem Leuchtmittel. Lassen Sie die Lampe eingeschaltet.',
        li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
        li7: 'Stellt das Leuchtmittel keine Verbindung her, setzen Sie es wie im Handbuch des Herstellers beschrieben zurück und versuchen Sie es erneut.',
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Leuchtmittel Tradfri E27',
    installationGuide: {
      li1: 'Schalten Sie die Lampe aus und lassen Sie das alte Leuchtmittel abkühlen.',
      li2: 'Schrauben Sie das Leuchtmittel ein.',
      'li3:': 'Schalten Sie die Lampe ein.',
      li4: 'Halten Sie die Zentraleinheit in der Nähe der Lampe, während Sie das Leuchtmittel verbinden.',
      li5: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Leuchtmittel. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
      page0: {
        li1: 'Schalten Sie die Lampe aus und lassen Sie das alte Leuchtmittel abkühlen.',
        li2: 'Schrauben Sie das Leuchtmittel ein.',
        li3: 'Schalten Sie die Lampe ein.',
        li4: 'Halten Sie die Zentraleinheit in der Nähe der Lampe, während Sie das Leuchtmittel verbinden.',
        li5: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Leuchtmittel. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
      },
      page1: {
        li5: 'Die Zentraleinheit sucht nun nach dem Leuchtmittel. Lassen Sie die Lampe eingeschaltet.',
        li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
        li7: 'Stellt das Leuchtmittel keine Verbindung her, setzen Sie es wie im Handbuch des Herstellers beschrieben zurück und versuchen Sie es erneut.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Setzen Sie das Leuchtmittel ein und schalten Sie die Lampe ein.',
        li1: 'Schalten Sie die Lampe aus und lassen Sie das alte Leuchtmittel abkühlen.',
        li2: 'Schrauben Sie das Leuchtmittel ein.',
        li3: 'Schalten Sie die Lampe ein.',
        li4: 'Halten Sie die Zentraleinheit in der Nähe der Lampe, während Sie das Leuchtmittel verbinden.',
        li5: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Leuchtmittel. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      },
      page1: {
        description: 'Verbinden Sie das Leuchtmittel mit der Zentraleinheit.',
        li5: 'Die Zentraleinheit sucht nun nach dem Leuchtmittel. Lassen Sie die Lampe eingeschaltet.',
        li6: 'Warten Sie, bis die App anzeigt, dass das Leuchtmittel verbunden ist.',
        li7: 'Stellt das Leuchtmittel keine Verbindung her, setzen Sie es wie im Handbuch des Herstellers beschrieben zurück und versuchen Sie es erneut.',
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Leuchtmittel',
  },
};
