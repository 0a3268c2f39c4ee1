import { View } from 'react-native';
import { Logo } from '#/components/Logo';
import { Colors } from '#/components/theme/colors';
import type { Samples } from '#/screens/gallery/types';

export const samples: Samples = {
  'on the sign-in background': () => (
    <View style={{ padding: 24, backgroundColor: Colors.loginBackground ?? Colors.gradient.secondary[0] }}>
      <Logo resizeMode="contain" style={{ width: 180, height: 128 }} />
    </View>
  ),
};
