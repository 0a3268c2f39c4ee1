export { area, LOGOUT_SUCCESS } from './area';
export { gatewayWaits } from './gateway';
export { replayOnto, withReplay } from './replay';
export { ExpectedError } from './runRequest';
export type { Outcome, RequestAction, Status } from './types';
