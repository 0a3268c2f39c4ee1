import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { LocalErrorCode } from '#/core/errors';
import { fetchHome } from '../locations';
import { selectRootId } from '../selectors';
import {
  FETCH_KEYCHAIN,
  setKeychainDeviceConfigPercentage,
  setLockActionPending,
  throwDoorLockError,
} from '../sharedActions';
import type { WithHomes } from '../state';
import { device } from './area';
import {
  deviceIn,
  handleConfigProgressPercentageChanged,
  handleDoorLockFailedToLock,
  setDeviceConfigPercentage,
} from './events';

type WithKeychain = { keychain: { devices: { privateDoors: readonly { id: string }[] } } };

/** A device that is being configured, and isn't known yet, comes with the list that it belongs to. */
device.follow(handleConfigProgressPercentageChanged, function* ({ payload }): SagaIterator {
  const { rootLocationId, id } = payload;
  if (yield select(selectRootId)) {
    const known = yield select(({ homes }: WithHomes) => deviceIn(homes, rootLocationId, id));
    yield put(known ? setDeviceConfigPercentage(payload) : fetchHome(rootLocationId));
  } else {
    const known = yield select(({ keychain }: WithKeychain) =>
      keychain.devices.privateDoors.some((door) => door.id === id),
    );
    yield put(known ? setKeychainDeviceConfigPercentage(payload) : { type: FETCH_KEYCHAIN });
  }
});

device.follow(handleDoorLockFailedToLock, function* (): SagaIterator {
  yield put(setLockActionPending(false));
  yield put(throwDoorLockError(LocalErrorCode.FAILED_TO_LOCK_DOORLOCK));
});
