import { alertReducer } from '#/core/store/alert';
import { appReducer } from '#/core/store/app';
import type { Status } from '#/core/store/area';
import { infoReducer } from '#/core/store/info';
import { homeReducer } from '#/homes/reducer';
import { doorLockReducer } from '#/screens/deviceDetails/doorLock';
import { authReducer } from '#/screens/login/auth';
import { userReducer } from '#/screens/login/user';

const idle: Status = { loading: false, error: null };

/** The place of a feature that has no slice yet: what others read of it, always as at the start. */
const place =
  <Fields extends object>(fields: Fields) =>
  (state: Status & Fields = { ...idle, ...fields }) =>
    state;

/** Everything that more than one screen needs, in this order. */
export const slices = {
  app: appReducer,
  alert: alertReducer,
  customerAccount: place({}),
  arc: place({}),
  auth: authReducer,
  changePermission: place({}),
  device: place({}),
  doorCode: place({}),
  doorLock: doorLockReducer,
  homes: homeReducer,
  installation: place({}),
  notificationPreferences: place({}),
  openScan: place({}),
  pin: place({}),
  user: userReducer,
  usersManagement: place({}),
  exitEntrySettings: place({}),
  info: infoReducer,
  keychain: place({ devices: { privateDoors: [] as { id: string }[] } }),
  dorrant: place({}),
  services: place({}),
};
