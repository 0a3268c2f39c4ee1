// A response may be older than changes that were stored while it was on its way. These changes are recorded and applied
// again on top of it.

import { type Action, createNextState } from '@reduxjs/toolkit';
import type { SagaIterator, Task } from 'redux-saga';
import { select, takeEvery } from 'redux-saga/effects';
import { handleError } from '#/core/errors';
import type { Meta } from './types';

/**
 * Runs `fetch` and returns its result, with the matching actions about `subject` that were dispatched meanwhile. A
 * response names its subject. Any other action is taken to be about the current one, so it can be replayed only while
 * that is `subject`.
 */
export function* withReplay<Root, Result>(
  {
    selectSubject,
    subject,
    matches,
  }: { selectSubject: (root: Root) => string | null; subject: string | null; matches: Matcher },
  fetch: () => SagaIterator<Result>,
): SagaIterator<{ result: Result; replay: Action[] }> {
  const recorded: Recorded[] = [];
  const recorder: Task = yield takeEvery(matches, function* (action: Recorded): SagaIterator {
    const actual = isResponse(action) ? action.meta?.subject : yield select(selectSubject);
    if (actual === subject) recorded.push(action);
  });
  try {
    const result = yield* fetch();
    const late = (yield select(selectSubject)) !== subject;
    return { result, replay: late ? recorded.filter(isResponse) : recorded };
  } finally {
    // Not `yield cancel(…)`: where a sign-out cancels this saga, the calling one would then go on as if it had a result.
    recorder.cancel();
  }
}
type Matcher = (action: Action<string>) => boolean;
type Recorded = Action<string> & { meta?: Partial<Meta> };
const isResponse = ({ meta }: Recorded) => meta?.subject !== undefined;

/** Applies each action in a draft of its own: an earlier one may have inserted its payload, which is frozen. */
export const replayOnto = <State>(state: State, actions: Action[], reduce: (draft: State, action: Action) => void) =>
  actions.reduce((previous, action) => {
    try {
      return createNextState(previous, (draft) => void reduce(draft as State, action));
    } catch (reason) {
      // One bad action must not fail the whole response.
      handleError(reason);
      return previous;
    }
  }, state);
