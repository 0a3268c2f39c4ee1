export * from './alarm';
export { CLEAR_GUEST_USERS_ERROR, clearGuestUsersError, guestUsers } from './area';
export * from './doorAccesses';
export * from './guests';
