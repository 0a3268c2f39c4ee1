import { expect, test, vi } from 'vitest';
import { createOnce } from './createOnce';

const lost = new TypeError('Network request failed');
const refused = { status: 400, data: { code: 2000 }, config: {} };

test.each([
  { name: 'whose response was lost is found', reason: lost, found: 'earlier', sent: 1, result: 'earlier' },
  { name: 'that did not arrive is sent again', reason: lost, found: undefined, sent: 2, result: 'new' },
  { name: 'that may not be searched for is sent again', reason: lost, found: refused, sent: 2, result: 'new' },
  { name: 'that was refused is sent again', reason: refused, found: 'earlier', sent: 2, result: 'new' },
])('a creation $name', async ({ name, reason, found, sent, result }) => {
  const send = vi.fn().mockRejectedValueOnce(reason).mockResolvedValue('new');
  const create = () => createOnce({ name }, send, async () => (found === refused ? Promise.reject(refused) : found));
  await expect(create()).rejects.toBe(reason);
  expect(await create()).toBe(result);
  expect(send).toHaveBeenCalledTimes(sent);
  // A later creation is another one.
  expect(await create()).toBe('new');
});
