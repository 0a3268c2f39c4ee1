import { useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { FloatingIndicator } from '#/components/FloatingIndicator';
import type { Samples } from '#/components/gallery';
import { SecretTap } from '#/components/SecretTap';
import { StatusIndicator } from '#/components/StatusIndicator';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography } from '#/components/Typography';

const Secret = () => {
  const [caught, setCaught] = useState(0);
  return (
    <SecretTap onCatch={() => setCaught(caught + 1)}>
      <Typography>{`Five quick taps: ${caught}`}</Typography>
    </SecretTap>
  );
};

export const samples: Samples = {
  'online, offline': () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <StatusIndicator positive />
      <StatusIndicator positive={false} />
    </View>
  ),
  busy: () => <ActivityIndicator style={{ alignSelf: 'flex-start' }} />,
  'in the corner': () => (
    <View style={{ height: 40 }}>
      <FloatingIndicator color="#FFFF00">Test API enabled</FloatingIndicator>
    </View>
  ),
  'secret tap': Secret,
  touchable: () => (
    <TouchableWrapper accessibilityRole="button" onPress={() => undefined}>
      <Typography style={{ padding: 12 }}>Press me</Typography>
    </TouchableWrapper>
  ),
};
