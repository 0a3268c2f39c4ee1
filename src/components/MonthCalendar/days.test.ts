/*
 * Checks the date arithmetic behind the month calendar: how days fall into weeks, how bounds limit
 * them, and how a day is joined with a time in several time zones.
 */
import { afterAll, expect, test } from 'vitest';
import { dayjs } from '#/core/i18n';
import { atTimeOf, isWithin, nearest, weeksOf } from './days';

const zone = process.env.TZ;
afterAll(() => {
  process.env.TZ = zone;
});

test.each([
  ['2027-02', 4, 1, 7, 28], // begins on a Monday, ends on a Sunday
  ['2026-12', 5, 1, 6, 31],
  ['2026-08', 6, 1, 2, 31], // begins on a Saturday
  ['2028-02', 5, 1, 6, 29],
])('%s has its days under their weekdays', (month, rows, first, inFirstWeek, last) => {
  // Starts from the 15th to show that any day of the month will do.
  const weeks = weeksOf(dayjs(`${month}-15`));
  expect(weeks).toHaveLength(rows);
  expect(weeks[0]!.filter(Boolean)).toHaveLength(inFirstWeek);
  const days = weeks.flat().filter((day) => day !== undefined);
  expect([days[0]!.date(), days.at(-1)!.date()]).toEqual([first, last]);
  // Turns the Sunday-based weekday into a Monday-based column: Monday is (1 + 6) % 7 = 0 and
  // Sunday is (0 + 6) % 7 = 6.
  const misplaced = weeks.flatMap((week) => week.filter((day, column) => day && (day.day() + 6) % 7 !== column));
  expect(misplaced).toEqual([]);
});

test('every day outside the bounds is disabled, in every month', () => {
  // The lower bound is at 18:00, yet 10 December at midnight must count as inside, because bounds
  // compare whole days.
  const bounds = { min: dayjs('2026-12-10T18:00'), max: dayjs('2027-02-20T00:00') };
  const open = ['2026-11-30', '2026-12-09', '2026-12-10', '2027-01-31', '2027-02-20', '2027-02-21', '2027-03-01'].map(
    (day) => isWithin(dayjs(day), bounds),
  );
  expect(open).toEqual([false, false, true, true, true, false, false]);
  const marked = ['2026-12-09', '2027-01-15', '2030-01-01'].map((day) =>
    nearest(dayjs(day), bounds).format('YYYY-MM-DD'),
  );
  expect(marked).toEqual(['2026-12-10', '2027-01-15', '2027-02-20']);
});

test.each(['America/Los_Angeles', 'Europe/Oslo', 'Pacific/Auckland'])('a chosen day is that day in %s', (place) => {
  // Set before the dates below are made, so that they are in this zone.
  process.env.TZ = place;
  // Index 27 is the 28th, the day on which clocks go forward in Oslo. The time comes from a
  // December date, and `getMonth` counts March as 2.
  const day = weeksOf(dayjs('2027-03-15')).flat().filter(Boolean)[27]!;
  const date = atTimeOf(day, dayjs('2026-12-17T23:45'));
  expect([date.getMonth(), date.getDate(), date.getHours(), date.getMinutes()]).toEqual([2, 28, 23, 45]);
});
