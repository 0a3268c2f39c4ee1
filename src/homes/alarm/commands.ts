import { type Action, createAction, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';
import { isHttpResponse } from '#/core/api/http';
import {
  type AlarmErrorDetails,
  type ArmAlarmPayload,
  armAlarmRequest,
  disarmAlarmRequest,
  updateGatewayHistoryLogRequest,
  validateAlarmPinRequest,
} from '#/core/api/requests';
import { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, getErrorCode, LocalErrorCode } from '#/core/errors';
import { ExpectedError, silently } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import type { RootState } from '#/core/store/rootState';
import { detailsOf } from '../errorDetails';
import { gatewayOf } from '../gateway/lookup';
import type { IasZoneError } from '../records';
import { selectAlarmState, selectRootId } from '../selectors';
import { isArmed } from '../state';
import { fetchAlarmState, fetchAlarmStateSuccess } from './reading';
import {
  ALLOWED_PIN_ATTEMPTS,
  type AlarmEvent,
  ARM_ALARM,
  alarm,
  DISARM_ALARM,
  setAlarmActionSuspended,
  setIasZoneError,
  setRemainingPinAttempts,
  updateAlarmState,
} from './state';

/** These actions apply to the selected home, so they are dropped if the user has switched homes. */
function* putIfSelected(home: string | null, action: Action): SagaIterator<void> {
  if ((yield* select(selectRootId)) === home) yield put(action);
}

/** Stores the error details that the next attempt needs, then rethrows. */
function* handleAlarmError(
  reason: unknown,
  home: string | null,
  requestData?: IasZoneError['requestData'],
): SagaIterator<never> {
  const details = detailsOf<AlarmErrorDetails>(reason);
  if (details.remainingPinAttempts) yield* putIfSelected(home, setRemainingPinAttempts(details.remainingPinAttempts));
  if (details.suspendedUntil) yield* putIfSelected(home, setAlarmActionSuspended(details.suspendedUntil));
  const code = getErrorCode(reason);
  if (code === ErrorCodes.CANT_ARM_LOCATION_ON_DEVICE_IN_SABOTAGE) {
    // Unlike a sensor, the gateway cannot be bypassed.
    if (details.gatewayWithSabotage) throw new ExpectedError(LocalErrorCode.UNREPORTED_SABOTAGE_ON_GATEWAY);
    if (requestData) yield* putIfSelected(home, setIasZoneError({ code, details, requestData }));
  }
  throw reason;
}

function isShown(root: RootState, armed: boolean) {
  const state = selectAlarmState(root);
  return state !== AlarmStateValue.UNKNOWN && isArmed(state) === armed;
}
/**
 * An event does not identify its command, and may be too old to be stored. So the first event or read after which the
 * stored state shows the command's result confirms it. A home that is already disarmed sends no event: the backend's
 * response confirms its disarming. But a smoke or sabotage alarm of a disarmed home has to end first.
 */
const confirmedWhen = (armed: boolean) => ({
  by: {
    type: updateAlarmState.type,
    match: (action: Action<string>): action is PayloadAction<AlarmEvent | undefined> =>
      isAnyOf(updateAlarmState, fetchAlarmStateSuccess)(action) || disarmAlarmSuccess.match(action),
  },
  *test(event: AlarmEvent | undefined, _: unknown, __: unknown, before: RootState): SagaIterator<boolean> {
    if (armed && event?.armFailed) return true;
    const state = yield* select(selectAlarmState);
    const changed = state === AlarmStateValue.DISARMED || state !== selectAlarmState(before);
    return changed && (yield* select(isShown, armed));
  },
});
type AlarmCommand = { locationId: string };
/** Aborts a running command, so that one which hangs does not arrive after the user has cancelled it. */
export const cancelAlarmCommand = createAction<AlarmCommand>('Home/Alarm/CANCEL_COMMAND');
const supersededBy = ({ locationId }: AlarmCommand, { type, payload }: PayloadAction<unknown>) =>
  [ARM_ALARM, DISARM_ALARM, cancelAlarmCommand.type].includes(type) &&
  (payload as AlarmCommand).locationId === locationId;

export const [armAlarm, armAlarmSuccess, armAlarmFailure] = alarm.request(ARM_ALARM, {
  payload: (body: ArmAlarmPayload, markLogsAsRead = false) => ({ ...body, markLogsAsRead }),
  subject: ({ locationId }) => locationId,
  *call({ markLogsAsRead, ...body }, home, { signal }): SagaIterator<void> {
    try {
      if (markLogsAsRead) {
        const { id } = yield* gatewayOf(home);
        yield* call(updateGatewayHistoryLogRequest, id, { acknowledgeAll: true }, signal);
      }
      yield* call(armAlarmRequest, body, signal);
    } catch (reason) {
      const { pin, ...requestData } = body;
      yield* handleAlarmError(reason, home, requestData);
    }
    yield* putIfSelected(home, setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS));
  },
  confirmed: confirmedWhen(true),
  supersededBy,
  reportLate: true,
});
alarm.on(armAlarm, (homes, { payload: { locationId } }) => {
  const home = homes.locations[locationId];
  if (home) home.alarm.iasZoneError = null;
});

