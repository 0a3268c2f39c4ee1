import { expect, test } from 'vitest';
import type { HousingUnit } from '#/core/api/requests';
import { sortUnits } from './units';

test('units are ordered by code unit: name, street, number; missing values last', () => {
  const unit = (name: string, street?: string, streetNumber?: string) =>
    ({ name, address: { street, streetNumber } }) as HousingUnit;
  const ordered = [unit('B', 'Elm', '10'), unit('B', 'Elm', '9'), unit('B', 'Oak'), unit('B'), unit('a', 'Ash')];
  expect(sortUnits([...ordered].reverse())).toEqual(ordered);
});
