/*
 * Joins the French section tables into the single object from which French texts are looked up.
 */
import type { English } from './en';
import { alerts } from './fr/alerts';
import { aubrel } from './fr/aubrel';
import { common } from './fr/common';
import { devices } from './fr/devices';
import { doorLockMessages } from './fr/doorLockMessages';
import { errors } from './fr/errors';
import { gatewayFirmwareUpdate } from './fr/gatewayFirmwareUpdate';
import { ioModule } from './fr/ioModule';
import { rooms } from './fr/rooms';
import { screens } from './fr/screens';
import { services } from './fr/services';
import { validations } from './fr/validations';
import type { Some } from './types';

/**
 * common is spread, so its keys sit at the top level: fr.back, but fr.alerts.confirm. It comes
 * first, so a section with the same name would silently replace a common key.
 */
export const fr: Some<English> = {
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
