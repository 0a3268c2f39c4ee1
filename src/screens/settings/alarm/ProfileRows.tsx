import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Menu } from '#/components/Menu';
import { Colors } from '#/components/theme/colors';
import { type TextKey, useTexts } from '#/core/i18n';
import { type ArmedProfile, type Profile, profiles, profileTitle } from './profiles';

type Props = { onPress: (profile: Profile) => void; labelOf?: (profile: ArmedProfile) => TextKey };

export function ProfileRows({ onPress, labelOf = profileTitle }: Props) {
  const t = useTexts();
  return profiles.map((profile) => (
    <Menu.Item
      key={profile.alarmProfile}
      label={t(labelOf(profile.alarmProfile))}
      iconComponent={
        profile.icon === 'home' ? (
          <MaterialCommunityIcons name={profile.icon} size={18} color={Colors.primaryIcon} />
        ) : (
          <FontelloIcon name={profile.icon} size={16} color={Colors.primaryIcon} />
        )
      }
      withArrow
      onPress={() => onPress(profile)}
    />
  ));
}
