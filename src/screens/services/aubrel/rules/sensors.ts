import { AubrelRuleType } from '#/core/enums';
import type { Floor } from '#/core/utils/formatters/places';
import { type DeviceType, deviceCatalog, motionTypes, windowTypes } from '#/Devices/catalog';
import type { DeviceRecord } from '#/homes';

type Devices = readonly DeviceRecord[];

const ofTypes =
  (types: readonly DeviceType[]) =>
  (devices: Devices = []) =>
    devices.filter(({ modelId }) => types.some((type) => type === deviceCatalog[modelId]?.type));

const getMotionDevices = ofTypes(motionTypes);
const getDoorAndWindowSensors = ofTypes(windowTypes);

/** The devices that a rule of this type can watch. */
export const getDevicesByRuleType = (type: AubrelRuleType, devices: Devices = []) =>
  type === AubrelRuleType.Temperature
    ? devices.filter(({ features }) => features?.temperature)
    : [...getMotionDevices(devices), ...getDoorAndWindowSensors(devices)];

/** The floors, with only the rooms that a room-occupancy rule can watch. */
export function getWatchableFloors(floors: readonly Floor[] = [], devices?: Devices) {
  const roomIds = getDevicesByRuleType(AubrelRuleType.RoomOccupancy, devices).map(({ locationId }) => locationId);
  return floors
    .map((floor) => ({ ...floor, children: floor.children?.filter(({ id }) => roomIds.includes(id)) ?? [] }))
    .filter(({ children }) => children.length > 0);
}

/**
 * A room-occupancy rule stores no room: it watches that of its first inside device that still exists. Undefined if that
 * device stands in no room.
 */
export function getWatchedRoomId(
  insideDevices: readonly string[] = [],
  devices: Devices = [],
  floors: readonly Floor[] = [],
) {
  const device = insideDevices.map((id) => devices.find((other) => other.id === id)).find(Boolean);
  return floors.flatMap(({ children = [] }) => children).find(({ id }) => id === device?.locationId)?.id;
}
