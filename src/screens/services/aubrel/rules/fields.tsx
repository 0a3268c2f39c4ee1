// Fields that the kinds of rule share.
import type { ComponentProps } from 'react';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { Menu } from '#/components/Menu';
import type { Field } from '#/core/forms/useForm';
import { useTimePeriodPicker } from '#/core/utils/hooks/useTimePeriodPicker';
import { GroupedDevicesList } from './GroupedDevicesList';

/**
 * Made to take the spread result of `form.field(...)` for a string, plus the label.
 */
export const NameField = (props: Field<string> & { label: string }) => (
  <TextFieldContainer first>
    <TextField autoTrim returnKeyType="done" {...props} />
  </TextFieldContainer>
);

/** 10 to 50 minutes, then 1 to 24 hours. */
function useMovementRuleTimePicker() {
  // Gives 10, 20, 30, 40 and 50 minutes. The hours list takes over at 1, so no length is offered
  // twice and the joined list runs from short to long.
  const minutes = useTimePeriodPicker({ mode: 'minutes', minValue: 10, maxValue: 50, pickerStep: 10 });
  const hours = useTimePeriodPicker({ mode: 'hours', minValue: 1, maxValue: 24 });
  return [...minutes, ...hours];
}

export function PeriodItem(props: Field<number> & { label: string }) {
  const periods = useMovementRuleTimePicker();
  return <Menu.PickerItem data={periods} {...props} />;
}

/**
 * The two selection props are left out because `field` supplies both of them.
 */
type DevicesSectionProps = Omit<ComponentProps<typeof GroupedDevicesList>, 'selectedDevices' | 'onSelectDevice'> & {
  title: string;
  description?: string;
  field: Field<string[]>;
};

/**
 * The rule type and the room filters pass through to the list untouched. The list reports the
 * complete new array of ids, not the one that was ticked, so it replaces the field's value as a
 * whole.
 */
export const DevicesSection = ({ title, description, field, ...list }: DevicesSectionProps) => (
  <Menu.Section noDivider title={title} description={description}>
    <GroupedDevicesList
      {...list}
      selectedDevices={field.value}
      onSelectDevice={(ids) => field.onChangeFieldValue(field.name, ids)}
    />
  </Menu.Section>
);
