import type { Translate } from '#/core/i18n';
import type { RootState } from '#/core/store/rootState';
import { type Floor, placeFormats } from '#/core/utils/formatters/places';
import { selectHome } from '#/homes/selectors';
import { deviceCatalog } from '../catalog';

export type Placement = { id: string; modelId: string; locationId?: string };
export type Entry =
  | { key: string; kind: 'pendingTitle' | 'overview' | 'empty' }
  | { key: string; kind: 'room'; title: string }
  | { key: string; kind: 'device'; isLast: boolean };

/** What the list's order depends on. A device's readings are left out, so they never re-render the list. */
export function selectPlacements(root: RootState): Placement[] {
  const { selectedLocationId } = root.homes;
  return (selectHome(root)?.devices ?? [])
    .filter(({ locationId }) => !selectedLocationId || locationId === selectedLocationId)
    .map(({ id, modelId, locationId }) => ({ id, modelId, locationId }));
}

const deviceEntries = (devices: readonly Placement[]): Entry[] =>
  devices.map(({ id }, index) => ({ key: id, kind: 'device', isLast: index === devices.length - 1 }));

/** The list from top to bottom. Every device is in it, whatever its location. */
export function listEntries(t: Translate, devices: readonly Placement[], floors: readonly Floor[] = []): Entry[] {
  const { getGroupedDevices, formatSectionTitle } = placeFormats(t);
  // A floor also counts as a nameless room of its own, and any unknown location as the home itself.
  const rooms = floors.map((floor) => ({
    ...floor,
    children: [{ id: floor.id, name: '' }, ...(floor.children ?? [])],
  }));
  const places = new Set(rooms.flatMap(({ children }) => children.map(({ id }) => id)));
  const rootLocationId = 'home';
  const pending = devices.filter(({ modelId }) => !deviceCatalog[modelId]);
  const known = devices
    .filter(({ modelId }) => deviceCatalog[modelId])
    .map((device) =>
      places.has(device.locationId ?? '') ? device : { ...device, locationId: rootLocationId, rootLocationId },
    );

  const entries: Entry[] = [];
  if (pending.length > 0) entries.push({ key: 'pendingTitle', kind: 'pendingTitle' }, ...deviceEntries(pending));
  entries.push({ key: 'overview', kind: 'overview' });
  if (devices.length === 0) entries.push({ key: 'empty', kind: 'empty' });
  for (const group of getGroupedDevices(known, rooms)) {
    entries.push({ key: `room ${group.roomId}`, kind: 'room', title: formatSectionTitle(group) });
    entries.push(...deviceEntries(group.devices));
  }
  return entries;
}

const signalIcons = [
  [90, 'gsm-signal-5'],
  [75, 'gsm-signal-4'],
  [50, 'gsm-signal-3'],
  [15, 'gsm-signal-2'],
] as const;

export function getNetworkStrengthIcon(strength: unknown) {
  if (typeof strength !== 'number' || !strength) return undefined;
  return signalIcons.find(([limit]) => strength > limit)?.[1] ?? 'gsm-signal-1';
}
