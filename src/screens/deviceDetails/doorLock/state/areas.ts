import { createAction } from '@reduxjs/toolkit';
import { LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import { area, gatewayWaits, type Status } from '#/core/store/area';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { commandErrors } from '#/homes/errorSources';
import { selectRootId } from '#/homes/selectors';
import { clearCommandError, setCommandError } from '#/homes/sharedActions';
import type { AccessActivityItem } from './activity';
import type { DoorCodeInputRequest } from './lockAction';
import type { DoorLockUser } from './users';

export type DoorLockState = Status & {
  /** The lock whose users and events the slice holds. */
  deviceId: string | null;
  /** A lock has been told to lock or unlock and has not reported yet. One flag for all locks. */
  lockActionPending: boolean;
  /** The success text of the last confirmed write, until a screen has shown it. */
  message: string | null;
  gatewayEvent: { pending: boolean };
  accessActivity: { loading: boolean; events: AccessActivityItem[]; fetchedAll: boolean };
  users: DoorLockUser[];
  /** By settings key: true until the backend has responded to its write. */
  settingsPending: Record<string, boolean>;
  doorCodeInput: Partial<DoorCodeInputRequest> & { visible: boolean };
};

export const initialState: DoorLockState = {
  deviceId: null,
  loading: false,
  lockActionPending: false,
  error: null,
  message: null,
  gatewayEvent: { pending: false },
  accessActivity: { loading: false, events: [], fetchedAll: false },
  users: [],
  settingsPending: {},
  doorCodeInput: { visible: false },
};

export type WithDoorLock = { doorLock: DoorLockState };
const selectSubject = ({ doorLock }: WithDoorLock) => doorLock.deviceId;

/** The subject of a request that needs a lock. */
export function requireLock(deviceId: string | null) {
  if (!deviceId) throw LocalErrorCode.DEVICE_NOT_FOUND;
  return deviceId;
}

export const awaitGatewayEvent = createAction('DoorLock/AWAIT_GATEWAY_EVENT', (actionType: string) => ({
  payload: { actionType },
}));
const clearGatewayEvent = createAction('DoorLock/CLEAR_GATEWAY_EVENT');

/** The users of the held lock, and the writes to it. */
export const heldLock = area<WithDoorLock, DoorLockState>({
  status: (slice) => slice,
  selectSubject,
  // Someone who sets up one door after the other must still learn that the first has not confirmed.
  gateway: gatewayWaits({
    awaitGatewayEvent,
    clearGatewayEvent,
    throwError: setCommandError,
    home: selectRootId,
  }),
});

/** The events of the held lock. They have their own `loading`, but share the slice's `error`. */
export const activity = area<WithDoorLock, DoorLockState>({
  status: {
    write(slice, { loading = slice.accessActivity.loading, error = slice.error }) {
      slice.accessActivity.loading = loading;
      slice.error = error;
    },
  },
  selectSubject,
});

/** Locking and unlocking. Without a subject, so that a failure still shows after the user has opened another lock. */
export const commands = area<WithDoorLock, DoorLockState>({ status: (slice) => slice });

heldLock.on(awaitGatewayEvent, (slice) => {
  slice.gatewayEvent.pending = true;
  slice.message = null;
});
heldLock.on(clearGatewayEvent, (slice) => {
  slice.gatewayEvent.pending = false;
});

// Other screens show this error too: it reports any command that the gateway did not confirm.
heldLock.on(setCommandError, (slice, { payload }) => {
  slice.loading = false;
  slice.error = payload;
  slice.gatewayEvent.pending = false;
});
heldLock.on(clearCommandError, (slice) => {
  slice.error = null;
});

/** Without the refusal to delete a master code, which gets an alert of its own. */
export const lockScreenErrors: ErrorSource = {
  ...commandErrors,
  blacklist: [RemoteErrorCode.CANT_DELETE_MASTER_CODE],
};
