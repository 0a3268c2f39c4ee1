import { automation } from './automation';
import { deviceDetails } from './deviceDetails';
import { settings } from './settings';

export const screens = { settings, deviceDetails, automation };
