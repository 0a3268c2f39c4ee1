import { expect, test } from 'vitest';
import type { LocationTree } from '#/core/api/records';
import { validate } from '#/core/forms/validate';
import { type LocationValues, locationBody, locationSchema, locationValues } from './locationForm';

const address = { street: 'Main', number: 12, zipCode: '0150', city: 'Oslo', countryCode: 'NO', latitude: 59 };
const stored: LocationTree = { id: 'home', name: 'Home', address, locationType: 'DORM', locationTypeCustom: 'Barn' };
const edited = (changes: Partial<LocationValues>) => ({ ...locationValues(stored), ...changes });

test.each<[Partial<LocationValues>, withTypes: boolean, object]>([
  [{}, false, {}],
  [
    { number: '13', countryCode: 'SE' },
    false,
    { address: { ...address, number: '13', countryCode: 'SE', country: 'SE' } },
  ],
  [{}, true, { locationType: 'DORM' }],
  [{ locationType: 'OTHER' }, true, { locationType: 'OTHER', locationTypeCustom: 'Barn' }],
  [
    { locationType: 'OFFICE_BUILDING', gatewayLocationInfo: 'Hall' },
    true,
    { locationType: 'OFFICE_BUILDING', gatewayLocationInfo: 'Hall' },
  ],
])('the body for %j (types: %s) leaves the other fields as stored', (changes, withTypes, expected) => {
  const body = locationBody(stored, edited(changes), withTypes);
  expect(body).toEqual({ name: 'Home', address: { ...address, country: 'NO' }, ...expected });
});

test.each<[Partial<LocationValues>, withTypes: boolean, string[]]>([
  [{}, true, []],
  [{ name: '', city: '🏠' }, false, ['city', 'name']],
  [{ locationType: 'OTHER', locationTypeCustom: 'ab' }, true, ['locationTypeCustom']],
  [{ locationType: 'OTHER', locationTypeCustom: 'ab' }, false, []],
  [{ locationTypeCustom: 'ab' }, true, []],
])('%j (types: %s) has errors in %j', async (changes, withTypes, fields) => {
  expect(Object.keys(await validate(locationSchema(withTypes), edited(changes))).sort()).toEqual(fields);
});
