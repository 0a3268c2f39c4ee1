import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { LocalErrorCode } from '#/core/errors';
import { select } from '#/core/store/effects';
import { fetchHome } from '../locations';
import { selectRootId } from '../selectors';
import { FETCH_KEYCHAIN, setCommandError, setKeychainDeviceConfigPercentage } from '../sharedActions';
import { device } from './area';
import {
  deviceIn,
  handleConfigProgressPercentageChanged,
  handleDoorLockFailedToLock,
  setDeviceConfigPercentage,
} from './events';

/** Progress for an unknown device triggers a refetch of its home, or of the keychain. */
device.follow(handleConfigProgressPercentageChanged, function* ({ payload }): SagaIterator {
  const { rootLocationId, id } = payload;
  if (yield* select(selectRootId)) {
    const known = yield* select(({ homes }) => deviceIn(homes, rootLocationId, id));
    yield put(known ? setDeviceConfigPercentage(payload) : fetchHome(rootLocationId));
  } else {
    const known = yield* select(({ keychain }) => keychain.devices.privateDoors.some((door) => door.id === id));
    yield put(known ? setKeychainDeviceConfigPercentage(payload) : { type: FETCH_KEYCHAIN });
  }
});

device.follow(handleDoorLockFailedToLock, function* (): SagaIterator {
  yield put(setCommandError(LocalErrorCode.FAILED_TO_LOCK_DOORLOCK));
});
