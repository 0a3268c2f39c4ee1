import type { RouteName } from '#/core/navigation';
import { type NamesIn, stack, topSwitch } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import { DevicesScreens } from '#/Devices/routes';
import { AutomationScreens } from '#/screens/automation/routes';
import { DashboardScreens } from '#/screens/dashboard/routes';
import { DoorLockScreens } from '#/screens/deviceDetails/doorLock/routes';
import { DeviceDetailsScreens } from '#/screens/deviceDetails/routes';
import { DeviceSettingsScreens, IOModuleScreens } from '#/screens/deviceDetails/settings/routes';
import { InstallationScreens } from '#/screens/installation/routes';
import { KeychainScreens } from '#/screens/keychain/routes';
import { SignedOutScreens } from '#/screens/login/routes';
import { AubrelScreens } from '#/screens/services/aubrel/routes';
import { DorrantScreens } from '#/screens/services/dorrant/routes';
import { ArcSignUpScreens, ServicesScreens } from '#/screens/services/routes';
import { SettingsScreens } from '#/screens/settings/routes';
import { GuestUsersScreens, UsersScreens } from '#/screens/users/routes';
import { BackdropNavigator } from './tabs/BackdropNavigator';

declare module '#/core/navigation/routes' {
  interface Routes {
    BackdropNavigator: undefined;
    QuickActions: undefined;
    TechnicianChoice: undefined;
    DashboardTypeChoice: undefined;
  }
}

const installation = { ...InstallationScreens, ...ArcSignUpScreens };

/** The whole tree. Every navigator starts on its first route. */
const stacks = {
  SignedOutStack: stack(SignedOutScreens),
  SignedInStack: stack({
    BackdropNavigator,
    ...DashboardScreens,
    QuickActions: onDemand(() => import('./QuickActions'), 'QuickActions'),
    ...DevicesScreens,
    ...ServicesScreens,
    ...AubrelScreens,
    ...DorrantScreens,
    ...SettingsScreens,
    ...UsersScreens,
    ...GuestUsersScreens,
    ...DeviceDetailsScreens,
    ...DoorLockScreens,
    ...IOModuleScreens,
    ...DeviceSettingsScreens,
    ...InstallationScreens,
    ...AutomationScreens,
    ...KeychainScreens,
  }),
  TechnicianStack: stack({
    TechnicianChoice: onDemand(() => import('./choices/TechnicianChoice'), 'TechnicianChoice'),
    ...installation,
  }),
  DashboardTypeChoiceStack: stack({
    DashboardTypeChoice: onDemand(() => import('./choices/DashboardTypeChoice'), 'DashboardTypeChoice'),
    ...installation,
  }),
};

export const RootNavigator = topSwitch(stacks);

type None<Names extends never> = Names;
/** Does not compile while a name in `Routes` has no screen in the tree. */
export type RoutesWithoutScreen = None<Exclude<RouteName, NamesIn<typeof stacks>>>;
