import type { Tour } from '#/testing/tour';
import type { DashboardScreens } from './routes';

export const tour: Tour<typeof DashboardScreens & { Dashboard: unknown }> = {
  Dashboard: [{}, { variant: 'keychain', as: 'resident', edition: 'olsvane' }],
  AlarmDetails: {},
  WidgetsLibrary: {},
  KeychainWidgetsLibrary: { as: 'resident', edition: 'olsvane' },
};
