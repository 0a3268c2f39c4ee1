import { alerts } from './en/alerts';
import { aubrel } from './en/aubrel';
import { common } from './en/common';
import { devices } from './en/devices';
import { doorLockMessages } from './en/doorLockMessages';
import { errors } from './en/errors';
import { gatewayFirmwareUpdate } from './en/gatewayFirmwareUpdate';
import { ioModule } from './en/ioModule';
import { rooms } from './en/rooms';
import { screens } from './en/screens';
import { services } from './en/services';
import { validations } from './en/validations';
import { arcPhoneNumber } from './phoneNumbers';

export const en = {
  ...common,
  gatewayFirmwareUpdate,
  rooms,
  validations,
  alerts,
  errors,
  doorLockMessages,
  services,
  ioModule,
  aubrel,
  devices,
  screens,
  arcPhoneNumber,
};

export type English = typeof en;
