import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { RockerSwitch, type RockerSwitchProps } from '#/components/RockerSwitch';
import { Typography } from '#/components/Typography';

const Told = (props: Partial<RockerSwitchProps>) => {
  const [told, setTold] = useState<boolean[]>([]);
  return (
    <View style={{ gap: 8 }}>
      <RockerSwitch onAction={(on) => setTold((before) => [...before, on])} style={{ width: 140 }} {...props} />
      <Typography colorVariant="secondaryText">{`Told: ${told.join(' ')}`}</Typography>
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Told />,
  'own labels': () => <Told labels={['Alles aus']} style={{ width: 240 }} />,
  small: () => <Told size={28} labelFontSize={12} />,
  disabled: () => <Told disabled />,
};
