import { rowButton } from '#/components/List/rowButton';
import type { SwitchProps } from '.';

/**
 * Makes a row the switch that it contains, so that screen readers reach label and switch as one element. Hide the inner
 * switch from them with `aria-hidden`. Only for rows without other controls.
 */
export const rowSwitch = ({ value, disabled = false, onValueChange }: SwitchProps): object | undefined => ({
  ...rowButton(disabled, () => onValueChange?.(!value)),
  accessibilityRole: 'switch',
  'aria-checked': value,
});
