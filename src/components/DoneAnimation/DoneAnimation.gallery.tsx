import { View } from 'react-native';
import { DoneAnimation } from '#/components/DoneAnimation';
import type { Samples } from '#/components/gallery';
import { Colors } from '#/components/theme/colors';

export const samples: Samples = {
  halo: () => <DoneAnimation size={140} />,
  rays: () => <DoneAnimation size={140} rays />,
  'still, on a colour': () => (
    <View style={{ backgroundColor: Colors.secondaryLight }}>
      <DoneAnimation still size={140} color="#fff" checkColor={Colors.primary} />
    </View>
  ),
};
