import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  createHousingUnitUserRequest,
  deleteHousingUnitUserRequest,
  fetchHousingUnitAccessPointsRequest,
  fetchHousingUnitsRequest,
  fetchHousingUnitUsersRequest,
  type HousingUnit,
  type HousingUnitAccessPoint,
  type HousingUnitMemberChanges,
  type NewHousingUnitMember,
  updateHousingUnitUserRequest,
} from '#/core/api/requests';
import type { HousingUnitUserRole } from '#/core/enums';
import { call, select } from '#/core/store/effects';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { withoutNulls } from '#/core/utils/records';
import { changeEntry, dropEntry } from '#/homes/lists';
import { housingUnitUser, type KeychainState, usersManagement } from './areas';
import { selectAmsExternalUserId } from './selectors';

const FETCH_HOUSING_UNITS = 'Keychain/FETCH_HOUSING_UNITS';
/** Fetches the units in which the user has one of the roles. Drops their stored members and access points. */
export const [fetchHousingUnits, fetchHousingUnitsSuccess, fetchHousingUnitsFailure] = usersManagement.request(
  FETCH_HOUSING_UNITS,
  {
    read: true,
    latest: true,
    // A unit can be opened while the list reloads.
    replay: (): { type: string }[] => [fetchHousingUnitUsersSuccess, fetchHousingUnitAccessPointsSuccess],
    *call(roles: readonly HousingUnitUserRole[]): SagaIterator<HousingUnit[]> {
      return withoutNulls((yield* call(fetchHousingUnitsRequest, yield* select(selectAmsExternalUserId), roles)).data);
    },
    reduce: ({ usersManagement }, units) => {
      usersManagement.housingUnits = units;
    },
  },
);

const FETCH_ACCESS_POINTS = 'Keychain/FETCH_ACCESS_POINTS';
export const [fetchHousingUnitAccessPoints, fetchHousingUnitAccessPointsSuccess, fetchHousingUnitAccessPointsFailure] =
  usersManagement.request(FETCH_ACCESS_POINTS, {
    read: true,
    subject: (housingUnitId) => housingUnitId,
    latest: true,
    *call(housingUnitId: string): SagaIterator<{ housingUnitId: string; body: HousingUnitAccessPoint[] }> {
      const userId = yield* select(selectAmsExternalUserId);
      return {
        housingUnitId,
        body: withoutNulls((yield* call(fetchHousingUnitAccessPointsRequest, housingUnitId, userId)).data),
      };
    },
    reduce: ({ usersManagement }, { housingUnitId, body }) =>
      changeEntry(usersManagement.housingUnits, housingUnitId, { accessPoints: body }),
  });

const FETCH_USERS = 'Keychain/FETCH_USERS';
export const [fetchHousingUnitUsers, fetchHousingUnitUsersSuccess, fetchHousingUnitUsersFailure] =
  usersManagement.request(FETCH_USERS, {
    read: true,
    subject: (housingUnitId) => housingUnitId,
    latest: true,
    replay: () => [updateHousingUnitUserSuccess, deleteHousingUnitUserSuccess],
    call: async (housingUnitId: string) => ({
      housingUnitId,
      body: withoutNulls((await fetchHousingUnitUsersRequest(housingUnitId)).data),
    }),
    reduce: ({ usersManagement }, { housingUnitId, body }) =>
      changeEntry(usersManagement.housingUnits, housingUnitId, { users: body }),
  });

const CLEAR_USER_MANAGEMENT_ERROR = 'Keychain/CLEAR_USER_MANAGEMENT_ERROR';
const clearUserManagementError = usersManagement.clear(CLEAR_USER_MANAGEMENT_ERROR);
export const housingUnitErrors: ErrorSource = {
  select: ({ keychain }) => keychain.usersManagement.error,
  clear: clearUserManagementError,
};

const membersOf = ({ usersManagement }: KeychainState, housingUnitId: string) =>
  usersManagement.housingUnits.find(({ id }) => id === housingUnitId)?.users ?? [];

const CREATE_USER = 'Keychain/CREATE_USER';
export const [createHousingUnitUser, createHousingUnitUserSuccess, createHousingUnitUserFailure] =
  housingUnitUser.request(CREATE_USER, {
    payload: (housingUnitId: string, payload: NewHousingUnitMember) => ({ housingUnitId, payload }),
    call: async ({ housingUnitId, payload }) => {
      await createHousingUnitUserRequest(housingUnitId, payload);
      return { housingUnitId };
    },
  });
housingUnitUser.follow(createHousingUnitUserSuccess, function* ({ payload }): SagaIterator {
  yield put(fetchHousingUnitUsers(payload.housingUnitId));
});

const UPDATE_USER = 'Keychain/UPDATE_USER';
export const [updateHousingUnitUser, updateHousingUnitUserSuccess, updateHousingUnitUserFailure] =
  housingUnitUser.request(UPDATE_USER, {
    payload: (housingUnitId: string, userId: string, body: HousingUnitMemberChanges) => ({
      housingUnitId,
      userId,
      body,
    }),
    subject: ({ housingUnitId }) => housingUnitId,
    call: async (change) => {
      await updateHousingUnitUserRequest(change.housingUnitId, change.userId, change.body);
      return change;
    },
  });
// Member changes are reduced by the list's area, so that a fetch of the list can replay them.
usersManagement.on(
  updateHousingUnitUserSuccess,
  (
    keychain,
    {
      payload: {
        housingUnitId,
        userId,
        body: { userRole, accessPointIds },
      },
    },
  ) => changeEntry(membersOf(keychain, housingUnitId), userId, { userRole, ...(accessPointIds && { accessPointIds }) }),
);

const DELETE_USER = 'Keychain/DELETE_USER';
export const [deleteHousingUnitUser, deleteHousingUnitUserSuccess, deleteHousingUnitUserFailure] =
  housingUnitUser.request(DELETE_USER, {
    payload: (housingUnitId: string, userId: string) => ({ housingUnitId, userId }),
    subject: ({ housingUnitId }) => housingUnitId,
    call: async (member) => {
      await deleteHousingUnitUserRequest(member.housingUnitId, member.userId);
      return member;
    },
  });
usersManagement.on(deleteHousingUnitUserSuccess, (keychain, { payload: { housingUnitId, userId } }) =>
  dropEntry(membersOf(keychain, housingUnitId), userId),
);

const CLEAR_USER_ERROR = 'Keychain/CLEAR_USER_ERROR';
const clearHousingUnitUserError = housingUnitUser.clear(CLEAR_USER_ERROR);
export const memberErrors: ErrorSource = {
  select: ({ keychain }) => keychain.housingUnitUser.error,
  clear: clearHousingUnitUserError,
};
