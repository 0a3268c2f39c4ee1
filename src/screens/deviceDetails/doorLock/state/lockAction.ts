import { type Action, createAction, nanoid } from '@reduxjs/toolkit';
import type { SagaIterator, Task } from 'redux-saga';
import { call as callEffect, cancel, delay, fork, join, put, race, take } from 'redux-saga/effects';
import { lockDoorLockRequest } from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { currentLanguage } from '#/core/i18n';
import { ExpectedError, gatewayTimeout, isTimeout, isUnanswered, silently, withDeadline } from '#/core/store/area';
import { select } from '#/core/store/effects';
import { dispatchToStore, findDevice, type RootState } from '#/core/store/rootState';
import { deviceFormats } from '#/core/utils/formatters/devices';
import { followSubject } from '#/core/utils/subject';
import { deviceCatalog } from '#/Devices/catalog';
import { handleDoorLockFailedToLock } from '#/homes/devices';
import { fetchHome } from '#/homes/locations';
import { selectRootId } from '#/homes/selectors';
import { setLockActionPending } from '#/homes/sharedActions';
import { isDown } from '#/homes/socket';
import { announce } from '#/platform/announce';
import { fetchKeychain } from '#/screens/keychain/state';
import { commands } from './areas';
import { concernsLock } from './users';

/** `id` ties the typed code to the one unlock that asked for it. */
export type DoorCodeInputRequest = { id: string; supportedCodeLengths: readonly number[] };

const showDoorCodeInput = createAction<DoorCodeInputRequest>('DoorLock/SHOW_DOOR_CODE_INPUT');
commands.on(showDoorCodeInput, (slice, { payload }) => {
  slice.doorCodeInput = { ...payload, visible: true };
});
/** Closes the prompt. Unless a code was submitted first, its unlock ends as dismissed. */
export const hideDoorCodeInput = createAction('DoorLock/HIDE_DOOR_CODE_INPUT');
commands.on(hideDoorCodeInput, (slice) => {
  slice.doorCodeInput = { visible: false };
});
/** Has no reducer: the code is never stored. */
export const submitDoorCode = createAction<{ id: string | undefined; pin: string }>('DoorLock/SUBMIT_DOOR_CODE');

/** Returns the typed code, null if the prompt was closed or replaced, and undefined if the lock needs no code. */
function* askForCode(deviceId: string): SagaIterator<string | null | undefined> {
  const device = yield* select(findDevice, deviceId);
  const model = device && deviceCatalog[device.modelId];
  if (!model) throw LocalErrorCode.UNKNOWN_ERROR;
  const { codeToUnlock, supportedCodeLengths = [] } = model;
  if (codeToUnlock !== 'required' && !(codeToUnlock === 'optional' && device.settings?.pinRequiredUnlockRemote)) return;

  const id = nanoid();
  yield put(showDoorCodeInput({ id, supportedCodeLengths }));
  const { release } = followSubject(() => dispatchToStore(hideDoorCodeInput()));
  try {
    while (yield* select(({ doorLock }) => doorLock.doorCodeInput.id === id)) {
      const action: Action<string> = yield take('*');
      if (submitDoorCode.match(action) && action.payload.id === id) return action.payload.pin;
    }
    return null;
  } finally {
    release();
  }
}

commands.on(setLockActionPending, (slice, { payload }) => {
  slice.lockActionPending = payload;
});

const selectReport = (root: RootState, id: string) => findDevice(root, id)?.features?.lock?.states.state;

/** True once the store holds a new report of the lock's state, even of the same value. False if it fails to lock. */
function* nextReport(deviceId: string): SagaIterator<boolean> {
  const before = yield* select(selectReport, deviceId);
  while (true) {
    const action: Action<string> = yield take('*');
    if (handleDoorLockFailedToLock.match(action) && concernsLock(action.payload, deviceId)) return false;
    const report = yield* select(selectReport, deviceId);
    if (report && (report.value !== before?.value || report.lastUpdated !== before?.lastUpdated)) return true;
  }
}

/** For screen readers: the lock's buttons, one of which has the focus, do not say that their state has changed. */
function* announceState(deviceId: string): SagaIterator {
  const device = yield* select(findDevice, deviceId);
  const { t } = currentLanguage();
  const name = deviceFormats(t).getDeviceName(device?.name, device?.modelId, device?.manualName);
  const state = t(device?.features?.lock?.states.state?.value ? 'locked' : 'unlocked');
  announce(name ? `${name}: ${state}` : state);
}

