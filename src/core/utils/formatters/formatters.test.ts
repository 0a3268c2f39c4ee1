/*
 * Tests the plain formatters with real English texts, from dates and places to device names and
 * validation messages. Most cases sit on a boundary, such as midnight, the floor 0 or the limit of
 * a signal strength. The texts are loaded once for the whole file, so a test that switches the
 * language has to switch it back, while faked clocks and spies are undone after each test.
 */
import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { EditionConfig } from '#/core/config';
import { dayjs, initializeI18n, switchLanguage } from '#/core/i18n';
import { provideModelNames } from '../modelNames';
import { formatDate, formatDateRelative, getTimezoneFormattedValue } from './dates';
import { getDeviceNameById, getDeviceNetworkStrength } from './devices';
import { getValidationMessage, messageWith } from './messages';
import { formatFloorName, formatSectionTitle, getDeviceLocation, getGroupedDevices } from './places';

beforeAll(initializeI18n);
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// The wording depends on calendar days, not on elapsed hours: at 08:00 the first minute of the
// 25th is 32 hours ago and still yesterday. Tomorrow has no word of its own and gets the date.
test.each([
  ['2026-12-26T23:59', 'Today at 23:59'],
  ['2026-12-25T00:00', 'Yesterday at 00:00'],
  ['2026-12-24T23:59', '24/12/2026 23:59'],
  ['2026-12-27T00:00', '27/12/2026 00:00'],
  [undefined, ''],
  ['soon', ''],
])('on 26 December, %s reads "%s"', (date, text) => {
  vi.useFakeTimers({ now: new Date('2026-12-26T08:00') });
  expect(formatDateRelative(date)).toBe(text);
});

test('a date is formatted in the current language, even if created earlier', async () => {
  const date = dayjs('2026-05-17');
  await switchLanguage('nb');
  const norwegian = formatDate(date, 'D. MMMM');
  // Later tests expect English, so this switch back is needed beyond the assertion below.
  await switchLanguage('en');
  expect([norwegian, formatDate(date, 'D MMMM')]).toEqual(['17. mai', '17 May']);
});

// `getTimezoneOffset` counts minutes behind UTC, so its sign is the reverse of the one shown: -330
// becomes 5 hours and 30 minutes ahead, "+05:30".
test.each([
  [-330, '+05:30'],
  [180, '-03:00'],
  [0, '-00:00'],
])('%i minutes behind UTC', (behind, text) => {
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(behind);
  // The backslash escapes the sign, since a bare "+" is a quantifier. The zone's name depends on
  // the machine, so only its shape is matched.
  expect(getTimezoneFormattedValue()).toMatch(new RegExp(`^\\${text} \\(\\w+.*\\)$`));
});

// The text "0" is a level, but the number 0 is falsy and reads as no floor. This is why
// `formatSectionTitle` converts the floor to a string first.
test.each([
  ['0', 'Floor level 0'],
  [2, 'Floor level 2'],
  [0, 'No floor'],
  ['', 'No floor'],
  [undefined, 'No floor'],
  ['Loft', 'Loft'],
])('floor %j', (floor, text) => {
  expect(formatFloorName(floor)).toBe(text);
});

