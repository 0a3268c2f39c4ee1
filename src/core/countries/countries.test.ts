import { expect, test, vi } from 'vitest';
import { links } from '#/platform/links';
import {
  countryList,
  findCountryByCode,
  getCountryName,
  getPrefixFormattedValue,
  getSortedCountries,
  handlePhoneCall,
  loadCountryNames,
  loadFlags,
} from './index';

test('countries with odd codes', async () => {
  expect(countryList).toHaveLength(232);
  expect(findCountryByCode('XK')).toMatchObject({ country_name: 'Kosovo', dialling_code: '+383' });
  expect(['NO', 'CA', 'AQ', 'no'].map(getPrefixFormattedValue)).toEqual(['0047', '001', undefined, undefined]);
  const flags = await loadFlags();
  expect(countryList.filter(({ country_code }) => !flags[country_code]?.startsWith('<svg'))).toEqual([]);
});

test('names are those of the language, and sorted in it', async () => {
  const languages = ['en', 'nb'] as const;
  await Promise.all(languages.map((language) => loadCountryNames(language)));
  const [english, norwegian] = languages.map((language) => getSortedCountries(language).map(({ value }) => value));
  const ivoryCoast = english!.indexOf('CI');
  expect(english!.slice(ivoryCoast - 1, ivoryCoast + 2)).toEqual(['CR', 'CI', 'HR']);
  expect(getCountryName('CI', 'en')).toBe("Côte d'Ivoire");
  expect(norwegian!.at(-1)).toBe('AT'); // Østerrike
  expect([getCountryName('DE', 'nb'), getCountryName('DE', 'en'), getCountryName('AN', 'nb')]).toEqual([
    'Tyskland',
    'Germany',
    undefined,
  ]);
  expect(getSortedCountries('nb')).toContainEqual({ key: 'AN', value: 'AN', label: 'Netherlands Antilles' });
});

test.each([
  ['900 12 345', 'NO', 'tel:+47 90012345'],
  ['070-123 45 67', 'SE', 'tel:+46 701234567'],
  ['06 1234 5678', 'IT', 'tel:+39 0612345678'],
  ['+47 900 12 345', 'NO', 'tel:+47 90012345'],
  ['*21*+4790012345#', 'NO', 'tel:+47 214790012345'],
  [' +47 900-12-345', 'AQ', 'tel:+4790012345'],
])('the dialler gets a number that can be called: %s', async (number, country, url) => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  vi.spyOn(links, 'canOpen').mockResolvedValue(true);
  await handlePhoneCall(number, country);
  expect(open).toHaveBeenLastCalledWith(url);
});
