import { expect, test } from 'vitest';
import type { ArcContact } from '#/core/api/requests';
import { validate } from '#/core/forms/validate';
import { addContactToList, deleteContactFromList, replaceContactOnList, updateContactOnList } from './contacts';
import { cleanCodeWord, codeWordSchema } from './schemas';

/** "B2" is the contact B with priority 2. */
const contact = ([name, priority]: string) => ({ id: name, phone: name, priority: Number(priority) }) as ArcContact;
const stored = Object.freeze(['C3', 'A1', 'D4', 'B2'].map((one) => Object.freeze(contact(one))));
const move = (from: string, to: string) =>
  replaceContactOnList(stored, { oldContact: contact(from), newContact: contact(to) });

test.each([
  [addContactToList(stored, contact('N1')), 'N1 A2 B3 C4 D5'],
  [addContactToList(stored, contact('N9')), 'A1 B2 C3 D4 N5'],
  [deleteContactFromList(stored, 'B'), 'A1 C2 D3'],
  [deleteContactFromList(stored, 'X'), 'A1 B2 C3 D4'],
  [move('B2', 'B4'), 'A1 C2 D3 B4'],
  [move('C3', 'C1'), 'C1 A2 B3 D4'],
  [move('B2', 'N2'), 'A1 N2 C3 D4'],
  [updateContactOnList(stored, contact('A3')), 'B1 C2 A3 D4'],
  [updateContactOnList(stored, contact('X1')), 'C3 A1 D4 B2'],
  [updateContactOnList(stored, { id: 'A', phone: 'N' }), 'C3 N1 D4 B2'],
])('contact operation %#', (list, expected) => {
  expect(list.map(({ phone, priority }) => `${phone}${priority}`).join(' ')).toBe(expected);
});

test.each([
  ['ab-cd', undefined],
  ['a \\ø', undefined],
  ['', 'required'],
  ['a.[]/b', 'atLeast4'],
  ['x'.repeat(13), 'atMostSetCharactersValue'],
  ['abcd😀', 'invalidSymbol'],
])('the code word "%s" fails with %s', async (typed, message) => {
  const { newCodeWord } = await validate(codeWordSchema(12), { newCodeWord: cleanCodeWord(typed) });
  expect(newCodeWord).toEqual(message && expect.stringContaining(message));
});
