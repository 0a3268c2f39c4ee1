// A guest's period of validity. Arithmetic is in local time, so the clock time survives a daylight saving change.
import { dayjs } from '#/core/i18n';
import { date, ref } from '#/core/utils/validation';

export type Period = { validFrom: Date; validTo: Date };

const units = ['day', 'week', 'month', 'year'] as const;
export type ValidityPeriod = (typeof units)[number] | 'custom';
export type Validity = Period & { validityPeriod: ValidityPeriod };

export const LATEST_DATE = new Date(2099, 11, 31);

/** "custom" cannot be picked: it results from setting the end by hand. */
export const periodChoices = (current: ValidityPeriod): readonly ValidityPeriod[] =>
  current === 'custom' ? [...units, current] : units;

/** Applies a change of one field. The end follows the start and the period, until it is set by hand. */
export function changeValidity(current: Validity, change: Partial<Validity>): Validity {
  const { validFrom, validTo, validityPeriod } = { ...current, ...change };
  if (change.validTo || validityPeriod === 'custom') return { validFrom, validTo, validityPeriod: 'custom' };
  return { validFrom, validTo: dayjs(validFrom).add(1, validityPeriod).toDate(), validityPeriod };
}

export const initialValidity = (now: Date) =>
  changeValidity({ validFrom: now, validTo: now, validityPeriod: 'month' }, {});

export const validToRule = date().min(
  ref('validFrom'),
  'screens.settings.guestUserDetails.invalidDateRangeErrorMessage',
);
export const validFromRule = (earliest: Date) =>
  date().min(earliest, 'screens.settings.guestUserDetails.validFromDateInThePastErrorMessage');

/** Ignores less than a second, which a picker may round away. */
export const periodChanged = (a: Period, b: Period) =>
  (['validFrom', 'validTo'] as const).some((name) => Math.abs(a[name].getTime() - b[name].getTime()) >= 1000);

export const periodBody = ({ validFrom, validTo }: Period) => ({
  validFrom: validFrom.toISOString(),
  validTo: validTo.toISOString(),
});
