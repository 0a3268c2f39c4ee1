import type { SagaIterator, Task } from 'redux-saga';
import { call, delay, join, race } from 'redux-saga/effects';
import { EditionConfig } from '#/core/config';
import { LocalErrorCode } from '#/core/errors/codes';
import { finishesWithin, runningTime } from '../effects';
import type { Outcome } from './types';

/** Thrown by a request's `call` to fail with a code without filing an error report. */
export class ExpectedError {
  constructor(readonly code: number) {}
}

/** Thrown by `withDeadline`. */
export const isTimeout = (reason: unknown) =>
  reason instanceof ExpectedError && reason.code === LocalErrorCode.GATEWAY_NO_RESPONSE;
/** The request got no response, so the command may or may not have been executed. */
export const isUnanswered = (reason: unknown) => reason === LocalErrorCode.NO_INTERNET_CONNECTION || isTimeout(reason);

/** The time that a gateway has to confirm a command. */
export const gatewayTimeout = () => runningTime(EditionConfig.gatewayResponseTimeout);

/** Runs a saga that ends once it sees the command's result. Throws after the gateway's timeout. */
export function* untilExecuted(result: () => SagaIterator): SagaIterator<void> {
  if (!(yield* finishesWithin(EditionConfig.gatewayResponseTimeout, result)))
    throw new ExpectedError(LocalErrorCode.GATEWAY_NO_RESPONSE);
}

/** A response that is still missing this long after the gateway's confirmation is lost. */
const responseGrace = 5000;
/** Ends early only after a confirmation. Otherwise the deadline of `withDeadline` comes first. */
function* responseLost(wait: Task): SagaIterator {
  const { done }: Outcome = yield join(wait);
  yield done ? delay(responseGrace) : call(gatewayTimeout);
}

/**
 * Sends a command to a gateway. Throws after the gateway's timeout, or sooner if `wait` has ended with a confirmation.
 * The signal aborts the HTTP request then, and when the calling saga is cancelled, so that a command that was given up
 * does not arrive after all.
 */
export function* withDeadline<Result>(
  send: (signal: AbortSignal) => Promise<Result> | SagaIterator<Result>,
  wait?: Task,
): SagaIterator<Result> {
  const controller = new AbortController();
  try {
    const ended: { result?: Result } = yield race({
      result: call(send, controller.signal),
      // Unlike `gatewayTimeout`, it also runs while the app is suspended: a command must not be sent hours later.
      timeout: delay(EditionConfig.gatewayResponseTimeout),
      ...(wait && { lost: call(responseLost, wait) }),
    });
    if (!('result' in ended)) throw new ExpectedError(LocalErrorCode.GATEWAY_NO_RESPONSE);
    return ended.result as Result;
  } finally {
    controller.abort();
  }
}
