import { alertSlice } from '#/core/store/alert';
import { appSlice } from '#/core/store/app';
import { infoSlice } from '#/core/store/info';
import { userSlice } from '#/core/store/user';
import { deviceSlice } from '#/Devices/state/device';
import { openScanSlice } from '#/Devices/state/openScan';
import { homesSlice } from '#/homes/reducer';
import { doorLockSlice } from '#/screens/deviceDetails/doorLock/state';
import { installationSlice } from '#/screens/installation/state';
import { keychainSlice } from '#/screens/keychain/state';
import { customerAccountSlice } from '#/screens/login/registration/state';
import { authSlice } from '#/screens/login/state/auth';
import { arcSlice } from '#/screens/services/arc/state';
import { dorrantSlice } from '#/screens/services/dorrant/state';
import { servicesSlice } from '#/screens/services/state';
import { exitEntrySettingsSlice } from '#/screens/settings/state/exitEntrySettings';
import { notificationPreferencesSlice } from '#/screens/settings/state/notificationPreferences';
import { pinSlice } from '#/screens/settings/state/pin';
import { changePermissionSlice } from '#/screens/users/state/changePermission';
import { doorCodeSlice } from '#/screens/users/state/doorCode';
import { usersManagementSlice } from '#/screens/users/state/usersManagement';

/** Every slice of the store, by its state key. */
export const slices = {
  app: appSlice,
  alert: alertSlice,
  customerAccount: customerAccountSlice,
  arc: arcSlice,
  auth: authSlice,
  changePermission: changePermissionSlice,
  device: deviceSlice,
  doorCode: doorCodeSlice,
  doorLock: doorLockSlice,
  homes: homesSlice,
  installation: installationSlice,
  notificationPreferences: notificationPreferencesSlice,
  openScan: openScanSlice,
  pin: pinSlice,
  user: userSlice,
  usersManagement: usersManagementSlice,
  exitEntrySettings: exitEntrySettingsSlice,
  info: infoSlice,
  keychain: keychainSlice,
  dorrant: dorrantSlice,
  services: servicesSlice,
};
