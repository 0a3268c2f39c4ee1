import { createAction, createReducer } from '@reduxjs/toolkit';
import { area, gatewayWaits, type Status } from '#/core/store/area';
import { readAfterTimeout } from '#/homes/locations';
import { selectRootId } from '#/homes/selectors';
import type { WithHomes } from '#/homes/state';

/** `pending` lasts from the request until the gateway's confirmation, a failure or the timeout. */
type GatewayWriteState = Status & { pending: boolean };
const initialState: GatewayWriteState = { loading: false, error: null, pending: false };

/** The area of a slice whose requests are `confirmed` by the selected home's gateway. */
export function gatewayWriteArea(prefix: string, awaitType = 'AWAIT_GATEWAY_EVENT') {
  const awaitGatewayEvent = createAction(`${prefix}/${awaitType}`, (actionType: string) => ({
    payload: { actionType },
  }));
  const clearGatewayEvent = createAction(`${prefix}/CLEAR_GATEWAY_EVENT`);
  const throwError = createAction<number>(`${prefix}/THROW_ERROR`);

  const writes = area<WithHomes, GatewayWriteState>({
    status: (slice) => slice,
    selectSubject: selectRootId,
    gateway: gatewayWaits({ awaitGatewayEvent, clearGatewayEvent, throwError }),
  });
  writes.on(awaitGatewayEvent, (slice) => {
    slice.pending = true;
  });
  writes.on(clearGatewayEvent, (slice) => {
    slice.pending = false;
  });
  writes.on(throwError, (slice, { payload }) => {
    slice.error = payload;
  });
  writes.follow(throwError, readAfterTimeout);

  return {
    request: writes.request,
    saga: writes.saga,
    clearError: writes.clear(`${prefix}/CLEAR_ERROR`),
    reducer: createReducer(initialState, (on) => {
      on.addMatcher(...writes.cases);
    }),
  };
}
