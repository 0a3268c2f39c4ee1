import { common } from './da/common';
import { devices } from './da/devices';
import { gatewayFirmwareUpdate } from './da/gatewayFirmwareUpdate';
import { rooms } from './da/rooms';
import { validations } from './da/validations';
import type { English } from './en';
import type { Some } from './types';

export const da: Some<English> = { ...common, gatewayFirmwareUpdate, rooms, validations, devices };
