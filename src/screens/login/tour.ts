import type { Tour } from '#/testing/tour';
import type { SignedOutScreens } from './routes';

export const tour: Tour<typeof SignedOutScreens> = {
  Login: { as: null },
  CustomerAccount: { as: null },
  CustomerPassword: { as: null },
  AccountCreated: { as: null },
  ResetPassword: { as: null },
  DeveloperOptions: { as: null },
};
