/*
 * Keeps the user's Dorrant data in four request areas, each with its own loading and error status,
 * within one slice. For each request, `call` talks to the backend and `reduce` writes the outcome
 * into the slice. Updates return what they sent, so the store is changed from the request body
 * rather than from a response. An info fetch rewrites the profile, the enabled doors and the
 * accesses at once, so successful changes are replayed over it. One reducer and one saga join the
 * areas at the end.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { all, call } from 'redux-saga/effects';
import {
  type CommonDoorsBody,
  createDorrantProfileRequest,
  createDorrantServiceAccessRequest,
  type DorrantCommonDoor,
  type DorrantInfo,
  type DorrantNames,
  type DorrantPrivateProfile,
  type DorrantServiceAccess,
  deleteDorrantServiceAccessRequest,
  fetchAvailableAccessPointsRequest,
  fetchDorrantRequest,
  type NewServiceAccessBody,
  type ServiceAccessBody,
  updateDorrantAccessPointsRequest,
  updateDorrantProfileRequest,
  updateDorrantServiceAccessRequest,
} from '#/core/api/requests';
import { area, type Status } from '#/core/store/area';
import { defineSlice } from '#/core/store/slice';
import { selectCurrentUserId, type UserState } from '#/core/store/user';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { withoutNulls } from '#/core/utils/records';

/** The user's Dorrant profile, common doors and service accesses. The top-level status is that of the info fetch. */
type DorrantState = Status & {
  dorrantProfile: Status & { data?: DorrantPrivateProfile | null };
  /**
   * `enabled` comes from the info fetch and from updates, `available` from a fetch of its own, so
   * either can be present without the other.
   */
  accessPoints: Status & { enabled?: DorrantInfo['accessPoints']; available?: DorrantCommonDoor[] };
  serviceAccesses: Status & { data?: DorrantServiceAccess[] };
};

const idle: Status = { loading: false, error: null };
const initialState: DorrantState = { ...idle, dorrantProfile: idle, accessPoints: idle, serviceAccesses: idle };

/** An area of the user's own data, and the source of its errors. */
function userArea(status: (slice: DorrantState) => Status, clearType: string) {
  const requests = area<{ user: UserState }, DorrantState>({ status, selectSubject: selectCurrentUserId });
  const errors: ErrorSource = { select: ({ dorrant }) => status(dorrant).error, clear: requests.clear(clearType) };
  // `as const` makes this a tuple; a plain array would give both destructured names the union of
  // the two types.
  return [requests, errors] as const;
}
export const [info, infoErrors] = userArea((slice) => slice, 'Dorrant/CLEAR_FETCH_DORRANT_ERROR');
export const [profile, profileErrors] = userArea(
  (slice) => slice.dorrantProfile,
  'Dorrant/CLEAR_DORRANT_PROFILE_ERROR',
);
export const [doors, doorErrors] = userArea((slice) => slice.accessPoints, 'Dorrant/CLEAR_DORRANT_ACCESS_POINTS_ERROR');
export const [accesses, accessErrors] = userArea(
  (slice) => slice.serviceAccesses,
  'Dorrant/CLEAR_DORRANT_SERVICE_ACCESS_ERROR',
);

const FETCH_DORRANT = 'Dorrant/FETCH_DORRANT';
export const [fetchDorrant, fetchDorrantSuccess, fetchDorrantFailure] = info.request(FETCH_DORRANT, {
  read: true,
  latest: true,
  // A function, because `changes` is declared further down: reading it while this module loads
  // would throw.
  replay: () => changes.map(([success]) => success),
  call: async () => withoutNulls((await fetchDorrantRequest()).data),
  // Missing lists become empty ones, which tells "loaded, but none" from the undefined of "not
  // loaded yet". Such defaults replace undefined but not null, hence `withoutNulls` in `call`.
  reduce(slice, { privateProfile, accessPoints = [], serviceAccesses = [] }) {
    slice.dorrantProfile.data = privateProfile;
    slice.accessPoints.enabled = accessPoints;
    slice.serviceAccesses.data = serviceAccesses;
  },
});

const CREATE_DORRANT_PROFILE = 'Dorrant/CREATE_DORRANT_PROFILE';
/** Does not update the store: fetch again. */
export const [createDorrantProfile, createDorrantProfileSuccess, createDorrantProfileFailure] = profile.request(
  CREATE_DORRANT_PROFILE,
  {
    call: async (body: DorrantNames) => {
      await createDorrantProfileRequest(body);
    },
  },
);

const UPDATE_DORRANT_PROFILE = 'Dorrant/UPDATE_DORRANT_PROFILE';
export const [updateDorrantProfile, updateDorrantProfileSuccess, updateDorrantProfileFailure] = profile.request(
  UPDATE_DORRANT_PROFILE,
  {
    payload: (body: Partial<DorrantNames>) => ({ body }),
    call: async ({ body }) => {
      await updateDorrantProfileRequest(body);
      return body;
    },
    // Merges only the names that were sent: { firstName: 'B' } keeps the last name. Without a
    // loaded profile there is nothing to merge into, and the store stays as it is.
    reduce({ dorrantProfile: { data } }, names) {
      if (data) Object.assign(data, names);
    },
  },
);

const FETCH_DORRANT_ACCESS_POINTS = 'Dorrant/FETCH_DORRANT_ACCESS_POINTS';
export const [fetchDorrantAccessPoints, fetchDorrantAccessPointsSuccess, fetchDorrantAccessPointsFailure] =
  doors.request(FETCH_DORRANT_ACCESS_POINTS, {
    read: true,
    latest: true,
    call: async () => withoutNulls((await fetchAvailableAccessPointsRequest()).data),
    reduce({ accessPoints }, available) {
      accessPoints.available = available;
    },
  });

