// One entry point, so that these screens and what they share load as one chunk.
export { EnterDeviceEUI } from './EnterDeviceEUI';
export { ScanQR } from './ScanQR';
export { SetupInstruction } from './SetupInstruction';
