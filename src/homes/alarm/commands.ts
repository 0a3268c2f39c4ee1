import { type Action, isAnyOf } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { cancel, put, take } from 'redux-saga/effects';
import { isHttpResponse } from '#/core/api/http';
import {
  type AlarmErrorDetails,
  type ArmAlarmPayload,
  armAlarmRequest,
  disarmAlarmRequest,
  updateGatewayHistoryLogRequest,
} from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { AlarmStateValue } from '#/core/enums';
import { ErrorCodes, getErrorCode, LocalErrorCode } from '#/core/errors';
import { ExpectedError, type RequestAction } from '#/core/store/area';
import { call, finishesWithin, select } from '#/core/store/effects';
import { showError } from '#/core/utils/snackbar';
import { detailsOf } from '../errorDetails';
import { gatewayOf } from '../gateway/lookup';
import type { IasZoneError } from '../records';
import { selectAlarmState, selectRootId } from '../selectors';
import { throwDoorLockError } from '../sharedActions';
import { isArmed } from '../state';
import { fetchAlarmState } from './reading';
import {
  ALLOWED_PIN_ATTEMPTS,
  alarm,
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

/** The event does not identify its command, so any alarm state event counts as the confirmation. */
const confirmedWhen = (seen: () => SagaIterator<boolean>) => ({ by: updateAlarmState, test: () => true, seen });
function* isArmedNow(): SagaIterator<boolean> {
  return isArmed(yield* select(selectAlarmState));
}
function* isDisarmedNow(): SagaIterator<boolean> {
  return !(yield* isArmedNow());
}

export const ARM_ALARM = 'Home/Alarm/ARM_ALARM';
export const [armAlarm, armAlarmSuccess, armAlarmFailure] = alarm.request(ARM_ALARM, {
  payload: (body: ArmAlarmPayload, markLogsAsRead = false) => ({ ...body, markLogsAsRead }),
  about: ({ locationId }) => locationId,
  *call({ markLogsAsRead, ...body }, home, wait): SagaIterator<void> {
    try {
      if (markLogsAsRead) {
        const { id } = yield* gatewayOf(home);
        yield* call(updateGatewayHistoryLogRequest, id, { acknowledgeAll: true }, wait?.signal);
      }
      yield* call(armAlarmRequest, body, wait?.signal);
    } catch (reason) {
      const { pin, ...requestData } = body;
      yield* handleAlarmError(reason, home, requestData);
    }
    yield* putIfSelected(home, setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS));
  },
  confirmed: confirmedWhen(isArmedNow),
  reportLate: true,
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
      yield* call(disarmAlarmRequest, body, wait?.signal);
    } catch (reason) {
      yield* handleAlarmError(reason, home);
    }
    // Already disarmed: the gateway will not send an event.
    if (wait && (yield* select(selectAlarmState)) === AlarmStateValue.DISARMED) yield cancel(wait.task);
    yield* putIfSelected(home, setRemainingPinAttempts(ALLOWED_PIN_ATTEMPTS));
  },
  confirmed: confirmedWhen(isDisarmedNow),
  reportLate: true,
});

/**
 * An event may end a command's wait although the state does not show the command. Then this reads the state, and
 * reports a silent gateway if the command has never shown by its timeout.
 */
const verify = (seen: () => SagaIterator<boolean>) =>
  function* ({ payload, meta }: RequestAction<{ locationId: string }>): SagaIterator {
    let eventCame = false;
    function* watch(): SagaIterator {
      let everSeen = false;
      while (!(eventCame && everSeen) && (yield* select(selectRootId)) === payload.locationId) {
        const action: Action<string> & { meta?: { id?: string; armFailed?: true } } = yield take('*');
        const refused = isAnyOf(armAlarmFailure, disarmAlarmFailure)(action as Action) && action.meta?.id === meta.id;
        if (refused || action.type === ARM_ALARM || action.type === DISARM_ALARM) return;
        const seenNow = yield* seen();
        everSeen ||= seenNow;
        if (action.type === updateAlarmState.type && !eventCame) {
          eventCame = true;
          // A state in doubt is being read already.
          if (!seenNow && !(yield* select(({ homes }) => homes.alarmInDoubt))) yield put(fetchAlarmState());
        }
        if (action.meta?.armFailed) return;
      }
    }
    const ended = yield* finishesWithin(EditionConfig.gatewayResponseTimeout, watch);
    // Without any event, the wait itself reports the timeout.
    if (ended || !eventCame) return;
    yield put(throwDoorLockError(LocalErrorCode.GATEWAY_NO_RESPONSE));
    // The request has ended, so its sender no longer reports for it.
    yield* call(showError, LocalErrorCode.GATEWAY_NO_RESPONSE);
  };
alarm.follow(armAlarm, verify(isArmedNow));
alarm.follow(disarmAlarm, verify(isDisarmedNow));

export const HANDLE_PIN_VALIDATION_ERROR = 'Home/Alarm/HANDLE_PIN_VALIDATION_ERROR';
/** Treats a failed PIN check (an error code or an error response) as a failed arm request. */
export const [handlePinValidationError] = alarm.request(HANDLE_PIN_VALIDATION_ERROR, {
  quiet: true,
  about: (reason: unknown) =>
    isHttpResponse(reason) ? (reason.config.body as { locationId?: string } | undefined)?.locationId : null,
  call: (reason, home) => handleAlarmError(reason, home),
  types: { failure: armAlarmFailure.type },
});
