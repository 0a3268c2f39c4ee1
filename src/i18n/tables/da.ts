import { alerts } from './da/alerts';
import { aubrel } from './da/aubrel';
import { common } from './da/common';
import { devices } from './da/devices';
import { doorLockMessages } from './da/doorLockMessages';
import { errors } from './da/errors';
import { gatewayFirmwareUpdate } from './da/gatewayFirmwareUpdate';
import { ioModule } from './da/ioModule';
import { rooms } from './da/rooms';
import { screens } from './da/screens';
import { services } from './da/services';
import { validations } from './da/validations';
import type { English } from './en';
import type { Some } from './types';

export const da: Some<English> = {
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
};
