import { type HomesState, initialState } from './state';

/** Keeps the loaded homes and the selection; every request status starts idle again. */
export function resetTransientFlags(stored: HomesState): HomesState {
  const { rootLocations, locations, lastUpdated, initialHomeLoading, lastCreatedRoomId } = stored;
  const { selectedRootId, selectedRootIdLastUpdated, selectedLocationId } = stored;
  for (const home of Object.values(locations)) {
    for (const device of home?.devices ?? [])
      if (device.alarmProfileChangePending) device.alarmProfileChangePending = false;
    for (const scene of home?.automation?.scenes ?? []) scene.pending = false;
  }
  return {
    ...initialState,
    rootLocations,
    locations,
    lastUpdated,
    initialHomeLoading,
    lastCreatedRoomId,
    selectedRootId,
    selectedRootIdLastUpdated,
    selectedLocationId,
  };
}
