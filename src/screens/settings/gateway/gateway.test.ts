import { expect, test } from 'vitest';
import type { GatewayEventLogEntry } from '#/core/api/requests';
import type { Translate } from '#/core/i18n';
import { sortNetworks, wifiSignalIcon } from './networks';
import { eventLogRows } from './timelines';
import { toYaml } from './yaml';

test.each([
  [-69, '4'],
  [-70, '3'],
  [-100, '2'],
  [-109, '1'],
  [-110, 'off-outline'],
  [null, 'off-outline'],
])('a signal of %s dBm shows level %s', (strength, level) => {
  expect(wifiSignalIcon(strength)).toBe(`wifi-strength-${level}`);
});

test('the configured network comes first, then the strongest; ties keep their order', () => {
  const networks = Object.entries({ b: -70, a: -70, own: -90, near: -40 }).map(([ssid, signalStrength]) => ({
    ssid,
    signalStrength,
  }));
  expect(sortNetworks(networks, 'own').map(({ ssid }) => ssid)).toEqual(['own', 'near', 'b', 'a']);
});

test.each([
  [{ a: 'text', b: 1, c: null, d: [], e: '007', f: 'x: y' }, 'a: text\nb: 1\nc: null\nd: []\ne: "007"\nf: "x: y"'],
  [{ zone: { ids: [1, { a: true, b: 2 }] } }, 'zone:\n  ids:\n    - 1\n    - a: true\n      b: 2'],
])('toYaml(%j)', (value, yaml) => {
  expect(toYaml(value)).toBe(yaml);
});

test('the event log is newest first, names unknown types as they are, and has errors only while unread', () => {
  const error = { code: 2702 };
  const entries = [
    { id: 'old', eventtime: '2024-01-01T12:00:00+02:00', status: 'read', type: 'armedaway', error },
    { id: 'new', eventtime: '2024-01-01T11:00:00Z', status: 'unread', type: 'meteor', error, deviceId: 'x' },
  ] as GatewayEventLogEntry[];
  const lastSegment: Translate = (key) => key.split('.').at(-1)!;
  expect(eventLogRows(entries, lastSegment)).toMatchObject([
    { message: 'unread - meteor', error: expect.any(String), details: 'ID: new\nDevice ID: x' },
    { message: 'read - armedAway', error: undefined },
  ]);
});
