import { View } from 'react-native';
import { GatewayConnectionStatus } from '#/components/GatewayConnectionStatus';
import type { Samples } from '#/components/gallery';

export const samples: Samples = {
  states: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      <GatewayConnectionStatus online />
      <GatewayConnectionStatus online={false} />
      <GatewayConnectionStatus online warning />
      <GatewayConnectionStatus online={false} warning />
    </View>
  ),
};
