import type { SagaIterator } from 'redux-saga';
import { call, delay, race } from 'redux-saga/effects';
import { EditionConfig } from '#/core/config';
import { LocalErrorCode } from '#/core/errors/codes';

/** Thrown by a request's `call` to fail with a code without filing an error report. */
export class ExpectedError {
  constructor(readonly code: number) {}
}

/** The request got no response, so the command may or may not have been executed. */
export const isUnanswered = (reason: unknown) =>
  reason === LocalErrorCode.NO_INTERNET_CONNECTION ||
  (reason instanceof ExpectedError && reason.code === LocalErrorCode.GATEWAY_NO_RESPONSE);

/**
 * Sends a command to a gateway. Throws after the gateway's timeout. The signal aborts the HTTP request then, and when
 * the calling saga is cancelled, so that a command that was given up does not arrive after all.
 */
export function* withDeadline<Result>(
  send: (signal: AbortSignal) => Promise<Result> | SagaIterator<Result>,
): SagaIterator<Result> {
  const controller = new AbortController();
  try {
    const { result, timeout }: { result: Result; timeout?: true } = yield race({
      result: call(send, controller.signal),
      timeout: delay(EditionConfig.gatewayResponseTimeout),
    });
    if (timeout) throw new ExpectedError(LocalErrorCode.GATEWAY_NO_RESPONSE);
    return result;
  } finally {
    controller.abort();
  }
}
