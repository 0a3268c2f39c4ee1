import { alertSlice } from '#/core/store/alert';
import { appSlice } from '#/core/store/app';
import type { Status } from '#/core/store/area';
import { infoSlice } from '#/core/store/info';
import { defineSlice } from '#/core/store/slice';
import { homesSlice } from '#/homes/reducer';
import { doorLockSlice } from '#/screens/deviceDetails/doorLock';
import { keychainSlice } from '#/screens/keychain/state';
import { authSlice } from '#/screens/login/auth';
import { userSlice } from '#/screens/login/user';

const idle: Status = { loading: false, error: null };

/** Stub for a feature that has no slice yet: a constant initial state. */
const place = <Fields extends object>(fields: Fields) =>
  defineSlice<Status & Fields>({
    reducer: (state = { ...idle, ...fields }) => state,
    resetTransientFlags: (stored) => ({ ...stored, ...idle }),
  });

/** Every slice of the store, by its state key. */
export const slices = {
  app: appSlice,
  alert: alertSlice,
  customerAccount: place({}),
  arc: place({}),
  auth: authSlice,
  changePermission: place({}),
  device: place({}),
  doorCode: place({}),
  doorLock: doorLockSlice,
  homes: homesSlice,
  installation: place({}),
  notificationPreferences: place({}),
  openScan: place({}),
  pin: place({}),
  user: userSlice,
  usersManagement: place({}),
  exitEntrySettings: place({}),
  info: infoSlice,
  keychain: keychainSlice,
  dorrant: place({}),
  services: place({}),
};
