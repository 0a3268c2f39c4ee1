import { createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { createOnce } from '#/core/api/createOnce';
import {
  createLocationRequest,
  deleteLocationRequest,
  getArcAvailabilityRequest,
  getLocationRequest,
  type LocationBody,
  updateLocationRequest,
} from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { ArcMembershipStatus, ArcServiceLevel, ArcStatus, LocationType } from '#/core/enums';
import { ErrorCodes, getErrorCode, LocalErrorCode } from '#/core/errors';
import { formatMessage } from '#/core/i18n';
import { NavigationService, rememberScreen } from '#/core/navigation';
import { ExpectedError } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { confirm } from '#/core/utils/dialogs';
import { mainArea } from '../area';
import type { Address, HomeRecord, LocationRecord, LocationTree } from '../records';
import { selectHome, selectRootLocation, selectSelectedLocationId } from '../selectors';
import type { HomesState } from '../state';
import { fetchHome } from './loading';
import { leaveRootLocation, switchRootLocation } from './selection';
import { addLocation, holdsLocation, removeLocation, updateLocation as updateTree } from './tree';

/** The built-in rooms that a home of this type can have, as they are stored. */
export function getDefaultRooms(type?: LocationType): string[] {
  const { standardDefaultRooms, apartmentBuildingDefaultRooms, officeBuildingDefaultRooms } = EditionConfig;
  const rooms: Partial<Record<LocationType, readonly string[]>> = {
    [LocationType.ApartmentBuilding]: apartmentBuildingDefaultRooms,
    [LocationType.OfficeBuilding]: officeBuildingDefaultRooms,
  };
  return ((type && rooms[type]) || standardDefaultRooms).map((key) => `[default]${key}`);
}

async function findPlace(parentId: string, name: string) {
  const { data: parent } = await getLocationRequest(parentId);
  const id = parent.children?.find((place) => place.name === name)?.id;
  return id === undefined ? undefined : (await getLocationRequest(id)).data;
}
const create = (body: { parentId: string; name: string }) =>
  createOnce<LocationRecord>(
    body,
    async () => (await createLocationRequest(body)).data,
    () => findPlace(body.parentId, body.name),
  );
/** Returns the updated record. What the response lacks was stored as it was sent. */
async function update(id: string, body: LocationBody, stored?: LocationTree) {
  const { data } = await updateLocationRequest(id, body);
  return { ...stored, ...body, ...(data?.id ? data : { id }) } as LocationRecord;
}

export const CREATE_LOCATION = 'Home/Locations/CREATE_LOCATION';
export const [createLocation, createLocationSuccess, createLocationFailure] = mainArea.request(CREATE_LOCATION, {
  call: (body: { parentId: string; name: string }) => create(body),
});
mainArea.on(createLocationSuccess, (homes, { payload }) => {
  addLocation(homes.locations, payload);
  if (payload.parentId !== payload.rootId) homes.lastCreatedRoomId = payload.id;
});

export const HANDLE_LOCATION_INFO_CHANGED = 'Home/Locations/HANDLE_LOCATION_INFO_CHANGED';
export const handleLocationInfoChanged = createAction<LocationRecord>(HANDLE_LOCATION_INFO_CHANGED);
mainArea.on(handleLocationInfoChanged, (homes, { payload }) => {
  // The event also reports a mere rename.
  const created = addLocation(homes.locations, payload);
  if (created && payload.parentId !== payload.rootId) homes.lastCreatedRoomId = payload.id;
});

export const CLEAR_LAST_CREATED_LOCATIONS = 'Home/Locations/CLEAR_LAST_CREATED_LOCATIONS';
export const clearLastCreatedLocations = createAction(CLEAR_LAST_CREATED_LOCATIONS);
mainArea.on(clearLastCreatedLocations, (homes) => {
  homes.lastCreatedRoomId = null;
});

export const CREATE_ROOM_WITH_FLOOR = 'Home/Locations/CREATE_ROOM_WITH_FLOOR';
export const [createRoomWithFloor, createRoomWithFloorSuccess, createRoomWithFloorFailure] = mainArea.request(
  CREATE_ROOM_WITH_FLOOR,
  {
    subject: ({ rootLocationId }) => rootLocationId,
    *call({
      rootLocationId,
      floorName,
      roomName,
    }: {
      rootLocationId: string;
      floorName: string;
      roomName: string;
    }): SagaIterator<{ floor: LocationRecord; room: LocationRecord }> {
      const floor = yield* call(create, { name: floorName, parentId: rootLocationId });
      try {
        return { floor, room: yield* call(create, { name: roomName, parentId: floor.id }) };
      } catch (reason) {
        // Store the floor at once, so that a retry does not create it again before the home has reloaded.
        yield put(handleLocationInfoChanged(floor));
        yield put(fetchHome(rootLocationId));
        throw reason;
      }
    },
  },
);
mainArea.on(createRoomWithFloorSuccess, (homes, { payload: { floor, room } }) => {
  addLocation(homes.locations, floor);
  addLocation(homes.locations, room);
  homes.lastCreatedRoomId = room.id;
});

const changed = (homes: HomesState, { payload }: { payload: LocationRecord }) => updateTree(homes.locations, payload);

export const UPDATE_LOCATION = 'Home/Locations/UPDATE_LOCATION';
export const [updateLocation, updateLocationSuccess, updateLocationFailure] = mainArea.request(UPDATE_LOCATION, {
  payload: (id: string, payload: LocationBody) => ({ id, payload }),
  call: ({ id, payload }) => update(id, payload),
});
mainArea.on(updateLocationSuccess, changed);

type RootFields = Pick<LocationBody, 'name' | 'locationType' | 'locationTypeCustom' | 'gatewayLocationInfo'> & {
  address?: Address;
};
const dialog = 'screens.settings.locationDetails';
const questions = {
  unavailable: 'arcUnavailableDialog',
  [ErrorCodes.INVALID_POSTCODE]: 'arcInvalidPostalCodeDialog',
  [ErrorCodes.NOT_HANDLED_COUTRY_POSTCODE_VALIDATION]: 'arcUnhandledCountryDialog',
} as const;

/** Checks that the alarm receiving centre covers a new address. If the service is optional, the user may save anyway. */
function* checkAddress(locationId: string, { address }: RootFields, stored: HomeRecord): SagaIterator<void> {
  const { arcServiceStatus: status, arcMembershipStatus, location } = stored;
  const { zipCode: postcode = '', countryCode = '' } = address ?? {};
  const moved = postcode !== location.address?.zipCode || countryCode !== location.address?.countryCode;
  if (!EditionConfig.arcEnabled || !status || status === ArcStatus.Disabled || !address || !moved) return;

  const optional = status === ArcStatus.Optional && arcMembershipStatus !== ArcMembershipStatus.ACTIVE;
  let question: (typeof questions)[keyof typeof questions] | undefined;
  try {
    const { data: level } = yield* call(getArcAvailabilityRequest, {
      countryCode,
      postcode,
      locationId,
      companyId: EditionConfig.COMPANY_ID,
    });
    if (level !== ArcServiceLevel.NOT_AVAILABLE) return;
    question = questions.unavailable;
  } catch (reason) {
    question = questions[getErrorCode(reason) as keyof typeof questions];
    if (!question || !optional) throw reason;
  }
  if (!optional) throw LocalErrorCode.ARC_NOT_AVAILABLE;
  const title = formatMessage(`${dialog}.${question}.title`);
  if (!(yield* call(confirm, title, formatMessage(`${dialog}.${question}.message`)))) {
    throw new ExpectedError(LocalErrorCode.CANCELED_BY_USER);
  }
}

export const UPDATE_ROOT_LOCATION = 'Home/Locations/UPDATE_ROOT_LOCATION';
/** Updates the selected home. */
export const [updateRootLocation, updateRootLocationSuccess, updateRootLocationFailure] = mainArea.request(
  UPDATE_ROOT_LOCATION,
  {
    *call(fields: RootFields, rootId): SagaIterator<LocationRecord> {
      if (!rootId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
      const stored = yield* select(selectRootLocation);
      if (stored) yield* checkAddress(rootId, fields, stored);
      return yield* call(update, rootId, fields, stored?.location);
    },
  },
);
mainArea.on(updateRootLocationSuccess, changed);

/** Removes a floor or room, and resets the selection if it no longer exists. */
function removed(homes: HomesState, { payload: id }: { payload: string }) {
  removeLocation(homes.locations, id);
  const selected = selectHome({ homes });
  const { selectedLocationId } = homes;
  if (selected && selectedLocationId && !holdsLocation(selected, selectedLocationId)) homes.selectedLocationId = null;
}

export const DELETE_LOCATION = 'Home/Locations/DELETE_LOCATION';
export const [deleteLocation, deleteLocationSuccess, deleteLocationFailure] = mainArea.request(DELETE_LOCATION, {
  call: async (id: string) => {
    await deleteLocationRequest(id);
    return id;
  },
});
mainArea.on(deleteLocationSuccess, removed);

export const DELETE_ROOT_LOCATION = 'Home/Locations/DELETE_ROOT_LOCATION';
export const [deleteRootLocation, deleteRootLocationSuccess, deleteRootLocationFailure] = mainArea.request(
  DELETE_ROOT_LOCATION,
  {
    call: async (rootId: string) => {
      await deleteLocationRequest(rootId);
      return rootId;
    },
  },
);
mainArea.on(deleteRootLocationSuccess, leaveRootLocation);

export const DELETE_ROOM_WITH_FLOOR = 'Home/Locations/DELETE_ROOM_WITH_FLOOR';
/** Deletes a room, and its floor if no other room is left on it. */
export const [deleteRoomWithFloor, deleteRoomWithFloorSuccess, deleteRoomWithFloorFailure] = mainArea.request(
  DELETE_ROOM_WITH_FLOOR,
  {
    *call(
      { roomId, floorId }: { roomId: string; floorId: string; rootLocationId?: string },
      rootId,
    ): SagaIterator<string> {
      const screen = rememberScreen();
      yield* call(deleteLocationRequest, roomId);
      let deletedId = roomId;
      try {
        const floor = yield* call(getLocationRequest, floorId);
        if (floor.data.children?.length === 0) {
          yield* call(deleteLocationRequest, floorId);
          deletedId = floorId;
        }
      } catch (reason) {
        if (rootId) yield put(fetchHome(rootId));
        throw reason;
      }
      const selected = yield* select(selectSelectedLocationId);
      if (selected === roomId || selected === deletedId) {
        if (!rootId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
        yield put(switchRootLocation(rootId));
        if (screen.isFocused()) NavigationService.navigate('Dashboard');
      }
      return deletedId;
    },
  },
);
mainArea.on(deleteRoomWithFloorSuccess, removed);
