import type { dayjs } from '#/core/i18n';

type Day = ReturnType<typeof dayjs>;
type Bounds = { min?: Day; max?: Day };

/** The month's weeks, Monday to Sunday; days of adjacent months are undefined. */
export function weeksOf(month: Day): (Day | undefined)[][] {
  const first = month.startOf('month');
  const before = (first.day() + 6) % 7;
  const rows = Math.ceil((before + first.daysInMonth()) / 7);
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 7 }, (_, column) => {
      const number = row * 7 + column - before + 1;
      return number >= 1 && number <= first.daysInMonth() ? first.date(number) : undefined;
    }),
  );
}

export const isWithin = (day: Day, { min, max }: Bounds, unit: 'day' | 'month' = 'day') =>
  !(min && day.isBefore(min, unit)) && !(max && day.isAfter(max, unit));

/** Clamps a day to the bounds. */
export function nearest(day: Day, { min, max }: Bounds) {
  if (min && day.isBefore(min, 'day')) return min;
  return max && day.isAfter(max, 'day') ? max : day;
}

/** Combines the date of `day` with the time of day of `time`. */
export const atTimeOf = (day: Day, time: Day) =>
  new Date(day.year(), day.month(), day.date(), time.hour(), time.minute(), time.second(), time.millisecond());
