import type { ScreenRow, Tour } from '#/testing/tour';
import type { DashboardScreens } from './routes';

type Row = ScreenRow<'Dashboard'>;
const arm = { press: 'AlarmActionButton' };
const keychain = { as: 'resident', edition: 'olsvane' } as const;
const gatewayStatus = (states: object): Row['backend'] => ({
  homes: { villa: { gateway: { features: { status: { states } } } } },
});

export const tour: Tour<typeof DashboardScreens & { Dashboard: unknown }> = {
  Dashboard: [
    {},
    { variant: 'mode', steps: [arm] },
    {
      variant: 'bypass',
      backend: {
        homes: {
          villa: { devices: { 'villa-window-1': { features: { alarm: { states: { alarm: { value: true } } } } } } },
        },
      },
      steps: [arm, { press: 'ArmAlarmButton' }],
    },
    { variant: 'default-layout', as: 'user', edition: 'hiverd' },
    { variant: 'picture', edition: 'brostal' },
    { variant: 'keychain', ...keychain },
    { variant: 'offline', backend: { homes: { villa: { gateway: { online: false } } } } },
    {
      variant: 'firmware',
      backend: gatewayStatus({ firmwareUpdate: { value: { status: 'downloading', progressPercentage: 40 } } }),
    },
    { variant: 'no-home', as: 'new' },
  ],
  AlarmDetails: {},
  WidgetsLibrary: {},
  KeychainWidgetsLibrary: keychain,
};
