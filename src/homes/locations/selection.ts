import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { isPermanentError } from '#/core/api/http';
import { getHomeRequest, getLocationsRequest } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { withoutNulls } from '#/core/utils/records';
import { mainArea } from '../area';
import type { RootLocation } from '../records';
import { repeatedReads } from '../retry';
import {
  selectHome,
  selectLocations,
  selectRootId,
  selectRootLocationLastUpdated,
  selectRootLocations,
} from '../selectors';
import { wsConnect, wsFollowSelection } from '../socket';
import type { HomesState } from '../state';
import { setInitialHomeLoading } from './dashboard';
import { fetchHome } from './loading';
import { holdsLocation } from './tree';

function* moveSocket(): SagaIterator {
  yield* call(wsFollowSelection);
}

const selectRoot = (homes: HomesState, { payload }: { payload: string | null }) => {
  homes.selectedRootId = payload;
  homes.selectedRootIdLastUpdated = new Date().toISOString();
  homes.selectedLocationId = null;
  delete homes.firstLoadError;
};
export const SET_ROOT_LOCATION = 'Home/Locations/SET_ROOT_LOCATION';
export const setRootLocation = createAction<string | null>(SET_ROOT_LOCATION);
mainArea.on(setRootLocation, selectRoot);
mainArea.follow(setRootLocation, moveSocket);

export const SWITCH_ROOT_LOCATION = 'Home/Locations/SWITCH_ROOT_LOCATION';
/** Selects another home, fetches it and subscribes to its events. Null selects the keychain, which loads itself. */
export const switchRootLocation = createAction<string | null>(SWITCH_ROOT_LOCATION);
mainArea.on(switchRootLocation, selectRoot);
mainArea.follow(switchRootLocation, function* ({ payload: rootId }): SagaIterator {
  if (!rootId) return yield* moveSocket();
  if (!(yield* select(selectLocations))[rootId]) yield put(setInitialHomeLoading(true));
  yield put(fetchHome(rootId));
  yield* call(wsConnect, rootId);
});

export const SET_LOCATION = 'Home/Locations/SET_LOCATION';
/** Selects a floor or room, and the home that contains it. */
export const setLocation = createAction<string>(SET_LOCATION);
mainArea.on(setLocation, (homes, { payload: id }) => {
  const found = Object.entries(homes.locations).find(([, one]) => one && holdsLocation(one, id));
  if (!found) return;
  Object.assign(homes, { selectedLocationId: id, selectedRootId: found[0] });
});
mainArea.follow(setLocation, moveSocket);

/** Each company's edition shows the homes of its own customers. */
export const filterLocationsByCompanyId = ({ companyId }: Pick<RootLocation, 'companyId'>) =>
  !EditionConfig.COMPANY_ID || !companyId || companyId === EditionConfig.COMPANY_ID;

function* loadRootLocations(): SagaIterator<RootLocation[]> {
  const { data } = yield* call(getLocationsRequest);
  return withoutNulls(data)
    .map((location) => ({ ...location, name: location.name ?? '' }))
    .filter(filterLocationsByCompanyId);
}

/** Only a refusal means that access is gone; a network or server failure says nothing about it. */
function* isAccessible(id: string): SagaIterator<boolean> {
  try {
    yield* call(getHomeRequest, id);
    return true;
  } catch (reason) {
    return !isPermanentError(reason);
  }
}

const read = repeatedReads(() => fetchRootLocations(), { selectSubject: () => null, once: true });

function* updateRootLocations(silent?: true): SagaIterator<{ locations: RootLocation[] } | undefined> {
  const selectedAt = yield* select(selectRootLocationLastUpdated);
  const locations = yield* read(null, silent, loadRootLocations);
  if (!locations) return undefined;
  const selected = yield* select(selectRootId);
  // A silent fetch accompanies or follows a load of the selected home, which learns the same.
  const stillAccessible =
    locations.some(({ locationId }) => locationId === selected) && (silent || (yield* isAccessible(selected!)));
  const keychain = EditionConfig.keychainFeatureEnabled && selected === null;
  if (!stillAccessible) yield* selectFallback(keychain ? null : (locations[0]?.locationId ?? null), selectedAt);
  return { locations };
}

export const FETCH_ROOT_LOCATIONS = 'Home/Locations/FETCH_ROOT_LOCATIONS';
/** Fetches the list of homes. Selects the first one if the selected home is no longer accessible. */
export const [fetchRootLocations, fetchRootLocationsSuccess, fetchRootLocationsFailure] = mainArea.request(
  FETCH_ROOT_LOCATIONS,
  { read: true, latest: true, call: (_, __, { silent }) => updateRootLocations(silent) },
);

