import { setTimeout as sleep } from 'node:timers/promises';
import { runSaga } from 'redux-saga';
import { expect, test, vi } from 'vitest';
import { EditionConfig } from '#/core/config';
import { withDeadline } from './deadline';

/** Blocks the thread, as a phone suspends an app in the background. */
const suspend = (ms: number) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, ms);

test('a command outlasts its timeout in a suspended app, but not in a running one', async () => {
  vi.spyOn(EditionConfig, 'gatewayResponseTimeout', 'get').mockReturnValue(1500);
  const send = () => runSaga({ onError() {} }, withDeadline, () => sleep(1800, 'response')).toPromise();
  const suspended = send();
  suspend(1700);
  expect(await suspended).toBe('response');
  await expect(send()).rejects.toMatchObject({ code: 9014 });
});
