export { rememberScreen } from './rememberScreen';
export type { Params, RouteName, Routes } from './routes';
export { focusedRouteKey, NavigationService, navigator } from './service';
