import { AccessibilityInfo, Platform, type TextProps } from 'react-native';

/** Has the screen reader speak `text`, on iOS after what it is saying already. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/**
 * Whether the system itself speaks the changes of a text with `aria-live`. iOS has no live regions, and Android's speak
 * the label in place of the text. Neither speaks an alert that appears.
 */
export const speaksChanges = ({ accessibilityLabel, role }: TextProps) =>
  Platform.OS === 'android' && !accessibilityLabel && role !== 'alert';

/** A text's label for screen readers. iOS speaks nothing else of a labelled text, neither its value nor its hint. */
export const textLabel = ({ accessibilityLabel: label, accessibilityValue, accessibilityHint }: TextProps) =>
  Platform.OS === 'ios' && label
    ? [label, accessibilityValue?.text ?? accessibilityHint].filter(Boolean).join(', ')
    : label;
