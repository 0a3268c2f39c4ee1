import type { English } from './en';
import { alerts } from './sv/alerts';
import { aubrel } from './sv/aubrel';
import { common } from './sv/common';
import { devices } from './sv/devices';
import { doorLockMessages } from './sv/doorLockMessages';
import { errors } from './sv/errors';
import { gatewayFirmwareUpdate } from './sv/gatewayFirmwareUpdate';
import { ioModule } from './sv/ioModule';
import { rooms } from './sv/rooms';
import { screens } from './sv/screens';
import { services } from './sv/services';
import { validations } from './sv/validations';
import type { Some } from './types';

export const sv: Some<English> = {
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
