import type { TabParams } from '#/components/Tabs/createTabNavigator';
import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import type { SirenProfile } from '#/core/api/requests';
import type { AlarmProfiles } from '#/core/enums';
import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { InstallationFlowParams, OwnerOrganizationParams } from '#/screens/installation/routes';
import { placeholder, tabPlaceholder } from '#/screens/placeholder';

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
    SoundProfile: { sirenProfile: SirenProfile; alarmProfile: AlarmProfiles };
    AlarmTimeSettingsMode: { profile: AlarmProfiles };
    DevicesMode: { alarmProfile: AlarmProfiles };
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

export const SettingsScreens = {
  AlarmProfiles: placeholder('AlarmProfiles'),
  SystemSound: placeholder('SystemSound'),
  SoundProfile: placeholder('SoundProfile'),
  AlarmTimeSettings: placeholder('AlarmTimeSettings'),
  AlarmTimeSettingsMode: placeholder('AlarmTimeSettingsMode'),
  ChangePassword: placeholder('ChangePassword'),
  ChangePin: onDemand(() => import('./pin/ChangePin'), 'ChangePin'),
  ConfigureNotifications: placeholder('ConfigureNotifications'),
  DevicesMode: placeholder('DevicesMode'),
  GeneratedPin: placeholder('GeneratedPin'),
  HelpCentre: placeholder('HelpCentre'),
  LocationDetails: placeholder('LocationDetails'),
  CommunityLocationDetails: createTabNavigator(
    {
      Address: {
        screen: tabPlaceholder('Address'),
        navigationOptions: { title: 'screens.settings.locationDetails.addressTabTitle' },
      },
      OwnerInfo: {
        screen: tabPlaceholder('OwnerInfo'),
        navigationOptions: { title: 'screens.settings.locationDetails.ownerInfoTabTitle' },
      },
    },
    { navigationOptions: { title: 'screens.settings.locationDetails.header' } },
  ),
  LocationsList: placeholder('LocationsList'),
  UserProfile: placeholder('UserProfile'),
  About: placeholder('About'),
  GatewayDetails: createTabNavigator(
    {
      Info: {
        screen: tabPlaceholder('Info'),
        navigationOptions: { title: 'screens.settings.gatewayDetails.infoTabTitle' },
      },
      Activity: {
        screen: tabPlaceholder('Activity'),
        navigationOptions: { title: 'screens.settings.gatewayDetails.activityTabTitle' },
      },
      EventLog: {
        screen: tabPlaceholder('EventLog'),
        navigationOptions: { title: 'screens.settings.gatewayDetails.eventLogTabTitle' },
      },
    },
    { navigationOptions: { title: 'screens.settings.gatewayDetails.header' } },
  ),
  ConfigureWiFi: placeholder('ConfigureWiFi'),
  ConfigureGSM: placeholder('ConfigureGSM'),
} satisfies RouteMap;
