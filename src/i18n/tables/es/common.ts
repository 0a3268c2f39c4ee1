/*
 * Holds general Spanish texts such as navigation labels, confirmation questions and the password
 * hint, which es.ts spreads into the root of its table.
 */
import type { common as english } from '../en/common';
import type { Some } from '../types';

/**
 * Keys here share one level with section names such as alerts or rooms, so a new key must not
 * reuse one of those. The password text only states the rule, for example Abcdefg1 fits with 8
 * characters, and must match the check. With floorNumber 2, floorLevelNumber gives "Nivel del piso
 * 2".
 */
export const common: Some<typeof english> = {
  next: 'Continuar',
  on: 'Sí',
  off: 'No',
  passwordInformation:
    'La contraseña debe contener un mínimo de 8 caracteres, con un mínimo de una letra mayúscula, una letra minúscula y un número.',
  floorLevelNumber: 'Nivel del piso %{floorNumber}',
  logoutAlert: {
    message: '¿Estás seguro de que deseas cerrar la sesión?',
  },
  unsavedChangesAlert: {
    message: 'Tienes cambios no guardados. ¿Estás seguro de que quieres salir de esta página?',
    leave: 'Sí',
    stay: 'Permanecer',
  },
  exitInstallationAlert: {
    message: '¿Estás seguro de que deseas cancelar el proceso de instalación?',
  },
  deleteARCContactAlert: {
    message: '¿Estás seguro de que deseas borrar esta persona de contacto?',
  },
  deleteLocationWithGatewayAlert: {
    message: '¿Estás seguro de que deseas borrar un lugar con módulo central?',
  },
  developerOptions: {
    pushNotRegistered: 'No se han registrado notificaciones push',
    pushNotAvailable: 'Las notificaciones push no están disponibles en el emulador.',
  },
};
