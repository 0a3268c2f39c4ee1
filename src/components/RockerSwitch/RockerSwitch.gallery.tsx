import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { RockerSwitch, type RockerSwitchProps } from '#/components/RockerSwitch';
import { Typography } from '#/components/Typography';

const WithLog = (props: Partial<RockerSwitchProps>) => {
  const [events, setEvents] = useState<boolean[]>([]);
  return (
    <View style={{ gap: 8 }}>
      <RockerSwitch onAction={(on) => setEvents((before) => [...before, on])} style={{ width: 140 }} {...props} />
      <Typography colorVariant="secondaryText">{`Told: ${events.join(' ')}`}</Typography>
    </View>
  );
};

export const samples: Samples = {
  rest: () => <WithLog />,
  'own labels': () => <WithLog labels={['Alles aus']} style={{ width: 240 }} />,
  small: () => <WithLog size={28} labelFontSize={12} />,
  disabled: () => <WithLog disabled />,
};
