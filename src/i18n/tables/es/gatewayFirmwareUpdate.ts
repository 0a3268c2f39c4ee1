import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

export const gatewayFirmwareUpdate: Some<typeof english> = {
  gatewayRebootMessage: 'El módulo central se está instalando y se reiniciará. Esto puede tardar unos 10 minutos.',
  cannotStartMissingVersion: 'No se puede iniciar debido a une versión faltante',
  updateRequestFailed: 'Solicitud de actualización fallida',
  failed: 'Fallò',
};
