/*
 * Contains the Danish wording for the IO module: its signal strength, its inputs and outputs, and
 * the forms that configure them. The settings group covers the network link, while
 * advancedSettings holds the help texts, the input and output forms and the pulse time screen. The
 * help texts describe 4 inputs and 2 outputs, with input 4 as the one that can become an alarm
 * zone. Inputs can also control outputs, which is why both forms have warnings for settings that
 * are locked by another one. The object is constant data, and its type is taken from the English
 * table without loading it.
 */
import type { ioModule as english } from '../../en/screens/ioModule';
import type { Some } from '../../types';

/**
 * Similar texts take different parameters: input expects input and output expects output, but
 * defaultInputName, defaultOutputName and controlOutput expect number. With number 2,
 * defaultOutputName reads "Udgang 2". The confOnTime entries are picked by unit, so a value of 500
 * under ms gives "500 millisekunder" and 30 under s gives "30 sekunder". relayState holds states
 * such as "LÅST", while buttonType holds actions such as "LÅS/LÅS OP"; the Danish forms differ, so
 * the two groups cannot stand in for each other. The alarmZone help text quotes the name
 * "Avancerede indstillinger" in double quotes, which works unescaped because the string itself
 * uses single quotes.
 */
export const ioModule: Some<typeof english> = {
  settings: {
    network: {
      excellent: 'Fremragende',
      veryGood: 'Meget god',
      good: 'God',
      poor: 'Dårlig',
      noSignal: 'Intet signal',
    },
    networkLinkStrength: 'Signalstyrke',
    connectedToDevice: 'Forbundet til: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Indgange og udgange',
      description:
        'IO-modulet har 4 indgange og 2 udgange. Indgangene modtager signaler fra tilsluttede enheder, og udgangene styrer tilsluttede enheder.',
      inputs: {
        title: 'Indgange',
        message:
          'Alle 4 indgange giver systemet besked om, hvorvidt de er åbne eller lukkede. Ud fra denne tilstand kan du også lade de enkelte indgange styre udgangsenhederne.',
      },
      alarmZone: {
        title: 'Alarmzone',
        message:
          'Indgang 4 kan defineres som en alarmzone, hvor du selv vælger alarmtypen ud fra den enhed, du vil overvåge. Når alarmfunktionen er aktiveret, vises et ikon (alarmklokke) ved siden af indgang 4 på listen over indgange under "Avancerede indstillinger".',
      },
      outputs: {
        title: 'Udgange',
        message:
          'Udgangsenhederne kan styres fra dashboardet og fra enhedens indstillinger og desuden via indgangsenhederne ud fra deres tilstand. Du kan vælge mellem 3 typer knapper (til/fra, åbn/luk og lås/lås op) til at styre enheden. Du kan også angive den ønskede pulstid pr. udgang eller have udgangene som normalt åbne (NO) eller normalt lukkede (NC).',
      },
    },
    input: 'Indgang %{input}',
    inputs: 'Indgange',
    outputs: 'Udgange',
    output: 'Udgang %{output}',
    open: 'Åben',
    closed: 'Lukket',
    deviceOffline: 'Enheden er offline',
    inputDefinition: {
      defaultInputName: 'Indgang %{number}',
      screenTitle: 'Indstillinger for indgang',
      nameInput: 'Indgangens navn',
      outputsControlSectionTitle: 'Styring af udgange',
      controlOutput: 'Styr udgang %{number}',
      reversePolarity: 'Omvendt polaritet',
      alarmZone: 'Alarmzone',
      alarmSettingsSectionTitle: 'Alarmindstillinger',
      warnings: {
        canNotChangeReversePolarityWithAlarmZone: 'Omvendt polaritet og alarmzone kan ikke ændres på samme tid.',
        canNotChangeAlarmZoneWhenInputIsActive: 'Alarmzone kan ikke ændres, når indgangen er aktiv.',
        canNotChangeAlarmZoneWithReversePolarity: 'Alarmzone og omvendt polaritet kan ikke ændres på samme tid.',
      },
    },
    outputDefinition: {
      screenTitle: 'Indstillinger for udgang',
      nameInput: 'Udgangens navn',
      timeConfiguration: 'Tidsindstillinger',
      configureOnTime: 'Pulsstyring',
      setONTime: 'Angiv TIL-tid',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Knapindstillinger',
      buttonTypeAndRelayOnStateTitle: 'Knaptype og relætilstand',
      buttonTypeAndRelayOnStateDescription: 'Vælg, hvordan udgangen vises og styres i appen.',
      buttonTypeTitle: 'Knaptype',
      buttonTypeDescription: 'Vælg den knap, der passer til den tilsluttede enhed: TIL/FRA, LÅS/LÅS OP eller ÅBN/LUK.',
      relayOnStateTitle: 'Tilstand, når relæet er slået fra',
      relayOnStateDescription:
        'Vælg, hvilken tilstand knappen skal vise, når relæet er slået fra. Når relæet er slået til, viser knappen den modsatte tilstand.',
      buttonTypePressableItem: 'Knaptype',
      relayOnStatePressableItem: 'Tilstand, når relæet er slået fra',
      defaultOutputName: 'Udgang %{number}',
      buttonTypePressableLabel: {
        onOff: 'TIL/FRA',
        lock: 'LÅS/LÅS OP',
      },
      relayState: {
        on: 'TIL',
        off: 'FRA',
        lock: 'LÅST',
        unlock: 'LÅST OP',
        open: 'ÅBEN',
        close: 'LUKKET',
      },
      buttonType: {
        onOff: 'TIL/FRA',
        lockUnlock: 'LÅS/LÅS OP',
        openClose: 'ÅBN/LUK',
      },
      confOnTime: {
        m: '%{value} minutter',
        s: '%{value} sekunder',
        ms: '%{value} millisekunder',
      },
      warnings: {
        outputControlledByInput: 'Udgangens værdi kan ikke ændres, når den styres af en indgang',
      },
    },
    onTimeSettings: {
      screenTitle: 'Angiv TIL-tid',
      onTimeTitle: 'TIL-tid',
      onTimeDescription: 'Vælg, hvor længe udgangen skal være slået til, før den slås fra igen.',
      amountSelectFieldLabel: 'Antal',
      unitSelectFieldLabel: 'Enhed',
      miliseconds: 'Millisekunder',
      seconds: 'Sekunder',
      minutes: 'Minutter',
    },
  },
};
