// The lifecycle of one request:
//
// 1. The request action sets `loading`. A `single` request ends here if another like it is running.
// 2. A `confirmed` request starts to wait for the gateway, which sets `pending`.
// 3. `call` runs until it returns or throws. That of a `confirmed` request is cut off at the gateway's timeout. The
//    request fails then, unless the gateway has confirmed the command.
// 4. The success or failure action updates the state and clears `loading`. A success means "accepted".
// 5. A failure cancels the wait. After a success the wait goes on until the confirmation, the timeout or a switch of
//    subject.
// 6. The outcome is settled, exactly once and on every path: also when a row's function or a reducer throws, and when
//    a sign-out or a later command cancels the saga.

import { type Action, nanoid, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { SagaIterator, Task } from 'redux-saga';
import { call as callEffect, cancel, join, put, race, select, take } from 'redux-saga/effects';
import { handleError, LocalErrorCode } from '#/core/errors';
import { call } from '../effects';
import { ExpectedError, isUnanswered, withDeadline } from './deadline';
import type { WaitEnd } from './gateway';
import { claim } from './outcome';
import { withReplay } from './replay';
import type { AreaOptions, Meta, Outcome, RequestAction, RequestRow } from './types';

/** An area's running requests by id, oldest first. */
export type Running = Map<string, { type: string; subject: string | null; quiet?: true; superseded?: true }>;

type Context<Root, Payload, Result, Failure, Event> = Pick<
  AreaOptions<Root, never, never>,
  'gateway' | 'cancelable'
> & {
  about: (root: Root) => string | null;
  running: Running;
  row: Omit<RequestRow<never, never, Payload, Result, Failure, Event>, 'payload'>;
  success: (result: Result, meta: Meta) => UnknownAction;
  failure: (failure: Failure, meta: Meta) => UnknownAction;
  /** Changes nothing but the status: for a superseded command, and for when the row or a reducer has thrown. */
  ended: (error: number, meta: Meta) => UnknownAction;
};

const abandoned: Outcome = { done: false, error: null };
const timedOut: Outcome = { done: false, error: LocalErrorCode.GATEWAY_NO_RESPONSE };

export function* runRequest<Root, Payload, Result, Failure, Event>(
  { about, gateway, cancelable, running, row, success, failure, ended }: Context<Root, Payload, Result, Failure, Event>,
  { type, payload, meta }: RequestAction<Payload>,
): SagaIterator<void> {
  // A lower layer that can't import the creator dispatches the bare action.
  const id = meta?.id ?? nanoid();
  const { accept, settle } = claim(id);
  let outcome = abandoned;

  /** Takes the request off the running ones. */
  function finish() {
    const superseded = running.get(id)?.superseded;
    running.delete(id);
    return { id, others: [...running.values()].some(({ quiet }) => !quiet), ...(superseded && { superseded }) };
  }

  function* run(): SagaIterator<void> {
    const current: string | null = yield select(about);
    const subject = row.about?.(payload) ?? current;
    const earlier = [...running.values()].filter((other) => other.type === type && other.subject === subject);
    if (earlier.length > 0 && row.single?.(payload)) return;
    running.set(id, { type, subject, quiet: row.quiet });

    function* responseMeta(reported?: boolean): SagaIterator<Meta> {
      const now: string | null = yield select(about);
      const late = now !== subject;
      const silent = reported || (late && now !== current && !row.reportLate);
      return { ...finish(), about: subject, late, ...(silent && { silent }) };
    }

    // Only the current subject's events arrive, so there is nothing to wait for on another.
    let wait: Task | undefined;
    if (row.confirmed && gateway && subject === current) wait = yield* gateway(row.confirmed, payload);

    function* send(): SagaIterator<Result> {
      if (!row.confirmed) return yield callEffect(row.call, payload, subject);
      return yield* withDeadline((signal) => row.call(payload, subject, { task: wait, signal }), wait);
    }

    try {
      const replayed = row.replay?.();
      const matches = (action: Action) => !!replayed?.some(({ type }) => type === action.type);
      const { result, ...replay } = replayed
        ? yield* withReplay({ about, subject, matches }, send)
        : { result: yield* send() };
      if (row.latest) for (const other of earlier) other.superseded = true;
      // Set before the `put`: the success of a sign-out cancels this very saga.
      if (!wait) outcome = { done: true, error: null, result };
      yield put(success(result, { ...(yield* responseMeta()), ...replay }));
      accept();
      if (!wait) return;
      const end: WaitEnd = wait.isCancelled() ? 'confirmed' : yield join(wait);
      const rejected = { done: false, error: row.confirmed?.rejected?.error ?? null };
      outcome = { confirmed: { done: true, error: null, result }, rejected, timeout: timedOut, left: abandoned }[end];
    } catch (reason) {
      outcome = abandoned;
      const error = reason instanceof ExpectedError ? reason.code : yield* call(handleError, reason);
      // The deadline is also that of the wait, which is about to end if it has not yet.
      const end: WaitEnd | undefined =
        wait && error === LocalErrorCode.GATEWAY_NO_RESPONSE ? yield join(wait) : wait?.result();
      const executed = end === 'confirmed' && isUnanswered(reason);
      outcome = executed ? { done: true, error: null } : { done: false, error };
      // A wait that has timed out has reported that itself.
      const failureMeta = yield* responseMeta(executed || end === 'timeout');
      if (cancelable && failureMeta.silent) outcome = abandoned;
      try {
        yield put(failure(row.failure ? row.failure(error, payload, reason) : (error as Failure), failureMeta));
      } catch (bug) {
        yield put(ended(error, failureMeta));
        yield* call(handleError, bug);
      }
      // Only now: `pending` turning false without an error would read as success.
      if (wait) yield cancel(wait);
    }
  }

  try {
    const isLater = (action: Action) => row.supersededBy!(payload, action as PayloadAction<unknown>);
    const { later } = yield race({ run: callEffect(run), ...(row.supersededBy && { later: take(isLater) }) });
    if (later) yield put(ended(0, { ...finish(), about: null, late: false, silent: true }));
  } catch (reason) {
    const error = yield* call(handleError, reason);
    outcome = { done: false, error };
    yield put(ended(error, { ...finish(), about: null, late: false }));
  } finally {
    running.delete(id);
    settle(outcome);
  }
}
