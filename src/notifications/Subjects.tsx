import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/Avatar';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { NotificationSubjectItem, SUBJECT_IMAGE_SIZE as size } from '#/components/NotificationSubjectItem';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { deviceCatalog } from '#/Devices/catalog';
import { pictureOf } from '#/Devices/catalog/pictures';
import type { NotificationContent } from './content';
import { NotificationFeature } from './notificationTypes';
import { getDisplayName } from './texts';

/** The home, device and person that an entry is about. A row without any text is left out. */
export function Subjects({ entry: { location, device = {}, user, feature } }: { entry: NotificationContent }) {
  const t = useTexts();
  const { formatFloorName, formatRoomName } = useFormats();
  const aubrel = feature === NotificationFeature.AUBREL_ALARM;
  const userName = getDisplayName(user);
  const model = deviceCatalog[device.modelId ?? ''];
  const picture = pictureOf(device.modelId ?? '');

  const rows = [
    {
      name: 'location',
      leftImageComponent: <FontelloIcon name="location" size={size} color={Colors.secondaryText} />,
      primaryText: aubrel && userName ? t('alerts.aubrelTemperatureAlert.userName', { userName }) : location?.name,
      secondaryText: location?.address,
    },
    {
      name: 'device',
      leftImageComponent: picture && <Image source={picture} resizeMode="contain" style={styles.picture} />,
      imageBackground: Boolean(picture),
      primaryText: device.name ?? model?.getDisplayName(t),
      secondaryText: device.floor && formatFloorName(device.floor),
      additionalText: device.room && formatRoomName(device.room),
    },
    {
      name: 'user',
      leftImageComponent: <Avatar size={size} firstName={user?.firstName ?? userName} lastName={user?.lastName} />,
      primaryText: aubrel ? undefined : userName,
    },
  ].filter(({ primaryText, secondaryText }) => primaryText || secondaryText);

  if (rows.length === 0) return null;
  return (
    <View style={styles.rows}>
      {rows.map(({ name, ...row }) => (
        <NotificationSubjectItem key={name} {...row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { marginTop: Metrics.baseMargin, backgroundColor: Colors.background },
  picture: { width: size, height: size },
});
