/*
 * Checks when the profile form validates a phone number: an unchanged one passes even if
 * malformed, while a new number or country brings the full rule into play.
 */
import { expect, test } from 'vitest';
import { validate } from '#/core/forms/validate';
import { profileSchema } from './profileForm';

test.each([
  ['123', {}, undefined],
  ['', {}, undefined],
  ['123', { phone: '1234' }, 'validations.invalidPhoneNumber'],
  ['123', { phone: '' }, 'validations.required'],
  ['123', { phone: '40612345' }, undefined],
  ['40612345', { phoneCountryCode: 'US' }, 'validations.invalidPhoneNumber'],
])('stored number %j, changed by %j: %s', async (phone, changes, message) => {
  // The changes are laid over the stored values, so the last row keeps its number and fails
  // through the country alone.
  const stored = { firstName: 'A', lastName: 'B', phoneCountryCode: 'NO', phone };
  expect((await validate(profileSchema(stored), { ...stored, ...changes })).phone).toBe(message);
});
