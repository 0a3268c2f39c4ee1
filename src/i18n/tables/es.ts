/*
 * Builds the top-level Spanish table by spreading the common texts at the root and nesting the
 * other sections under their own keys.
 */
import type { English } from './en';
import { alerts } from './es/alerts';
import { aubrel } from './es/aubrel';
import { common } from './es/common';
import { devices } from './es/devices';
import { doorLockMessages } from './es/doorLockMessages';
import { errors } from './es/errors';
import { gatewayFirmwareUpdate } from './es/gatewayFirmwareUpdate';
import { ioModule } from './es/ioModule';
import { rooms } from './es/rooms';
import { screens } from './es/screens';
import { services } from './es/services';
import { validations } from './es/validations';
import type { Some } from './types';

/**
 * The spread comes first, so a section key wins over a common key of the same name, replacing it
 * whole.
 */
export const es: Some<English> = {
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
