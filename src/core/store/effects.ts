// Typed `call` and `select`, used with `yield*`. The result of a plain `yield` is always `any`.
import type { SagaIterator } from 'redux-saga';
import { call as callEffect, delay, race, type SagaReturnType, select as selectEffect } from 'redux-saga/effects';
import type { RootState } from './rootState';

/** Calls a function, an async function or a saga, and returns its result. */
export function* call<Fn extends (...args: never[]) => unknown>(
  fn: Fn,
  ...args: Parameters<Fn>
): SagaIterator<SagaReturnType<Fn>> {
  return yield callEffect(() => fn(...args));
}

export function* select<Args extends unknown[], Selected>(
  selector: (state: RootState, ...args: Args) => Selected,
  ...args: Args
): SagaIterator<Selected> {
  return yield selectEffect((state: RootState) => selector(state, ...args));
}

/**
 * Like `delay`, but counts only the time in which the app runs. Phones suspend it in the background: a single timer would
 * be overdue on the return, before the app can read what has happened meanwhile.
 */
export function* runningTime(ms: number): SagaIterator<true> {
  for (let left = ms; left > 0; left -= 1000) yield delay(Math.min(left, 1000));
  return true;
}

/** Waits for a function or saga for at most `ms`. Returns false on timeout, and cancels a saga that still runs. */
export function* finishesWithin(ms: number, fn: () => unknown): SagaIterator<boolean> {
  const { timeout } = yield race({ done: callEffect(fn), timeout: callEffect(runningTime, ms) });
  return !timeout;
}
