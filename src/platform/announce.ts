import { AccessibilityInfo, Platform } from 'react-native';

/** Has the screen reader speak `text`, on iOS after what it is saying already. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/**
 * Whether the system itself speaks the changes of a text with `aria-live`. iOS has no live regions, and Android's speak
 * the label in place of the text.
 */
export const speaksChanges = (label: string | undefined) => Platform.OS === 'android' && !label;
