import { AccessibilityInfo, type View } from 'react-native';
import { channel } from './channel';

export type FocusOptions = {
  /** The layer covers only its siblings; headers, tab bars and the rest of the app stay reachable. */
  besideOnly: boolean;
  onEscape: () => void;
};

let covers = 0;
const changes = channel();
function count(by: 1 | -1) {
  covers += by;
  changes.emit();
}

/** Whether a modal layer covers the whole app. */
export const cover = { isThere: () => covers > 0, onChange: changes.listen };

/** Moves screen reader focus to a layer that has just opened. Returns the release function. */
export function holdFocus(view: View, { besideOnly }: FocusOptions) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  if (besideOnly) return () => {};
  count(1);
  return () => count(-1);
}
