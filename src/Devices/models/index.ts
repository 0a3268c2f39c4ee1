// One entry point, so that these screens and what they share load as one chunk.
export { DeviceModelSelection } from './DeviceModelSelection';
export { SelectVendor } from './SelectVendor';
