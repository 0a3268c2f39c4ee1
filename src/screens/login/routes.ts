import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { UserDetails } from './registration/state';
import { Login } from './signIn/Login';

declare module '#/core/navigation/routes' {
  interface Routes {
    /** `invitationId` makes the e-mail address read-only. */
    CustomerAccount: (Partial<Omit<UserDetails, 'phonePrefix'>> & { invitationId?: string }) | undefined;
    CustomerPassword: undefined;
    AccountCreated: { email?: string } | undefined;
    /** `logoContainerHeight` is that of the sign-in screen's logo box. */
    ResetPassword: { logoContainerHeight?: number } | undefined;
    DeveloperOptions: undefined;
  }
}

export const SignedOutScreens = {
  Login,
  CustomerAccount: onDemand(() => import('./registration/CustomerAccount'), 'CustomerAccount'),
  CustomerPassword: onDemand(() => import('./registration/CustomerPassword'), 'CustomerPassword'),
  AccountCreated: onDemand(() => import('./registration/AccountCreated'), 'AccountCreated'),
  ResetPassword: onDemand(() => import('./ResetPassword'), 'ResetPassword'),
  DeveloperOptions: onDemand(() => import('./DeveloperOptions'), 'DeveloperOptions'),
} satisfies RouteMap;
