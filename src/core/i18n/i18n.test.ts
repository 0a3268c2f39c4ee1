import { beforeAll, describe, expect, test, vi } from 'vitest';
import { fill, lookup } from './lookup';
import { textRuns } from './runs';
import { tagsFor } from './tables';

test.each([
  ['%{name} is offline', { name: '$& <b>%{name}</b> $t(key)' }, '$& <b>%{name}</b> $t(key) is offline'],
  ['Floor level %{floorNumber}', { floorNumber: 0 }, 'Floor level 0'],
  ['%{constructor}', {}, '%{constructor}'],
  ['Edit %{ruleName}', { ruleName: null }, 'Edit '],
])('values go into "%s" unchanged', (text, options, filled) => {
  expect(fill(text, options)).toBe(filled);
});

test('a text comes from the first table that has it, and never from the prototype', () => {
  const tables = [{ back: 'Tilbage' }, { back: 'Back', next: 'Next' }];
  expect([lookup(tables, 'back'), lookup(tables, 'next')]).toEqual(['Tilbage', 'Next']);
  expect([lookup(tables, 'constructor.name'), lookup(tables, 'back.length'), lookup(tables, 'roles')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('tables of a language', () => {
  expect(tagsFor('da', 'grovant')).toEqual(['da-x-grovant', 'da', 'en']);
  expect(tagsFor('da', 'ustrel')).toEqual(['da', 'en']);
  expect(tagsFor('nb', 'grovant')).toEqual(['nb']);
});

test.each([
  ['Press <b>Save</b> now', ['Press ', 'b:Save', ' now']],
  ['A <b>half open', ['A ', 'b', 'half open']],
  ['<b><u>in</u></b>', ['b', 'u:in', '/b']],
  ['', []],
])('runs of "%s"', (text, runs) => {
  expect(textRuns(text).map(({ tag, text }) => (tag ? `${tag}:${text}` : text))).toEqual(runs);
});

describe('languages', () => {
  beforeAll(() => void vi.stubGlobal('location', new URL('http://localhost/?edition=grovant&locale=fil-PH')));

  test('follow the phone where the edition offers it, and switch with texts and dates', async () => {
    const { currentLanguage, dayjs, formatMessage, initializeI18n, switchLanguage } = await import('.');
    await initializeI18n();
    expect(currentLanguage().locale).toBe('en-PH');
    await Promise.all([switchLanguage('nb'), switchLanguage('sv')]);
    expect([currentLanguage().locale, formatMessage('yes'), dayjs('2026-12-26').format('dddd')]).toEqual([
      'sv-PH',
      'Ja',
      'lördag',
    ]);
    await switchLanguage('fr');
    expect([currentLanguage().language, formatMessage('yes')]).toEqual(['en', 'Yes']);
  });
});
