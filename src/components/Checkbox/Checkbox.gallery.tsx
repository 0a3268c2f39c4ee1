import { useState } from 'react';
import { Checkbox, type CheckboxProps } from '#/components/Checkbox';
import type { Samples } from '#/components/gallery';

const Box = ({ long, ...rest }: Partial<CheckboxProps> & { long?: boolean }) => {
  const [value, setValue] = useState(true);
  return (
    <Checkbox value={value} onPress={setValue} {...rest}>
      <Checkbox.Label>
        {long ? 'Benachrichtigungen aller Sicherheitseinrichtungen dieses Hauses erhalten' : 'Notifications'}
      </Checkbox.Label>
      <Checkbox.Description>Sent to every phone that is signed in.</Checkbox.Description>
    </Checkbox>
  );
};

export const samples: Samples = {
  rest: () => <Box />,
  'box on the right': () => <Box boxPosition="right" />,
  disabled: () => <Box disabled />,
  'long text': () => <Box long />,
};
