import type { HomeResponse } from '#/core/api/records';
import { entriesOf, withoutNulls } from '#/core/utils/records';
import type {
  AubrelRule,
  AutomationRule,
  DeviceGroup,
  DeviceRecord,
  Features,
  GatewayResponse,
  LocationTree,
  Room,
} from './records';

// Fetched records as they are stored: null counts as absent, and the lists and maps that the app reads exist.

/** A device, gateway or group. Each feature has `states`. */
function normalizeFeatures<Owner extends { features?: Features }>(response: Owner): Owner {
  const { features, ...owner } = withoutNulls(response);
  if (!features) return owner as Owner;
  const complete = Object.entries(features).map(([name, feature]) => [
    name,
    { ...feature, states: feature.states ?? {} },
  ]);
  return { ...owner, features: Object.fromEntries(complete) } as Owner;
}
export const normalizeDevices = (devices?: DeviceRecord[]) => entriesOf(devices).map(normalizeFeatures);
export const normalizeGroup = (group: DeviceGroup): DeviceGroup => ({
  ...normalizeFeatures(group),
  devices: entriesOf(group.devices),
});

const places = <Place extends Room>(list?: Place[]) =>
  entriesOf(list).map((place) => ({ ...place, name: place.name ?? '' }));

/** A home with its floors and rooms. */
export function normalizeLocation<Location extends LocationTree>(response: Location): Location {
  const location = withoutNulls(response);
  const floors = places(location.children).map((floor) => ({ ...floor, children: places(floor.children) }));
  return { ...location, children: floors };
}

/** A rule's limits tell null from absent. */
export const normalizeAubrelRule = (rule: AubrelRule) => withoutNulls(rule, ['minTemperature', 'maxTemperature']);

/** Automation rules stay as they are, since they are sent back whole. */
export const normalizeHome = ({
  location,
  devices,
  gateway,
  rules,
  deviceGroups,
  aubrelRules,
  scenes,
  aubrelAlarms,
  ...home
}: HomeResponse) => ({
  ...withoutNulls(home),
  location: normalizeLocation(location),
  devices: normalizeDevices(devices),
  gateway: gateway && normalizeFeatures<GatewayResponse>(gateway),
  rules: entriesOf<AutomationRule>(rules),
  deviceGroups: entriesOf(deviceGroups).map(normalizeGroup),
  scenes: withoutNulls(entriesOf(scenes)),
  aubrelRules: entriesOf(aubrelRules).map(normalizeAubrelRule),
  aubrelAlarms: withoutNulls(entriesOf(aubrelAlarms)),
});
