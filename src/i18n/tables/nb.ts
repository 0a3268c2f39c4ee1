import type { English } from './en';
import { alerts } from './nb/alerts';
import { aubrel } from './nb/aubrel';
import { common } from './nb/common';
import { devices } from './nb/devices';
import { doorLockMessages } from './nb/doorLockMessages';
import { errors } from './nb/errors';
import { gatewayFirmwareUpdate } from './nb/gatewayFirmwareUpdate';
import { ioModule } from './nb/ioModule';
import { rooms } from './nb/rooms';
import { screens } from './nb/screens';
import { services } from './nb/services';
import { validations } from './nb/validations';
import { arcPhoneNumber } from './phoneNumbers';
import type { Full } from './types';

export const nb: Full<English> = {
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
