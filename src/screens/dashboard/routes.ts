import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import { placeholder } from '#/screens/placeholder';

declare module '#/core/navigation/routes' {
  interface Routes {
    AlarmDetails: undefined;
    WidgetsLibrary: undefined;
    KeychainWidgetsLibrary: undefined;
  }
}

/** The two screens of the `Dashboard` tab; the shell shows one of them, by dashboard type. */
export const Dashboard = onDemand(() => import('./HomePage'), 'HomePage');
export const KeychainDashboard = onDemand(() => import('./KeychainDashboard'), 'KeychainDashboard');

export const DashboardScreens = {
  AlarmDetails: placeholder('AlarmDetails'),
  WidgetsLibrary: placeholder('WidgetsLibrary'),
  KeychainWidgetsLibrary: placeholder('KeychainWidgetsLibrary'),
} satisfies RouteMap;
