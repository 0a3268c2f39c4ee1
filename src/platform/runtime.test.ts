import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => void vi.unstubAllGlobals());
async function open(address: string) {
  vi.resetModules();
  vi.stubGlobal('location', new URL(address));
  return (await import('./runtime')).runtime;
}

test.each([
  ['http://localhost:4010/', 'http://localhost:4010'],
  ['http://localhost:8081/?api=http://127.0.0.1:4010', 'http://127.0.0.1:4010'],
  ['http://localhost:8081/?api=https://example.com', 'http://localhost:8081'],
  ['http://localhost:8081/?api=http://localhost.example.com', 'http://localhost:8081'],
  ['http://localhost:8081/?api=http://localhost@example.com', 'http://localhost:8081'],
  ['https://example.com/', undefined],
])('%s accepts only a loopback backend', async (address, api) => {
  expect((await open(address)).api).toBe(api);
});

test('settings in the URL cannot name a remote host', async () => {
  const elsewhere = ['https://example.com', '//example.com', '\\\\example.com', '{"url":"http://example.com"}'];
  const here = [true, 'blue: dark', 'http://localhost:4010', { url: 'http://127.0.0.1:1' }, 'tel:112'];
  const texts = [...elsewhere, ...here.map((value) => (typeof value === 'string' ? value : JSON.stringify(value)))];
  const query = new URLSearchParams(texts.map((text, index) => ['set', `name${index}:${text}`]));
  const { settings } = await open(`http://localhost:8081/?${query}`);
  expect(Object.values(settings)).toEqual(here);
});
