import type { Action } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put, spawn } from 'redux-saga/effects';
import { select } from '#/core/store/effects';
import { backoff } from '#/core/utils/backoff';
import { appState } from '#/platform/appState';
import { selectRootId } from './selectors';
import { isLive } from './socket';

/**
 * Keeps one kind of read of the selected home going. The newest read is repeated after a growing pause if it has failed
 * or hangs, and also for as long as the socket is down. Reads overlap, so a hanging one holds up nothing.
 */
export function repeatedReads(repeat: (attempt: number) => Action) {
  const homes = new Map<string, { begun: number; answered: number }>();

  /** Call it before sending, and its result on an answer. That returns false if a later read was answered first. */
  return function* begin(id: string, attempt: number): SagaIterator<() => boolean> {
    const reads = homes.get(id) ?? { begun: 0, answered: 0 };
    homes.set(id, reads);
    const number = ++reads.begun;
    yield spawn(function* (): SagaIterator {
      yield delay(backoff(attempt + 2));
      const needed = reads.answered < number || (!isLive() && appState.current() === 'active');
      if (needed && number === reads.begun && (yield* select(selectRootId)) === id) yield put(repeat(attempt + 1));
    });
    return () => {
      reads.answered = Math.max(reads.answered, number);
      return reads.answered === number;
    };
  };
}
