export { area, LOGOUT_SUCCESS } from './area';
export { ExpectedError, gatewayTimeout, isUnanswered, withDeadline } from './deadline';
export { gatewayWaits } from './gateway';
export { replayOnto, withReplay } from './replay';
export type { Outcome, RequestAction, Status, StatusOf } from './types';
