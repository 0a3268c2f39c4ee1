import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { locationCommunityTypes, UserLocationRole } from '#/core/enums';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { findDevice, type RootState, useAppSelector } from '#/core/store/rootState';
import { selectHome } from '#/homes/selectors';
import { fetchLastEvents, initializeState, selectDeviceId } from './state';

/** Some editions hide a lock's events from the plain users of an apartment or office building. */
function selectEventsShown(root: RootState, id: string) {
  const home = selectHome(root);
  const place = findDevice(root, id)?.location;
  const plainUser = [home?.userRoleAtLocation, place?.userRole].includes(UserLocationRole.User);
  const types = [home?.location.locationType, place?.locationType];
  const community = locationCommunityTypes.some((type) => types.includes(type));
  return !(EditionConfig.disableDoorLockEventsLogForUserRoleAtCommunityLocation && plainUser && community);
}

/** Opens the lock in the slice with its last events, and reloads these whenever the screen regains focus. */
export function useLastEvents(id: string) {
  const store = useStore<RootState>();
  const focused = useScreenFocused();
  const shown = useAppSelector((root) => selectEventsShown(root, id));
  const pull = useRequest();
  const opened = useRef<string>(null);

  function reload() {
    if (shown) store.dispatch(fetchLastEvents());
  }
  const onFocus = useEffectEvent(() => {
    if (opened.current === id && selectDeviceId(store.getState()) === id) return reload();
    opened.current = id;
    store.dispatch(initializeState(id, { fetchEvents: true }));
  });
  useEffect(() => {
    if (focused) onFocus();
  }, [id, focused]);

  return { shown, reload, refreshControl: { refreshing: pull.busy, onRefresh: () => pull.send(fetchLastEvents()) } };
}
