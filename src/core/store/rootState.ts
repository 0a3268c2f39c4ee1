import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
// biome-ignore lint/style/noRestrictedImports: the one upward import, and only a type.
import type { RootState } from '#/root/store';
import { entryById } from '../utils/records';

export type { RootState };

export const useAppSelector = useSelector.withTypes<RootState>();

type AppStore = { getState(): RootState; dispatch?: Dispatch; subscribe?: (listener: () => void) => () => void };
let store: AppStore | undefined;
/** Registers the store for `currentState` and `dispatchToStore`. Called once, when the store is created. */
export function provideStore(created: AppStore) {
  store = created;
}
/** For sagas and plain functions. Components use `useAppSelector`, which re-renders on a change. */
export const currentState = () => store?.getState();
export const currentHomeId = () => currentState()?.homes?.selectedRootId;
/** For plain functions. Components use `useDispatch` or `useRequest`, sagas `put`. */
export const dispatchToStore = (action: UnknownAction) => void store?.dispatch?.(action);
/** For plain functions. Returns the unsubscribe function. */
export const onStateChange = (listener: () => void) => store?.subscribe?.(listener) ?? (() => {});

type Device = NonNullable<RootState['homes']['locations'][string]>['devices'][number];

/** A device of the selected home or, while no home is selected, a private door of the keychain. */
export function findDevice({ homes, keychain }: RootState, id: string) {
  const devices = homes.selectedRootId ? homes.locations[homes.selectedRootId]?.devices : keychain.devices.privateDoors;
  return entryById(devices as readonly Device[] | undefined, id);
}
