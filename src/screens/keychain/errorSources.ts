import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { clearCommonDeviceError, clearHousingUnitUserError, clearUserManagementError } from './state';

export const housingUnitErrors: ErrorSource = {
  select: ({ keychain }) => keychain.usersManagement.error,
  clear: clearUserManagementError,
};
export const memberErrors: ErrorSource = {
  select: ({ keychain }) => keychain.housingUnitUser.error,
  clear: clearHousingUnitUserError,
};
export const commonDoorErrors: ErrorSource = {
  select: ({ keychain }) => keychain.commonDevice.error,
  clear: clearCommonDeviceError,
};
