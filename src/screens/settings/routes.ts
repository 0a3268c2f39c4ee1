import type { TabParams } from '#/components/Tabs/createTabNavigator';
import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import type { SirenProfile } from '#/core/api/requests';
import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { InstallationFlowParams } from '#/core/navigation/routes';
import { OwnerOrganizationData, type OwnerOrganizationParams } from '#/screens/installation/routes';
import type { ArmedProfile } from './alarm/profiles';

type LocationDetailsParams = TabParams & { noHeader?: boolean };

declare module '#/core/navigation/routes' {
  interface Routes {
    Settings: undefined;
    AlarmProfiles: undefined;
    SystemSound: undefined;
    AlarmTimeSettings: undefined;
    ChangePassword: undefined;
    ConfigureNotifications: undefined;
    GeneratedPin: undefined;
    HelpCentre: undefined;
    LocationsList: undefined;
    UserProfile: undefined;
    About: undefined;
    SoundProfile: { sirenProfile: SirenProfile; alarmProfile: ArmedProfile };
    AlarmTimeSettingsMode: { profile: ArmedProfile };
    DevicesMode: { alarmProfile: ArmedProfile };
    ChangePin: InstallationFlowParams | undefined;

    LocationDetails: LocationDetailsParams | undefined;
    CommunityLocationDetails: { organizationId?: string; readOnly?: boolean };
    Address: LocationDetailsParams | undefined;
    OwnerInfo: (OwnerOrganizationParams & TabParams) | undefined;

    GatewayDetails: undefined;
    Info: undefined;
    Activity: undefined;
    EventLog: undefined;
    ConfigureWiFi: undefined;
    ConfigureGSM: undefined;
  }
}

export const SettingsTab = onDemand(() => import('./menu/Settings'), 'Settings');

const LocationDetails = onDemand(() => import('./locations/LocationDetails'), 'LocationDetails');

export const SettingsScreens = {
  AlarmProfiles: onDemand(() => import('./alarm/profileMenus'), 'AlarmProfilesScreen'),
  SystemSound: onDemand(() => import('./alarm/SystemSound'), 'SystemSound'),
  SoundProfile: onDemand(() => import('./alarm/SoundProfileSettings'), 'SoundProfileSettings'),
  AlarmTimeSettings: onDemand(() => import('./alarm/profileMenus'), 'AlarmTimeSettings'),
  AlarmTimeSettingsMode: onDemand(() => import('./alarm/AlarmTimeSettingsMode'), 'AlarmTimeSettingsMode'),
  ChangePassword: onDemand(() => import('./account/ChangePassword'), 'ChangePassword'),
  ChangePin: onDemand(() => import('./pin/ChangePin'), 'ChangePin'),
  ConfigureNotifications: onDemand(() => import('./account/ConfigureNotifications'), 'ConfigureNotifications'),
  DevicesMode: onDemand(() => import('./alarm/DevicesMode'), 'DevicesMode'),
  GeneratedPin: onDemand(() => import('./pin/GeneratedPin'), 'GeneratedPin'),
  HelpCentre: onDemand(() => import('./support/HelpCentre'), 'HelpCentre'),
  LocationDetails,
  CommunityLocationDetails: createTabNavigator(
    {
      Address: {
        screen: LocationDetails,
        params: { noHeader: true },
        navigationOptions: { title: 'screens.settings.locationDetails.addressTabTitle' },
      },
      OwnerInfo: {
        screen: OwnerOrganizationData,
        params: { noHeader: true },
        navigationOptions: { title: 'screens.settings.locationDetails.ownerInfoTabTitle' },
      },
    },
    { navigationOptions: { title: 'screens.settings.locationDetails.header' } },
  ),
  LocationsList: onDemand(() => import('./locations/LocationsList'), 'LocationsList'),
  UserProfile: onDemand(() => import('./account/UserProfile'), 'UserProfile'),
  About: onDemand(() => import('./support/About'), 'About'),
  GatewayDetails: createTabNavigator(
    {
      Info: {
        screen: onDemand(() => import('./gateway/GatewayInfo'), 'GatewayInfo'),
        navigationOptions: { title: 'screens.settings.gatewayDetails.infoTabTitle' },
      },
      Activity: {
        screen: onDemand(() => import('./gateway/GatewayActivity'), 'GatewayActivity'),
        navigationOptions: { title: 'screens.settings.gatewayDetails.activityTabTitle' },
      },
      EventLog: {
        screen: onDemand(() => import('./gateway/GatewayEventLog'), 'GatewayEventLog'),
        navigationOptions: { title: 'screens.settings.gatewayDetails.eventLogTabTitle' },
      },
    },
    { navigationOptions: { title: 'screens.settings.gatewayDetails.header' } },
  ),
  ConfigureWiFi: onDemand(() => import('./gateway/ConfigureWiFi'), 'ConfigureWiFi'),
  ConfigureGSM: onDemand(() => import('./gateway/ConfigureGSM'), 'ConfigureGSM'),
} satisfies RouteMap;
