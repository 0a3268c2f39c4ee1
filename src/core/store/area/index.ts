export { area, ExpectedError, LOGOUT_SUCCESS, type Status } from './area';
export { gatewayWaits } from './gateway';
