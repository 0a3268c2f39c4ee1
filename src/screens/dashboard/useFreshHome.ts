import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { ErrorCodes } from '#/core/errors';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { useInternetRestored } from '#/core/utils/hooks/useInternetReachable';
import { showError } from '#/core/utils/snackbar';
import { fetchHome, fetchRootLocations, selectRootId } from '#/homes';
import { wsConnect } from '#/homes/socket';

/** Reloads the selected home on focus, on a return to the foreground, and when the Internet is back. */
export function useFreshHome() {
  const dispatch = useDispatch();
  const homeId = useAppSelector(selectRootId);
  const listFailed = useAppSelector(({ homes }) => homes.rootLocationsError !== undefined);

  // Not `useLoadOnFocus`: a switch of homes loads the new home itself.
  const focused = useScreenFocused();
  const onFocus = useEffectEvent(() => {
    if (homeId) dispatch(fetchHome(homeId));
  });
  useEffect(() => {
    if (focused) onFocus();
  }, [focused]);

  function reconnect() {
    if (!homeId) return;
    // First, so that the fetch does not rely on a connection that may be dead.
    wsConnect(homeId);
    dispatch(fetchHome(homeId));
  }
  // The socket would otherwise wait out its backoff, up to 30 seconds without alarm events.
  useInternetRestored(reconnect);
  useAppStateChange((status) => {
    if (status === 'active') reconnect();
  });

  // Fetching the list selects another home. If the list itself was refused, fetching it again would loop.
  const accessLost = useAppSelector(({ homes }) => homes.error === ErrorCodes.NO_ACCESS_TO_LOCATION) && !listFailed;
  useEffect(() => {
    if (!accessLost) return;
    // The fetch clears the stored error before the snackbar has seen it.
    showError(ErrorCodes.NO_ACCESS_TO_LOCATION);
    dispatch(fetchRootLocations());
  }, [accessLost, dispatch]);
}
