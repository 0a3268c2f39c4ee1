import type { dayjs } from '#/core/i18n';

type Day = ReturnType<typeof dayjs>;
type Bounds = { min?: Day; max?: Day };

/** The weeks of a month from Monday to Sunday; days of its neighbours are left out. */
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

/** The day itself, or the bound that it lies beyond. */
export function nearest(day: Day, { min, max }: Bounds) {
  if (min && day.isBefore(min, 'day')) return min;
  return max && day.isAfter(max, 'day') ? max : day;
}

/** A day's date with the time of day of another moment. */
export const atTimeOf = (day: Day, time: Day) =>
  new Date(day.year(), day.month(), day.date(), time.hour(), time.minute(), time.second(), time.millisecond());
