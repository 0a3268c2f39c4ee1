import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { getDeviceModelById } from '#/core/utils/devices';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { showSnackbar } from '#/core/utils/snackbar';
import { DeviceModel, doorLockFeaturesBlacklist } from '#/Devices/catalog';
import { type InitializeOptions, initializeState, selectDeviceId, setMessage } from './state';

/**
 * Makes the slice hold this lock whenever the screen gains focus: a screen above may have opened another one. Returns
 * whether it does.
 */
export function useHeldLock(id: string | undefined, options?: InitializeOptions) {
  const store = useStore<RootState>();
  const focused = useScreenFocused();
  const hold = useEffectEvent(() => {
    if (id && selectDeviceId(store.getState()) !== id) store.dispatch(initializeState(id, options));
  });
  useEffect(() => {
    if (focused) hold();
  }, [id, focused]);
  return useAppSelector((root) => selectDeviceId(root) === id);
}

/** Shows the success text of each write that is confirmed after this screen has mounted, once the screen is focused. */
export function useDoorLockMessage() {
  const dispatch = useDispatch();
  const focused = useScreenFocused();
  const message = useAppSelector(({ doorLock }) => doorLock.message);
  useEffect(() => void dispatch(setMessage(null)), [dispatch]);
  useDidMountEffect(() => {
    if (!message || !focused) return;
    showSnackbar(message);
    dispatch(setMessage(null));
  }, [message, focused]);
}

export const useLockModel = (id: string) => useAppSelector((root) => getDeviceModelById(root, id));

export const hasFeature = (modelId: string | undefined, feature: keyof typeof doorLockFeaturesBlacklist) =>
  !doorLockFeaturesBlacklist[feature].some((model) => model === modelId);

/** Some editions do not support this lock without its radio module. */
export const isBlockedLock = (modelId?: string) =>
  modelId === DeviceModel.YALE_DOORMAN_L3_NO_LOCK_MODULE && EditionConfig.yaleModuleBlockAccess;
