/** Makes a row's text block its accessible button, so that the row's other controls are not nested in a button. */
export const rowButton = (disabled: boolean) =>
  ({
    accessible: true,
    accessibilityRole: 'button',
    'aria-disabled': disabled,
    tabIndex: disabled ? -1 : 0,
  }) as const;
