import type { ioModule as english } from '../../en/screens/ioModule';
import type { Some } from '../../types';

export const ioModule: Some<typeof english> = {
  settings: {
    network: {
      excellent: 'Ausgezeichnet',
      veryGood: 'Sehr gut',
      good: 'Gut',
      poor: 'Schlecht',
      noSignal: 'Kein Signal',
    },
    networkLinkStrength: 'Signalstärke',
    connectedToDevice: 'Verbunden mit: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Ein- und Ausgänge',
      description:
        'Das IO-Modul hat 4 Eingänge und 2 Ausgänge. Die Eingänge empfangen Signale von angeschlossenen Geräten, die Ausgänge steuern angeschlossene Geräte.',
      inputs: {
        title: 'Eingänge',
        message:
          'Alle 4 Eingänge melden dem System, ob sie offen oder geschlossen sind. Anhand dieses Zustands können die einzelnen Eingänge auch die Ausgangsgeräte steuern.',
      },
      alarmZone: {
        title: 'Alarmzone',
        message:
          'Der 4. Eingang kann als Alarmzone festgelegt werden. Den Alarmtyp wählen Sie passend zu dem Gerät, das Sie überwachen möchten. Ist die Alarmfunktion aktiviert, erscheint ein Symbol (Alarmglocke) neben Eingang 4 in der Eingangsliste unter „Erweiterte Einstellungen“.',
      },
      outputs: {
        title: 'Ausgänge',
        message:
          'Ausgangsgeräte können in der Übersicht, in den Geräteeinstellungen und über den Zustand der Eingangsgeräte gesteuert werden. Sie können zwischen 3 Arten von Tasten (Ein/Aus, Auf/Zu und Verriegeln/Entriegeln) wählen. Außerdem können Sie die gewünschte Impulszeit je Ausgang festlegen oder die Ausgänge als Schließer (NO) oder Öffner (NC) verwenden.',
      },
    },
    input: 'Eingang %{input}',
    inputs: 'Eingänge',
    outputs: 'Ausgänge',
    output: 'Ausgang %{output}',
    open: 'Offen',
    closed: 'Geschlossen',
    deviceOffline: 'Gerät ist offline',
    inputDefinition: {
      defaultInputName: 'Eingang %{number}',
      screenTitle: 'Eingangseinstellungen',
      nameInput: 'Name des Eingangs',
      outputsControlSectionTitle: 'Ausgangssteuerung',
      controlOutput: 'Ausgang %{number} steuern',
      reversePolarity: 'Umgekehrte Polarität',
      alarmZone: 'Alarmzone',
      alarmSettingsSectionTitle: 'Alarmeinstellungen',
      warnings: {
        canNotChangeReversePolarityWithAlarmZone:
          'Umgekehrte Polarität und Alarmzone können nicht gleichzeitig geändert werden.',
        canNotChangeAlarmZoneWhenInputIsActive: 'Die Alarmzone kann nicht geändert werden, wenn der Eingang aktiv ist.',
        canNotChangeAlarmZoneWithReversePolarity:
          'Alarmzone und umgekehrte Polarität können nicht gleichzeitig geändert werden.',
      },
    },
    outputDefinition: {
      screenTitle: 'Ausgangseinstellungen',
      nameInput: 'Name des Ausgangs',
      timeConfiguration: 'Zeiteinstellung',
      configureOnTime: 'Impulsbetrieb einrichten',
      setONTime: 'EIN-Zeit festlegen',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Tasteneinstellungen',
      buttonTypeAndRelayOnStateTitle: 'Tastentyp und Relaisstatus',
      buttonTypeAndRelayOnStateDescription: 'Wählen Sie, wie der Ausgang in der App angezeigt und gesteuert wird.',
      buttonTypeTitle: 'Tastentyp',
      buttonTypeDescription:
        'Wählen Sie die Taste, die zum angeschlossenen Gerät passt: EIN/AUS, VERRIEGELN/ENTRIEGELN oder AUF/ZU.',
      relayOnStateTitle: 'Status, wenn Relais aus',
      relayOnStateDescription:
        'Wählen Sie, welchen Status die Taste bei ausgeschaltetem Relais anzeigen soll. Bei eingeschaltetem Relais zeigt sie den entgegengesetzten Status.',
      buttonTypePressableItem: 'Tastentyp',
      relayOnStatePressableItem: 'Status, wenn Relais aus',
      defaultOutputName: 'Ausgang %{number}',
      buttonTypePressableLabel: {
        onOff: 'EIN/AUS',
        lock: 'VERRIEGELN/ENTRIEGELN',
      },
      relayState: {
        on: 'EIN',
        off: 'AUS',
        lock: 'VERRIEGELT',
        unlock: 'ENTRIEGELT',
        open: 'OFFEN',
        close: 'GESCHLOSSEN',
      },
      buttonType: {
        onOff: 'EIN/AUS',
        lockUnlock: 'VERRIEGELN/ENTRIEGELN',
        openClose: 'AUF/ZU',
      },
      confOnTime: {
        m: '%{value} Minuten',
        s: '%{value} Sekunden',
        ms: '%{value} Millisekunden',
      },
      warnings: {
        outputControlledByInput:
          'Der Ausgangswert kann nicht geändert werden, wenn er von einem Eingang gesteuert wird',
      },
    },
    onTimeSettings: {
      screenTitle: 'EIN-Zeit festlegen',
      onTimeTitle: 'EIN-Zeit',
      onTimeDescription:
        'Wählen Sie, wie lange der Ausgang eingeschaltet bleiben soll, bevor er wieder ausgeschaltet wird.',
      amountSelectFieldLabel: 'Anzahl',
      unitSelectFieldLabel: 'Einheit',
      miliseconds: 'Millisekunden',
      seconds: 'Sekunden',
      minutes: 'Minuten',
    },
  },
};
