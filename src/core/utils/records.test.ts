import { expect, test } from 'vitest';
import { decamelize, decamelizeObjectKeys, parseBoolean, parseNumber } from './conversions';
import { getLike, mergeUniqBy, withoutNulls } from './records';

const home = {
  rootLocations: [{ locationId: 'a', name: 'Villa' }],
  floors: [
    { name: '1', rooms: [{ id: 'x', name: 'Kitchen' }] },
    { name: '2', rooms: [{ id: 'x', name: 'Bath' }] },
  ],
  byId: { one: { type: 'lock', open: false }, two: { type: 'plug', open: null } },
  count: [{ size: 1 }],
};
test.each([
  [['rootLocations', 'locationId=a', 'name'], 'Villa'],
  [['rootLocations', 'locationId=b', 'name'], 'none'],
  [['rootLocations', 'locationId=', 'name'], 'none'],
  // The second step looks inside what the first has found.
  [['floors', 'name=2', 'rooms', 'id=x', 'name'], 'Bath'],
  [['floors', 'name=2', 'rooms', 'id=y'], 'none'],
  [['byId', 'type=lock', 'open'], false],
  [['floors', 0, 'name'], '1'],
  // A number does not match a string.
  [['count', 'size=1'], 'none'],
  [['constructor'], 'none'],
  ['missing', 'none'],
])('the value at %j', (path, value) => {
  expect(getLike<unknown>(home, path, 'none')).toBe(value);
});

test('null fields and entries are dropped, except those that are kept', () => {
  const rule = { name: null, limits: [null, { min: null, max: 0 }], on: false };
  expect(withoutNulls(rule)).toEqual({ limits: [{ max: 0 }], on: false });
  expect(withoutNulls(rule, ['min'])).toEqual({ limits: [{ min: null, max: 0 }], on: false });
});

test('records with the same id are merged, and the first one wins', () => {
  const list: { id: number; page: number; visible?: boolean }[] = [
    { id: 1, page: 0 },
    { id: 2, page: 1 },
    { id: 1, page: 2, visible: true },
  ];
  expect(mergeUniqBy(list, 'id')).toEqual([
    { id: 1, page: 0, visible: true },
    { id: 2, page: 1 },
  ]);
});

test.each([
  ['deviceId', 'Device ID'],
  ['zone2Name', 'Zone 2 name'],
  ['userID', 'User i d'],
  ['zone12', 'Zone 1 2'],
])('"%s" reads "%s"', (key, text) => {
  expect(decamelize(key)).toBe(text);
});

test('keys become readable at every depth', () => {
  const entry = { eventTime: 5, zones: [{ zoneId: null }], gone: undefined };
  expect(decamelizeObjectKeys(entry)).toEqual({ 'Event time': 5, Zones: { 0: { 'Zone ID': null } }, Gone: undefined });
});

test('fields of a push message', () => {
  expect(['TRUE', 'yes', '', undefined, null].map(parseBoolean)).toEqual([true, false, false, undefined, undefined]);
  expect(['12.5', '', 'soon', undefined].map(parseNumber)).toEqual([12.5, 0, Number.NaN, undefined]);
});
