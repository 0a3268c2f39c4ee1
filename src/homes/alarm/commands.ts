import type { Action } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { call, cancel, put, select } from 'redux-saga/effects';
import { isHttpResponse } from '#/core/api/http';
import {
  type AlarmErrorDetails,
  type ArmBody,
  armAlarmRequest,
  disarmAlarmRequest,
  updateGatewayHistoryLogRequest,
} from '#/core/api/requests';
import { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, getErrorCode, LocalErrorCode } from '#/core/errors';
import { ExpectedError } from '#/core/store/area';
import { detailsOf } from '../errorDetails';
import { gatewayOf } from '../gateway/lookup';
import type { IasZoneError } from '../records';
import { selectAlarmState, selectRootId } from '../selectors';
import { isArmed } from '../state';
import {
  ALLOWED_PIN_ATTEMPTS,
  alarm,
  setAlarmActionSuspended,
  setIasZoneError,
  setRemainingPinAttempts,
  updateAlarmState,
} from './state';

/** These actions concern the selected home. What is learned of another by now is dropped. */
function* learn(home: string | null, action: Action): SagaIterator<void> {
  if ((yield select(selectRootId)) === home) yield put(action);
}

/** Keeps what a refusal tells for the next attempt. */
function* refused(
  reason: unknown,
  home: string | null,
  requestData?: IasZoneError['requestData'],
): SagaIterator<never> {
  const details = detailsOf<AlarmErrorDetails>(reason);
  if (details.remainingPinAttempts) yield* learn(home, setRemainingPinAttempts(details.remainingPinAttempts));
  if (details.suspendedUntil) yield* learn(home, setAlarmActionSuspended(details.suspendedUntil));
  const code = getErrorCode(reason);
  if (code === ErrorCodes.CANT_ARM_LOCATION_ON_DEVICE_IN_SABOTAGE) {
    // Nobody can leave the gateway itself out.
    if (details.gatewayWithSabotage) throw new ExpectedError(LocalErrorCode.UNREPORTED_SABOTAGE_ON_GATEWAY);
    if (requestData) yield* learn(home, setIasZoneError({ code, details, requestData }));
  }
  throw reason;
}

/** The event does not name its command, so any news of the alarm ends the wait. */
const confirmed = { by: updateAlarmState, test: () => true };

export const ARM_ALARM = 'Home/Alarm/ARM_ALARM';
export const [armAlarm, armAlarmSuccess, armAlarmFailure] = alarm.request(ARM_ALARM, {
  payload: (body: ArmBody, markLogsAsRead = false) => ({ ...body, markLogsAsRead }),
  about: ({ locationId }) => locationId,
  *call({ markLogsAsRead, ...body }, home, wait): SagaIterator<void> {
    try {
      if (markLogsAsRead) {
        const { id } = yield* gatewayOf(home);
        yield call(updateGatewayHistoryLogRequest, id, { acknowledgeAll: true }, wait?.signal);
      }
      yield call(armAlarmRequest, body, wait?.signal);
    } catch (reason) {
      const { pin, ...requestData } = body;
      yield* refused(reason, home, requestData);
    }
    yield* learn(home, setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS));
  },
  confirmed: {
    ...confirmed,
    *seen() {
      return isArmed(yield select(selectAlarmState));
    },
  },
});
alarm.on(armAlarm, (homes, { payload: { locationId } }) => {
  const home = homes.locations[locationId];
  if (home) home.alarm.iasZoneError = null;
});

export const DISARM_ALARM = 'Home/Alarm/DISARM_ALARM';
export const [disarmAlarm, disarmAlarmSuccess, disarmAlarmFailure] = alarm.request(DISARM_ALARM, {
  about: (body: { locationId: string; pin?: string }) => body.locationId,
  *call(body, home, wait): SagaIterator<void> {
    try {
      yield call(disarmAlarmRequest, body, wait?.signal);
    } catch (reason) {
      yield* refused(reason, home);
    }
    // Where nothing changes, no event comes.
    if (wait && (yield select(selectAlarmState)) === AlarmStateValue.DISARMED) yield cancel(wait.task);
    yield* learn(home, setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS));
  },
  confirmed: {
    ...confirmed,
    *seen() {
      return !isArmed(yield select(selectAlarmState));
    },
  },
});

export const HANDLE_PIN_VALIDATION_ERROR = 'Home/Alarm/HANDLE_PIN_VALIDATION_ERROR';
/** The check of a PIN before arming has failed, with a code or the backend's refusal: as if the arming had. */
export const [handlePinValidationError] = alarm.request(HANDLE_PIN_VALIDATION_ERROR, {
  quiet: true,
  about: (reason: unknown) =>
    isHttpResponse(reason) ? (reason.config.body as { locationId?: string } | undefined)?.locationId : null,
  call: (reason, home) => refused(reason, home),
  types: { failure: armAlarmFailure.type },
});
