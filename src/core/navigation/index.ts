export type { Params, RouteName, Routes } from './routes';
export { NavigationService, navigator, screenInFront } from './service';
