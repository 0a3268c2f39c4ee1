/** A user's role at a location. `Technician` also marks a technician's account. */
export const UserLocationRole = {
  Owner: 'OWNER', // owner of the location
  Admin: 'ADMIN', // administrator
  User: 'USER', // ordinary user
  Technician: 'TECHNICIAN', // installer
  GuestUser: 'GUEST_USER', // guest user (no app access; door or alarm access only)
  ApartmentOwner: 'APARTMENT_OWNER', // owner of an apartment in an apartment building
  ApartmentResident: 'APARTMENT_RESIDENT', // resident of an apartment in an apartment building
  AmsUser: 'AMS_USER', // user of the access-management system
  SuperUser: 'SUPER_USER', // super user
} as const;
export type UserLocationRole = (typeof UserLocationRole)[keyof typeof UserLocationRole];

export const HousingUnitUserRole = {
  Owner: 'OWNER',
  User: 'USER',
  SuperUser: 'SUPER_USER',
} as const;
export type HousingUnitUserRole = (typeof HousingUnitUserRole)[keyof typeof HousingUnitUserRole];

export const GuestUserHistoryActionType = {
  Created: 'CREATED',
  Deleted: 'DELETED',
  Expired: 'EXPIRED',
} as const;
export type GuestUserHistoryActionType = (typeof GuestUserHistoryActionType)[keyof typeof GuestUserHistoryActionType];

/** A change of a guest's door or alarm access that is under way or has failed. */
export const UpdateGuestUserAccessStatus = {
  ErrorUpdatingDoorlockAccess: 'ERROR_UPDATING_DOORLOCK_ACCESS',
  PendingUpdatingDoorlockAccess: 'PENDING_UPDATING_DOORLOCK_ACCESS',
  ErrorDeletingDoorlockAccess: 'ERROR_DELETING_DOORLOCK_ACCESS',
  PendingDeletingDoorlockAccess: 'PENDING_DELETING_DOORLOCK_ACCESS',
  ErrorUpdatingAlarmAccess: 'ERROR_UPDATING_ALARM_ACCESS',
  ErrorDeletingAlarmTagAccess: 'ERROR_DELETING_ALARM_TAG_ACCESS',
  ErrorDeletingAlarmPinAccess: 'ERROR_DELETING_ALARM_PIN_ACCESS',
} as const;
export type UpdateGuestUserAccessStatus =
  (typeof UpdateGuestUserAccessStatus)[keyof typeof UpdateGuestUserAccessStatus];
