export * from './alarm';
export { clearGuestUsersError, guestUsers } from './area';
export * from './doorAccesses';
export * from './guests';
