import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { compareFloors } from '#/core/utils/formatters/places';
import type { LocationTree, Room, RootLocation } from '#/homes/records';
import { selectHome } from '#/homes/selectors';

/** The rows of the list. Editions with a search field sort them by name; the others keep the backend's order. */
export function listedHomes<Home extends Pick<RootLocation, 'name'>>(
  homes: readonly Home[],
  search: string,
  hasSearch = EditionConfig.dashboardSearchLocation,
) {
  if (!hasSearch) return homes;
  const text = search.toLocaleLowerCase();
  return homes
    .filter(({ name }) => name.toLocaleLowerCase().includes(text))
    .sort((a, b) => Number(a.name > b.name) - Number(a.name < b.name));
}

/** The ids of the rooms that hold a device. The same array until a device comes, goes or moves. */
export const selectOccupiedRooms = createSelector(
  (state: Parameters<typeof selectHome>[0]) => selectHome(state)?.devices,
  (devices = []) => [...new Set(devices.map(({ locationId }) => locationId))],
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

type ShownFloor = { id: string; name: string; rooms: Room[] };

/** The floors in display order, each with the rooms to show. A floor without such a room is left out. */
export function shownFloors(
  tree: LocationTree | undefined,
  showRoom: (room: Room) => boolean,
  descending = EditionConfig.sortDevicesDesc,
): ShownFloor[] {
  return (tree?.children ?? [])
    .map(({ id, name, children = [] }) => ({ id, name, rooms: children.filter(showRoom) }))
    .filter(({ rooms }) => rooms.length > 0)
    .sort((a, b) => compareFloors(a.name, b.name, descending));
}

export function findRoom(tree: LocationTree | undefined, roomId: string | null) {
  for (const floor of tree?.children ?? []) {
    const room = floor.children?.find(({ id }) => id === roomId);
    if (room) return { floor, room };
  }
}
