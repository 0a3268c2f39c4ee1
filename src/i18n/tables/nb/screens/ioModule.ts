import type { ioModule as english } from '../../en/screens/ioModule';
import type { Full } from '../../types';

export const ioModule: Full<typeof english> = {
  settings: {
    network: {
      excellent: 'Utmerket',
      veryGood: 'Veldig bra',
      good: 'Bra',
      poor: 'Dårlig',
      noSignal: 'Ikke signal',
    },
    networkLinkStrength: 'Signalstyrke',
    connectedToDevice: 'Tilkoblet: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Innganger og utganger',
      description:
        'IO modulen har 4 innganger og 2 utganger. Inngangene mottar signaler fra tilkoblede enheter, og utgangene styrer tilkoblede enheter.',
      inputs: {
        title: 'Innganger',
        message:
          'Alle 4 inngangene gir også systemet informasjon om de er i åpen eller lukket tilstand. Basert på denne tilstanden kan du også få de enkelte inngangene til å styre utgangsenhetene.',
      },
      alarmZone: {
        title: 'Alarmsone',
        message:
          'Inngang 4 kan også defineres som en alarmsone hvor alarmtype settes etter eget ønske basert på enheten som skal overvåkes. Aktivering av alarm funksjonaliteten vises med et ikon (alarmbjelle) ved siden av inngang 4 på inngangs-listen under avanserte innstillinger.',
      },
      outputs: {
        title: 'Utganger',
        message:
          'Utgangene kan kontrolleres fra dashbordet og fra enhetsiden. De kan også styres via inngangsenheter basert på deres status. Du kan velge mellom 3 typer brytere (på/av, åpne/lukke og lås/lås opp) som skal kontrollere enheten. I tillegg kan du sette ønsket puls tid pr. utgang eller ha de som normalt åpne (no) eller normalt lukket (nc).',
      },
    },
    input: 'Inngang %{input}',
    inputs: 'Innganger',
    outputs: 'Utganger',
    output: 'Utgang %{output}',
    open: 'Åpen',
    closed: 'Lukket',
    deviceOffline: 'Enheten er offline',
    inputDefinition: {
      defaultInputName: 'Inngang %{number}',
      screenTitle: 'Innstillinger for inngang',
      nameInput: 'Navn på inngang',
      outputsControlSectionTitle: 'Styring av utganger',
      controlOutput: 'Kontroller utgang %{number}',
      reversePolarity: 'Omvendt polaritet',
      alarmZone: 'Alarmsone',
      alarmSettingsSectionTitle: 'Alarminnstillinger',
      warnings: {
        canNotChangeReversePolarityWithAlarmZone: 'Kan ikke endre Omvendt polaritet og Alarmsone samtidig.',
        canNotChangeAlarmZoneWhenInputIsActive: 'Kan ikke endre Alarmsone når inngangen er aktiv.',
        canNotChangeAlarmZoneWithReversePolarity: 'Kan ikke endre Alarmsone og Omvendt polaritet samtidig.',
      },
    },
    outputDefinition: {
      screenTitle: 'Innstillinger for utgang',
      nameInput: 'Navn på utgang',
      timeConfiguration: 'Tidsinnstillinger',
      configureOnTime: 'Konfigurer på puls',
      setONTime: 'Angi PÅ-tid',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Bryterinnstillinger',
      buttonTypeAndRelayOnStateTitle: 'Brytertype og reléstatus',
      buttonTypeAndRelayOnStateDescription: 'Velg hvordan utgangen vises og styres i appen.',
      buttonTypeTitle: 'Brytertype',
      buttonTypeDescription:
        'Velg bryteren som passer til den tilkoblede enheten: PÅ/AV, LÅS/LÅS OPP eller ÅPNE/LUKKE.',
      relayOnStateTitle: 'Status når releet er av',
      relayOnStateDescription:
        'Velg hvilken status bryteren skal vise når releet er av. Når releet er på, viser bryteren motsatt status.',
      buttonTypePressableItem: 'Brytertype',
      relayOnStatePressableItem: 'Status når releet er av',
      defaultOutputName: 'Utgang %{number}',
      buttonTypePressableLabel: {
        onOff: 'PÅ/AV',
        lock: 'LÅS/LÅS OPP',
      },
      relayState: {
        on: 'PÅ',
        off: 'AV',
        lock: 'LÅST',
        unlock: 'ULÅST',
        open: 'ÅPEN',
        close: 'LUKKET',
      },
      buttonType: {
        onOff: 'PÅ/AV',
        lockUnlock: 'LÅS/LÅS OPP',
        openClose: 'ÅPNE/LUKKE',
      },
      confOnTime: {
        m: '%{value} minutter',
        s: '%{value} sekunder',
        ms: '%{value} millisekunder',
      },
      warnings: {
        outputControlledByInput: 'Kan ikke endre verdi på utgangen dersom den styres av inngangen',
      },
    },
    onTimeSettings: {
      screenTitle: 'Angi PÅ-tid',
      onTimeTitle: 'PÅ-tid',
      onTimeDescription: 'Velg hvor lenge utgangen skal være på før den slås av igjen.',
      amountSelectFieldLabel: 'Antall',
      unitSelectFieldLabel: 'Enhet',
      miliseconds: 'Millisekunder',
      seconds: 'Sekunder',
      minutes: 'Minutter',
    },
  },
};
