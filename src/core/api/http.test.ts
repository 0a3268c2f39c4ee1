import { afterEach, expect, test, vi } from 'vitest';
import { exchange } from './http';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
const respondWith = (text: () => Promise<string>) =>
  vi.stubGlobal('fetch', async () => ({ status: 200, headers: new Headers(), text }));
const read = (signal?: AbortSignal) =>
  exchange('https://a.example.com/', { method: 'GET', url: '/b', headers: {} }, 60_000, signal);

test('a response body that never completes ends by timeout or abort', async () => {
  vi.useFakeTimers();
  respondWith(() => new Promise(() => {}));
  const late = expect(read()).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(60_000);
  await late;
  const leaving = new AbortController();
  const left = expect(read(leaving.signal)).rejects.toThrow();
  leaving.abort();
  await left;
});

test.each<[string, unknown]>([
  ['{"a":[1]}', { a: [1] }],
  ['"GUARD"', 'GUARD'],
  ['GUARD', 'GUARD'],
  ['', undefined],
])('parses the body %j', async (text, data) => {
  respondWith(async () => text);
  expect((await read()).data).toEqual(data);
});

test('rejects truncated JSON', async () => {
  respondWith(async () => '{"devices":[{"id":"1"');
  await expect(read()).rejects.toThrow();
});
