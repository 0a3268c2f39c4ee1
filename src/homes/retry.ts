import type { Action } from '@reduxjs/toolkit';
import type { SagaIterator, Task } from 'redux-saga';
import { cancel, delay, put, race, spawn, take } from 'redux-saga/effects';
import { isPermanentError } from '#/core/api/http';
import { ErrorCodes, getErrorCode } from '#/core/errors';
import { LOGOUT_SUCCESS, silently } from '#/core/store/area';
import { select } from '#/core/store/effects';
import type { RootState } from '#/core/store/rootState';
import { backoff, hangTimeout } from '#/core/utils/backoff';
import { markErrorHandled } from '#/core/utils/snackbar';
import { appState } from '#/platform/appState';
import { selectRootId } from './selectors';
import { isDown } from './socket';

/** Nothing is repeated in the background: the return to the foreground reads everything again. */
export const inBackground = () => appState.current() === 'background';

/** Call it after `socketDown`. Unless the socket is back at once, reads take its place, and repeat until it is. */
export function* staysDown(): SagaIterator<boolean> {
  yield delay(hangTimeout(0));
  return isDown() && !inBackground();
}

/**
 * Keeps one kind of read going while the app is in the foreground. The newest read of the current subject (by default
 * the selected home) is repeated after a growing pause if it has failed or hangs, and for as long as the socket is down
 * unless one answer is enough (`once`). Reads overlap, so a hanging one holds up nothing.
 *
 *   const read = repeatedReads((id) => fetchRules(id));
 *   const result = yield* read(id, silent, () => call(request, id));
 *
 * The result is undefined if a later read was answered first; a refusal (`isPermanentError`) counts as an answer,
 * unless it is a suspension. The repeats are sent `silently`.
 */
export function repeatedReads(
  request: (subject: string) => Action & { meta: object },
  {
    selectSubject = selectRootId,
    once = false,
  }: { selectSubject?: (root: RootState) => string | null; once?: boolean } = {},
) {
  const subjects = new Map<string | null, { begun: number; shown: number; answered: number; repeats: number }>();

  return function* read<Result>(
    subject: string | null,
    silent: true | undefined,
    send: () => SagaIterator<Result>,
  ): SagaIterator<Result | undefined> {
    const reads = subjects.get(subject) ?? { begun: 0, shown: 0, answered: 0, repeats: 0 };
    subjects.set(subject, reads);
    const number = ++reads.begun;
    if (!silent) reads.shown = number;
    // The pauses grow from repeat to repeat, and start over with any other read.
    const repeats = silent ? reads.repeats || 1 : 0;
    reads.repeats = 0;
    function* repeatAfter(pause: number): SagaIterator {
      const { signedOut } = yield race({ signedOut: take(LOGOUT_SUCCESS), due: delay(pause) });
      const needed = reads.answered < number || (!once && isDown());
      if (signedOut || !needed || number !== reads.begun || inBackground()) return;
      if ((yield* select(selectSubject)) !== subject) return;
      reads.repeats = repeats + 1;
      yield put(silently(request(subject!)));
    }
    const answer = () => {
      reads.answered = Math.max(reads.answered, number);
    };

    // Detached, so that it does not keep the read's own saga from ending.
    const ifItHangs: Task = yield spawn(repeatAfter, hangTimeout(repeats + 1));
    try {
      const result = yield* send();
      answer();
      return reads.answered === number ? result : undefined;
    } catch (reason) {
      const code = getErrorCode(reason);
      // After too many wrong PINs, the alarm state is refused for some minutes only.
      const suspended = code === ErrorCodes.USER_LOCATION_ACCESS_SUSPENDED;
      if (isPermanentError(reason) && !suspended) answer();
      else {
        yield cancel(ifItHangs);
        yield spawn(repeatAfter, backoff(repeats));
      }
      if (reads.answered > number) return undefined;
      // A phone cuts off requests in the background. The read of the return shows its own failure.
      if (!silent && (inBackground() || reads.shown > number)) markErrorHandled(code);
      // A home that somebody has deleted is left like one whose access was revoked.
      throw code === ErrorCodes.LOCATION_NOT_FOUND ? ErrorCodes.NO_ACCESS_TO_LOCATION : reason;
    }
  };
}
