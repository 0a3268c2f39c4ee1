import type { Action } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { call as callEffect, delay, put, race, spawn, take } from 'redux-saga/effects';
import { isClientError } from '#/core/api/http';
import { handleErrorSilently } from '#/core/errors';
import { LOGOUT_SUCCESS } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import type { RootState } from '#/core/store/rootState';
import { backoff } from '#/core/utils/backoff';
import { appState } from '#/platform/appState';
import { selectRootId } from './selectors';
import { isDown } from './socket';

/** Nothing is repeated in the background: the return to the foreground reads everything again. */
export const inBackground = () => appState.current() === 'background';

/** Call it after `socketDown`. Unless the socket is back at once, reads take its place, and repeat until it is. */
export function* staysDown(): SagaIterator<boolean> {
  yield delay(backoff(1));
  return isDown() && !inBackground();
}

/**
 * Keeps one kind of read going while the app is in the foreground. The newest read of the current subject (by default
 * the selected home) is repeated after a growing pause if it has failed or hangs, and for as long as the socket is down
 * unless one answer is enough (`once`). Reads overlap, so a hanging one holds up nothing.
 *
 *   const read = repeatedReads(fetchAgain);
 *   const result = yield* read(id, attempt, () => call(request, id));
 *
 * The result is undefined if a later read was answered first; a 4xx response counts as an answer. `repeat` creates the
 * action that reads the current subject again. Only attempt 0 throws its failure: repeats are silent.
 */
export function repeatedReads(
  repeat: (attempt: number) => Action,
  { about = selectRootId, once = false }: { about?: (root: RootState) => string | null; once?: boolean } = {},
) {
  const subjects = new Map<string | null, { begun: number; answered: number }>();

  return function* read<Result>(
    subject: string | null,
    attempt: number,
    send: () => SagaIterator<Result>,
  ): SagaIterator<Result | undefined> {
    const reads = subjects.get(subject) ?? { begun: 0, answered: 0 };
    subjects.set(subject, reads);
    const number = ++reads.begun;
    let fail = () => {};
    const failure = new Promise<true>((resolve) => {
      fail = () => resolve(true);
    });
    function* repeatIfNeeded(): SagaIterator {
      const { failed } = yield race({ failed: callEffect(() => failure), late: delay(backoff(attempt + 2)) });
      if (failed) yield delay(backoff(attempt));
      const needed = reads.answered < number || (!once && isDown());
      if (!needed || number !== reads.begun || inBackground()) return;
      if ((yield* select(about)) === subject) yield put(repeat(attempt + 1));
    }
    // Detached, so that it does not keep the read's own saga from ending.
    yield spawn(function* () {
      yield race([take(LOGOUT_SUCCESS), callEffect(repeatIfNeeded)]);
    });

    const answer = () => {
      reads.answered = Math.max(reads.answered, number);
    };
    try {
      const result = yield* send();
      answer();
      return reads.answered === number ? result : undefined;
    } catch (reason) {
      if (isClientError(reason)) answer();
      else fail();
      if (reads.answered > number) return undefined;
      if (attempt === 0) throw reason;
      yield* call(handleErrorSilently, reason);
    }
  };
}
