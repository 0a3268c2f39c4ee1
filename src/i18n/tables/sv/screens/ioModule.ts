import type { ioModule as english } from '../../en/screens/ioModule';
import type { Some } from '../../types';

export const ioModule: Some<typeof english> = {
  settings: {
    network: {
      excellent: 'Utmärkt',
      veryGood: 'Mycket bra',
      good: 'Bra',
      poor: 'Dålig',
      noSignal: 'Ingen signal',
    },
    networkLinkStrength: 'Signalstyrka',
    connectedToDevice: 'Ansluten till: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Ingångar och utgångar',
      description:
        'IO-modulen har 4 ingångar och 2 utgångar. Ingångarna tar emot signaler från anslutna enheter och utgångarna styr anslutna enheter.',
      inputs: {
        title: 'Ingångar',
        message:
          'Alla 4 ingångar informerar systemet om de är öppna eller stängda. Utifrån detta kan du även låta enskilda ingångar styra utgångsenheterna.',
      },
      alarmZone: {
        title: 'Larmzon',
        message:
          'Ingång 4 kan användas som larmzon. Du väljer larmtyp utifrån den enhet som ska övervakas. När larmfunktionen är aktiverad visas en ikon (larmklocka) bredvid ingång 4 i listan över ingångar under Avancerade inställningar.',
      },
      outputs: {
        title: 'Utgångar',
        message:
          'Utgångsenheter kan styras från Dashboard och från enhetens inställningar, men även av ingångsenheterna utifrån deras status. Du kan välja mellan 3 typer av knappar (på/av, öppna/stäng och lås/lås upp) för att styra enheten. Du kan också ställa in önskad pulstid för varje utgång eller ha den som normalt öppen (NO) eller normalt stängd (NC).',
      },
    },
    input: 'Ingång %{input}',
    inputs: 'Ingångar',
    outputs: 'Utgångar',
    output: 'Utgång %{output}',
    open: 'Öppen',
    closed: 'Stängd',
    deviceOffline: 'Enheten är offline',
    inputDefinition: {
      defaultInputName: 'Ingång %{number}',
      screenTitle: 'Inställningar för ingång',
      nameInput: 'Ingångens namn',
      outputsControlSectionTitle: 'Styrning av utgångar',
      controlOutput: 'Styr utgång %{number}',
      reversePolarity: 'Omvänd polaritet',
      alarmZone: 'Larmzon',
      alarmSettingsSectionTitle: 'Larminställningar',
      warnings: {
        canNotChangeReversePolarityWithAlarmZone: 'Det går inte att ändra Omvänd polaritet och Larmzon samtidigt.',
        canNotChangeAlarmZoneWhenInputIsActive: 'Det går inte att ändra Larmzon när ingången är aktiv.',
        canNotChangeAlarmZoneWithReversePolarity: 'Det går inte att ändra Larmzon och Omvänd polaritet samtidigt.',
      },
    },
    outputDefinition: {
      screenTitle: 'Inställningar för utgång',
      nameInput: 'Utgångens namn',
      timeConfiguration: 'Tidsinställningar',
      configureOnTime: 'Pulsstyrning',
      setONTime: 'Ange PÅ-tid',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Knappinställningar',
      buttonTypeAndRelayOnStateTitle: 'Knapptyp och reläets status',
      buttonTypeAndRelayOnStateDescription: 'Välj hur utgången ska visas och styras i appen.',
      buttonTypeTitle: 'Knapptyp',
      buttonTypeDescription: 'Välj den knapp som passar den anslutna enheten: PÅ/AV, LÅS/LÅS UPP eller ÖPPNA/STÄNG.',
      relayOnStateTitle: 'Status när reläet är av',
      relayOnStateDescription:
        'Välj vilken status knappen ska visa när reläet är av. När reläet är på visar knappen motsatt status.',
      buttonTypePressableItem: 'Knapptyp',
      relayOnStatePressableItem: 'Status när reläet är av',
      defaultOutputName: 'Utgång %{number}',
      buttonTypePressableLabel: {
        onOff: 'PÅ/AV',
        lock: 'LÅS/LÅS UPP',
      },
      relayState: {
        on: 'PÅ',
        off: 'AV',
        lock: 'LÅST',
        unlock: 'UPPLÅST',
        open: 'ÖPPEN',
        close: 'STÄNGD',
      },
      buttonType: {
        onOff: 'PÅ/AV',
        lockUnlock: 'LÅS/LÅS UPP',
        openClose: 'ÖPPNA/STÄNG',
      },
      confOnTime: {
        m: '%{value} minuter',
        s: '%{value} sekunder',
        ms: '%{value} millisekunder',
      },
      warnings: {
        outputControlledByInput: 'Det går inte att ändra utgångens värde om den styrs av ingången',
      },
    },
    onTimeSettings: {
      screenTitle: 'Ange PÅ-tid',
      onTimeTitle: 'PÅ-tid',
      onTimeDescription: 'Välj hur länge utgången ska vara på innan den stängs av igen.',
      amountSelectFieldLabel: 'Antal',
      unitSelectFieldLabel: 'Enhet',
      miliseconds: 'Millisekunder',
      seconds: 'Sekunder',
      minutes: 'Minuter',
    },
  },
};
