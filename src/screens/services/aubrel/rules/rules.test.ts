import { expect, test } from 'vitest';
import type { DeviceRecord } from '#/homes';
import { getWatchedRoomId } from './sensors';
import { formatLimits, getInitialValues, pickLimit, toTemperatures } from './temperature/limits';

test.each([
  ['lower', 59, [59, 60]],
  ['lower', 1, [1, 2]],
  ['lower', -3, [-3, 1]],
  ['upper', -49, [-50, -49]],
  ['upper', 0, [-1, 0]],
  ['upper', 20, [0, 20]],
] as const)('picking the %s limit %i of a new rule gives %j', (side, degrees, expected) => {
  const { lowerLimitValue, upperLimitValue } = pickLimit(getInitialValues(), side, degrees);
  expect([lowerLimitValue, upperLimitValue]).toEqual(expected);
});

test.each([
  [0, null, [0, 1], '↓0  ℃'],
  [null, 0, [-1, 0], ' ↑0 ℃'],
  [-10, 25, [-10, 25], '↓-10 ↑25 ℃'],
  [null, null, [0, 1], '  ℃'],
])('limits %s and %s open as %j, and are saved unchanged', (minTemperature, maxTemperature, pickers, line) => {
  const limits = { minTemperature, maxTemperature };
  const values = getInitialValues(limits);
  expect([values.lowerLimitValue, values.upperLimitValue]).toEqual(pickers);
  expect(toTemperatures(values, null)).toEqual(limits);
  expect(formatLimits(limits)).toBe(line);
});

const devices = Object.entries({ a: 'hall', b: 'bath', roomless: 'home', corridor: 'ground' }).map(
  ([id, locationId]) => ({ id, locationId, rootLocationId: 'home' }) as DeviceRecord,
);
const floors = [{ id: 'ground', name: '0', children: ['hall', 'bath'].map((id) => ({ id, name: id })) }];
test.each([
  [['b', 'a'], 'bath'],
  [['gone', 'a'], 'hall'],
  [['gone'], undefined],
  [['roomless'], undefined],
  [['corridor', 'a'], undefined],
])('inside devices %j watch the room %s', (inside, roomId) => {
  expect(getWatchedRoomId(inside, devices, floors)).toBe(roomId);
});