function* readLocks(): SagaIterator<void> {
  const home = yield* select(selectRootId);
  yield put(silently(home ? fetchHome(home) : fetchKeychain()));
}

/** Some networks block the socket, which brings the reports. */
function* readWhileDown(): SagaIterator<never> {
  while (true) {
    yield delay(3000);
    if (isDown()) yield* readLocks();
  }
}

let watches = 0;
/**
 * Keeps `lockActionPending` set until the lock reports or the gateway times out. The last watch to end clears it.
 * Returns undefined on the timeout, and false if the lock fails to lock.
 */
function* watchLock(deviceId: string): SagaIterator<boolean | undefined> {
  watches += 1;
  try {
    yield put(setLockActionPending(true));
    const end = yield race({
      reported: callEffect(nextReport, deviceId),
      timeout: callEffect(gatewayTimeout),
      reads: callEffect(readWhileDown),
    });
    if (end.reported) yield* announceState(deviceId);
    return end.reported;
  } finally {
    watches -= 1;
    if (watches === 0) yield put(setLockActionPending(false));
  }
}

type LockCommand = { deviceId: string; lock: boolean };
const lockCommandSent = createAction<LockCommand>('DoorLock/LOCK_COMMAND_SENT');
/** Only once it is sent: a dismissed prompt for a code leaves the earlier command alone. */
const supersededBy = (command: LockCommand, later: Action) =>
  lockCommandSent.match(later) && later.payload !== command && later.payload.deviceId === command.deviceId;

/** However the command has ended, this phone may only have missed the lock's report. */
commands.follow(lockCommandSent, function* ({ payload: command }): SagaIterator {
  const { later } = yield race({
    later: take((action: Action) => supersededBy(command, action)),
    timeout: callEffect(gatewayTimeout),
  });
  const report = yield* select(selectReport, command.deviceId);
  if (!later && report && report.value !== command.lock) yield* readLocks();
});

const requestLockActionSuccess = createAction('DoorLock/REQUEST_LOCK_ACTION_SUCCESS');
const requestLockActionCancelled = createAction('DoorLock/REQUEST_LOCK_ACTION_CANCELLED');
for (const action of [requestLockActionSuccess, requestLockActionCancelled]) {
  commands.on(action, (slice) => {
    slice.loading = false;
  });
}

/**
 * Locks or unlocks any lock, after asking for a door code if it needs one. The request lasts as long as the lock's
 * spinner; its result says whether the lock reported its state. A dismissed prompt or a silent lock is no error.
 */
export const [requestLockAction] = commands.request('DoorLock/REQUEST_LOCK_ACTION', {
  payload: (deviceId: string, lock: boolean): LockCommand => ({ deviceId, lock }),
  supersededBy,
  repeatable: 1000,
  types: { success: 'DoorLock/LOCK_ACTION_ENDED' },
  *call(command): SagaIterator<{ reported: boolean }> {
    const { deviceId, lock } = command;
    const pin = lock ? undefined : yield* askForCode(deviceId);
    if (pin === null) {
      yield put(requestLockActionCancelled());
      return { reported: false };
    }
    // Started before sending: the report may overtake the response.
    const watch: Task = yield fork(watchLock, deviceId);
    yield put(lockCommandSent(command));
    try {
      yield* withDeadline((signal) => lockDoorLockRequest(deviceId, { lock, pin }, signal));
      yield put(requestLockActionSuccess());
      const reported: boolean | undefined = yield join(watch);
      // As the request's own failure, it also shows after the user has gone on to the next door.
      if (reported === false) throw new ExpectedError(LocalErrorCode.FAILED_TO_LOCK_DOORLOCK);
      return { reported: reported === true };
    } catch (reason) {
      // The watch stands still while the app is suspended, unlike the deadline: the report may only arrive now.
      const reported = isTimeout(reason) ? yield join(watch) : watch.result();
      const executed = reported && (yield* select(selectReport, deviceId))?.value === lock;
      if (executed && isUnanswered(reason)) return { reported: true };
      throw reason;
    } finally {
      yield cancel(watch);
    }
  },
});
