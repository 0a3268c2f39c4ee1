export { rememberScreen } from './rememberScreen';
export type { Params, RouteName, Routes } from './routes';
export { focusedKeys, NavigationService, navigator } from './service';
