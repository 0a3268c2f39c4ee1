/*
 * Checks how `lookUp` builds an address from several candidates, and what it shows when there are
 * none. The geocoder is replaced by a spy.
 */
import { expect, test, vi } from 'vitest';
import { type FoundAddress, geocoder } from '#/platform/geocoder';
import { lookUp } from './lookUp';

const addressesAt = vi.spyOn(geocoder, 'addressesAt');
const candidate = (fields: Partial<FoundAddress>): FoundAddress => ({
  formattedAddress: 'Storgata, Norway',
  streetName: 'Storgata',
  streetNumber: '',
  postalCode: '',
  locality: '',
  subLocality: '',
  countryCode: 'NO',
  ...fields,
});

// In the first case the locality of the second candidate wins over the district of the first,
// while the street stays "Storgata".
test.each([
  { candidates: [{ subLocality: 'Frogner' }, { locality: 'Oslo', streetName: 'Other' }], city: 'Oslo' },
  { candidates: [{}, { subLocality: 'Frogner' }], city: 'Frogner' },
  { candidates: [{}], city: undefined },
])('takes the city $city from any candidate, and the rest from the first', async ({ candidates, city }) => {
  addressesAt.mockResolvedValue(candidates.map(candidate));
  const { address } = await lookUp({ latitude: 59.91273, longitude: 10 });
  expect(address).toEqual({ street: 'Storgata', city, countryCode: 'NO', latitude: '59.91273', longitude: '10' });
});

// The decimals are 7 minus the exponent: 59.9127 has exponent 1 and gets six, -110.7461 has
// exponent 2 and gets five, 0.00000012 has exponent -7 and gets fourteen.
test.each([
  [59.9127, -110.7461, '59.912700, -110.74610'],
  [0, 0.00000012, '0.0000000, 0.00000012000000'],
])('without an address shows %d, %d in eight digits', async (latitude, longitude, formattedAddress) => {
  addressesAt.mockResolvedValue([]);
  expect(await lookUp({ latitude, longitude })).toEqual({ formattedAddress });
});
