import { List, type ListItemProps } from '#/components/List';

type ChoiceListProps<Value> = {
  title?: string;
  items: readonly (ListItemProps & { itemKey: Value })[];
  value: Value;
  onChange: (value: Value) => void;
};

/** A radio list in which the whole row selects. */
export const ChoiceList = <Value extends string>({ title, items, value, onChange }: ChoiceListProps<Value>) => (
  <List.RadioButtonGroupSection title={title} value={value} onValueChange={(key) => onChange(key as Value)}>
    {items.map((item) => (
      <List.Item key={item.itemKey} {...item} withArrow={false} onPress={() => onChange(item.itemKey)} />
    ))}
  </List.RadioButtonGroupSection>
);
