import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import { placeholder } from '#/screens/placeholder';
import type { UserDetails } from './registration/state';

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
  Login: onDemand(() => import('./LoginPage')),
  CustomerAccount: placeholder('CustomerAccount'),
  CustomerPassword: placeholder('CustomerPassword'),
  AccountCreated: onDemand(() => import('./registration/AccountCreated')),
  ResetPassword: placeholder('ResetPassword'),
  DeveloperOptions: onDemand(() => import('./DeveloperOptions')),
} satisfies RouteMap;
