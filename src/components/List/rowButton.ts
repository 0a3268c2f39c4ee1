import { Platform } from 'react-native';

/**
 * Makes a row's text block its accessible button, so that the row's other controls are not nested in a button. Touches
 * bubble up to the row. But TalkBack clicks this view alone, which React Native's row ignores, and VoiceOver touches its
 * middle, where something may float above the list, unless the view answers by itself.
 */
export const rowButton = (disabled: boolean, onPress?: () => void) =>
  ({
    accessible: true,
    accessibilityRole: 'button',
    'aria-disabled': disabled,
    tabIndex: disabled ? -1 : 0,
    ...(!disabled && { onAccessibilityTap: onPress, ...(Platform.OS === 'android' && { onClick: onPress }) }),
  }) as const;
