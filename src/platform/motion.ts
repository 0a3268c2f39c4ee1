import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

let reduced = false;
const listeners = new Set<() => void>();
function learn(next: boolean) {
  reduced = next;
  for (const listener of listeners) listener();
}
AccessibilityInfo.isReduceMotionEnabled?.().then(learn, () => {});
AccessibilityInfo.addEventListener?.('reduceMotionChanged', learn);

export const reducedMotion = () => reduced;

/** Whether the phone's owner asked for less motion. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    reducedMotion,
    reducedMotion,
  );

/** Phones move things beside the app's own thread; a browser cannot. */
export const hasNativeDriver = Platform.OS !== 'web';
