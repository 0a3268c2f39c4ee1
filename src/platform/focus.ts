import { AccessibilityInfo, type View } from 'react-native';
import { channel } from './channel';

export type FocusOptions = {
  /** It covers only what stands beside it; the rest, and a header or tab bar there, stay within reach. */
  besideOnly: boolean;
  onEscape: () => void;
};

let covers = 0;
const changes = channel();
function count(by: 1 | -1) {
  covers += by;
  changes.emit();
}

/** Whether something lies over the whole app. */
export const cover = { isThere: () => covers > 0, onChange: changes.listen };

/** Brings the screen reader to what has just opened. The returned function lets go again. */
export function holdFocus(view: View, { besideOnly }: FocusOptions) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  if (besideOnly) return () => {};
  count(1);
  return () => count(-1);
}
