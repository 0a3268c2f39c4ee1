/*
 * Assembles the German text table from its section modules, typed against English through Some, so
 * that lookups start from one object.
 */
import { alerts } from './de/alerts';
import { aubrel } from './de/aubrel';
import { common } from './de/common';
import { devices } from './de/devices';
import { doorLockMessages } from './de/doorLockMessages';
import { errors } from './de/errors';
import { gatewayFirmwareUpdate } from './de/gatewayFirmwareUpdate';
import { ioModule } from './de/ioModule';
import { rooms } from './de/rooms';
import { screens } from './de/screens';
import { services } from './de/services';
import { validations } from './de/validations';
import type { English } from './en';
import type { Some } from './types';

/**
 * Spreading common puts its keys at the root, so "Weiter" is de.next, while a section stays
 * nested, as in de.alerts.alarmArmed.title. Because the spread comes first, a key in common named
 * like a section, such as rooms, would be replaced by that section.
 */
export const de: Some<English> = {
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
