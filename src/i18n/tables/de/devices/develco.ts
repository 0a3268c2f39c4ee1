/*
 * Contains the German names, installation guides and pairing pages for the Develco devices, keyed
 * by device. The guides mostly follow one path: power the device, select it in the app so the
 * gateway enters pairing mode, watch the LED until it stops blinking, then mount and test. Most
 * devices start searching by themselves once powered, so the texts remind the user that the
 * gateway must be in search mode; the thermostat instead has its pairing started by hand.
 * Mains-wired devices (smart cable, DIN relay, thermostat) put the electrician requirement into
 * the steps. The English import is type-only and leaves no run-time dependency.
 */
import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

/**
 * In paged guides li numbers run on across pages, as in the smart cable with li1 to li4 and then
 * li5 to li12, so inserting a step shifts later keys, which must still match the English shape.
 * Plug and water-leak guides are flat, and three entries have only a displayName. The words "der"
 * and "den" before %{modelName} need a masculine name: "Bewegungsmelder" gives "Der
 * Bewegungsmelder beginnt", but "Sirene" would read wrongly. Hold times to restart a search are
 * device-specific, 10 seconds for the heat sensor and UK plug, 17 for the smoke and window
 * sensors, so don't unify them.
 */
export const develco: Some<typeof english> = {
  develcoSmartCable: {
    displayName: 'Smart-Kabel',
    installationGuide: {
      page0: {
        li1: 'Das Smart-Kabel wird mit Netzspannung betrieben und muss von einer Elektrofachkraft installiert werden.',
        li2: 'Schalten Sie vor Beginn der Arbeiten den Strom am Sicherungskasten aus.',
        li3: 'Prüfen Sie, dass das angeschlossene Gerät die im Handbuch des Herstellers angegebene Last nicht überschreitet.',
        li4: 'Platzieren Sie das Kabel so, dass es trocken bleibt und die LED sichtbar ist.',
      },
      page1: {
        li5: 'Lassen Sie die Elektrofachkraft die Abdeckung öffnen.',
        li6: 'Lassen Sie die Zuleitung und das Gerät so anschließen, wie es im Handbuch des Herstellers gezeigt wird.',
        li7: 'Schließen Sie die Abdeckung, bevor der Strom wieder eingeschaltet wird.',
        li8: 'Schalten Sie den Strom am Sicherungskasten ein.',
        li9: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li10: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
        li11: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li12: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Vergewissern Sie sich, dass das Smart-Kabel von einer Elektrofachkraft installiert wurde.',
        li2: 'Schalten Sie den Strom für das Smart-Kabel ein.',
        li3: 'Das Smart-Kabel beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
        li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Feuchtigkeitssensor',
    installationGuide: {
      page0: {
        li1: 'Öffnen Sie das Gehäuse, indem Sie den Schalter drücken und das Oberteil abziehen.',
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie den Feuchtigkeitssensor. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li4: 'Die LED blinkt rot, während der Feuchtigkeitssensor nach einer Zentraleinheit sucht.',
        li5: 'Wenn die LED aufhört zu blinken, ist der Feuchtigkeitssensor mit der Zentraleinheit verbunden.',
      },
      page1: {
        li6: 'Öffnen Sie das Gehäuse des Feuchtigkeitssensors und nehmen Sie die Batterien heraus.',
        li7: 'Befestigen Sie die Rückseite des Gehäuses an der Wand, entfernt von Heizkörpern, Fenstern und direktem Sonnenlicht.',
        li8: 'Setzen Sie die Batterien wieder ein. Achten Sie auf die richtige Polung.',
        li9: 'Vergewissern Sie sich, dass der Feuchtigkeitssensor mit einer Zentraleinheit verbunden ist, bevor Sie das Gehäuse schließen.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Öffnen Sie den Feuchtigkeitssensor, indem Sie den Schalter drücken und das Oberteil des Gehäuses abziehen.',
      },
      page1: {
        description:
          'Setzen Sie AA-Batterien in den Feuchtigkeitssensor ein und achten Sie auf die richtige Polung. Das Gerät beginnt, nach einem Zigbee-Netzwerk zu suchen (bis zu 15 Minuten).',
      },
      page2: {
        description: 'Wenn die LED aufhört zu blinken, ist der Feuchtigkeitssensor mit dem Zigbee-Netzwerk verbunden.',
      },
      page3: {
        description: 'Schließen Sie das Gehäuse. Der Feuchtigkeitssensor ist einsatzbereit.',
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: 'Luftqualitätssensor',
    installationGuide: {
      page0: {
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
        li1: 'Öffnen Sie das Gehäuse des Luftqualitätssensors.',
      },
      page1: {
        li6: 'Wählen Sie eine Stelle, an der die Luft um den Sensor frei zirkulieren kann.',
        li7: 'Halten Sie den Sensor von Fenstern, Lüftungsöffnungen, Heizkörpern und direktem Sonnenlicht fern.',
        li8: 'Öffnen Sie das Gehäuse und befestigen Sie die Rückseite an der Wand.',
        li9: 'Vergewissern Sie sich, dass der Sensor mit der Zentraleinheit verbunden ist, bevor Sie das Gehäuse schließen.',
        li10: 'Setzen Sie die Vorderseite wieder auf.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Gehäuse des Luftqualitätssensors.',
      },
      page1: {
        description: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      },
      page2: {
        description:
          'Der Sensor beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page3: {
        description: 'Die LED blinkt rot, während der Sensor nach einem Netzwerk sucht.',
      },
      page4: {
        description: 'Wenn die LED aufhört zu blinken, ist der Sensor mit dem Netzwerk verbunden.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Hitzemelder',
    installationGuide: {
      page0: {
        li1: 'Nehmen Sie den Melder von der Montageplatte ab und setzen Sie die Batterie ein oder ziehen Sie den Batteriestreifen heraus, falls vorhanden.',
        li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie den Hitzemelder. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li3: 'Die LED blinkt rot, während der Hitzemelder nach einer Zentraleinheit sucht.',
        li4: 'Die LED-Taste hört auf zu blinken, sobald der Hitzemelder mit der Zentraleinheit verbunden ist.',
      },
      page1: {
        li5: 'Wählen Sie eine Stelle an der Decke. Halten Sie die im Handbuch des Herstellers angegebenen Abstände ein.',
        li6: 'Befestigen Sie die Montageplatte an der Decke.',
        li7: 'Vergewissern Sie sich, dass der Melder mit der Zentraleinheit verbunden ist, bevor Sie ihn montieren.',
        li8: 'Setzen Sie den Melder auf die Montageplatte und drehen Sie ihn, bis er einrastet.',
        li9: 'Testen Sie den Melder wie im Handbuch des Herstellers beschrieben.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Nehmen Sie den Melder von der Montageplatte ab und setzen Sie die Batterie ein oder ziehen Sie den Batteriestreifen heraus, falls vorhanden.',
        warning: 'Den Hitzemelder niemals überstreichen oder abdecken.',
      },
      page1: {
        description:
          'Der Hitzemelder beginnt nun, nach einem Netzwerk zu suchen. Dies dauert bis zu 15 Minuten.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description:
          'Während der Netzwerksuche blinkt die LED-Taste auf der Rückseite des Hitzemelders. Ist die Suchzeit abgelaufen, halten Sie die LED-Anzeige 10 Sekunden lang gedrückt, um die Suche neu zu starten.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der Hitzemelder mit dem Netzwerk verbunden.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: 'Wassermelder',
    installationGuide: {
      placementInfo: 'Der Wassermelder sollte auf dem Boden platziert werden, wo Wasser austreten könnte.',
      li1: 'Nehmen Sie die obere Abdeckung ab.',
      li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      li3: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
      li4: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie den Wassermelder. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li5: 'Die LED blinkt rot, während der Wassermelder nach einer Zentraleinheit sucht.',
      li6: 'Die LED-Taste hört auf zu blinken, sobald der Wassermelder mit der Zentraleinheit verbunden ist.',
    },
    pairingInstruction: {
      page0: {
        description: 'Halten Sie den Wassermelder beim Verbinden in der Nähe der Zentraleinheit.',
        warning: 'Setzen Sie die Batterien noch nicht ein.',
      },
      page1: {
        description: 'Nehmen Sie die obere Abdeckung des Wassermelders ab.',
      },
      page2: {
        description: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      },
      page3: {
        description:
          'Der Wassermelder beginnt, nach einem Netzwerk zu suchen. Dies dauert bis zu 15 Minuten.\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
        warning: 'Während der Wassermelder nach einem Netzwerk sucht, blinkt die LED rot.',
      },
      page4: {
        description: 'Wenn die LED aufhört zu blinken, ist der Wassermelder mit dem Netzwerk verbunden.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Smart-Relais 16A DIN',
    installationGuide: {
      page0: {
        li1: 'Das Relais muss von einer Elektrofachkraft installiert werden. Schalten Sie vor Beginn der Arbeiten den Strom am Sicherungskasten aus.',
        li2: 'Lassen Sie das Relais auf der DIN-Schiene befestigen und anschließen, wie im Handbuch des Herstellers gezeigt.',
      },
      page1: {
        li3: 'Schalten Sie den Strom wieder ein, wenn die Elektrofachkraft die Arbeiten beendet hat.',
      },
      page2: {
        li4: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li5: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
        li6: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li7: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Vergewissern Sie sich, dass das Relais von einer Elektrofachkraft installiert wurde.',
        warning:
          'Das Relais wird mit Netzspannung betrieben. Öffnen Sie es nicht und berühren Sie nicht die Leitungen.',
      },
      page1: {
        description: 'Schalten Sie den Strom für das Relais ein.',
      },
      page2: {
        description:
          'Das Relais beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page3: {
        description: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
      },
      page4: {
        description:
          'Wenn die LED aufhört zu blinken, ist das Relais mit dem Netzwerk verbunden.\n\nStellt es keine Verbindung her, finden Sie im Handbuch des Herstellers, wie Sie die Suche neu starten.',
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Smart-Stecker Mini UK',
    installationGuide: {
      li1: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
      li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li3: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
      li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
      li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
      li6: 'Ist die Suchzeit abgelaufen, halten Sie die Taste 10 Sekunden lang gedrückt, bis die rote LED gleichmäßig blinkt.',
      li7: 'Der Ausgang des Smart-Steckers ist aktiv, solange die grüne LED leuchtet.',
    },
    pairingInstruction: {
      page0: {
        description: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
        warning: 'Überschreiten Sie nicht die im Handbuch des Herstellers angegebene Höchstlast.',
      },
      page1: {
        description:
          'Der Smart-Stecker beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description:
          'Die LED blinkt rot, während der Smart-Stecker nach einem Netzwerk sucht. Ist die Suchzeit abgelaufen, halten Sie die Taste 10 Sekunden lang gedrückt, um die Suche neu zu starten.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der Smart-Stecker mit dem Netzwerk verbunden.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Smart-Stecker Mini Frankreich',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Smart-Stecker Mini DK',
  },
  develcoMotionSensor: {
    displayName: 'Bewegungsmelder',
    installationGuide: {
      page0: {
        li1: 'Öffnen Sie das Gehäuse des Bewegungsmelders.',
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li3: 'Der %{modelName} beginnt, nach einer Zentraleinheit zu suchen.',
        li4: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie den %{modelName}. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li5: 'Die LED blinkt rot, während der %{modelName} nach einer Zentraleinheit sucht.',
        li6: 'Wenn die LED aufhört zu blinken, ist der %{modelName} mit der Zentraleinheit verbunden.',
      },
      page1: {
        openingInfo: 'Öffnen Sie das Gehäuse, bevor Sie den Sensor montieren. Er kann auf zwei Arten montiert werden:',
        mountingTypeA: 'Flach an der Wand.',
        mountingTypeB: 'In einer Ecke.',
        heading: 'Wählen Sie die Montageart des Sensors',
      },
      page2: {
        placementInfo:
          'Platzieren Sie den Sensor so, dass er den Raum überblickt. Halten Sie ihn von Heizkörpern und direktem Sonnenlicht fern.',
        mountingInfo1:
          'Befestigen Sie die Rückseite des Sensors. Die Montagehöhe finden Sie im Handbuch des Herstellers.',
        mountingInfo2:
          'Setzen Sie die Vorderseite wieder auf und prüfen Sie, ob der Sensor Sie erkennt, wenn Sie durch den Raum gehen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Gehäuse des Bewegungsmelders und setzen Sie die Batterien ein.',
        warning: 'Achten Sie auf die richtige Polung der Batterien.',
      },
      page1: {
        description:
          'Der %{modelName} beginnt, nach einem Netzwerk zu suchen. Dies dauert bis zu 15 Minuten.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description: 'Die LED blinkt rot, während der %{modelName} nach einem Netzwerk sucht.',
      },
      page3: {
        description: 'Der %{modelName} ist mit dem Netzwerk verbunden, wenn die LED aufhört zu blinken.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Bewegungsmelder Mini',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Smart-Stecker Mini Schuko',
    installationGuide: {
      li1: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
      li2: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
      li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
      li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
    },
    pairingInstruction: {
      page0: {
        description: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
        warning: 'Überschreiten Sie nicht die im Handbuch des Herstellers angegebene Höchstlast.',
      },
      page1: {
        description:
          'Der Smart-Stecker beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description: 'Die LED blinkt rot, während der Smart-Stecker nach einem Netzwerk sucht.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der Smart-Stecker mit dem Netzwerk verbunden.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Tür- und Fenstersensor',
    offline: 'Offline',
    open: 'Offen',
    closed: 'Geschlossen',
    installationGuide: {
      page0: {
        li1: 'Öffnen Sie das Gehäuse des Sensors.',
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li3: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
        li4: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie den %{modelName}. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li5: 'Die LED blinkt rot, während der %{modelName} nach einer Zentraleinheit sucht.',
        li6: 'Wenn die LED aufhört zu blinken, ist der %{modelName} mit der Zentraleinheit verbunden.',
      },
      page1: {
        mountingInfo1: 'Befestigen Sie den Sensor am Rahmen und den Magneten an der Tür oder am Fenster.',
        mountingInfo2:
          'Der Magnet muss sich bei geschlossener Tür oder geschlossenem Fenster nahe am Sensor befinden. Den größten zulässigen Abstand finden Sie im Handbuch des Herstellers.',
        mountingInfo3:
          'Öffnen und schließen Sie die Tür oder das Fenster und prüfen Sie, ob die App die Änderung anzeigt.',
      },
    },
    currentState: 'Aktueller Status',
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Gehäuse des Sensors.',
        warning: 'Halten Sie den Sensor beim Verbinden in der Nähe der Zentraleinheit.',
      },
      page1: {
        description:
          'Setzen Sie die Batterien ein. Der Sensor beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description:
          'Die rote LED-Anzeige blinkt, während das Gerät nach der Zentraleinheit sucht. Läuft die Suchzeit ab, ohne dass eine Verbindung hergestellt wurde, halten Sie die weiße Taste auf der Vorderseite des Geräts ca. 17 Sekunden lang gedrückt, um neu zu starten.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der Sensor mit dem Netzwerk verbunden.',
      },
      page4: {
        description: 'Schließen Sie das Gehäuse. Der Sensor kann nun montiert werden.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Rauchmelder',
    installationGuide: {
      page0: {
        li1: 'Drehen Sie den Melder gegen den Uhrzeigersinn, um ihn vom Montagesockel abzunehmen. Setzen Sie die Batterie ein oder ziehen Sie den Isolierstreifen heraus, falls vorhanden.',
        li2: 'Der %{modelName} beginnt, nach einer Zentraleinheit zu suchen.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie den %{modelName}. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li4: 'Die LED blinkt rot, während der %{modelName} nach einer Zentraleinheit sucht.',
        li5: 'Die LED-Taste hört auf zu blinken, sobald der %{modelName} mit der Zentraleinheit verbunden ist.',
      },
      page1: {
        li6: 'Wählen Sie eine Stelle an der Decke. Halten Sie die im Handbuch des Herstellers angegebenen Abstände ein.',
        li7: 'Befestigen Sie den Montagesockel an der Decke.',
        li8: 'Vergewissern Sie sich, dass die Batterie eingesetzt und der Melder mit der Zentraleinheit verbunden ist.',
        li9: 'Setzen Sie den Melder in den Montagesockel und drehen Sie ihn im Uhrzeigersinn, bis er einrastet.',
        li10: 'Testen Sie den Rauchmelder wie im Handbuch des Herstellers beschrieben.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Drehen Sie den Melder gegen den Uhrzeigersinn, um ihn vom Montagesockel abzunehmen. Ziehen Sie den Isolierstreifen der Batterie heraus, falls vorhanden. Andernfalls setzen Sie die Batterie ein. Der %{modelName} beginnt, nach einem Netzwerk zu suchen. Vergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
        warning: 'Den Rauchmelder niemals überstreichen oder abdecken.',
      },
      page1: {
        description:
          'Der Melder beginnt nun, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description:
          'Während der Netzwerksuche blinkt die LED-Taste auf der Rückseite des Rauchmelders. Ist die Suchzeit abgelaufen, drücken Sie die LED-Taste 17 Sekunden lang, um die Suche neu zu starten.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der %{modelName} mit einem Netzwerk verbunden.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Bedienteil',
    installationGuide: {
      page0: {
        li1: 'Öffnen Sie das Gehäuse des Bedienteils.',
        li2: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
        li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie das Bedienteil. Die LED blinkt gelb, während das Bedienteil nach einer Zentraleinheit sucht.',
      },
      page1: {
        li4: 'Vergewissern Sie sich, dass das Bedienteil mit der Zentraleinheit verbunden ist, bevor Sie es montieren.',
        li5: 'Wählen Sie eine gut erreichbare Stelle am Eingang.',
        li6: 'Öffnen Sie das Gehäuse des Bedienteils.',
        li7: 'Befestigen Sie die Rückseite des Gehäuses an der Wand.',
        li8: 'Setzen Sie die Vorderseite wieder auf.',
        li9: 'Prüfen Sie, ob das Bedienteil am Montageort funktioniert.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Öffnen Sie das Gehäuse des Bedienteils.',
      },
      page1: {
        description: 'Setzen Sie die Batterien ein. Achten Sie auf die richtige Polung.',
      },
      page2: {
        description:
          'Das Bedienteil beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page3: {
        description: 'Die LED blinkt gelb, während das Bedienteil nach einer Zentraleinheit sucht.',
      },
      page4: {
        description: 'Wenn die LED aufhört zu blinken, ist das Bedienteil mit dem Netzwerk verbunden.',
      },
      page5: {
        description: 'Schließen Sie das Gehäuse. Das Bedienteil kann nun montiert werden.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Smart-Sirene',
    installationGuide: {
      page0: {
        li1: 'Schließen Sie die Sirene an den Strom an, wie im Handbuch des Herstellers beschrieben.',
        li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li3: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
        li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
        li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
      },
      page1: {
        li6: 'Wählen Sie eine Stelle, an der die Sirene gut zu hören und schwer zu erreichen ist.',
        li7: 'Montieren Sie die Sirene nicht dort, wo sich Menschen in ihrer Nähe aufhalten. Der Ton kann Ihr Gehör schädigen.',
        li8: 'Befestigen Sie die Montageplatte an der Wand.',
        li9: 'Befestigen Sie die Sirene an der Montageplatte.',
        li10: 'Testen Sie die Sirene wie im Handbuch des Herstellers beschrieben.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Schließen Sie die Sirene an den Strom an, wie im Handbuch des Herstellers beschrieben.',
      },
      page1: {
        description:
          'Die Sirene beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description: 'Die LED blinkt rot, während die Sirene nach einem Netzwerk sucht.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist die Sirene mit dem Netzwerk verbunden.',
      },
      page4: {
        description: 'Die Sirene kann nun montiert werden.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: 'Schalten Sie den Strom für das Thermostat ein, wenn die Installation abgeschlossen ist.',
        li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
        li3: 'Starten Sie die Kopplung am Thermostat wie im Handbuch des Herstellers beschrieben.',
        li4: 'Warten Sie, bis die App anzeigt, dass das Thermostat verbunden ist.',
        installationMessage: 'Das Thermostat muss von einer Elektrofachkraft installiert werden.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Vergewissern Sie sich, dass das Thermostat von einer Elektrofachkraft installiert wurde und der Strom eingeschaltet ist.',
      },
      page1: {
        description: 'Starten Sie die Kopplung am Thermostat wie im Handbuch des Herstellers beschrieben.',
      },
      page2: {
        description: 'Warten Sie, bis die App anzeigt, dass das Thermostat verbunden ist.',
      },
    },
    displayName: 'ELKO Super Thermostat',
  },
  develcoSmartPlugDovral: {
    displayName: 'DOVRAL Smart-Stecker',
    installationGuide: {
      li1: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
      li2: 'Das Gerät beginnt, nach einer Zentraleinheit zu suchen.',
      li3: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie dieses Gerät. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li4: 'Die LED blinkt rot, während das Gerät nach einer Zentraleinheit sucht.',
      li5: 'Die LED hört auf zu blinken, sobald das Gerät mit der Zentraleinheit verbunden ist.',
    },
    pairingInstruction: {
      page0: {
        description: 'Stecken Sie den Smart-Stecker in eine Steckdose.',
        warning: 'Überschreiten Sie nicht die im Handbuch des Herstellers angegebene Höchstlast.',
      },
      page1: {
        description:
          'Der Smart-Stecker beginnt, nach einem Netzwerk zu suchen.\n\nVergewissern Sie sich, dass sich die Zentraleinheit im Suchmodus befindet.',
      },
      page2: {
        description: 'Die LED blinkt rot, während der Smart-Stecker nach einem Netzwerk sucht.',
      },
      page3: {
        description: 'Wenn die LED aufhört zu blinken, ist der Smart-Stecker mit dem Netzwerk verbunden.',
      },
    },
  },
};
