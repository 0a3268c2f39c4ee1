import { expect, test, vi } from 'vitest';
import { isErrorHandled, markErrorHandled } from './snackbar';

test('a shown error still counts as shown after a long render, but not for a later failure', async () => {
  markErrorHandled(9014);
  const renderEnds = Date.now() + 600;
  while (Date.now() < renderEnds);
  const atScreensTick = new Promise((resolve) => setTimeout(() => resolve(isErrorHandled(9014))));
  expect(await atScreensTick).toBe(true);
  await vi.waitUntil(() => !isErrorHandled(9014), { timeout: 10_000 });
});
