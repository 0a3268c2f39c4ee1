import { afterEach, expect, test, vi } from 'vitest';
import { exchange } from './http';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
const answerWith = (text: () => Promise<string>) =>
  vi.stubGlobal('fetch', async () => ({ status: 200, headers: new Headers(), text }));
const read = (signal?: AbortSignal) =>
  exchange('https://a.example.com/', { method: 'GET', url: '/b', headers: {} }, 60_000, signal);

test('an answer that never gets whole, as on phones that lose the network, ends by the limit or the caller', async () => {
  vi.useFakeTimers();
  answerWith(() => new Promise(() => {}));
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
])('%j is an answer', async (text, data) => {
  answerWith(async () => text);
  expect((await read()).data).toEqual(data);
});

test('half an answer is none', async () => {
  answerWith(async () => '{"devices":[{"id":"1"');
  await expect(read()).rejects.toThrow();
});
