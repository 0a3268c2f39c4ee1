import { expect, test } from 'vitest';
import { fromRows, toRows } from './rows';

const widgets = [
  { id: 'b', type: 0, page: 2, visible: false, extra: 'kept' },
  { id: 'a', type: 0, page: 0, visible: true },
];

test.each([
  ['up, which drops its page', 1, 'page-0 b a page-1'],
  ['into a gap', 3, 'page-0 a page-1 b page-2'],
  ['to the last page, which adds another', 5, 'page-0 a page-1 page-2 page-3 b page-4'],
])('a row moves %s', (_, to, expected) => {
  const rows = toRows(widgets);
  const moved = fromRows(rows.toSpliced(4, 1).toSpliced(to, 0, rows[4]));
  expect(toRows(moved).map(({ id }) => id)).toEqual(expected.split(' '));
  expect(moved).toContainEqual(expect.objectContaining({ id: 'b', visible: false, extra: 'kept' }));
});
