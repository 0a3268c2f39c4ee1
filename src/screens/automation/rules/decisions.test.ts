import { expect, test } from 'vitest';
import type { RootState } from '#/core/store/rootState';
import { DeviceModel } from '#/Devices/catalog';
import type { AutomationRule, DeviceRecord } from '#/homes/records';
import { selectDeviceSummaries, summarize } from '../shared/selectors';
import { rulesByDay } from './calendar';
import { preselectedId } from './form/preselection';
import { findWeekdayWithRule } from './readers';
import { adjustSaveEnergy } from './temperature/saveEnergy';
import { splitTemplates } from './templates';

const plug: DeviceRecord = {
  id: 'plug',
  modelId: DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO,
  features: { smartplug: { states: {} } },
};
const sensor = { id: 'sensor', modelId: 'other', isAlarmDevice: true, features: { temperature: { states: {} } } };
const lock = { id: 'lock', modelId: DeviceModel.ID_LOCK };

test.each([
  [[], true, '', 'alarmOn alarmOff devices doorLock temperature'],
  [[plug], true, 'devices', 'alarmOn alarmOff doorLock temperature'],
  [[sensor, lock], true, 'alarmOn alarmOff doorLock', 'devices temperature'],
  [[sensor, plug], false, 'devices temperature', 'doorLock'],
])('templates, case %#', (devices, alarmRulesEnabled, ...expected) => {
  const { available, other } = splitTemplates(devices.map(summarize), alarmRulesEnabled);
  expect([available, other].map((list) => list.map(({ label }) => label).join(' '))).toEqual(expected);
});

test('the calendar opens on the first day with a rule and sorts it by time', () => {
  const rule = (id: string, days?: number[], hour?: number, minutes = 0): AutomationRule => ({
    id,
    name: id,
    ruleType: '',
    enabled: true,
    rules: [{ conditions: days && [{ days }], triggers: hour === undefined ? [] : [{ hour, minutes }] }],
  });
  const rules = [
    rule('7:30', [6, 5], 7, 30),
    rule('7:05', [5], 7, 5),
    rule('0:45', [5], 0, 45),
    rule('Sunday', [6], 1),
    rule('no time', [5]),
    rule('no days'),
  ];
  const { timed, other } = rulesByDay(rules, findWeekdayWithRule(rules));
  expect([timed.map(({ rule }) => rule.id), other.map(({ id }) => id)]).toEqual([
    ['0:45', '7:05', '7:30'],
    ['no days'],
  ]);
});

test.each([
  // save-energy temperature, new set point, result in a new rule, result in an existing one
  [19, 5, 4, 4],
  [19, 19, 18, 19],
  [19, 30, 19, 19],
  [19, 0, 0, 0],
])('save-energy temperature %i at set point %i', (saveEnergy, setPoint, ...expected) => {
  expect([true, false].map((isNew) => adjustSaveEnergy(saveEnergy, setPoint, isNew))).toEqual(expected);
});

test('only a device with a row is preselected, in the order of the device list', () => {
  const [onFloor, first, second] = [{ id: 'on a floor' }, { id: 'first' }, { id: 'second' }];
  const rooms = [{ devices: [second] }, { devices: [first] }];
  expect(preselectedId([onFloor, first, second], rooms, 'first')).toBe('first');
  expect(preselectedId([onFloor, first, second], rooms, 'only')).toBe('');
  expect(preselectedId([onFloor, second], rooms, 'only')).toBe('second');
});

test('a new reading does not change the devices that forms select, but a new name does', () => {
  const select = (device: DeviceRecord) =>
    selectDeviceSummaries({
      homes: { selectedRootId: 'home', locations: { home: { devices: [device] } } },
    } as unknown as RootState);
  const before = select(plug);
  expect(select({ ...plug, features: { smartplug: { states: { onoff: { value: true } } } } })).toBe(before);
  expect(select({ ...plug, name: 'Kettle' })).not.toBe(before);
});
