/*
 * Provides the Spanish screen title, explanatory messages and short state labels shown around a
 * firmware update of the central unit, as one flat table whose keys are checked against the
 * English one.
 */
import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

/**
 * The messages are full sentences for the user, while entries such as pending, downloading and
 * applying are brief labels, so keep those short when rewording. The ten-minute estimate in
 * gatewayRebootMessage is fixed text with no placeholder; a different duration means editing the
 * string itself.
 */
export const gatewayFirmwareUpdate: Some<typeof english> = {
  title: 'Instalando actualizaciones',
  updatingMessage: 'Espera mientras se actualiza el firmware del módulo central.',
  gatewayRebootMessage: 'El módulo central se está instalando y se reiniciará. Esto puede tardar unos 10 minutos.',
  unknown: 'Desconocido',
  updateRequested: 'Actualización solicitada',
  upToDate: 'Actualizado',
  cannotStartMissingVersion: 'No se puede iniciar debido a une versión faltante',
  updateRequestFailed: 'Solicitud de actualización fallida',
  pending: 'Pendiente',
  downloading: 'Descargando',
  applying: 'Aplicando',
  complete: 'Completando',
  validating: 'Comprobando',
  failed: 'Fallò',
};
