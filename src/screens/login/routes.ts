import type { RouteMap } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import { placeholder } from '#/screens/placeholder';

declare module '#/core/navigation/routes' {
  interface Routes {
    CustomerAccount: undefined;
    CustomerPassword: undefined;
    AccountCreated: undefined;
    ResetPassword: undefined;
    DeveloperOptions: undefined;
  }
}

export const SignedOutScreens = {
  Login: onDemand(() => import('./LoginPage')),
  CustomerAccount: placeholder('CustomerAccount'),
  CustomerPassword: placeholder('CustomerPassword'),
  AccountCreated: placeholder('AccountCreated'),
  ResetPassword: placeholder('ResetPassword'),
  DeveloperOptions: placeholder('DeveloperOptions'),
} satisfies RouteMap;
