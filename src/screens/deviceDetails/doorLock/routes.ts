import { createTabNavigator, type TabParams } from '#/components/Tabs/createTabNavigator';
import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import { texts } from './access/texts';

/** `id` is the lock. */
export type LockParams = { id: string; rootLocationId: string };
type LockUserParams = LockParams & { userId: string };

declare module '#/core/navigation/routes' {
  interface Routes {
    DoorLock: { id: string };
    /** These two work on the lock that the slice holds. */
    HingeDirectionSettings: undefined;
    AccessActivity: undefined;
    DoorLockAccessManagementNavigator: LockParams;
    /** The tabs inherit their navigator's params. */
    DoorLockAppUsers: (Partial<LockParams> & TabParams) | undefined;
    DoorLockGuestUsers: (Partial<LockParams> & TabParams & { message?: string | null }) | undefined;
    CreateDoorCode: LockUserParams & { editMode?: boolean };
    ManageUserAccess: LockUserParams;
  }
}

/** The "Advanced" tabs of the two door-lock settings routes, which `settings/routes.ts` builds. */
export const DoorLockAdvancedTab = onDemand(() => import('./settings/AdvancedSettings'), 'AdvancedSettings');
export const DoorLockAdvancedPlaceholderTab = onDemand(
  () => import('./settings/PlaceholderScreen'),
  'PlaceholderScreen',
);

export const DoorLockScreens = {
  DoorLock: onDemand(() => import('./DoorLock'), 'DoorLock'),
  HingeDirectionSettings: onDemand(() => import('./settings/HingeDirectionSettings'), 'HingeDirectionSettings'),
  AccessActivity: onDemand(() => import('./AccessActivity'), 'AccessActivity'),
  DoorLockAccessManagementNavigator: createTabNavigator(
    {
      DoorLockAppUsers: {
        screen: onDemand(() => import('./access/DoorLockAppUsersList'), 'DoorLockAppUsersList'),
        navigationOptions: { title: `${texts}.appUsersTabTitle` },
      },
      DoorLockGuestUsers: {
        screen: onDemand(() => import('./access/DoorLockGuestUsersList'), 'DoorLockGuestUsersList'),
        navigationOptions: { title: `${texts}.guestsTabTitle` },
      },
    },
    { navigationOptions: { title: `${texts}.screenTitle` } },
  ),
  CreateDoorCode: onDemand(() => import('./access/CreateDoorCode'), 'CreateDoorCode'),
  ManageUserAccess: onDemand(() => import('./access/ManageUserAccess'), 'ManageUserAccess'),
} satisfies RouteMap;
