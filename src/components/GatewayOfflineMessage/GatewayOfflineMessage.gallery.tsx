import { View } from 'react-native';
import { GatewayOfflineMessage } from '#/components/GatewayOfflineMessage';
import type { Samples } from '#/components/gallery';

export const samples: Samples = {
  offline: () => (
    <View style={{ height: 320 }}>
      <GatewayOfflineMessage visible timestamp="2025-12-12T09:38:00Z" />
    </View>
  ),
  updating: () => (
    <View style={{ height: 320 }}>
      <GatewayOfflineMessage visible updating />
    </View>
  ),
};
