// The owner's saved dashboard for "Villa": everyday tiles first, then one page per kind of device.
import { canJoinGroup, isLock } from './devices';
import type { Device, Home } from './state';

/** The numbers under which the backend stores the kinds of widget. */
const kind = {
  device: 0,
  alarm: 1,
  cameras: 4,
  scene: 6,
  group: 7,
  output: 8,
  gateway: 9,
  accessManagement: 11,
  heating: 14,
  careMovement: 15,
  careTemperature: 16,
  care: 17,
};
/**
 * These ids rely on the numbering by `install`. They are put on the first page without a check
 * that the devices exist.
 */
const favourites = ['villa-danalock-1', 'villa-smartplug-1', 'villa-bulb-1', 'villa-humidity-1'];

const entries = (type: number, ...ids: string[]) => ids.map((id) => ({ id, type }));
/**
 * Covers everything that can join a group, plus other types recognised by part of their name;
 * `han` only counts at the end.
 */
const isPowered = (device: Device) => canJoinGroup(device) || /dovral|thermostat|heater|cord|han$/.test(device.type);

export function villaLayout({ devices, scenes, groups, rules, aubrelRules }: Home) {
  // Leaves the favourites out of the later pages, so that no device gets two tiles.
  const others = Object.values(devices).filter(({ id }) => !favourites.includes(id));
  // An IO module yields one tile per output instead of one for the device:
  // `output1-villa-iomodule-1` and `output2-villa-iomodule-1`.
  const devicesWhere = (test: (device: Device) => boolean) =>
    others
      .filter(test)
      .flatMap(({ id, type }) =>
        type === 'iomodule' ? entries(kind.output, `output1-${id}`, `output2-${id}`) : entries(kind.device, id),
      );
  const opensDoor = (device: Device) => isLock(device) || device.type === 'iomodule';
  // The position in this array is the page number, from 0 to 4. The three device pages split the
  // other devices by `isPowered` and `opensDoor`, and no lock or IO module type matches
  // `isPowered`, so each device lands on one page.
  const pages = [
    [
      ...entries(kind.alarm, 'alarm'),
      ...entries(kind.gateway, 'GATEWAY'),
      ...entries(kind.device, ...favourites),
      ...entries(kind.scene, ...Object.keys(scenes)),
    ],
    [
      ...entries(kind.group, ...Object.keys(groups)),
      ...entries(kind.heating, ...Object.keys(rules).filter((id) => rules[id]?.ruleType === 'TEMPERATURE')),
      ...devicesWhere(isPowered),
    ],
    devicesWhere((device) => !isPowered(device) && !opensDoor(device)),
    devicesWhere(opensDoor),
    [
      ...entries(kind.care, 'aubrel'),
      ...Object.entries(aubrelRules).flatMap(([id, { type }]) =>
        entries(type === 'TEMPERATURE' ? kind.careTemperature : kind.careMovement, id),
      ),
      ...entries(kind.accessManagement, 'AMS_SERVICE_WIDGET_ID'),
      ...entries(kind.cameras, 'ezviz-service'),
    ],
  ];
  // Flattens the pages into one list in display order. An empty page adds no tiles, but the pages
  // after it keep their numbers.
  return pages.flatMap((widgets, page) => widgets.map((widget) => ({ ...widget, page, visible: true })));
}
