import { EditionConfig } from '#/core/config';
import type { UserLocationRole } from '#/core/enums';
import { get, patch, post, put, remove } from './send';

export type UserProfile = {
  firstName: string;
  lastName: string;
  phone: string;
  phoneCountryCode: string;
  /** "00" and the country's dialling code. */
  phonePrefix: string;
  language: string;
};
type UserResponse = Partial<UserProfile> & {
  id: string;
  active: boolean;
  email: string;
  roles?: UserLocationRole[] | null;
  hasLocations?: boolean;
  keychainEnabled?: boolean;
  [field: string]: unknown;
};
type NotificationPreferences = {
  push?: boolean;
  pushDoorLocked?: boolean;
  pushDoorUnlocked?: boolean;
  technicalAlarmDevices?: boolean;
  email?: boolean;
  sms?: boolean;
  [field: string]: unknown;
};

const checkEmail = post<[body: { email: string }], { exists: boolean }>('/users/check-email', {
  needs: ({ exists }) => typeof exists === 'boolean',
});
export const checkEmailRequest = (email: string) => checkEmail({ email });
export const registerUserRequest = post<[body: UserProfile & { email: string; password: string }]>('/users/register');
export const forgotPasswordRequest = post<[body: { email: string; language: string }]>('/users/forgotten-password', {
  adds: { companyId: EditionConfig.COMPANY_ID },
});
export const changePasswordRequest =
  post<[body: { password: string; oldPassword: string }]>('/users/me/change-password');

export const getUserInformationsRequest = get<[], UserResponse>('/users/me', { needs: 'id' });
export const updateUserInformationsRequest =
  patch<[changes: Partial<UserProfile> & { keychainEnabled?: boolean }]>('/users/me');
export const deleteCurrentUserRequest = remove('/users/me');

/** Registers the phone for push messages. */
export const sendUserDeviceInfo =
  post<[body: { uniqueDeviceId: string; deviceTokenId: string; platform: 'android' | 'ios' }]>(
    '/notification/device/add',
  );
export const disconnectUserAndDevice = post<[body: { uniqueDeviceId: string }]>('/notification/device/disconnect');
export const getUserPreferencesRequest = get<[], NotificationPreferences>('/notification/preferences');
const updatePreferences = put<[body: NotificationPreferences]>('/notification/preferences');
export const updateUserPreferencesRequest = (changes: NotificationPreferences) =>
  updatePreferences({ email: true, sms: true, ...changes });