function* selectFallback(id: string | null, selectedAt?: string): SagaIterator<void> {
  if (id === null) yield put(setInitialHomeLoading(false));
  const changed = (yield* select(selectRootLocationLastUpdated)) !== selectedAt;
  const lost = yield* select(selectRootId);
  // Do not override a selection that the user made during the request.
  if (id === lost || changed) return;
  yield put(setRootLocation(id));
  if (lost) yield put(selectedHomeLost());
  if (id) yield put(fetchHome(id));
  yield* call(wsConnect, id);
}
mainArea.on(fetchRootLocationsFailure, (homes, { payload }) => {
  homes.rootLocationsError = payload;
});
mainArea.on(fetchRootLocationsSuccess, (homes, { payload }) => {
  if (!payload) return;
  const { locations } = payload;
  delete homes.rootLocationsError;
  homes.rootLocations = locations;
  const ids = new Set(locations.map(({ locationId }) => locationId));
  for (const id of Object.keys(homes.locations)) if (!ids.has(id)) delete homes.locations[id];
});

export const FETCH_AND_SET_ROOT_LOCATION = 'Home/Locations/FETCH_AND_SET_ROOT_LOCATION';
/** Switches to a home that may not be in the stored list yet. */
export const [fetchAndSetRootLocation, fetchAndSetRootLocationSuccess, fetchAndSetRootLocationFailure] =
  mainArea.request(FETCH_AND_SET_ROOT_LOCATION, {
    read: true,
    quiet: true,
    *call(rootId: string): SagaIterator<RootLocation[]> {
      const locations = yield* loadRootLocations();
      if (!locations.some(({ locationId }) => locationId === rootId)) throw LocalErrorCode.COULD_NOT_SWITCH_LOCATION;
      yield put(switchRootLocation(rootId));
      return locations;
    },
  });
mainArea.on(fetchAndSetRootLocationSuccess, (homes, { payload }) => {
  homes.rootLocations = payload;
});

export const PUT_ROOT_LOCATION = 'Home/Locations/PUT_ROOT_LOCATION';
export const putRootLocation = createAction<RootLocation>(PUT_ROOT_LOCATION);
mainArea.on(putRootLocation, (homes, { payload }) => {
  const stored = homes.rootLocations.find(({ locationId }) => locationId === payload.locationId);
  if (stored) Object.assign(stored, withoutNulls(payload), { companyId: EditionConfig.COMPANY_ID });
  else homes.rootLocations.push(payload);
  // The title shows this copy of the name, and the address form sends it back.
  const loaded = homes.locations[payload.locationId];
  if (loaded && payload.name) loaded.location.name = payload.name;
});
/**
 * The role decides the home's widgets and whether it has an alarm state, so a new role reloads the whole home. So does a
 * right that arrives after the home's first load was refused.
 */
mainArea.follow(putRootLocation, function* ({ payload: { locationId, role } }): SagaIterator {
  const { selectedRootId, firstLoadError } = yield* select(({ homes }) => homes);
  const stored = yield* select(selectHome);
  const outdated = stored ? stored.userRoleAtLocation !== role : firstLoadError !== undefined;
  if (role && selectedRootId === locationId && outdated) yield put(fetchHome(locationId));
});

export const leaveRootLocation = (homes: HomesState, { payload: rootId }: { payload: string }) => {
  homes.rootLocations = homes.rootLocations.filter(({ locationId }) => locationId !== rootId);
  delete homes.locations[rootId];
};
export const REMOVE_ROOT_LOCATION = 'Home/Locations/REMOVE_ROOT_LOCATION';
export const removeRootLocation = createAction<string>(REMOVE_ROOT_LOCATION);
mainArea.on(removeRootLocation, leaveRootLocation);

/** The user's access to the selected home has ended, and another home, or none, is selected now. */
export const selectedHomeLost = createAction('Home/Locations/SELECTED_HOME_LOST');

export const HANDLE_ROOT_LOCATION_ACCESS_REVOKED = 'Home/Locations/HANDLE_ROOT_LOCATION_ACCESS_REVOKED';
export const handleRootLocationAccessRevoked = createAction<{ locationId: string }>(
  HANDLE_ROOT_LOCATION_ACCESS_REVOKED,
);
mainArea.follow(handleRootLocationAccessRevoked, function* ({ payload: { locationId: lost } }): SagaIterator {
  const selected = yield* select(selectRootId);
  if (selected ? selected === lost : !EditionConfig.keychainFeatureEnabled) {
    const locations = yield* select(selectRootLocations);
    const next = locations.find(({ locationId }) => locationId !== lost);
    if (next) yield put(switchRootLocation(next.locationId));
    else {
      yield put(setRootLocation(null));
      // The lost home's first load may still be running, and would never end this.
      yield put(setInitialHomeLoading(false));
      if (selected) yield* call(wsConnect, null);
    }
  }
  yield put(removeRootLocation(lost));
  if (selected === lost) yield put(selectedHomeLost());
});
