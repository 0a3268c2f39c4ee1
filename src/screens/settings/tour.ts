import type { Tour } from '#/testing/tour';
import type { SettingsScreens } from './routes';

export const tour: Tour<typeof SettingsScreens & { Settings: unknown }> = {
  Settings: {},
  AlarmProfiles: {},
  SystemSound: {},
  AlarmTimeSettings: {},
  ChangePassword: {},
  ConfigureNotifications: {},
  GeneratedPin: {},
  HelpCentre: {},
  LocationsList: {},
  UserProfile: {},
  About: {},
  ChangePin: {},
  LocationDetails: {},
  SoundProfile: { params: { sirenProfile: 'SIREN_ALARM', alarmProfile: 'ARMED_AWAY' } },
  AlarmTimeSettingsMode: { params: { profile: 'ARMED_AWAY' } },
  DevicesMode: { params: { alarmProfile: 'ARMED_AWAY' } },
  CommunityLocationDetails: {
    params: ({ homes }) => ({ organizationId: homes.locations.villa?.location.organizationId }),
    screens: { Address: {}, OwnerInfo: {} },
  },
  GatewayDetails: { screens: { Info: {}, Activity: {}, EventLog: {} } },
  ConfigureWiFi: {},
  ConfigureGSM: {},
};
