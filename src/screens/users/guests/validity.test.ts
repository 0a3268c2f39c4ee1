import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { object } from '#/core/utils/validation';
import { emailChanges, newGuestBody, phoneChanges } from './forms';
import { changeValidity, initialValidity, periodChoices, validFromRule, validToRule } from './validity';

beforeAll(() => void vi.stubEnv('TZ', 'Europe/Oslo'));
afterAll(() => void vi.unstubAllEnvs());
const local = (text: string) => new Date(text);

test.each([
  ['2027-01-31T10:00', 'month', '2027-02-28T09:00:00.000Z'],
  ['2028-02-29T10:00', 'year', '2029-02-28T09:00:00.000Z'],
  // Across the start and the end of daylight saving time.
  ['2027-03-27T10:00', 'day', '2027-03-28T08:00:00.000Z'],
  ['2027-10-28T10:00', 'week', '2027-11-04T09:00:00.000Z'],
] as const)('%s plus a %s keeps the clock time', (start, validityPeriod, end) => {
  expect(changeValidity(initialValidity(local(start)), { validityPeriod }).validTo.toISOString()).toBe(end);
});

test('the end follows the start until it is set by hand', () => {
  const week = changeValidity(initialValidity(local('2027-03-01T08:00')), { validityPeriod: 'week' });
  const moved = changeValidity(week, { validFrom: local('2027-03-03T18:30') });
  expect(moved.validTo).toEqual(local('2027-03-10T18:30'));
  expect(periodChoices(moved.validityPeriod)).not.toContain('custom');

  const validTo = local('2027-03-12T18:30');
  const custom = changeValidity(changeValidity(moved, { validTo }), { validFrom: local('2027-03-04T18:30') });
  expect(custom).toMatchObject({ validTo, validityPeriod: 'custom' });
  expect(periodChoices(custom.validityPeriod)).toContain('custom');
  expect(changeValidity(custom, { validityPeriod: 'day' }).validTo).toEqual(local('2027-03-05T18:30'));
});

test.each([
  [1000, 1000, true],
  [999, 2000, false],
  [2000, 1999, false],
])('a period from %i to %i, in a form opened at 1000', async (from, to, valid) => {
  const schema = object({ validFrom: validFromRule(new Date(1000)), validTo: validToRule });
  expect(await schema.isValid({ validFrom: new Date(from), validTo: new Date(to) })).toBe(valid);
});

test('request bodies leave out what is empty, and send null for what was emptied', () => {
  const values = {
    name: 'Eva',
    email: '',
    phone: '',
    phonePrefix: 'NO',
    ...initialValidity(local('2027-06-01T10:00')),
  };
  const body = {
    locationId: 'villa',
    name: 'Eva',
    validFrom: '2027-06-01T08:00:00.000Z',
    validTo: '2027-07-01T08:00:00.000Z',
  };
  expect(newGuestBody('villa', values)).toStrictEqual(body);
  expect(newGuestBody('villa', { ...values, phone: '4' })).toStrictEqual({ ...body, phone: '4', phonePrefix: 'NO' });

  expect([emailChanges({ email: 'a' }, ''), emailChanges({}, '')]).toEqual([{ email: null }, null]);
  expect([phoneChanges({ phone: '4' }, '', 'SE'), phoneChanges({}, '', 'SE')]).toEqual([
    { phone: null, phonePrefix: 'SE' },
    null,
  ]);
});
