import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { channel } from './channel';

let reduced = false;
const changes = channel();
function update(next: boolean) {
  reduced = next;
  changes.emit();
}
AccessibilityInfo.isReduceMotionEnabled?.().then(update, () => {});
AccessibilityInfo.addEventListener?.('reduceMotionChanged', update);

export const reducedMotion = () => reduced;

/** Whether the system's reduced-motion setting is on. */
export const useReducedMotion = () => useSyncExternalStore(changes.listen, reducedMotion, reducedMotion);

/** The value for Animated's `useNativeDriver`, which the web does not support. */
export const hasNativeDriver = Platform.OS !== 'web';
