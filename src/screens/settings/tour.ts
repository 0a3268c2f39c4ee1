import type { Tour } from '#/testing/tour';
import type { SettingsScreens } from './routes';

const certified = { homes: { villa: { location: { isCertifiedMode: true } } } };
const troubled = {
  homes: {
    villa: {
      ...certified.homes.villa,
      gateway: {
        features: {
          connection: { states: { source: { value: 'gsm' } } },
          status: { states: { sabotage: { value: true } } },
          wlan: { states: { configuration: { value: { connected: false } } } },
        },
      },
    },
  },
};

export const tour: Tour<typeof SettingsScreens & { Settings: unknown }> = {
  Settings: [{}, { variant: 'user', as: 'user' }, { variant: 'apartment', as: 'flatowner' }],
  AlarmProfiles: {},
  SystemSound: {},
  AlarmTimeSettings: {},
  ChangePassword: {},
  ConfigureNotifications: {},
  GeneratedPin: {},
  HelpCentre: { edition: 'pelmora' },
  LocationsList: {},
  UserProfile: {},
  About: {},
  ChangePin: {},
  LocationDetails: {},
  SoundProfile: { params: { sirenProfile: 'SIREN_ENTRY_EXIT', alarmProfile: 'ARMED_AWAY' } },
  AlarmTimeSettingsMode: { params: { profile: 'ARMED_AWAY' } },
  DevicesMode: { params: { alarmProfile: 'ARMED_AWAY' } },
  CommunityLocationDetails: {
    edition: 'grovant',
    as: 'manager',
    params: ({ homes }) => ({ organizationId: homes.locations.harbour?.location.organizationId }),
    screens: { Address: {}, OwnerInfo: {} },
  },
  GatewayDetails: [
    { screens: { Info: {}, Activity: {}, EventLog: {} } },
    { variant: 'sabotage', backend: troubled, screens: { Info: {}, Activity: {}, EventLog: {} } },
  ],
  ConfigureWiFi: [{}, { variant: 'password', steps: [{ press: { label: 'Printer' } }] }],
  ConfigureGSM: {},
};
