// One entry point, so that these screens and what they share load as one chunk.
export { DeviceAdded } from './DeviceAdded';
export { OpenScan } from './OpenScan';
