import { createListed } from '#/core/api/createOnce';
import {
  createGuestUserRequest,
  deleteLocationUserRequest,
  editGuestUserRequest,
  fetchGuestUsersHistoryRequest,
  fetchGuestUsersRequest,
  type GuestChanges,
} from '#/core/api/requests';
import { withoutNulls } from '#/core/utils/records';
import { dropEntry, putEntry } from '../lists';
import { alarmAccessChanges } from './alarm';
import { guestOf, guestUsers } from './area';
import { doorAccessChanges, setGuestUserEmail } from './doorAccesses';

export const FETCH_GUEST_USERS = 'Home/Users/FETCH_GUEST_USERS';
export const [fetchGuestUsers, fetchGuestUsersSuccess, fetchGuestUsersFailure] = guestUsers.request(FETCH_GUEST_USERS, {
  read: true,
  subject: (locationId) => locationId,
  latest: true,
  replay: () => [
    createGuestUserSuccess,
    editGuestUserSuccess,
    deleteGuestUserSuccess,
    setGuestUserEmail,
    ...alarmAccessChanges,
    ...doorAccessChanges(),
  ],
  call: async (locationId: string) => ({
    locationId,
    data: withoutNulls((await fetchGuestUsersRequest(locationId)).data),
  }),
  reduce: ({ guestAccess }, { data }) => {
    // The response has no door accesses: keep the stored ones.
    const known = new Map(guestAccess.users.map(({ id, doorAccesses }) => [id, doorAccesses]));
    guestAccess.users = data.map((guest) => ({ ...guest, doorAccesses: known.get(guest.id) ?? [] }));
  },
});

export const CREATE_GUEST_USER = 'Home/Users/CREATE_GUEST_USER';
export const [createGuestUser, createGuestUserSuccess, createGuestUserFailure] = guestUsers.request(CREATE_GUEST_USER, {
  subject: ({ locationId }) => locationId,
  call: async (guest: Parameters<typeof createGuestUserRequest>[0]) => {
    const created = await createListed(guest, createGuestUserRequest, fetchGuestUsersRequest);
    return { ...created, locationId: guest.locationId };
  },
  reduce: (home, { locationId, ...guest }) => {
    putEntry(home.guestAccess.users, { ...guest, doorAccesses: guestOf(home, guest.id)?.doorAccesses ?? [] });
  },
});

export const EDIT_GUEST_USER = 'Home/Users/EDIT_GUEST_USER';
export const [editGuestUser, editGuestUserSuccess, editGuestUserFailure] = guestUsers.request(EDIT_GUEST_USER, {
  payload: (id: string, payload: GuestChanges, locationId: string) => ({ id, payload, locationId }),
  subject: ({ locationId }) => locationId,
  call: async ({ id, payload, locationId }) => {
    await editGuestUserRequest(id, payload);
    return { ...payload, id, locationId };
  },
  reduce: (home, { id, locationId, email, phone, ...changes }) => {
    const guest = guestOf(home, id);
    if (!guest) return;
    Object.assign(guest, changes);
    if (email !== undefined) guest.email = email ?? undefined;
    if (phone !== undefined) guest.phone = phone ?? undefined;
    delete guest.updateStatus;
  },
});

export const DELETE_GUEST_USER = 'Home/Users/DELETE_GUEST_USER';
export const [deleteGuestUser, deleteGuestUserSuccess, deleteGuestUserFailure] = guestUsers.request(DELETE_GUEST_USER, {
  payload: (locationId: string, userId: string) => ({ locationId, userId }),
  subject: ({ locationId }) => locationId,
  call: async (guest) => {
    await deleteLocationUserRequest(guest.locationId, guest.userId);
    return guest;
  },
  reduce: ({ guestAccess }, { userId }) => dropEntry(guestAccess.users, userId),
});

export const FETCH_GUEST_USERS_LOGS = 'Home/Users/FETCH_GUEST_USERS_LOGS';
export const [fetchGuestUsersLogs, fetchGuestUsersLogsSuccess, fetchGuestUsersLogsFailure] = guestUsers.request(
  FETCH_GUEST_USERS_LOGS,
  {
    read: true,
    payload: (locationId: string) => ({ locationId }),
    subject: ({ locationId }) => locationId,
    call: async ({ locationId }) => {
      const { data } = await fetchGuestUsersHistoryRequest(locationId);
      return { locationId, data: withoutNulls(data).sort((a, b) => Date.parse(b.timestamp) - Date.parse(a.timestamp)) };
    },
    reduce: ({ guestAccess }, { data }) => {
      guestAccess.activityLogs = data;
    },
  },
);
