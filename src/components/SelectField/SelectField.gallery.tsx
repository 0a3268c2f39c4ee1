import { useState } from 'react';
import { SelectField as Controlled, type SelectFieldProps } from '#/components/ControlledSelectField';
import type { PickerValueType } from '#/components/DialogPicker';
import type { Samples } from '#/components/gallery';
import { SelectField } from '#/components/SelectField';

const items = ['Hall', 'Kitchen', 'Living room', 'Bedroom', 'Laundry and boiler room'].map((label, index) => ({
  value: index + 1,
  label,
}));

const Room = ({ value: initial = 2, ...rest }: Partial<SelectFieldProps>) => {
  const [value, setValue] = useState<PickerValueType | undefined>(initial ?? undefined);
  return <Controlled label="Room" items={items} {...rest} value={value} onChange={setValue} />;
};

export const samples: Samples = {
  'first entry': () => <SelectField label="Room" items={items} />,
  placeholder: () => <SelectField label="Room" placeholder="Choose a room" items={items} />,
  controlled: () => <Room />,
  empty: () => <Room value="" />,
  searchable: () => <Room searchable leftIcon="room" helper="Where it hangs" />,
  error: () => <Room value="" error="Required" />,
  'read only': () => <Room editable={false} />,
  disabled: () => <Room disabled />,
  'no entries': () => <Room items={[]} value="" />,
  'long text': () => <Room value={5} label="Raum, in dem sich das Gerät befindet und bedient wird" />,
};