export const [disarmAlarm, disarmAlarmSuccess, disarmAlarmFailure] = alarm.request(DISARM_ALARM, {
  subject: (body: { locationId: string; pin?: string }) => body.locationId,
  *call(body, home, { signal }): SagaIterator<void> {
    try {
      yield* call(disarmAlarmRequest, body, signal);
    } catch (reason) {
      yield* handleAlarmError(reason, home);
    }
    yield* putIfSelected(home, setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS));
  },
  confirmed: confirmedWhen(false),
  supersededBy,
  repeatable: 1000,
  reportLate: true,
});

/** The event or the response may have been lost, so the state is read while the command waits, and once after that. */
const readUntilShown = (armed: boolean) =>
  function* ({ payload }: { payload: AlarmCommand }): SagaIterator {
    for (let pending = true; pending; ) {
      yield delay(4000);
      pending = yield* select(({ homes }) => homes.pending);
      if ((yield* select(selectRootId)) !== payload.locationId || (!pending && (yield* select(isShown, armed)))) return;
      yield put(silently(fetchAlarmState()));
    }
  };
alarm.follow(armAlarm, readUntilShown(true));
alarm.follow(disarmAlarm, readUntilShown(false));

export const HANDLE_PIN_VALIDATION_ERROR = 'Home/Alarm/HANDLE_PIN_VALIDATION_ERROR';
/** Treats a failed PIN check (an error code or an error response) as a failed arm request. */
export const [handlePinValidationError] = alarm.request(HANDLE_PIN_VALIDATION_ERROR, {
  quiet: true,
  subject: (reason: unknown) =>
    isHttpResponse(reason) ? (reason.config.body as { locationId?: string } | undefined)?.locationId : null,
  call: (reason, home) => handleAlarmError(reason, home),
  types: { failure: armAlarmFailure.type },
});

const pinFailure = (body: AlarmCommand & { pin: string }): Promise<unknown> =>
  validateAlarmPinRequest(body).then(
    ({ data }) => (data.isValid ? undefined : ErrorCodes.WRONG_PIN),
    (reason: unknown) => reason,
  );
const VALIDATE_PIN = 'Home/Alarm/VALIDATE_PIN';
/** Checks a PIN before an arming. Resolves with whether it was accepted; a failure is stored as the alarm's error. */
export const [validateAlarmPin] = alarm.request(VALIDATE_PIN, {
  quiet: true,
  read: true,
  repeatable: 1000,
  // The refusal of a PIN that was typed before must not show after the next one was accepted.
  supersededBy: (_, { type }) => type === VALIDATE_PIN,
  subject: ({ locationId }: Parameters<typeof pinFailure>[0]) => locationId,
  *call(body, home): SagaIterator<boolean> {
    const failure = yield* call(pinFailure, body);
    yield* putIfSelected(
      home,
      failure ? handlePinValidationError(failure) : setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS),
    );
    return !failure;
  },
});
