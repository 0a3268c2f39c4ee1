// The lifecycle of one request:
//
// 1. The request action sets `loading`. A `single` request ends here if another like it is running.
// 2. A `confirmed` request starts to wait for the gateway, which sets `pending`.
// 3. `call` runs until it returns or throws. That of a `confirmed` request is cut off at the gateway's timeout. The
//    request fails then, unless the gateway has confirmed the command.
// 4. The success or failure action updates the state and clears `loading`. A success means "accepted".
// 5. A failure cancels the wait. After a success the wait goes on until the confirmation, the timeout or a switch of
//    home.
// 6. The outcome is settled, exactly once and on every path: also when a row's function or a reducer throws, and when
//    a sign-out or a later command cancels the saga.

import { type Action, nanoid, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { SagaIterator, Task } from 'redux-saga';
import { call as callEffect, cancel, join, put, race, select, take } from 'redux-saga/effects';
import { handleError, handleErrorSilently } from '#/core/errors';
import { call } from '../effects';
import { ExpectedError, isTimeout, isUnanswered, withDeadline } from './deadline';
import { claim } from './outcome';
import { withReplay } from './replay';
import type { AreaOptions, Meta, Outcome, RequestAction, RequestRow } from './types';

/** An area's running requests by id, oldest first. */
export type Running = Map<string, { type: string; subject: string | null; quiet?: true; outdated?: true }>;

type Context<Root, Payload, Result, Failure, Event> = Pick<
  AreaOptions<Root, never, never>,
  'gateway' | 'cancelable'
> & {
  selectSubject: (root: Root) => string | null;
  running: Running;
  row: Omit<RequestRow<never, never, Payload, Result, Failure, Event>, 'payload'>;
  success: (result: Result, meta: Meta) => UnknownAction;
  failure: (failure: Failure, meta: Meta) => UnknownAction;
  /** Changes only the status: for a silent failure, a replaced command, and when the row or a reducer has thrown. */
  ended: (error: number, meta: Meta) => UnknownAction;
};

const abandoned: Outcome = { done: false, error: null };

export function* runRequest<Root, Payload, Result, Failure, Event>(
  {
    selectSubject,
    gateway,
    cancelable,
    running,
    row,
    success,
    failure,
    ended,
  }: Context<Root, Payload, Result, Failure, Event>,
  { type, payload, meta }: RequestAction<Payload>,
): SagaIterator<void> {
  // A lower layer that can't import the creator dispatches the bare action.
  const { id = nanoid(), silent } = meta ?? {};
  const { accept, settle } = claim(id);
  let outcome = abandoned;

  /** Takes the request off the running ones. */
  function finish() {
    const outdated = running.get(id)?.outdated;
    running.delete(id);
    return { id, others: [...running.values()].some(({ quiet }) => !quiet), ...(outdated && { outdated }) };
  }

  function* run(): SagaIterator<void> {
    const current: string | null = yield select(selectSubject);
    const subject = row.subject?.(payload) ?? current;
    const earlier = [...running.values()].filter((other) => other.type === type && other.subject === subject);
    if (earlier.length > 0 && row.single?.(payload)) return;
    running.set(id, { type, subject, quiet: row.quiet ?? silent });

    function* responseMeta(reported?: boolean): SagaIterator<Meta> {
      const now: string | null = yield select(selectSubject);
      const late = now !== subject;
      const left = late && now !== current && !row.reportLate;
      return { ...finish(), subject, late, ...((silent || reported || left) && { silent: true }) };
    }

    // Only the current subject's events arrive, so there is nothing to wait for on another.
    let wait: Task | undefined;
    if (row.confirmed && gateway && subject === current) wait = yield* gateway(selectSubject, row.confirmed, payload);

    function* send(): SagaIterator<Result> {
      if (!row.confirmed) return yield callEffect(row.call, payload, subject, { silent });
      return yield* withDeadline((signal) => row.call(payload, subject, { signal }), wait);
    }

    try {
      const replayed = row.replay?.();
      const matches = (action: Action) => !!replayed?.some(({ type }) => type === action.type);
      const { result, ...replay } = replayed
        ? yield* withReplay({ selectSubject, subject, matches }, send)
        : { result: yield* send() };
      if (row.latest) for (const other of earlier) other.outdated = true;
      // Set before the `put`: the success of a sign-out cancels this very saga.
      if (!wait) outcome = { done: true, error: null, result };
      yield put(success(result, { ...(yield* responseMeta()), ...replay }));
      accept();
      if (wait) outcome = { result, ...(yield join(wait)) };
    } catch (reason) {
      outcome = abandoned;
      const report = silent ? handleErrorSilently : handleError;
      const error = reason instanceof ExpectedError ? reason.code : yield* call(report, reason);
      // The wait has the same deadline, but stands still while the app is suspended: its event may only arrive now.
      const confirmation: Outcome | undefined = wait && isTimeout(reason) ? yield join(wait) : wait?.result();
      const executed = confirmation?.done && isUnanswered(reason);
      outcome = executed ? { done: true, error: null } : { done: false, error };
      // A wait that has timed out has reported that itself.
      const failureMeta = yield* responseMeta(executed || confirmation?.error === error);
      if (cancelable && failureMeta.silent) outcome = abandoned;
      if (silent) yield put(ended(error, failureMeta));
      else yield put(failure(row.failure ? row.failure(error, payload, reason) : (error as Failure), failureMeta));
      // Only now: `pending` turning false without an error would read as success.
      if (wait) yield cancel(wait);
    }
  }

  try {
    const isLater = (action: Action) => row.supersededBy!(payload, action as PayloadAction<unknown>);
    const { later } = yield race({ run: callEffect(run), ...(row.supersededBy && { later: take(isLater) }) });
    if (later) yield put(ended(0, { ...finish(), subject: null, late: false, silent: true }));
  } catch (bug) {
    const code = yield* call(handleError, bug);
    outcome = { done: false, error: outcome.error ?? code };
    yield put(ended(outcome.error ?? code, { ...finish(), subject: null, late: false }));
  } finally {
    running.delete(id);
    settle(outcome);
  }
}
