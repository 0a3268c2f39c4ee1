import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { Colors, Metrics } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { compareText, useLanguage } from '#/core/i18n';
import { catalogEntries } from '#/Devices/catalog';
import { pictureOf } from '#/Devices/catalog/pictures';

function Model({ id, name, vendor }: { id: string; name: string; vendor: string }) {
  const picture = pictureOf(id);
  return (
    <View role="listitem" style={styles.model}>
      {picture ? (
        <Image source={picture} style={styles.picture} resizeMode="contain" />
      ) : (
        <View style={styles.picture} />
      )}
      <DeviceTypeIcon model={id} size={28} color={Colors.primaryText} />
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.vendor}>{vendor}</Text>
    </View>
  );
}

/** Workbench page that lists the edition's device models with their images and icons. */
export default function CatalogPage() {
  const { t, language } = useLanguage();
  const models = catalogEntries()
    .map(([id, entry]) => ({ id, name: entry.getDisplayName(t), vendor: entry.vendorDisplayName }))
    .sort((a, b) => compareText(language)(a.name, b.name));
  return (
    <ScrollView style={styles.page}>
      <Text role="heading" style={styles.title}>{`${EditionConfig.APP_NAME} (${models.length})`}</Text>
      <View role="list" style={styles.models}>
        {models.map((model) => (
          <Model key={model.id} {...model} />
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
