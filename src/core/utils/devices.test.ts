import { expect, test } from 'vitest';
import { ArcMembershipStatus, ArcStatus, UserLocationRole } from '#/core/enums';
import { checkAdminPermissions } from '#/homes/permissions';
import { validateArcActive } from '#/homes/readiness';
import { provideStore, type RootState } from '../store/rootState';
import { getBatteryLevelIconName, getBatteryState, getDeviceModelById, getFeatures, getVocState } from './devices';

test('feature values come in the order asked for, and nothing where a path leads nowhere', () => {
  const features = { battery: { states: { low: { value: false } } } };
  const paths = ['siren.states.on.value', 'battery.states.low.value'];
  expect([getFeatures({ features }, paths), getFeatures(undefined, paths)]).toEqual([
    [undefined, false],
    [undefined, undefined],
  ]);
});

test.each([
  [true, true, 'defect'],
  [true, false, 'low'],
  [false, undefined, 'ok'],
  [undefined, undefined, 'unknown'],
])('battery low: %s, defect: %s', (low, defect, state) => {
  expect(getBatteryState(low, defect)).toBe(state);
});

test.each([
  [-5, 'battery-10'],
  [0, 'battery-10'],
  [1, 'battery-10'],
  [41, 'battery-50'],
  [50, 'battery-50'],
  [90, 'battery-90'],
  [91, 'battery'],
  [120, 'battery'],
  [Number.NaN, 'battery-unknown'],
])('a charge of %s %%', (charge, icon) => {
  expect(getBatteryLevelIconName(charge)).toBe(icon);
});

test.each([
  [2200, 'UNHEALTHY'],
  [660, 'POOR'],
  [220, 'MODERATE'],
  [65, 'GOOD'],
  [64.9, 'EXCELLENT'],
  [0, 'EXCELLENT'],
  [-1, 'UNKNOWN'],
  ['900', 'UNKNOWN'],
])('air quality of %s', (reading, level) => {
  expect(getVocState(reading)).toBe(level);
});

const state = (homes: object, doors: { id: string; modelId: string }[] = []) =>
  ({ homes: { locations: {}, ...homes }, keychain: { devices: { privateDoors: doors } } }) as unknown as RootState;
const given = (state: RootState) => provideStore({ getState: () => state });

test("administrator's rights follow the role that is given, else the user's own at the selected home", () => {
  const { Owner, User, Technician, SuperUser } = UserLocationRole;
  given(state({ selectedRootId: 'a', locations: { a: { userRoleAtLocation: Owner } } }));
  expect([undefined, User, Technician, SuperUser].map(checkAdminPermissions)).toEqual([true, false, true, false]);
  given(state({ selectedRootId: null }));
  expect(checkAdminPermissions()).toBe(false);
});

test("a device is looked for in the selected home; the keychain's doors count only without one", () => {
  const home = { devices: [{ id: 'plug', modelId: 'P' }] };
  const doors = [{ id: 'door', modelId: 'D' }];
  const found = (root: RootState) => ['plug', 'door'].map((id) => getDeviceModelById(root, id));
  expect(found(state({ selectedRootId: 'a', locations: { a: home } }, doors))).toEqual(['P', undefined]);
  expect(found(state({ selectedRootId: null, locations: { a: home } }, doors))).toEqual([undefined, 'D']);
  expect(found(state({ selectedRootId: 'not loaded' }, doors))).toEqual([undefined, undefined]);
});

test.each([
  ['no homes', [], {}, false],
  ['centre is optional', [{}], { arcServiceStatus: ArcStatus.Optional }, true],
  ['no membership', [{}], { arcServiceStatus: ArcStatus.Enabled, arcStatusRead: true }, false],
  [
    'membership in force',
    [{}],
    { arcServiceStatus: ArcStatus.Enabled, arcStatusRead: true, arcMembershipStatus: ArcMembershipStatus.ACTIVE },
    true,
  ],
])('alarm receiving centre: %s', (_, rootLocations, home, active) => {
  expect(validateArcActive(state({ rootLocations, selectedRootId: 'a', locations: { a: home } }))).toBe(active);
});
