import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Colors, Metrics } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { useLanguage } from '#/core/i18n';
import { catalogEntries, type DeviceCatalogEntry, DeviceIcon } from '#/Devices/catalog';
import { devicePicture } from '#/Devices/catalog/pictures';

function Model({ entry, name }: { entry: DeviceCatalogEntry; name: string }) {
  return (
    <View role="listitem" style={styles.model}>
      {entry.image ? (
        <Image source={devicePicture(entry.image)} style={styles.picture} resizeMode="contain" />
      ) : (
        <View style={styles.picture} />
      )}
      <FontelloIcon name={entry.icon ?? DeviceIcon.UNKNOWN_DEVICE} size={28} color={Colors.secondary} />
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.vendor}>{entry.vendorDisplayName}</Text>
    </View>
  );
}

/** Every model of the edition at a glance, for those who draw the pictures and keep the tables. */
export default function CatalogPage() {
  const { t, language } = useLanguage();
  const models = catalogEntries()
    .map(([id, entry]) => ({ id, entry, name: entry.getDisplayName(t) }))
    .sort((a, b) => a.name.localeCompare(b.name, language));
  return (
    <ScrollView style={styles.page}>
      <Text role="heading" style={styles.title}>{`${EditionConfig.APP_NAME} (${models.length})`}</Text>
      <View role="list" style={styles.models}>
        {models.map(({ id, entry, name }) => (
          <Model key={id} entry={entry} name={name} />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  title: { padding: Metrics.baseMargin, fontSize: 22, color: Colors.primaryText },
  models: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.smallMargin, padding: Metrics.smallMargin },
  model: {
    width: 148,
    alignItems: 'center',
    gap: Metrics.tinyMargin,
    padding: Metrics.smallMargin,
    borderRadius: Metrics.widgetRoundness,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.border,
  },
  picture: { width: 96, height: 96 },
  name: { textAlign: 'center', color: Colors.primaryText },
  vendor: { textAlign: 'center', fontSize: 12, color: Colors.secondaryText },
});
