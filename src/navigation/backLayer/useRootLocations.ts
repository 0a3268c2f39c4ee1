import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '#/core/store/rootState';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { useInternetRestored } from '#/core/utils/hooks/useInternetReachable';
import { fetchRootLocations, selectRootId, selectRootLocations, switchRootLocation } from '#/homes';

/** The user's homes. Fetches them on mount, and selects the first when they first arrive. */
export function useRootLocations() {
  const dispatch = useDispatch();
  const homes = useAppSelector(selectRootLocations);
  const selectedId = useAppSelector(selectRootId);
  const failed = useAppSelector(({ homes }) => homes.rootLocationsError !== undefined);

  useEffect(() => {
    dispatch(fetchRootLocations());
  }, [dispatch]);
  useInternetRestored(() => {
    if (failed) dispatch(fetchRootLocations());
  });
  // The fetch may have failed, and without a list the menu cannot be opened.
  useAppStateChange((status) => {
    if (status === 'active' && (!selectedId || homes.length === 0)) dispatch(fetchRootLocations());
  });

  const firstId = homes[0]?.locationId;
  const hadHomes = useRef(firstId !== undefined);
  useEffect(() => {
    if (firstId && !hadHomes.current && !selectedId) dispatch(switchRootLocation(firstId));
    hadHomes.current = firstId !== undefined;
  }, [dispatch, firstId, selectedId]);

  return { homes, selectedId };
}
