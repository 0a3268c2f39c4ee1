// Repeats the selected home's failed load or alarm read, with growing pauses. `homes.failedRead` says which. The loop
// runs for as long as that is set: a success, a 4xx response, a switch of homes and a sign-out all clear it.

import type { SagaIterator } from 'redux-saga';
import { call as callEffect, delay, put, race, take } from 'redux-saga/effects';
import { isClientError } from '#/core/api/http';
import { handleErrorSilently } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { backoff } from '#/core/utils/backoff';
import { fetchAlarmState } from '../alarm/reading';
import { setFailedRead } from '../area';
import { selectRootId } from '../selectors';
import type { WithHomes } from '../state';
import { fetchHomeSuccess, loadHome } from './loading';

const selectFailedRead = ({ homes }: WithHomes) => homes.failedRead;

/** Not a `fetchHome`, which would show a spinner and an error at every attempt. */
function* reloadHome(id: string): SagaIterator<void> {
  try {
    const loaded = yield* loadHome(id);
    const others = yield* select(({ homes }) => homes.loading);
    if (loaded.location) yield put(fetchHomeSuccess(loaded, { about: id, late: false, others }));
  } catch (reason) {
    yield* call(handleErrorSilently, reason);
    if (isClientError(reason)) yield put(setFailedRead(undefined));
  }
}

function* retry(): SagaIterator {
  for (let attempt = 0; ; attempt += 1) {
    yield delay(backoff(attempt));
    const id = yield* select(selectRootId);
    if (id && (yield* select(selectFailedRead)) === 'home') yield* reloadHome(id);
    else yield put(fetchAlarmState());
  }
}

function* untilCleared(): SagaIterator {
  while (yield* select(selectFailedRead)) yield take('*');
}

export function* retrySaga(): SagaIterator {
  while (true) {
    yield take(setFailedRead.type);
    yield race([callEffect(untilCleared), callEffect(retry)]);
  }
}
