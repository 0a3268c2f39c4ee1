export { area, LOGOUT_SUCCESS, silently } from './area';
export { ExpectedError, gatewayTimeout, isTimeout, isUnanswered, untilExecuted, withDeadline } from './deadline';
export { gatewayWaits } from './gateway';
export { replayOnto, withReplay } from './replay';
export type { Outcome, RequestAction, Status, StatusOf } from './types';
