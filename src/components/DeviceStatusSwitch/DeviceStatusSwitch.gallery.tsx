import { useState } from 'react';
import { DeviceStatusSwitch, type DeviceStatusSwitchProps } from '#/components/DeviceStatusSwitch';
import type { Samples } from '#/components/gallery';

const Chosen = ({ value: first, ...rest }: Partial<DeviceStatusSwitchProps>) => {
  const [value, setValue] = useState(first);
  return <DeviceStatusSwitch value={value} onChange={(on) => setValue(on === value ? undefined : on)} {...rest} />;
};

export const samples: Samples = {
  rest: () => <Chosen value />,
  'no value': () => <Chosen />,
  'can be unselected': () => <Chosen value allowUnselect />,
  disabled: () => <Chosen value={false} disabled />,
};
