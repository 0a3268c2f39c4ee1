import { expect, test } from 'vitest';
import { object, string } from '#/core/utils/validation';
import { validate } from './validate';
import { type Baseline, sameValue, withSaved, withStored } from './values';

test.each([
  ['', null, true],
  [0, '', false],
  [false, undefined, false],
  [new Date(1), new Date(1), true],
  [new Date(1), new Date(2), false],
  [[1, 2], [2, 1], false],
  [[1], [1, undefined], false],
  [{ a: [{ b: 1 }] }, { a: [{ b: 1 }], c: undefined }, true],
])('sameValue(%j, %j) is %s', (a, b, same) => {
  expect([sameValue(a, b), sameValue(b, a)]).toEqual([same, same]);
});

test('saved values are the starting point until the store changes that field', () => {
  const start = ({ stored, saved }: Baseline<{ name: string; city: string }>) => ({ ...stored, ...saved });
  const stored = { name: 'old', city: 'Oslo' };
  const sent = { name: 'new', city: 'bergen' };
  // The store took the city, normalised, before the form learned of its success; the name comes later by an event.
  let baseline = withSaved({ stored: { ...stored, city: 'Bergen' }, saved: {} }, sent, stored);
  expect(start(baseline)).toEqual({ name: 'new', city: 'Bergen' });
  baseline = withStored(baseline, { name: 'new', city: 'Bergen' });
  // Somebody else changes everything back.
  expect(start(withStored(baseline, stored))).toEqual(stored);
});

test.each([
  ['', 'required'],
  ['far too long', 'email'],
  ['long@example.com', 'max'],
  ['a@b.no', undefined],
])('%j fails its first declared rule, async or not: %s', async (email, message) => {
  const schema = object({ email: string().email('email').max(8, 'max').required('required') });
  expect((await validate(schema, { email })).email).toBe(message);
});

test('an empty text counts as absent, so it passes the rules of an optional field', async () => {
  const schema = object({ code: string().min(4, 'min'), note: string().oneOf(['a'], 'oneOf') });
  expect(await validate(schema, { code: '', note: '' })).toEqual({});
  expect(await validate(schema, { code: '123', note: 'b' })).toEqual({ code: 'min', note: 'oneOf' });
});
