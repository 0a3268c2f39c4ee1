import type { guestUsersList as english } from '../../en/screens/guestUsersList';
import type { Some } from '../../types';

export const guestUsersList: Some<typeof english> = {
  headerTitle: 'Gastbenutzer',
  emptyListPlaceholder:
    'Es wurden noch keine Gastbenutzer hinzugefügt.\n\nUm einen Gastbenutzer zu erstellen, muss dem Standort ein Türschloss oder ein Bedienteil zugeordnet sein.\nEin Gastbenutzer hat keinen Zugang zur App, kann aber Zugang zu einem Türschloss oder Bedienteil erhalten.\n\n\n',
  information: {
    description:
      'Ein Gastbenutzer kann ohne die App Zugang zum Türschloss und zum Alarm erhalten. Sie bestimmen, welche Zugänge der Gast erhält und wie lange sie gültig sind.',
    headerTitle: 'Über Gastbenutzer',
    alarmPin: {
      title: 'Alarm-PIN',
      message:
        'Die Alarm-PIN ist ein 4-stelliger Code, mit dem der Benutzer den Alarm am Bedienteil unscharf und scharf schalten kann. Sie kann dem Benutzer in den Einstellungen des Alarmzugangs erteilt werden.',
    },
    alarmTag: {
      title: 'Alarmchip',
      message:
        'Mit dem Alarmchip kann der Benutzer den Alarm unscharf und scharf schalten, indem er den Chip an das Bedienteil hält.',
    },
    doorCode: {
      title: 'Türcode',
      message: 'Mit dem Türcode kann der Benutzer die Tür entriegeln, indem er den Code am Türschloss eingibt.',
    },
    keyTag: {
      title: 'Schlüsselchip',
      message: 'Mit dem Schlüsselchip kann der Benutzer die Tür entriegeln, indem er den Chip an das Türschloss hält.',
    },
    fingerprint: {
      title: 'Fingerabdruck',
      message:
        'Mit dem Fingerabdruck kann der Benutzer die Tür entriegeln, indem er einen Finger auf den Scanner des Türschlosses legt.',
    },
  },
};
