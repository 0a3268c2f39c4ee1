import { deviceCatalog } from '#/Devices/catalog';
import type { DeviceRecord, HomeRecord } from '#/homes/records';

const compare = (a: string, b: string) => Number(a > b) - Number(a < b);

/**
 * The ids of the sensors that a profile can include, by room. Sorted by the stored names' character codes, so floor
 * "10" precedes "2". `unassigned` names the section of the sensors without a room.
 */
export function sensorSections(
  home: Pick<HomeRecord, 'devices' | 'location'> | undefined,
  unassigned: { floorName: string; roomName: string },
) {
  if (!home?.location?.children) return [];
  const sensors = home.devices.filter(({ modelId }) => deviceCatalog[modelId]?.isConfigurableForAlarmMode);
  const idsOf = (test: (device: DeviceRecord) => boolean) => sensors.filter(test).map(({ id }) => id);
  const rooms = home.location.children.flatMap((floor) =>
    (floor.children ?? []).map((room) => ({
      key: room.id,
      floorName: floor.name,
      roomName: room.name,
      data: idsOf(({ locationId }) => locationId === room.id),
    })),
  );
  const roomless = idsOf(({ locationId, rootLocationId }) => locationId === rootLocationId);
  return [...rooms, { key: 'unassigned', ...unassigned, data: roomless }]
    .filter(({ data }) => data.length > 0)
    .sort((a, b) => compare(a.floorName, b.floorName) || compare(a.roomName, b.roomName));
}
