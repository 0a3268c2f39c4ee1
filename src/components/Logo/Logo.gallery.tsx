import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { Logo } from '#/components/Logo';
import { Colors } from '#/components/theme/colors';

export const samples: Samples = {
  'on the sign-in background': () => (
    <View style={{ padding: 24, backgroundColor: Colors.loginBackground ?? Colors.gradient.secondary[0] }}>
      <Logo resizeMode="contain" style={{ width: 180, height: 128 }} />
    </View>
  ),
};
