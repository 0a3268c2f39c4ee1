import { View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';

/** Marks an offline device in a list, where the colour of its icon alone would not be enough. */
export function OfflineMark() {
  const t = useTexts();
  return (
    <View accessible role="img" accessibilityLabel={t('offline')}>
      <FontelloIcon name="device-offline" size={20} color={Colors.error} />
    </View>
  );
}
