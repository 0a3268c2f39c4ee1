import { afterEach, expect, test } from 'vitest';
import { EditionConfig } from '#/core/config';
import { DeviceModel } from '#/Devices/catalog';
import { homeRecord } from '#/testing/homes';
import type { LoadedHome } from './loadedHome';
import { defaultWidgets, initializeWidgets } from './widgets';

const usual = { ...EditionConfig };
afterEach(() => void Object.assign(EditionConfig, usual));

const { devices, automation, ...record } = homeRecord('home');
const enabled = { status: 'ENABLED' } as const;
const home: LoadedHome = {
  ...record,
  requestTime: '',
  alarm: undefined,
  devices: [
    { id: 'plug', modelId: DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_FRIENT },
    { id: 'io', modelId: DeviceModel.IOMZB110_IO_MODULE_FRIENT },
    { id: 'odd', modelId: 'not in the catalog' },
  ],
  rules: ['TEMPERATURE', 'ALARM'].map((ruleType) => ({ id: ruleType, ruleType, name: '', enabled: true })),
  deviceGroups: [{ id: 'group', name: '', devices: [] }],
  scenes: [{ id: 'scene', groupId: 'group', name: '', pending: false }],
  aubrelRules: [{ id: 'care', type: 'TEMPERATURE', name: 'Cold', enabled: true, active: true }],
  services: [
    { name: 'AUBREL', ...enabled },
    { name: 'CAMERA_EZVIZ', ...enabled },
    { name: 'AMS_SERVICE', status: 'ORDERED' },
  ],
};
const own = ['plug', 'output1-io', 'output2-io'];

test.each<{ who: string; fields?: Partial<LoadedHome>; edition?: object; selected?: false; shown: string[] }>([
  {
    who: 'an owner',
    shown: ['alarm', 'GATEWAY', 'aubrel', 'care', ...own, 'TEMPERATURE', 'group', 'scene', 'ezviz-service'],
  },
  {
    who: 'a user of an edition without alarm, with care and cameras only ordered',
    fields: { userRoleAtLocation: 'USER', services: home.services.map((one) => ({ ...one, status: 'ORDERED' })) },
    edition: { alarmEnabled: false },
    shown: ['GATEWAY', ...own, 'TEMPERATURE', 'group', 'scene'],
  },
  {
    who: 'the owner of a building with doors to bind',
    fields: { hasAmsAvailableDevices: true, location: { ...home.location, locationType: 'APARTMENT_BUILDING' } },
    edition: { amsServiceEnabled: true, ezvizEnabled: false },
    shown: [
      ...['alarm', 'GATEWAY', 'aubrel', 'care', ...own],
      ...['TEMPERATURE', 'group', 'scene', 'AMS_SERVICE_WIDGET_ID'],
    ],
  },
  {
    who: "an apartment's owner",
    fields: { userRoleAtLocation: 'APARTMENT_OWNER', services: [] },
    shown: ['plug', 'output1-io'],
  },
  {
    who: "an apartment's owner in the keychain",
    fields: { userRoleAtLocation: 'APARTMENT_OWNER', services: [] },
    edition: { keychainFeatureEnabled: true },
    selected: false,
    shown: own,
  },
])('the first dashboard of $who', ({ fields, edition, selected = true, shown }) => {
  Object.assign(EditionConfig, edition);
  expect(defaultWidgets({ ...home, ...fields }, selected).map(({ id }) => id)).toEqual(shown);
});

test('a saved layout keeps its order, drops obsolete widgets and appends new ones', () => {
  const widget = (id: string, page = 0, visible = true) => ({ id, type: 0, page, visible });
  const defaults = [widget('a'), widget('b'), widget('c')];
  const { type, ...untyped } = widget('b', 1);
  const saved = [widget('gone'), untyped as (typeof defaults)[number], widget('a', 0, false)];
  expect(initializeWidgets(defaults, saved)).toEqual([widget('b', 1), widget('a', 0, false), widget('c')]);
  expect(initializeWidgets(defaults, [])).toEqual(defaults);
  expect(initializeWidgets(defaults, [{ ...widget('b', 1), type: 5 }])[0]).toEqual(widget('b', 1));
});
