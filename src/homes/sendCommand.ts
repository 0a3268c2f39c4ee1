import { type Action, createAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { call, put, race, take } from 'redux-saga/effects';

const commandSent = createAction<string>('Command/SENT');

/**
 * Sends a command to a home's alarm or to a lock. Aborts it when cancelled, and when a later command to the same
 * target is sent, which it could otherwise undo. Returns false in that case.
 */
export function* sendCommand(target: string, send: (signal: AbortSignal) => Promise<unknown>): SagaIterator<boolean> {
  const controller = new AbortController();
  const isLater = (action: Action) => commandSent.match(action) && action.payload === target;
  yield put(commandSent(target));
  try {
    const { later } = yield race({ response: call(send, controller.signal), later: take(isLater) });
    return !later;
  } finally {
    controller.abort();
  }
}
