export { rememberScreen } from './rememberScreen';
export type { Params, RouteName, Routes } from './routes';
export { focusedKeys, focusedRouteKey, NavigationService, navigator } from './service';
