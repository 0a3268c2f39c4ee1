import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';

declare module '#/core/navigation/routes' {
  interface Routes {
    AlarmDetails: undefined;
    WidgetsLibrary: undefined;
    KeychainWidgetsLibrary: undefined;
  }
}

/** The two screens of the `Dashboard` tab; the shell shows one of them, by dashboard type. */
export const Dashboard = onDemand(() => import('./Dashboard'), 'Dashboard');
export const KeychainDashboard = onDemand(() => import('./KeychainDashboard'), 'KeychainDashboard');

export const DashboardScreens = {
  AlarmDetails: onDemand(() => import('./alarm/AlarmDetailsPage'), 'AlarmDetailsPage'),
  WidgetsLibrary: onDemand(() => import('./library/WidgetsLibrary'), 'WidgetsLibrary'),
  KeychainWidgetsLibrary: onDemand(() => import('./library/WidgetsLibrary'), 'KeychainWidgetsLibrary'),
} satisfies RouteMap;
