import { runSaga, type Task } from 'redux-saga';
import { fork } from 'redux-saga/effects';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { withDeadline } from './deadline';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a command that was not sent before the phone suspended the app is aborted on the return', async () => {
  const send = vi.fn((_: AbortSignal) => new Promise<void>(() => {}));
  const sent = expect(runSaga({ onError() {} }, withDeadline<void>, send).toPromise()).rejects.toMatchObject({
    code: 9014,
  });
  // On the return, each timer that is overdue fires once.
  await vi.runOnlyPendingTimersAsync();
  await sent;
  expect(send.mock.lastCall?.[0].aborted).toBe(true);
});

test.each([
  { done: true, endsAfter: 5000 },
  { done: false, endsAfter: 20_000 },
])('a command without a response ends $endsAfter ms after its wait (confirmed: $done)', async ({ done, endsAfter }) => {
  const failed = vi.fn();
  const command = function* () {
    const wait: Task = yield fork(async () => ({ done, error: null }));
    yield* withDeadline(() => new Promise(() => {}), wait);
  };
  runSaga({ onError() {} }, command)
    .toPromise()
    .catch(failed);
  await vi.advanceTimersByTimeAsync(endsAfter - 1000);
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1000);
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ code: 9014 }));
});
