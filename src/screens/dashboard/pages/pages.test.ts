import { describe, expect, test, vi } from 'vitest';
import { formatMessage as t } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { DeviceModel } from '#/Devices/catalog';
import { WidgetType } from '#/homes/locations/widgets';
import type { Row } from './descriptors';
import { formatPages } from './formatPages';
import { buildKeychainPages, type KeychainPagesInput } from './keychainPages';
import { buildLocationPages, type LocationPagesInput } from './locationPages';

const { DEVICE, IO_MODULE, ALARM, SCENE, GROUP, TEMPERATURE_RULE, AUBREL_MOVEMENT, AMS_DEVICE } = WidgetType;
const entry = (id: string, type: number, page = 0, visible = true) => ({ id, type, page, visible });
const typeName = (type: number) => Object.entries(WidgetType).find(([, value]) => value === type)?.[0];
/** Per page, each widget's test id or else its type. */
const summary = (pages: Row[][]) =>
  pages.map((rows) => rows.flat().map(({ testID, type }) => testID ?? typeName(type)));
/** Where a press on each tile leads. */
function presses(build: () => Row[][]) {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  navigate.mockClear();
  for (const { onPress } of build().flat(2)) onPress?.();
  return navigate.mock.calls;
}

// s is small, L large, P a placeholder; a slash ends a row.
test.each([
  ['', '', 'P/'],
  ['s', 's/', 'sP/'],
  ['ss', 'ss//', 'ss/P/'],
  ['L', 'L//', 'L/P/'],
  ['sL', 's/L/', 'sP/L/'],
  ['Ls', 'L/s/', 'L/sP/'],
  ['LL', 'L/L//', 'L/L/P/'],
  ['sss', 'ss/s/', 'ss/sP/'],
  ['sLss', 's/L/ss//', 'sP/L/ss/P/'],
])('the page "%s" is laid out as "%s", with placeholders "%s"', (letters, ...expected) => {
  const page = [...letters].map((letter) => ({ type: DEVICE, large: letter === 'L', letter }));
  const rows = (placeholders: boolean) =>
    formatPages([page], placeholders)[0]
      .map((row) => `${row.map((slot) => ('letter' in slot ? slot.letter : 'P')).join('')}/`)
      .join('');
  expect([rows(false), rows(true)]).toEqual(expected);
});

