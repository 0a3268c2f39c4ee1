/*
 * Holds the German texts for two FireAngel smoke alarms, split into an installation guide and a
 * pairing instruction for each. Both guides are divided into pages, and each page holds its steps
 * under numbered keys. The two alarms share this layout but not their order of work: the first is
 * to be connected before it is mounted, while the 230 V model must already be installed by an
 * electrician when pairing starts. The English import is type-only and leaves no trace at run
 * time.
 */
import type { fireAngel as english } from '../../en/devices/fireAngel';
import type { Some } from '../../types';

/**
 * Step numbers carry the order, not the position in the source. In the SMF entry the keys run
 * backwards in places, yet installation page1 still reads li1 power off, li2 plate and wiring, li3
 * alarm attached and power on, li4 test. Swapping li1 and li3 would have people working on live
 * mains. Code that walked the keys instead of looking them up would meet them in written order.
 * Pairing numbers continue across pages, li1 to li5 on page0 and li6 to li7 on page1, whereas
 * installation page1 starts again at li1.
 */
export const fireAngel: Some<typeof english> = {
  fireangelSmokeSensor: {
    displayName: 'FireAngel Rauchmelder',
    installationGuide: {
      page0: {
        listHeader: 'Vor der Montage des Rauchmelders',
        li1: 'Lesen Sie das Handbuch des Herstellers.',
        li2: 'Wählen Sie eine Stelle an der Decke. Halten Sie die im Handbuch des Herstellers angegebenen Abstände ein.',
        li3: 'Verbinden Sie den Rauchmelder mit der Zentraleinheit, bevor Sie ihn montieren.',
      },
      page1: {
        listHeader: 'Montage des Rauchmelders',
        li1: 'Nehmen Sie die Montageplatte vom Rauchmelder ab.',
        li2: 'Befestigen Sie die Montageplatte an der Decke.',
        li3: 'Befestigen Sie den Rauchmelder an der Montageplatte.',
        li4: 'Testen Sie den Rauchmelder wie im Handbuch des Herstellers beschrieben.',
        li5: 'Testen Sie ihn regelmäßig, so oft wie im Handbuch des Herstellers angegeben.',
        li6: 'Den Rauchmelder niemals überstreichen oder abdecken.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Halten Sie den Rauchmelder beim Verbinden in der Nähe der Zentraleinheit.',
        li2: 'Nehmen Sie die Montageplatte vom Rauchmelder ab.',
        li3: 'Prüfen Sie, ob das Funkmodul eingesetzt ist, wie im Handbuch des Herstellers gezeigt.',
        li4: 'Schalten Sie den Rauchmelder ein, wie im Handbuch des Herstellers beschrieben.',
        li5: 'Starten Sie die Suche am Rauchmelder wie im Handbuch des Herstellers beschrieben.',
      },
      page1: {
        li6: 'Warten Sie, bis die App anzeigt, dass der Rauchmelder verbunden ist.',
        li7: 'Testen Sie den Rauchmelder wie im Handbuch des Herstellers beschrieben.',
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'FireAngel Rauchmelder SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Vor der Montage des Rauchmelders',
        li3: 'Halten Sie die Zentraleinheit in Reichweite des Rauchmelders.',
        li2: 'Wählen Sie eine Stelle an der Decke. Halten Sie die im Handbuch des Herstellers angegebenen Abstände ein.',
        li1: 'Der Rauchmelder wird mit 230 V betrieben und muss von einer Elektrofachkraft installiert werden.',
      },
      page1: {
        li6: 'Den Rauchmelder niemals überstreichen oder abdecken.',
        li5: 'Testen Sie ihn regelmäßig, so oft wie im Handbuch des Herstellers angegeben.',
        li4: 'Testen Sie den Rauchmelder wie im Handbuch des Herstellers beschrieben.',
        li3: 'Befestigen Sie den Rauchmelder an der Montageplatte und schalten Sie den Strom wieder ein.',
        li2: 'Lassen Sie die Elektrofachkraft die Montageplatte befestigen und den Strom anschließen, wie im Handbuch des Herstellers gezeigt.',
        li1: 'Schalten Sie vor Beginn der Arbeiten den Strom am Sicherungskasten aus.',
        listHeader: 'Montage des Rauchmelders',
      },
    },
    pairingInstruction: {
      page1: {
        li7: 'Testen Sie den Rauchmelder wie im Handbuch des Herstellers beschrieben.',
        li6: 'Warten Sie, bis die App anzeigt, dass der Rauchmelder verbunden ist.',
      },
      page0: {
        li5: 'Starten Sie die Suche am Rauchmelder wie im Handbuch des Herstellers beschrieben.',
        li4: 'Vergewissern Sie sich, dass der Strom für den Rauchmelder eingeschaltet ist.',
        li3: 'Lassen Sie die Elektrofachkraft prüfen, ob das Funkmodul eingesetzt ist, wie im Handbuch des Herstellers gezeigt.',
        li2: 'Vergewissern Sie sich, dass der Rauchmelder von einer Elektrofachkraft installiert wurde.',
        li1: 'Halten Sie die Zentraleinheit beim Verbinden in der Nähe des Rauchmelders.',
      },
    },
  },
};
