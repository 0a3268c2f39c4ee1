import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { Switch, type SwitchProps } from '#/components/Switch';

const Pair = (props: SwitchProps) => {
  const [value, setValue] = useState(true);
  return (
    <View style={{ flexDirection: 'row', gap: 24 }}>
      <Switch aria-label="First" value={value} onValueChange={setValue} {...props} />
      <Switch aria-label="Second" value={!value} onValueChange={(other) => setValue(!other)} {...props} />
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Pair />,
  disabled: () => <Pair disabled />,
  busy: () => <Pair loading />,
};