describe("a home's pages", () => {
  const plug = { id: 'plug', modelId: DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO, locationId: 'kitchen' };
  const io = { id: 'io', modelId: DeviceModel.DIOZB110_IO_MODULE_DEVELCO, locationId: 'garage' };
  const unknown = { id: 'odd', modelId: 'no such model' };
  const home: LocationPagesInput = {
    devices: [plug, io, unknown],
    scenes: [{ id: 'night', groupId: 'lights', name: 'Night' }],
    groups: [{ id: 'lights', name: 'Lights' }],
    rules: [
      { id: 'warm', ruleType: 'TEMPERATURE', name: 'Warm', enabled: true },
      { id: 'timer', ruleType: 'DEVICE_ON_OFF', name: 'Timer', enabled: true },
    ],
    aubrelRules: [{ id: 'bath', type: 'ROOM_OCCUPANCY' }],
    userRoleAtLocation: 'OWNER',
  };
  const mixed = [entry('alarm', ALARM), entry('plug', DEVICE), entry('output2-io', IO_MODULE), entry('night', SCENE)];

  test.each<[string, LocationPagesInput, unknown]>([
    ['get an empty second page', { widgets: [entry('plug', DEVICE)] }, [['widgetDevice-plug'], []]],
    ['get none for a resident', { userRoleAtLocation: 'APARTMENT_RESIDENT' }, [[]]],
    ['keep a gap', { widgets: [entry('plug', DEVICE, 2)] }, [[], [], ['widgetDevice-plug']]],
    [
      'show an entry without a valid page on the first',
      { widgets: [entry('plug', DEVICE, -1), entry('night', SCENE, 1.5)] },
      [['widgetDevice-plug', 'widgetScene-night'], []],
    ],
    ['exist for a device that is gone', { widgets: [entry('gone', DEVICE, 2)] }, [[], [], []]],
    ['do not exist for a hidden entry', { widgets: [entry('plug', DEVICE, 3, false)] }, [[], []]],
    [
      'skip what cannot be shown',
      { widgets: [entry('odd', DEVICE), entry('io', IO_MODULE), entry('timer', TEMPERATURE_RULE), entry('x', GROUP)] },
      [[], []],
    ],
    [
      "lose only other rooms' devices when a room is chosen",
      { widgets: mixed, selectedLocationId: 'garage' },
      [['ALARM', 'widgetIoModule-io', 'widgetScene-night'], []],
    ],
    ['advise an owner without known devices', { devices: [unknown] }, [['SMART_ADVICE'], []]],
    ['inform a resident without devices', { devices: [], userRoleAtLocation: 'APARTMENT_OWNER' }, [['INFOBAR']]],
  ])('%s', (_, own, expected) => {
    expect(summary(buildLocationPages({ ...home, ...own }, t))).toEqual(expected);
  });

  test('have no alarm in an edition without one', () => {
    const widgets = [entry('alarm', ALARM, 2)];
    expect(summary(buildLocationPages({ ...home, widgets }, t, { alarmEnabled: false }))).toEqual([[], [], []]);
  });

  const care = ['AubrelRoomOccupancyEditRule', { ruleId: 'bath' }];
  test.each([
    ['OWNER', [['SmartPlug', { id: 'plug' }], ['IOModule', { id: 'io' }], care]],
    ['APARTMENT_RESIDENT', [care]],
  ] as const)('lead %s to the right screens', (userRoleAtLocation, expected) => {
    const widgets = [...mixed, entry('bath', AUBREL_MOVEMENT), entry('gone', AUBREL_MOVEMENT)];
    expect(presses(() => buildLocationPages({ ...home, widgets, userRoleAtLocation }, t))).toEqual(expected);
  });
});

describe("the keychain's pages", () => {
  const door = (id: string, modelId: string, userRole: 'OWNER' | 'APARTMENT_RESIDENT') => ({
    id,
    modelId,
    location: { id: 'unit', name: 'Unit', userRole },
  });
  const accessDevice = { externalDeviceId: 'lock', accessPointId: 'point' };
  const keychain: KeychainPagesInput = {
    privateDoors: [
      door('own', DeviceModel.DANALOCK, 'APARTMENT_RESIDENT'),
      door('io', DeviceModel.DIOZB110_IO_MODULE_DEVELCO, 'OWNER'),
      door('odd', 'no such model', 'OWNER'),
    ],
    commonDoors: [{ id: 'gate', name: 'Gate', address: {}, barrierType: 'GATE', accessDevice }],
    privateWidgets: [entry('own', DEVICE), entry('output1-io', IO_MODULE), entry('odd', DEVICE)],
    commonWidgets: [entry('gate', AMS_DEVICE), entry('gone', AMS_DEVICE)],
  };
  const [own, gate] = [['widgetDevice-own', 'widgetIoModule-io'], 'widgetCommonDoorDevice-lock'];

  test.each<[string, Partial<KeychainPagesInput>, unknown]>([
    ['have one separator between the two kinds', {}, [[...own, 'SEPARATOR', gate], []]],
    ['have none where they are apart', { commonWidgets: [entry('gate', AMS_DEVICE, 1)] }, [own, [gate]]],
    ['have one below hidden doors', { privateWidgets: [entry('own', DEVICE, 0, false)] }, [['SEPARATOR', gate], []]],
  ])('%s', (_, changes, expected) => {
    expect(summary(buildKeychainPages({ ...keychain, ...changes }, t))).toEqual(expected);
  });

  test("open a private door by the role at the door's own unit", () => {
    expect(presses(() => buildKeychainPages(keychain, t))).toEqual([
      ['IOModule', { id: 'io', dashboardType: 'keychain' }],
      ['AMSDevice', expect.objectContaining(accessDevice)],
    ]);
  });
});
