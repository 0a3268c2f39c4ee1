import { AccessibilityInfo, type View } from 'react-native';

export type FocusOptions = {
  /** It covers only what stands beside it; the rest, and a header or tab bar there, stay within reach. */
  besideOnly: boolean;
  onEscape: () => void;
};

let covers = 0;
const listeners = new Set<() => void>();
function count(by: 1 | -1) {
  covers += by;
  for (const listener of listeners) listener();
}

/** Whether something lies over the whole app. */
export const cover = {
  isThere: () => covers > 0,
  onChange(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

/** Brings the screen reader to what has just opened. The returned function lets go again. */
export function holdFocus(view: View, { besideOnly }: FocusOptions) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  if (besideOnly) return () => {};
  count(1);
  return () => count(-1);
}
