import { sameValue } from '#/core/forms/values';
import type { RootState } from '#/core/store/rootState';
import { supportedDeviceGroupStates } from '#/Devices/catalog';
import type { DeviceGroupScene, DeviceRecord } from '#/homes/records';
import { selectHome, selectScene } from '#/homes/selectors';

export const RESTORE_TIMEOUT_MS = 10_000;

/** Whether the devices show the scene's recorded states. A later entry for the same state replaces an earlier one. */
function showsScene(devices: readonly DeviceRecord[], { state: recorded }: DeviceGroupScene) {
  const expected = new Map(
    (recorded ?? [])
      .filter(({ state }) => supportedDeviceGroupStates.some((supported) => supported === state))
      .map((entry) => [`${entry.id}/${entry.feature}/${entry.state}`, entry]),
  );
  return [...expected.values()].every(({ id, feature, state, value }) => {
    const actual = devices.find((device) => device.id === id)?.features?.[feature]?.states[state];
    return actual !== undefined && sameValue(actual.value, value);
  });
}

type Store = { getState: () => RootState; subscribe: (listener: () => void) => () => void };

/**
 * Calls `onEnd` when a change of the devices leaves them as the scene has recorded them, or after the timeout. Returns
 * the function that stops the wait.
 */
export function waitForScene(store: Store, sceneId: string, onEnd: () => void) {
  let seen = selectHome(store.getState())?.devices;
  const timer = setTimeout(end, RESTORE_TIMEOUT_MS);
  const unsubscribe = store.subscribe(() => {
    const devices = selectHome(store.getState())?.devices;
    if (devices === seen) return;
    seen = devices;
    const scene = selectScene(store.getState(), sceneId);
    if (devices && scene && showsScene(devices, scene)) end();
  });

  function stop() {
    clearTimeout(timer);
    unsubscribe();
  }
  function end() {
    stop();
    onEnd();
  }
  return stop;
}
