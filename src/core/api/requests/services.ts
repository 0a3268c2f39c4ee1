import { cameraBundleId } from '#/core/config/buildSettings';
import type { AvailableServices } from '#/core/enums';
import { getList, post } from './send';

export const fetchServicesRequest = getList<[], { name: AvailableServices; enabled: boolean }[]>('/services');

/** `password` is the MD5 digest. The camera service expects the same client type and bundle id on both platforms. */
export const ezvizSignInRequest = post<[body: { locationId: string; email: string; password: string }]>(
  '/services/camera/ezviz/sign-in',
  { adds: { clientType: '11-IOS', bundleId: cameraBundleId } },
);
const ezvizSignOut = post<[body: { locationId: string }]>('/services/camera/ezviz/sign-out');
export const ezvizSignOutRequest = (locationId: string) => ezvizSignOut({ locationId });
