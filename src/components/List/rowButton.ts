import { Platform } from 'react-native';

/**
 * Makes a row's text block its accessible button, so that the row's other controls are not nested in a button. Touches
 * bubble up to the row, but TalkBack clicks this view alone, and React Native's row ignores such a click.
 */
export const rowButton = (disabled: boolean, onPress?: () => void) =>
  ({
    accessible: true,
    accessibilityRole: 'button',
    'aria-disabled': disabled,
    tabIndex: disabled ? -1 : 0,
    ...(Platform.OS === 'android' && !disabled && { onClick: onPress }),
  }) as const;
