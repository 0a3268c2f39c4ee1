import { View } from 'react-native';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import type { Samples } from '#/components/gallery';
import { IconButton } from '#/components/IconButton';
import { Colors } from '#/components/theme/colors';
import { DeviceModel } from '#/Devices/catalog';

const Row = ({ disabled, size }: { disabled?: boolean; size?: number }) => {
  const props = { disabled, size, onPress: () => undefined };
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      <IconButton.Fontello {...props} icon="settings" accessibilityLabel="Settings" />
      <IconButton.Fontello {...props} icon="siren-off" accessibilityLabel="Siren off" color={Colors.primary} />
      <IconButton.MaterialCommunity {...props} icon="arrow-expand" accessibilityLabel="Larger" />
      <IconButton.Paper {...props} icon="plus" accessibilityLabel="Add" />
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Row />,
  'size 28': () => <Row size={28} />,
  disabled: () => <Row disabled />,
  'device types': () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <DeviceTypeIcon model={DeviceModel.ID_LOCK} size={24} color={Colors.primary} />
      <DeviceTypeIcon model="none of ours" size={24} color={Colors.primary} />
    </View>
  ),
};
