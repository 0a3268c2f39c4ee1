import { homeArea } from '../area';

/** Commands to devices. */
export const device = homeArea((homes) => homes.device);
export const CLEAR_DEVICE_STATE = 'Home/Device/CLEAR_DEVICE_STATE';
export const clearDeviceState = device.clear(CLEAR_DEVICE_STATE);
