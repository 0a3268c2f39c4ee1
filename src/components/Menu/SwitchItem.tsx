import { Switch, type SwitchProps } from '#/components/Switch';
import { Item, type MenuItemProps } from './Item';

export type SwitchItemProps = MenuItemProps & {
  name?: string;
  /** Takes the place of `onChange` where the row has a name. */
  onChangeFieldValue?: (name: string, value: boolean) => void;
  onChange?: (value: boolean) => void;
  /** Its `value` is the switch's. */
  switchProps?: SwitchProps;
  /** A busy sign stands in the switch's place. */
  pending?: boolean;
};

/** A row with a switch. Only the switch turns grey and still, not the row. */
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
