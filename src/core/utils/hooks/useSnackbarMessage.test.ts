import { expect, test } from 'vitest';
import { errorsToTell, type WatchedError } from './useSnackbarMessage';

/** A screen that watches one error, which the store shares with others. */
function screen(before: number | null = null, blacklist?: number[]) {
  const seen: WatchedError['error'][] = [before];
  return (error: number | null, inFront: boolean) =>
    errorsToTell([{ error, action: { type: 'Area/CLEAR_ERROR' }, blacklist }], seen, inFront).length > 0;
}

test('an error is told when it comes, and again when the same one comes back', () => {
  const list = screen();
  expect([2411, 2411, null, 2411].map((error) => list(error, true))).toEqual([true, false, false, true]);
});

test('one that was there before the screen is left alone', () => {
  expect(screen(2411)(2411, true)).toBe(false);
});

test('a screen beneath keeps quiet, and tells on its return what nobody has shown', () => {
  const list = screen();
  expect([list(2411, false), list(2411, true)]).toEqual([false, true]);
});

test('what the screen above shows in its place is not told beneath', () => {
  const [list, form] = [screen(), screen(null, [2411])];
  expect([list(2411, false), form(2411, true), list(2411, true)]).toEqual([false, false, false]);
  // The next attempt fails alike, with the list in front.
  list(null, true);
  expect(list(2411, true)).toBe(true);
});
