import { dropEntry } from '../lists';
import type { HomeRecord, LocationRecord } from '../records';
import type { HomesState } from '../state';

// Edits of a home's floors and rooms, within a reducer's draft.

type Homes = HomesState['locations'];
type Place = { id: string; name: string };

function put<Entry extends Place>(list: Entry[], entry: Entry) {
  const known = list.find(({ id }) => id === entry.id);
  if (known) known.name = entry.name;
  else list.push(entry);
  return !known;
}

/** Adds a floor or room, or renames the one that is there. True when it is new. */
export function addLocation(homes: Homes, { id, name, parentId, rootId }: LocationRecord): boolean {
  const floors = homes[rootId ?? '']?.location.children;
  if (!floors) return false;
  if (parentId === rootId) return put(floors, { name, id, children: [] });
  const rooms = floors.find((floor) => floor.id === parentId)?.children;
  return rooms ? put(rooms, { name, id }) : false;
}

/** Applies an updated home, floor or room from the backend. */
export function updateLocation(homes: Homes, record: LocationRecord) {
  const { id, name, address, locationType, locationTypeCustom, gatewayLocationInfo } = record;
  const root = homes[id]?.location;
  if (root) {
    Object.assign(root, { name, locationType, locationTypeCustom, gatewayLocationInfo });
    if (address) root.address = { ...root.address, ...address };
    return;
  }
  const floors = Object.values(homes).flatMap((home) => home?.location.children ?? []);
  const place = floors.flatMap((floor) => [floor, ...(floor.children ?? [])]).find((one) => one.id === id);
  if (place) place.name = name;
}

/** Removes a home, or a floor with its rooms, or a room. */
export function removeLocation(homes: Homes, id: string) {
  if (homes[id]) {
    delete homes[id];
    return;
  }
  for (const home of Object.values(homes)) {
    dropEntry(home?.location.children, id);
    for (const { children } of home?.location.children ?? []) dropEntry(children, id);
  }
}

export const holdsLocation = ({ location }: HomeRecord, id: string) =>
  Boolean(location.children?.some((floor) => floor.id === id || floor.children?.some((room) => room.id === id)));
