import { Switch, type SwitchProps } from '#/components/Switch';
import { Item, type MenuItemProps } from './Item';

export type SwitchItemProps = MenuItemProps & {
  name?: string;
  /** Called instead of `onChange` when `name` is set. */
  onChangeFieldValue?: (name: string, value: boolean) => void;
  onChange?: (value: boolean) => void;
  /** Passed to the switch, including its `value`. */
  switchProps?: SwitchProps;
  /** Shows a spinner in place of the switch. */
  pending?: boolean;
};

/** Row with a switch. `disabled` and `loading` affect the switch only, not the row. */
export const SwitchItem = ({
  name,
  onChangeFieldValue,
  onChange,
  switchProps,
  pending = false,
  loading = false,
  disabled = false,
  editable = true,
  ...row
}: SwitchItemProps) => (
  <Item accessible={false} {...row}>
    <Switch
      accessibilityLabel={row.label}
      disabled={loading || disabled || !editable}
      onValueChange={(value) => (name ? onChangeFieldValue?.(name, value) : onChange?.(value))}
      {...switchProps}
      loading={pending}
    />
  </Item>
);
