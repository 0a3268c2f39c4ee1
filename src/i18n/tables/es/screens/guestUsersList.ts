/*
 * Spanish text for the guest user list: its title, the message for an empty list, and help on the
 * ways a guest can use the alarm or the lock without the app.
 */
import type { guestUsersList as english } from '../../en/screens/guestUsersList';
import type { Some } from '../../types';

/**
 * In information, the general text is keyed headerTitle and description, while each access method
 * uses title and message. The alarm PIN and alarm tag work at the keypad; the door code, key tag
 * and fingerprint work at the lock. The 4-digit PIN length is written into the prose. The line
 * breaks that end emptyListPlaceholder are part of the value and survive unless the display trims
 * them.
 */
export const guestUsersList: Some<typeof english> = {
  headerTitle: 'Usuarios invitados',
  emptyListPlaceholder:
    'Aún no se han agregado usuarios invitados.\n\nPara poder crear un usuario invitado, el lugar debe tener asignada una cerradura o un teclado.\nUn usuario invitado no tendrá acceso a la aplicación, pero se le puede dar acceso a una cerradura o a un teclado.\n\n\n',
  information: {
    description:
      'Un usuario invitado puede tener acceso a la cerradura y a la alarma sin usar la aplicación. Tú decides qué accesos recibe y durante cuánto tiempo son válidos.',
    headerTitle: 'Acerca de los usuarios invitados',
    alarmPin: {
      title: 'PIN de alarma',
      message:
        'El PIN de alarma es un código de 4 dígitos que permite al usuario desarmar y armar la alarma desde el teclado. Se le puede dar al usuario en los ajustes de acceso al sistema de alarma.',
    },
    alarmTag: {
      title: 'Etiqueta de alarma',
      message: 'La etiqueta de alarma permite al usuario desarmar y armar la alarma acercándola al teclado.',
    },
    doorCode: {
      title: 'Código de puerta',
      message: 'El código de puerta permite al usuario desbloquear la puerta introduciendo el código en la cerradura.',
    },
    keyTag: {
      title: 'Etiqueta de acceso',
      message: 'La etiqueta de acceso permite al usuario desbloquear la puerta acercándola a la cerradura.',
    },
    fingerprint: {
      title: 'Huella dactilar',
      message:
        'La huella dactilar permite al usuario desbloquear la puerta colocando un dedo en el escáner de la cerradura.',
    },
  },
};
