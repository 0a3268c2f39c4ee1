import type { English } from './en';
import { common } from './es/common';
import { devices } from './es/devices';
import { gatewayFirmwareUpdate } from './es/gatewayFirmwareUpdate';
import { rooms } from './es/rooms';
import { screens } from './es/screens';
import { validations } from './es/validations';
import type { Some } from './types';

export const es: Some<English> = { ...common, gatewayFirmwareUpdate, rooms, validations, devices, screens };
