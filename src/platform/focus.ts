import { AccessibilityInfo, Platform, type View } from 'react-native';
import { announce } from './announce';
import { channel } from './channel';

export type FocusOptions = {
  /** The layer covers only its siblings; headers, tab bars and the rest of the app stay reachable. */
  besideOnly: boolean;
  onEscape: () => void;
  label: () => string | undefined;
  /** Phones only: another layer over the whole app has opened above this one, or closed again. */
  onCover: (covered: boolean) => void;
};

/** The layers over the whole app, newest last. */
const layers: FocusOptions[] = [];
const changes = channel();

/** Whether a modal layer covers the whole app. */
export const cover = { isThere: () => layers.length > 0, onChange: changes.listen };

/** Moves screen reader focus to `content`, the part of a newly opened layer to read first. Returns the release function. */
export function holdFocus(_layer: View, content: View, options: FocusOptions) {
  AccessibilityInfo.sendAccessibilityEvent(content, 'focus');
  if (options.besideOnly) return () => {};
  // VoiceOver reads the first element in `content`. TalkBack moves only to a view that is an element itself.
  const label = options.label();
  if (Platform.OS === 'android' && label) announce(label);
  layers.at(-1)?.onCover(true);
  layers.push(options);
  changes.emit();
  return () => {
    layers.splice(layers.indexOf(options), 1);
    // Also the closed layer's own, as it may open again.
    for (const layer of [options, layers.at(-1)]) layer?.onCover(false);
    changes.emit();
  };
}
