import { EditionConfig } from '#/core/config';
import type { Floor, Tree } from '#/core/utils/formatters/places';
import { createLocation, createRoomWithFloor, type LocationRecord } from '#/homes';

/** A floor's name, and a room's id or the stored name of a built-in room that does not exist yet. */
export type Place = { floor: string; room: string };

export const isBuiltInRoom = (room: string) => room.startsWith('[default]');

export const findFloor = (tree: Tree | undefined, name: string | undefined) =>
  tree?.children?.find((floor) => floor.name === name);

/** Both parts are empty for the home itself and for an unknown location. */
export function placeOf(tree: Tree | undefined, locationId: string | undefined): Place {
  for (const { id, name, children } of tree?.children ?? []) {
    if (id === locationId) return { floor: name, room: '' };
    if (locationId && children?.some((room) => room.id === locationId)) return { floor: name, room: locationId };
  }
  return { floor: '', room: '' };
}

/** The edition's levels, and the device's own floor if it is not one of them. */
export function floorNames(own: string) {
  const { floorLevelMin: min, floorLevelMax: max } = EditionConfig;
  const levels = Array.from({ length: max - min + 1 }, (_, index) => String(min + index));
  return !own || levels.includes(own) ? levels : [...levels, own];
}

/** The floor's rooms, then the built-in ones that it lacks. */
export function roomChoices(floor: Floor | undefined, builtIn: readonly string[]) {
  const existing = floor?.children ?? [];
  const missing = [...new Set(builtIn)].filter((name) => !existing.some((room) => room.name === name));
  return [...existing, ...missing.map((name) => ({ id: name, name }))];
}

/** A chosen built-in room may exist by now, e.g. after a save that failed halfway. Returns its id then. */
export const resolveRoom = (floor: Floor | undefined, room: string) =>
  (isBuiltInRoom(room) && floor?.children?.find(({ name }) => name === room)?.id) || room;

type NewRoom = { rootLocationId: string; floorId?: string; floorName: string; roomName: string };

/** The request that creates a room, and its floor if there is no `floorId`. */
export const createRoom = ({ floorId, ...room }: NewRoom) =>
  floorId ? createLocation({ parentId: floorId, name: room.roomName }) : createRoomWithFloor(room);

export const createdRoomId = (result: LocationRecord | { room: LocationRecord }) =>
  'room' in result ? result.room.id : result.id;
