import { Switch, type SwitchProps } from '#/components/Switch';
import { Item, type MenuItemProps } from './Item';

export type SwitchItemProps = Omit<MenuItemProps, 'value'> & {
  /** The switch's position. A text is shown beside the switch instead, as in `Menu.Item`. */
  value?: boolean | string | null;
  name?: string;
  /** Called instead of `onChange` when `name` is set. */
  onChangeFieldValue?: (name: string, value: boolean) => void;
  onChange?: (value: boolean) => void;
  /** Passed to the switch. */
  switchProps?: SwitchProps;
  /** Shows a spinner in place of the switch. */
  pending?: boolean;
};

/** Row with a switch. `disabled` and `loading` affect the switch only, not the row. */
export const SwitchItem = ({
  value,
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
  <Item accessible={false} {...row} value={typeof value === 'string' ? value : undefined}>
    <Switch
      accessibilityLabel={row.label}
      disabled={loading || disabled || !editable}
      value={value === true}
      onValueChange={(next) => (name ? onChangeFieldValue?.(name, next) : onChange?.(next))}
      {...switchProps}
      loading={pending}
    />
  </Item>
);
