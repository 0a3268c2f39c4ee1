import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { channel } from './channel';

let reduced = false;
const changes = channel();
function learn(next: boolean) {
  reduced = next;
  changes.emit();
}
AccessibilityInfo.isReduceMotionEnabled?.().then(learn, () => {});
AccessibilityInfo.addEventListener?.('reduceMotionChanged', learn);

export const reducedMotion = () => reduced;

/** Whether the phone's owner asked for less motion. */
export const useReducedMotion = () => useSyncExternalStore(changes.listen, reducedMotion, reducedMotion);

/** Phones move things beside the app's own thread; a browser cannot. */
export const hasNativeDriver = Platform.OS !== 'web';
