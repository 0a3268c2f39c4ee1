import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { locationCommunityTypes, UserLocationRole } from '#/core/enums';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { findDevice, type RootState, useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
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

/** Opens the lock in the slice and loads its last events. */
export function useLastEvents(id: string) {
  const store = useStore<RootState>();
  const focused = useScreenFocused();
  const shown = useAppSelector((root) => selectEventsShown(root, id));
  const opened = useRef<string>(null);

  const hold = useEffectEvent(() => {
    if (opened.current !== id || selectDeviceId(store.getState()) !== id) store.dispatch(initializeState(id));
    opened.current = id;
  });
  useEffect(() => {
    if (focused) hold();
  }, [id, focused]);
  // After the effect above, as the events are those of the lock that the slice holds.
  const { reload, refreshControl } = useLoadOnFocus(shown && fetchLastEvents(), { subject: id });

  return { shown, reload, refreshControl };
}
