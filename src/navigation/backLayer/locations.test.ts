import { expect, test } from 'vitest';
import { listedHomes, shownFloors } from './locations';

test.each([
  { search: '', hasSearch: false, names: 'Villa cabin Attic' },
  { search: '', hasSearch: true, names: 'Attic Villa cabin' },
  { search: 'A', hasSearch: true, names: 'Attic Villa cabin' },
  { search: 'vIL', hasSearch: true, names: 'Villa' },
  { search: 'x', hasSearch: true, names: '' },
])('homes for "$search", search field: $hasSearch', ({ search, hasSearch, names }) => {
  const homes = Object.freeze([{ name: 'Villa' }, { name: 'cabin' }, { name: 'Attic' }]);
  expect(
    listedHomes(homes, search, hasSearch)
      .map(({ name }) => name)
      .join(' '),
  ).toBe(names);
});

const floor = (name: string, ...rooms: string[]) => ({
  id: name,
  name,
  children: rooms.map((id) => ({ id, name: id })),
});
const tree = {
  id: 'home',
  name: 'Home',
  children: [floor('Loft', 'a'), floor('10', 'b', 'empty'), floor('-2', 'c'), floor('9', 'empty'), floor('3')],
};

test.each([
  { withEmpty: true, descending: false, shown: '-2:c 9:empty 10:b,empty Loft:a' },
  { withEmpty: true, descending: true, shown: '10:b,empty 9:empty -2:c Loft:a' },
  { withEmpty: false, descending: false, shown: '-2:c 10:b Loft:a' },
])('floors with empty rooms: $withEmpty, descending: $descending', ({ withEmpty, descending, shown }) => {
  const floors = shownFloors(tree, ({ id }) => withEmpty || id !== 'empty', descending);
  expect(floors.map(({ name, rooms }) => `${name}:${rooms.map(({ id }) => id)}`).join(' ')).toBe(shown);
});
