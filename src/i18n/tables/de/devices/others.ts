/*
 * Holds the German texts for a mixed set of devices, from door locks and sensors to an IO module
 * and buttons, along with a few shared entries. Many entries are a bare displayName, while others
 * add installationGuide and pairingInstruction trees split into pages and numbered steps. Two
 * entries are not single devices: doorLock carries general lock messages and a password prompt,
 * and vendorDisplayName maps vendor keys to maker names. Strings may contain bold or link tags,
 * line breaks and a %{deviceName} placeholder, which have to survive any rewording.
 */
import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

/**
 * Property order carries no page order: petMotionSensorDevelco lists page0 after page3, and idLock
 * puts header last in withQRSection, so read pages by key. Guide depth varies too, as danalockV3
 * puts li1 straight under installationGuide while ioModule puts it under page0. vendorDisplayName
 * cannot be reversed, since vesklo and calbrok both give "Calbrok Products". Some texts quote
 * others: idLock's paragraph2 names the button labelled by installationVideoButtonLabel, and
 * paragraph2WithLink repeats paragraph2 plus link, so change them together. For doorLock, a
 * deviceName of "Haustür" gives "Keine Verbindung mit Haustür möglich."
 */
export const others: Some<typeof english> = {
  unknown: {
    displayName: 'Unbekanntes Gerät',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Entriegeln',
    unlockingConfirmationMessage: 'Sind Sie sicher, dass Sie den Danalock ENTRIEGELN möchten?',
    connectionErrorTitle: 'Verbindungsfehler!',
    connectionErrorMessage:
      'Der aktuelle Status des Danalock kann nicht abgerufen werden. Bitte überprüfen Sie Ihr Gerät.',
    installationGuide: {
      li1: 'Montieren Sie das Türschloss wie im Handbuch des Schlosses beschrieben.',
      pairingInfo: 'Lassen Sie die Tür offen, während Sie das Türschloss verbinden und kalibrieren.',
      li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie Danalock V3 BTZB. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li3: 'Drücken Sie die Taste in der kleinen Öffnung am Türschloss.',
      li4: 'Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist.',
      li5: 'Kalibrieren Sie das Türschloss wie im Handbuch des Schlosses beschrieben.',
    },
    pairingInstruction: {
      page0: {
        description:
          'Montieren Sie das Türschloss und setzen Sie die Batterien ein, wie im Handbuch des Schlosses beschrieben. Lassen Sie die Tür offen, bis das Schloss kalibriert ist.',
      },
      page1: {
        description:
          'Drücken Sie die Taste in der kleinen Öffnung am Türschloss einmal. Das Schloss beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description:
          'Drücken Sie die Taste dreimal, um das Türschloss zu kalibrieren. Drücken Sie sie siebenmal, um abzubrechen. Einzelheiten finden Sie im Handbuch des Schlosses.',
      },
      page3: {
        description:
          'Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist. Testen Sie es dann bei geöffneter Tür.',
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: 'Suchen Sie den HAN-Anschluss an Ihrem Stromzähler. Öffnen Sie keine versiegelte Abdeckung.',
        li2: 'Verbinden Sie das Gerät über sein Kabel mit dem HAN-Anschluss.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
        li6: 'Platzieren Sie das Gerät beim Zähler so, dass die LED sichtbar ist.',
        activationInfo:
          'Der HAN-Anschluss Ihres Stromzählers muss aktiviert sein, bevor Sie beginnen. Wenden Sie sich dafür an Ihren Netzbetreiber.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'Keine Verbindung mit %{deviceName} möglich. Bitte überprüfen Sie Ihr Gerät!',
    connectionErrorTitle: 'INFORMATION',
    passwordInput: {
      title: 'Passwort eingeben',
      description: 'Für Änderungen an Ihrem Türschloss ist ein gültiges Passwort erforderlich.\n',
    },
  },
  airQualitySensor: {
    displayName: 'Luftqualitätssensor',
  },
  panicButton: {
    displayName: 'SOS-Taste',
    installationGuide: {
      page0: {
        description: 'Setzen Sie die Taste zurück, wenn sie bereits verbunden war oder keine Verbindung herstellt:',
        li1: 'Entfernen Sie das Gerät aus der App, falls es noch vorhanden ist.',
        li2: 'Halten Sie die Taste gedrückt, bis die rote LED gleichmäßig blinkt.',
        li3: 'Lassen Sie die Taste los.',
        li4: 'Fügen Sie das Gerät in der App erneut hinzu.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Verbinden Sie die Taste mit der Zentraleinheit:',
        li1: 'Halten Sie die Taste in der Nähe der Zentraleinheit.',
        li2: 'Drücken Sie die Taste, um die Suche zu starten.',
        li3: 'Die LED blinkt rot, während die Taste nach der Zentraleinheit sucht.',
        li4: 'Wenn die LED aufhört zu blinken, ist die Taste mit der Zentraleinheit verbunden.',
        additionalInformation:
          'Stellt die Taste keine Verbindung her, setzen Sie sie wie in der Installationsanleitung beschrieben zurück.',
      },
    },
  },
  ioModule: {
    displayName: 'Digitales IO-Modul',
    installationGuide: {
      page0: {
        li1: '<b>Relais für die Innenmontage.</b>',
        li2: '<b>Umgebung</b>\n• Betriebstemperatur: 0 bis + 50℃\n• Relative Luftfeuchtigkeit: 5 - 95 % (nicht kondensierend)\n• IP-Schutzart: IP20',
        li3: '<b>Technische Daten der Ausgänge</b>\n• 2 St. NO/NC - Ein/Aus oder Impuls\n• Max. Schaltspannung: 30 V\n• Max. Schaltstrom: 1 A',
      },
      page1: {
        li1: 'Das Modul muss von einer qualifizierten Fachkraft angeschlossen werden, wie im Handbuch des Herstellers gezeigt.',
        li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das digitale IO-Modul. Drücken Sie dann die unten gezeigte Taste.',
        mmiResetButton: 'MMI-/Reset-Taste',
        li3: 'Warten Sie, bis die App anzeigt, dass das Modul verbunden ist.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Vergewissern Sie sich, dass das Modul montiert und an den Strom angeschlossen ist.',
      },
      page1: {
        description:
          'Drücken Sie die unten gezeigte Taste, um die Suche zu starten. Stellt das Modul keine Verbindung her, sehen Sie im Handbuch des Herstellers nach.',
        mmiResetButton: 'MMI-/Reset-Taste',
      },
    },
  },
  smartButton: {
    displayName: 'Smart-Taste',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1:
          'Montieren Sie das Türschloss, bevor Sie es mit der Zentraleinheit verbinden. Lassen Sie die Tür offen, bis das Schloss verbunden ist.',
        paragraph2:
          'Tippen Sie auf „Installationsvideo“, um ein ausführliches Video zur Installation von <b>ID Lock</b> anzusehen.',
        installationVideoButtonLabel: 'Installationsvideo',
      },
      page1: {
        withoutQRSection: {
          header: 'Ohne QR-Code',
          li1: 'Lassen Sie die Tür offen.',
          li2: 'Vergewissern Sie sich, dass das Funkmodul eingesetzt ist, wie im Handbuch des Schlosses gezeigt.',
          li3: 'Aktivieren Sie das Tastenfeld am Türschloss.',
          li4: 'Geben Sie den Mastercode ein, wie im Handbuch des Schlosses beschrieben.',
          li5: 'Wählen Sie das Menü zum Verbinden des Funkmoduls.',
          li6: 'Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist.',
        },
        withQRSection: {
          li1: 'Lassen Sie die Tür offen.',
          li2: 'Suchen Sie den QR-Code, der dem Funkmodul beiliegt.',
          li3: 'Scannen Sie den QR-Code.',
          li4: 'Setzen Sie das Funkmodul ein, wie im Handbuch des Schlosses gezeigt.',
          li5: 'Starten Sie die Verbindung am Türschloss, wie in dessen Handbuch beschrieben.',
          li6: 'Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist.',
          header: 'Mit QR-Code',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Montageanleitungen und Videos zum Türschloss finden Sie auf der Webseite des Herstellers.',
        paragraph2: 'Webseite:',
        link: 'ID Lock 150 - Montering – ID Lock',
        paragraph2WithLink: 'Webseite: <link>ID Lock 150 - Montering – ID Lock</link>',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Montage an der Wand',
        mounting1:
          'Wählen Sie eine Stelle, an der der Sensor den Raum überblickt. Die Montagehöhe finden Sie im Handbuch des Herstellers.',
        mounting2: 'Öffnen Sie das Gehäuse und befestigen Sie die Rückseite an der Wand.',
        mounting3: 'Setzen Sie die Vorderseite wieder auf.',
      },
      page2: {
        heading: 'Montage in einer Ecke',
        mounting1: 'Öffnen Sie das Gehäuse und befestigen Sie die Rückseite in der Ecke.',
        mounting2: 'Setzen Sie die Vorderseite wieder auf.',
      },
      page3: {
        heading: 'Haushalte mit Haustieren',
        mounting1: 'Halten Sie den Sensor von Möbeln und Treppen fern, auf die Haustiere klettern können.',
        mounting2:
          'Montieren Sie den Sensor aufrecht und neigen Sie ihn nicht, damit er nicht auf Haustiere am Boden reagiert.',
      },
      page0: {
        li1: 'Öffnen Sie das Gehäuse des Sensors.',
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li3: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
        li4: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li5: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li6: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Gehäuse des Sensors und setzen Sie die Batterien ein.',
        warning: 'Achten Sie auf die richtige Polung der Batterien.',
      },
      page1: {
        description:
          'Der Sensor beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description: 'Die LED blinkt rot, während der Sensor nach einem Netzwerk sucht.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der Sensor mit dem Netzwerk verbunden.',
      },
    },
    displayName: 'Bewegungsmelder (tierimmun)',
  },
  tessvoldTouch: {
    displayName: 'Touch',
  },
  tessvoldTouchPro: {
    displayName: 'Touch Pro',
  },
  tessvoldCode: {
    displayName: 'Code',
  },
  vendorDisplayName: {
    unknown: 'Unbekannter Hersteller',
    develco: 'Develco Products',
    climax: 'Climax Technology',
    danalock: 'Danalock',
    idLock: 'ID Lock 150',
    grovant: 'Grovant',
    ikea: 'IKEA',
    osram: 'OSRAM',
    yale: 'Yale',
    datek: 'Datek Wireless',
    vesklo: 'Calbrok Products',
    namron: 'Namron',
    elko: 'ELKO',
    calbrok: 'Calbrok Products',
    fireAngel: 'FireAngel',
    frient: 'frient',
    tessvold: 'tessvold',
  },
  frientWaterLeakSensor: {
    displayName: 'Wassermelder',
  },
  frientHeatSensor: {
    displayName: 'Hitzemelder',
  },
  frientHumiditySensor: {
    displayName: 'Feuchtigkeitssensor',
  },
  frientKeypad: {
    displayName: 'Bedienteil',
  },
  frientEntrySensor: {
    displayName: 'Öffnungsmelder',
  },
  frientEntrySensorPro: {
    displayName: 'Öffnungsmelder Pro',
  },
  frientSmokeSensor: {
    displayName: 'Rauchmelder',
  },
  frientMotionSensor: {
    displayName: 'Bewegungsmelder',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