const UPDATE_DORRANT_ACCESS_POINTS = 'Dorrant/UPDATE_DORRANT_ACCESS_POINTS';
export const [updateDorrantAccessPoints, updateDorrantAccessPointsSuccess, updateDorrantAccessPointsFailure] =
  doors.request(UPDATE_DORRANT_ACCESS_POINTS, {
    call: async (body: CommonDoorsBody) => {
      await updateDorrantAccessPointsRequest(body);
      return body;
    },
    // Replaces the whole list, so a door that the body leaves out counts as disabled. With a
    // enabled and b disabled, the result is [{ amsAccessPointId: 'a' }]: `flatMap` drops the empty
    // array returned for b.
    reduce({ accessPoints }, { commonDoors }) {
      accessPoints.enabled = commonDoors.flatMap(({ amsAccessPointId, enabled }) =>
        enabled ? { amsAccessPointId } : [],
      );
    },
  });

const CREATE_DORRANT_SERVICE_ACCESS = 'Dorrant/CREATE_DORRANT_SERVICE_ACCESS';
/** Does not update the store: fetch again. */
export const [createDorrantServiceAccess, createDorrantServiceAccessSuccess, createDorrantServiceAccessFailure] =
  accesses.request(CREATE_DORRANT_SERVICE_ACCESS, {
    call: async (body: NewServiceAccessBody) => {
      await createDorrantServiceAccessRequest(body);
    },
  });

const UPDATE_DORRANT_SERVICE_ACCESS = 'Dorrant/UPDATE_DORRANT_SERVICE_ACCESS';
export const [updateDorrantServiceAccess, updateDorrantServiceAccessSuccess, updateDorrantServiceAccessFailure] =
  accesses.request(UPDATE_DORRANT_SERVICE_ACCESS, {
    // Packs the two arguments into one payload, since `call` receives a single value.
    payload: (serviceAccessId: string, body: ServiceAccessBody) => ({ serviceAccessId, body }),
    call: async ({ serviceAccessId, body }) => {
      await updateDorrantServiceAccessRequest(serviceAccessId, body);
      return { serviceAccessId, payload: body };
    },
    // Stores every field: the overview's switch sends the stored record, and a stale one would undo an edit.
    reduce(dorrant, { serviceAccessId, payload: { dorrantAccessPointsIds, ...fields } }) {
      // Called on the slice being reduced, the selector returns the record inside it, so the
      // assignment below changes the stored access. An unknown id changes nothing.
      const access = selectServiceAccess({ dorrant }, serviceAccessId);
      // The request and the stored record name the door list differently: `dorrantAccessPointsIds:
      // ['a']` is kept as `accessPointIdList: ['a']`. A field that is present but undefined
      // overwrites the stored value too.
      if (access) Object.assign(access, fields, { accessPointIdList: dorrantAccessPointsIds });
    },
  });

const DELETE_DORRANT_SERVICE_ACCESS = 'Dorrant/DELETE_DORRANT_SERVICE_ACCESS';
export const [deleteDorrantServiceAccess, deleteDorrantServiceAccessSuccess, deleteDorrantServiceAccessFailure] =
  accesses.request(DELETE_DORRANT_SERVICE_ACCESS, {
    call: async (id: string) => {
      await deleteDorrantServiceAccessRequest(id);
      return id;
    },
    // Before the first load the data stays undefined. Removing an id that is already gone leaves
    // the same records, which allows a replay after a newer response.
    reduce({ serviceAccesses }, id) {
      serviceAccesses.data = serviceAccesses.data?.filter((access) => access.dorrantServiceAccessId !== id);
    },
  });

// A fetch replays only its own area's cases, so the info area repeats those of the others. They are idempotent.
const changes = [
  [updateDorrantProfileSuccess, profile],
  [updateDorrantAccessPointsSuccess, doors],
  [updateDorrantServiceAccessSuccess, accesses],
  [deleteDorrantServiceAccessSuccess, accesses],
] as const;
// The creations are not in the list because they write no data, nor is the fetch of available
// doors, whose result the info fetch does not touch. A new request that changes the profile, the
// enabled doors or the accesses must be added to `changes`, or a slow info response would undo it.
for (const [success, owner] of changes) info.on(success, owner.repeat);

type WithDorrant = { dorrant: DorrantState };
export const selectDorrantProfile = ({ dorrant }: WithDorrant) => dorrant.dorrantProfile.data;
/**
 * Asks for no more than the `dorrant` part of the state, so that the update's reducer can call it
 * with just its slice.
 */
export const selectServiceAccess = ({ dorrant }: WithDorrant, id?: string) =>
  dorrant.serviceAccesses.data?.find((access) => access.dorrantServiceAccessId === id);

/**
 * Both the reducer and the saga are built from this list; an area left out would have neither its
 * cases nor its requests handled.
 */
const areas = [info, profile, doors, accesses];

const dorrantReducer = createReducer(initialState, (on) => {
  for (const { cases } of areas) on.addMatcher(...cases);
});

function* dorrantSaga(): SagaIterator {
  // `all` runs the sagas side by side. An error that escapes one of them cancels the others.
  yield all(areas.map(({ saga }) => call(saga)));
}

export const dorrantSlice = defineSlice({ reducer: dorrantReducer, saga: dorrantSaga });
