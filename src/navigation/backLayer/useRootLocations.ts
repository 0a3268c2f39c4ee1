import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { silently } from '#/core/store/area';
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
  useAppStateChange((status) => {
    // A home may have been shared or renamed, or its alarm PIN created, while no event could arrive.
    if (status === 'active') dispatch(silently(fetchRootLocations()));
  });

  const firstId = homes[0]?.locationId;
  const hadHomes = useRef(firstId !== undefined);
  useEffect(() => {
    if (firstId && !hadHomes.current && !selectedId) dispatch(switchRootLocation(firstId));
    hadHomes.current = firstId !== undefined;
  }, [dispatch, firstId, selectedId]);

  return { homes, selectedId };
}
