import { EditionConfig } from '#/core/config';
import { formatMessage, type TextKey, type Translate } from '#/core/i18n';

type Named = { id: string; name: string };
export type Floor = Named & { children?: readonly Named[] };
export type Tree = { children?: readonly Floor[] };
type Placed = { locationId?: string | null; rootLocationId?: string | null };

export type DeviceGroup<Device> = {
  /** A number if the floor's name is numeric. */
  floorName: number | string;
  /** As stored; `formatRoomName` makes it readable. */
  roomName: string;
  roomId: string | undefined;
  devices: Device[];
};
type SortKey = 'floorName' | 'roomName';

const floorNumber = (name: string) => (name.trim() === '' || Number.isNaN(Number(name)) ? name : Number(name));

/** Numbers sort before names in both directions. */
function compare(a: number | string, b: number | string, descending: boolean) {
  if (typeof a !== typeof b) return typeof a === 'number' ? -1 : 1;
  if (a === b) return 0;
  return a < b === descending ? 1 : -1;
}

/** Orders floors by name: levels by their number, then the floors with a name of their own. */
export const compareFloors = (a: string, b: string, descending: boolean) =>
  compare(floorNumber(a), floorNumber(b), descending);

/** Removes what a filled address template has around missing parts: "  , 0150 Oslo, " becomes "0150 Oslo". */
export const tidyAddress = (text: string) =>
  text
    .split('\n')
    .map((line) =>
      line
        .split(', ')
        .map((part) => part.trim())
        .filter(Boolean)
        .join(', '),
    )
    .filter(Boolean)
    .join('\n');

export function placeFormats(t: Translate) {
  const noFloor = () => t('screens.dashboard.widgets.shared.noFloor');
  const noRoom = () => t('screens.dashboard.widgets.shared.noRoom');
  const level = (name: string | number) => t('floorLevelNumber', { floorNumber: name });

  /** "Floor level 2"; a floor with a name of its own keeps it. */
  function formatFloorName(floor?: string | number | null) {
    if (!floor) return noFloor();
    return Number.isNaN(Number(floor)) ? String(floor) : level(floor);
  }

  /** Built-in rooms are stored as "[default]kitchen" and shown in the user's language. */
  function formatRoomName(name?: string | null) {
    if (!name) return noRoom();
    return name.startsWith('[default]') ? t(`rooms.${name.slice('[default]'.length)}` as TextKey) : name;
  }

  /** A device's floor and room names, translated or as stored. */
  function getDeviceLocation(tree?: Tree | null, device?: Placed | null, translated = true) {
    const id = device?.locationId;
    let floor: Floor | undefined;
    let room: Named | undefined;
    for (const candidate of (id && tree?.children) || []) {
      room = candidate.id === id ? undefined : candidate.children?.find((room) => room.id === id);
      if (!room && candidate.id !== id) continue;
      floor = candidate;
      break;
    }
    return translated
      ? { floorName: floor?.name ? level(floor.name) : noFloor(), roomName: formatRoomName(room?.name) }
      : { floorName: floor?.name ?? '', roomName: room?.name ?? '' };
  }

  /** "Kitchen/Floor level 1", for the id of a room, a floor or the home. */
  function getDeviceLocationString(tree?: Tree | null, locationId?: string) {
    if (!tree || !locationId) return undefined;
    const { roomName, floorName } = getDeviceLocation(tree, { locationId });
    return `${roomName}/${floorName}`;
  }

  /** Groups devices by room, floor by floor. Devices without a room come last. */
  function getGroupedDevices<Device extends Placed>(
    devices?: readonly Device[] | null,
    floors?: readonly Floor[] | null,
    [first, second]: readonly [SortKey, SortKey?] = ['floorName', 'roomName'],
  ): DeviceGroup<Device>[] {
    if (!devices || !floors) return [];
    const groups = floors.flatMap((floor) =>
      (floor.children ?? []).flatMap(({ id, name }) => {
        const here = devices.filter((device) => device.locationId === id);
        return here.length ? [{ floorName: floorNumber(floor.name), roomName: name, roomId: id, devices: here }] : [];
      }),
    );
    groups.sort(
      (a, b) =>
        compare(a[first], b[first], EditionConfig.sortDevicesDesc) ||
        (second ? compare(a[second], b[second], false) : 0),
    );
    const roomless = devices.filter((device) => device.locationId && device.locationId === device.rootLocationId);
    return roomless.length
      ? [...groups, { floorName: noFloor(), roomName: noRoom(), roomId: undefined, devices: roomless }]
      : groups;
  }

  /** The title of such a group: "Floor level 2 | Kitchen". */
  const formatSectionTitle = ({ floorName, roomName }: Pick<DeviceGroup<unknown>, 'floorName' | 'roomName'>) =>
    // Pass a string: the number 0 would read as "no floor".
    `${formatFloorName(String(floorName))} | ${formatRoomName(roomName)}`;

  return {
    formatFloorName,
    formatRoomName,
    getDeviceLocation,
    getDeviceLocationString,
    getGroupedDevices,
    formatSectionTitle,
  };
}

/** For sagas and helpers; components use `useFormats`. */
export const { formatFloorName, formatRoomName, getDeviceLocation, getGroupedDevices, formatSectionTitle } =
  placeFormats(formatMessage);
