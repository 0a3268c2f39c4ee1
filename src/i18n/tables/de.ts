import { common } from './de/common';
import { devices } from './de/devices';
import { gatewayFirmwareUpdate } from './de/gatewayFirmwareUpdate';
import { rooms } from './de/rooms';
import { screens } from './de/screens';
import { validations } from './de/validations';
import type { English } from './en';
import type { Some } from './types';

export const de: Some<English> = { ...common, gatewayFirmwareUpdate, rooms, validations, devices, screens };
