import { expect, test } from 'vitest';
import { errorsToShow, type WatchedError } from './useSnackbarMessage';

/** A screen that watches one shared store error. */
function screen(before: number | null = null, blacklist?: number[]) {
  const seen: WatchedError['error'][] = [before];
  return (error: number | null, focused: boolean) =>
    errorsToShow([{ error, action: { type: 'Area/CLEAR_ERROR' }, blacklist }], seen, focused).length > 0;
}

test('shows an error when it arrives, and again when it recurs', () => {
  const list = screen();
  expect([2411, 2411, null, 2411].map((error) => list(error, true))).toEqual([true, false, false, true]);
});

test('ignores an error stored before the screen mounted', () => {
  expect(screen(2411)(2411, true)).toBe(false);
});

test('an unfocused screen shows an unhandled error on its next focus', () => {
  const list = screen();
  expect([list(2411, false), list(2411, true)]).toEqual([false, true]);
});

test('an error shown inline by the screen above is not shown again below', () => {
  const [list, form] = [screen(), screen(null, [2411])];
  expect([list(2411, false), form(2411, true), list(2411, true)]).toEqual([false, false, false]);
  // The next attempt fails the same way, with the list focused.
  list(null, true);
  expect(list(2411, true)).toBe(true);
});
