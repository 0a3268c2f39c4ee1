import { AccessibilityInfo, type View } from 'react-native';

export type FocusOptions = {
  /** It covers only what stands beside it; the rest, and a header or tab bar there, stay within reach. */
  besideOnly: boolean;
  onEscape: () => void;
};

/** Brings the screen reader to what has just opened. The returned function lets go again. */
export function holdFocus(view: View, _options: FocusOptions) {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}
