// The keychain's errors, for `useSnackbar`.
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { clearCommonDeviceError, clearDevicesError } from './doors';
import { clearPrivateDeviceError } from './events';

/** A failed fetch of the keychain, or save of its layout. */
export const keychainErrors: ErrorSource = {
  select: ({ keychain }) => keychain.devices.error,
  clear: clearDevicesError,
};
export const commonDoorErrors: ErrorSource = {
  select: ({ keychain }) => keychain.commonDevice.error,
  clear: clearCommonDeviceError,
};
export const privateDoorErrors: ErrorSource = {
  select: ({ keychain }) => keychain.privateDevice.error,
  clear: clearPrivateDeviceError,
};
