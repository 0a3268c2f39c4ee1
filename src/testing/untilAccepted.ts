import type { Dispatch } from '@reduxjs/toolkit';
import { dispatchRequest, type Outcome, type RequestAction } from '#/core/store/area/outcome';

/** Dispatches a request and resolves on the backend's response, without waiting for the gateway. */
export const untilAccepted = (dispatch: Dispatch, request: RequestAction) =>
  new Promise<Outcome>((resolve) => {
    const onAccepted = () => resolve({ done: true, error: null });
    dispatchRequest(dispatch, request, onAccepted).then(({ done, error }) => resolve({ done, error }));
  });