describe('places', () => {
  const room = (id: string, name = id) => ({ id, name });
  // The floors are deliberately out of order, "f3" has no list of rooms, and "empty" never
  // receives a device and so must not produce a group.
  const tree = {
    children: [
      { id: 'loft', name: 'Loft', children: [room('studio')] },
      { id: 'f0', name: '0', children: [room('hall'), room('kitchen', '[default]kitchen')] },
      { id: 'f10', name: '10', children: [room('terrace')] },
      { id: 'f2', name: '2', children: [room('office'), room('bath'), room('empty')] },
      { id: 'f3', name: '3' },
    ],
  };
  const device = (locationId: string) => ({ locationId, rootLocationId: 'root' });

  // A location may be a room, a floor or the home itself. The last two columns are the stored
  // names, with an empty string where the translated form says "No floor" or "No room".
  test.each([
    ['kitchen', 'Floor level 0', 'Kitchen', '0', '[default]kitchen'],
    ['f2', 'Floor level 2', 'No room', '2', ''],
    ['root', 'No floor', 'No room', '', ''],
  ])('of a device in "%s"', (id, floorName, roomName, storedFloor, storedRoom) => {
    expect(getDeviceLocation(tree, device(id))).toEqual({ floorName, roomName });
    expect(getDeviceLocation(tree, device(id), false)).toEqual({ floorName: storedFloor, roomName: storedRoom });
  });

  // Nine devices make seven groups: two share the office, and the one placed directly on "f3" is
  // in neither a room nor the root, so it joins no group.
  const devices = ['root', 'studio', 'office', 'terrace', 'hall', 'kitchen', 'bath', 'office', 'f3'].map(device);
  // Levels compare as numbers, so 10 follows 2. Only they change direction: named floors stay
  // after them and rooms stay ascending. Rooms sort by stored name, which puts "[default]kitchen"
  // before "hall" because "[" precedes lowercase letters.
  test.each([
    [
      false,
      [
        'Floor level 0 | Kitchen',
        'Floor level 0 | hall',
        'Floor level 2 | bath',
        'Floor level 2 | office',
        'Floor level 10 | terrace',
        'Loft | studio',
        'No floor | No room',
      ],
    ],
    [
      true,
      [
        'Floor level 10 | terrace',
        'Floor level 2 | bath',
        'Floor level 2 | office',
        'Floor level 0 | Kitchen',
        'Floor level 0 | hall',
        'Loft | studio',
        'No floor | No room',
      ],
    ],
  ])('groups, highest floor first: %s', (descending, titles) => {
    vi.spyOn(EditionConfig, 'sortDevicesDesc', 'get').mockReturnValue(descending);
    const groups = getGroupedDevices(devices, tree.children);
    expect(groups.map(formatSectionTitle)).toEqual(titles);
    expect(groups.find(({ roomId }) => roomId === 'office')?.devices).toHaveLength(2);
    expect(getGroupedDevices([device('hall')], tree.children)).toHaveLength(1);
  });
});

// The user's name needs both the `manualName` flag and a text, so "b" and "nameless" fall back to
// the model. A model without a name gives undefined, whereas an id that is not in the list gives
// "Unknown device".
test('names of devices: the one given by the user, else the model', () => {
  provideModelNames((modelId) => (modelId === 'known' ? 'devices.danalockV3.displayName' : undefined));
  const devices = [
    { id: 'a', name: 'Front door', manualName: true, modelId: 'known' },
    { id: 'b', name: 'x', manualName: false, modelId: 'known' },
    { id: 'c', name: 'x', modelId: 'foreign' },
    { id: 'nameless', manualName: true, modelId: 'known' },
  ];
  expect(['a', 'b', 'c', 'nameless', 'd'].map((id) => getDeviceNameById(id, devices))).toEqual([
    'Front door',
    'Danalock V3 BTZB',
    undefined,
    'Danalock V3 BTZB',
    'Unknown device',
  ]);
});

// The limits are exclusive: 90 is not yet "Excellent", and 15 is already "No signal".
test.each([
  [91, 'Excellent'],
  [90, 'Very good'],
  [16, 'Poor'],
  [15, 'No signal'],
  [undefined, 'Unknown'],
])('a link of %s', (strength, text) => {
  expect(getDeviceNetworkStrength(strength)).toBe(text);
});

test.each([
  ['validations.required', 'Required'],
  [messageWith('validations.exactly', { length: 4 }), 'Must be exactly 4 digits long'],
  [JSON.stringify({ key: 'validations.required' }), 'Required'],
  ['Already in words: 100%.', 'Already in words: 100%.'],
  ['{"key":7}', '{"key":7}'],
  ['', undefined],
])('message %s', (message, text) => {
  expect(getValidationMessage(message)).toBe(text);
});
