import { View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { spokenName } from '#/core/utils/spokenName';

type Props = {
  /** The device's name, for screen readers, where the mark precedes it. */
  subject?: string;
};

/** Marks an offline device in a list, where the colour of its icon alone would not be enough. */
export function OfflineMark({ subject }: Props) {
  const t = useTexts();
  return (
    <View accessible role="img" accessibilityLabel={spokenName(t('offline'), subject)}>
      <FontelloIcon name="device-offline" size={20} color={Colors.error} />
    </View>
  );
}
