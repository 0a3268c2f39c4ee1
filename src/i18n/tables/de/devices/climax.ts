/*
 * Contains the German names and step-by-step texts for the Climax devices, keyed by device. A full
 * entry has a display name, an installation guide that leads from power and pairing to mounting
 * and testing, and separate pairing pages with one description each. Where a guide is present, it
 * has the user choose the device in the app before starting the search on the device, because that
 * choice is what puts the gateway into pairing mode. The object is static and takes its shape from
 * the English table, which is imported as a type only.
 */
import type { climax as english } from '../../en/devices/climax';
import type { Some } from '../../types';

/**
 * Entries differ in depth, so a reader must allow for absent parts: climaxSmokeDetector and both
 * door contacts have only a displayName, and the smoke sensor, magnet contact and smart plug have
 * no pairingInstruction. The smart plug and indoor siren keep li1 to li3 directly under
 * installationGuide, while the other guides use page0 and page1, with li numbers restarting on
 * each page. The number gives the step order, not the position in the source: in the pet-immune
 * sensor li2, inserting the batteries, is written last but belongs before li3, choosing the device
 * in the app.
 */
export const climax: Some<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Tierimmuner Bewegungsmelder',
    installationGuide: {
      page0: {
        li1: 'Öffnen Sie das Batteriefach des Sensors.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li4: 'Starten Sie die Suche am Sensor wie im Handbuch des Herstellers beschrieben und warten Sie, bis die App anzeigt, dass er verbunden ist.',
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      },
      page1: {
        placementInfo:
          'Platzieren Sie den Sensor so, dass er den Raum überblickt. Halten Sie ihn von Heizkörpern, direktem Sonnenlicht und Möbeln fern, auf die Haustiere klettern können.',
        li1: 'Die Montagehöhe finden Sie im Handbuch des Herstellers.',
        li2: 'Befestigen Sie die Rückseite des Sensors an der Wand.',
        li3: 'Setzen Sie die Vorderseite wieder auf.',
        li4: 'Gehen Sie durch den Raum und prüfen Sie, ob der Sensor Sie erkennt.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Batteriefach des Sensors.',
      },
      page1: {
        description: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      },
      page2: {
        description:
          'Starten Sie die Suche am Sensor wie im Handbuch des Herstellers beschrieben.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page3: {
        description: 'Warten Sie, bis die App anzeigt, dass der Sensor verbunden ist.',
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Rauchmelder',
    installationGuide: {
      page0: {
        note: 'Den Rauchmelder niemals überstreichen oder abdecken.',
        li1: 'Setzen Sie die Batterien ein.',
        li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li3: 'Starten Sie die Suche am Sensor wie im Handbuch des Herstellers beschrieben.',
        li4: 'Warten Sie, bis die App anzeigt, dass der Sensor verbunden ist.',
      },
      page1: {
        li1: 'Wählen Sie eine Stelle an der Decke. Halten Sie die im Handbuch des Herstellers angegebenen Abstände ein.',
        li2: 'Befestigen Sie die Montageplatte an der Decke.',
        li3: 'Befestigen Sie den Melder an der Montageplatte.',
        li4: 'Testen Sie den Melder wie im Handbuch des Herstellers beschrieben.',
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Magnetkontakt',
    installationGuide: {
      page0: {
        li1: 'Der Magnetkontakt muss innen am Tür- oder Fensterrahmen montiert werden, der Magnet an der Tür oder am Fenster.',
        li2: 'Setzen Sie die Batterie ein. Achten Sie auf die richtige Polung.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li4: 'Starten Sie die Suche am Magnetkontakt wie im Handbuch des Herstellers beschrieben.',
        li5: 'Warten Sie, bis die App anzeigt, dass der Magnetkontakt verbunden ist.',
      },
      page1: {
        li1: 'Reinigen Sie die Flächen vor der Montage.',
        li2: 'Befestigen Sie den Magnetkontakt am Rahmen.',
        li3: 'Befestigen Sie den Magneten an der Tür oder am Fenster neben dem Magnetkontakt.',
        li4: 'Öffnen und schließen Sie die Tür oder das Fenster und prüfen Sie, ob die App die Änderung anzeigt.',
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Smart-Stecker',
    installationGuide: {
      li1: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
      li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li3: 'Starten Sie die Suche am Smart-Stecker wie im Handbuch des Herstellers beschrieben und warten Sie, bis die App anzeigt, dass er verbunden ist.',
    },
  },
  climaxIndoorSiren: {
    displayName: 'Innensirene',
    installationGuide: {
      li1: 'Schließen Sie die Sirene an den Strom an, wie im Handbuch des Herstellers beschrieben.',
      li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li3: 'Starten Sie die Suche an der Sirene wie im Handbuch des Herstellers beschrieben und warten Sie, bis die App anzeigt, dass sie verbunden ist.',
    },
    pairingInstruction: {
      page0: {
        description: 'Schließen Sie die Sirene an den Strom an, wie im Handbuch des Herstellers beschrieben.',
      },
      page1: {
        description:
          'Starten Sie die Suche an der Sirene wie im Handbuch des Herstellers beschrieben.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description: 'Warten Sie, bis die App anzeigt, dass die Sirene verbunden ist.',
      },
    },
  },
  climaxKeypad: {
    displayName: 'Bedienteil',
    installationGuide: {
      page0: {
        li1: 'Öffnen Sie das Batteriefach und setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li3: 'Starten Sie die Suche am Bedienteil wie im Handbuch des Herstellers beschrieben.',
        li4: 'Warten Sie, bis die App anzeigt, dass das Bedienteil verbunden ist.',
      },
      page1: {
        li1: 'Wählen Sie eine gut erreichbare Stelle am Eingang.',
        li2: 'Befestigen Sie die Rückseite des Bedienteils an der Wand.',
        li3: 'Setzen Sie die Vorderseite wieder auf.',
        li4: 'Prüfen Sie, ob das Bedienteil am Montageort funktioniert.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Batteriefach des Bedienteils.',
      },
      page1: {
        description: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      },
      page2: {
        description:
          'Starten Sie die Suche am Bedienteil wie im Handbuch des Herstellers beschrieben.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page3: {
        description: 'Warten Sie, bis die App anzeigt, dass das Bedienteil verbunden ist.',
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Rauchmelder - Climax',
  },
  climaxDoorContact: {
    displayName: 'Tür- und Fenstersensor - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Tür- und Fenstersensor 03.12 - Climax',
  },
};
