import { Switch, type SwitchProps } from '#/components/Switch';
import { rowSwitch } from '#/components/Switch/rowSwitch';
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
export function SwitchItem({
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
}: SwitchItemProps) {
  const inner = {
    value: value === true,
    disabled: loading || disabled || !editable || pending,
    onValueChange: (next: boolean) => (name ? onChangeFieldValue?.(name, next) : onChange?.(next)),
    ...switchProps,
  };
  // A row that can be pressed is a control beside its switch.
  const whole = row.onPress || row.rightIconComponent ? undefined : rowSwitch(inner);
  return (
    <Item accessible={false} {...row} {...whole} value={typeof value === 'string' ? value : undefined}>
      <Switch accessibilityLabel={row.label} {...inner} aria-hidden={whole !== undefined} loading={pending} />
    </Item>
  );
}
