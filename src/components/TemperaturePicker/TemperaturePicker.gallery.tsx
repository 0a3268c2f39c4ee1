import { useState } from 'react';
import type { Samples } from '#/components/gallery';
import { TemperaturePicker, type TemperaturePickerProps } from '#/components/TemperaturePicker';

function Picker(props: TemperaturePickerProps) {
  const [value, setValue] = useState(20);
  return (
    <TemperaturePicker
      name="limit"
      label="Limit"
      value={value}
      onChangeFieldValue={(_, next) => setValue(next)}
      {...props}
    />
  );
}

export const samples: Samples = {
  rest: () => <Picker />,
  'below zero': () => <Picker minValue={-50} maxValue={59} description="Warn when the room gets colder than:" />,
  'read-only': () => <Picker editable={false} isMenuSection={false} />,
};
