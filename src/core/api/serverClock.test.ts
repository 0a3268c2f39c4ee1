import { expect, test } from 'vitest';
import { readServerClock, serverTimeOffset } from './serverClock';

const noon = Date.parse('2024-03-01T12:00:00Z');
const minute = 60_000;

test.each<[what: string, responses: [server: number, phone: number, took: number][], offset: number]>([
  ['clocks that agree to the second', [[noon, noon + 900, 300]], 0],
  ['a phone that is a minute ahead', [[noon, noon + minute + 500, 0]], -minute],
  [
    'a slow response, which is less precise than the previous one',
    [[noon + 9000, noon + minute + 39_000, 30_000]],
    -minute,
  ],
  ['a clock that was set meanwhile', [[noon, noon - minute + 500, 0]], minute],
])('%s', (_, responses, offset) => {
  for (const [server, phone, took] of responses) {
    readServerClock(new Date(server).toUTCString(), phone - took, phone);
  }
  readServerClock(null, noon, noon);
  expect(serverTimeOffset()).toBe(offset);
});
