import { createAlarmPinRequest } from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { currentState } from '#/core/store/rootState';
import { defineSlice } from '#/core/store/slice';
import { selectCurrentUserId } from '#/core/store/user';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { setUserAlarmPin } from '#/homes/alarm/state';
import { gatewayWriteArea } from './gatewayWrites';

const pin = gatewayWriteArea('PIN', 'AWAIT_PIN_GATEWAY_EVENT');

function isSignedInUser(userId: string): boolean {
  const root = currentState();
  return root !== undefined && selectCurrentUserId(root) === userId;
}

/** Sets the user's own alarm PIN at the selected home. Technicians send no `password`. */
export const [changePIN, changePINSuccess, changePINFailure] = pin.request('PIN/CHANGE_PIN', {
  call: async (body: { pin: string; password?: string }, locationId) => {
    if (!locationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
    await createAlarmPinRequest({ ...body, locationId });
  },
  confirmed: {
    by: setUserAlarmPin,
    // `value` is false for a deleted PIN.
    test: ({ value, locationId, userId }, _, home) => value && locationId === home && isSignedInUser(userId),
  },
});

const { clearError, reducer: changePinReducer, saga: pinSaga } = pin;
export const pinErrors: ErrorSource = { select: (root) => root.pin.error, clear: clearError };
export const pinSlice = defineSlice({ reducer: changePinReducer, saga: pinSaga });
