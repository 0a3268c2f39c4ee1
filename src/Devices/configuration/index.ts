// One entry point, so that these screens and what they share load as one chunk.
export { ConfigureRoom } from './ConfigureRoom';
export { DeviceConfiguration, GeneralSettings } from './DeviceConfiguration';
export { NewDeviceConfiguration } from './NewDeviceConfiguration';
