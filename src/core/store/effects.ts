// Typed `call` and `select`, used with `yield*`. The result of a plain `yield` is always `any`.
import type { SagaIterator } from 'redux-saga';
import { call as callEffect, type SagaReturnType, select as selectEffect } from 'redux-saga/effects';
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
