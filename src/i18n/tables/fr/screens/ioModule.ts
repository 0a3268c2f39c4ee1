import type { ioModule as english } from '../../en/screens/ioModule';
import type { Some } from '../../types';

export const ioModule: Some<typeof english> = {
  settings: {
    network: {
      excellent: 'Excellent',
      veryGood: 'Très bon',
      good: 'Bon',
      poor: 'Faible',
      noSignal: 'Aucun signal',
    },
    networkLinkStrength: 'Intensité du signal',
    connectedToDevice: 'Connecté à: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Entrées et sorties',
      description:
        'Le module IO a 4 entrées et 2 sorties. Les entrées reçoivent les signaux des appareils raccordés et les sorties commandent les appareils raccordés.',
      inputs: {
        title: 'Entrées',
        message:
          'Les 4 entrées indiquent au système si elles sont ouvertes ou fermées. Selon cet état, chaque entrée peut également commander les appareils de sortie.',
      },
      alarmZone: {
        title: "Zone d'alarme",
        message:
          "La 4e entrée peut être définie comme zone d'alarme. Le type d'alarme se règle selon l'appareil que vous souhaitez surveiller. Lorsque la fonction d'alarme est activée, une icône (cloche d'alarme) s'affiche à côté de l'entrée 4 dans la liste des entrées, sous Paramètres avancés.",
      },
      outputs: {
        title: 'Sorties',
        message:
          "Les appareils de sortie peuvent être commandés depuis l'accueil et les paramètres du périphérique, ainsi que par les entrées selon leur état. Vous pouvez choisir entre 3 types de boutons (on/off, ouvrir/fermer et verrouiller/déverrouiller) pour commander l'appareil. Vous pouvez également régler la durée d'impulsion de chaque sortie, ou définir celle-ci comme normalement ouverte (no) ou normalement fermée (nc).",
      },
    },
    input: 'Entrée %{input}',
    inputs: 'Entrées',
    outputs: 'Sorties',
    output: 'Sortie %{output}',
    open: 'Ouvert',
    closed: 'Fermé',
    deviceOffline: 'Périphérique hors ligne',
    inputDefinition: {
      defaultInputName: 'Entrée %{number}',
      screenTitle: "Paramètres de l'entrée",
      nameInput: "Nom de l'entrée",
      outputsControlSectionTitle: 'Commande des sorties',
      controlOutput: 'Commander la sortie %{number}',
      reversePolarity: 'Inverser la polarité',
      alarmZone: "Zone d'alarme",
      alarmSettingsSectionTitle: "Paramètres d'alarme",
      warnings: {
        canNotChangeReversePolarityWithAlarmZone:
          "Impossible de modifier l'inversion de polarité et la zone d'alarme en même temps.",
        canNotChangeAlarmZoneWhenInputIsActive: "Impossible de modifier la zone d'alarme lorsque l'entrée est active.",
        canNotChangeAlarmZoneWithReversePolarity:
          "Impossible de modifier la zone d'alarme et l'inversion de polarité en même temps.",
      },
    },
    outputDefinition: {
      screenTitle: 'Paramètres de la sortie',
      nameInput: 'Nom de la sortie',
      timeConfiguration: 'Réglage de la durée',
      configureOnTime: 'Configurer une impulsion',
      setONTime: 'Définir la durée ON',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Paramètres du bouton',
      buttonTypeAndRelayOnStateTitle: 'Type de bouton et état du relais',
      buttonTypeAndRelayOnStateDescription:
        "Choisissez comment la sortie est affichée et commandée dans l'application.",
      buttonTypeTitle: 'Type de bouton',
      buttonTypeDescription:
        "Choisissez le bouton adapté à l'appareil raccordé: ON/OFF, VERROUILLER/DÉVERROUILLER ou OUVRIR/FERMER.",
      relayOnStateTitle: 'Etat lorsque le relais est OFF',
      relayOnStateDescription:
        "Choisissez l'état que le bouton doit afficher lorsque le relais est OFF. Lorsque le relais est ON, le bouton affiche l'état inverse.",
      buttonTypePressableItem: 'Type de bouton',
      relayOnStatePressableItem: 'Etat lorsque le relais est OFF',
      defaultOutputName: 'Sortie %{number}',
      buttonTypePressableLabel: {
        onOff: 'ON/OFF',
        lock: 'VERROUILLER/DÉVERROUILLER',
      },
      relayState: {
        on: 'ON',
        off: 'OFF',
        lock: 'VERROUILLÉ',
        unlock: 'DÉVERROUILLÉ',
        open: 'OUVERT',
        close: 'FERMÉ',
      },
      buttonType: {
        onOff: 'ON/OFF',
        lockUnlock: 'VERROUILLER/DÉVERROUILLER',
        openClose: 'OUVRIR/FERMER',
      },
      confOnTime: {
        m: '%{value} minutes',
        s: '%{value} secondes',
        ms: '%{value} millisecondes',
      },
      warnings: {
        outputControlledByInput: 'Impossible de modifier la sortie si elle est commandée par une entrée',
      },
    },
    onTimeSettings: {
      screenTitle: 'Définir la durée ON',
      onTimeTitle: 'Durée ON',
      onTimeDescription: 'Choisissez la durée pendant laquelle la sortie doit rester ON avant de repasser sur OFF.',
      amountSelectFieldLabel: 'Valeur',
      unitSelectFieldLabel: 'Unité',
      miliseconds: 'Millisecondes',
      seconds: 'Secondes',
      minutes: 'Minutes',
    },
  },
};
