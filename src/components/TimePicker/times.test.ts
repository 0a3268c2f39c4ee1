import { expect, test } from 'vitest';
import { LAST_TIME, minutesOf, wheelsFor, within } from './times';

const ends = (numbers: number[]) => [numbers[0], numbers.at(-1)];

test.each([
  ['any time', minutesOf(14, 30), 0, LAST_TIME, [0, 23], [0, 59]],
  ['within the bounds', minutesOf(2, 0), 10, 255, [0, 4], [0, 59]],
  ['at the lowest hour', minutesOf(0, 30), 10, 255, [0, 4], [10, 59]],
  ['at the highest hour', minutesOf(4, 0), 10, 255, [0, 4], [0, 15]],
  ['all in one hour', 20, 10, 45, [0, 0], [10, 45]],
])('the wheels offer %s', (_, time, min, max, hours, minutes) => {
  const offered = wheelsFor(time, min, max);
  expect([ends(offered.hours), ends(offered.minutes)]).toEqual([hours, minutes]);
});

test('a time outside the limits is clamped', () => {
  expect([within(minutesOf(4, 30), 10, 255), within(5, 10, 255)]).toEqual([255, 10]);
});
