import type { English } from './en';
import { common } from './fr/common';
import { devices } from './fr/devices';
import { gatewayFirmwareUpdate } from './fr/gatewayFirmwareUpdate';
import { rooms } from './fr/rooms';
import { screens } from './fr/screens';
import { validations } from './fr/validations';
import type { Some } from './types';

export const fr: Some<English> = { ...common, gatewayFirmwareUpdate, rooms, validations, devices, screens };
