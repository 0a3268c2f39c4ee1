import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { Divider } from '#/components/Divider';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { visible } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { deviceCatalog, showsVendor } from '../catalog';
import { pictureOf } from '../catalog/pictures';

type Props = {
  /** A model id. Nothing is rendered for a model that the catalog lacks. */
  model: string;
  itemKey: string;
  onSelect?: (itemKey: string) => void;
  selected?: boolean;
  isFirst?: boolean;
  /** The divider above starts at the name. */
  insetDivider?: boolean;
  compact?: boolean;
  darkTheme?: boolean;
  /** Puts the image in a white circle, as `darkTheme` always does. */
  raisedImage?: boolean;
  /** For a model without an image. */
  imgSrc?: ImageSourcePropType;
  /** These two have no effect with `darkTheme`. */
  nameTextColor?: string;
  infoTextColor?: string;
  listItemImageStyles?: StyleProp<ImageStyle>;
};

const sizes = {
  normal: {
    image: 40,
    padding: Metrics.halfLargeMargin,
    name: { fontSize: 16, lineHeight: 20 },
    info: { fontSize: 14, lineHeight: 20 },
  },
  compact: {
    image: 32,
    padding: Metrics.smallMargin,
    name: { fontSize: 14, lineHeight: 16 },
    info: { fontSize: 12, lineHeight: 16 },
  },
};
const dark = {
  background: 'rgba(255,255,255,0.12)',
  highlight: 'rgba(255,255,255,0.41)',
  name: Colors.primaryTextLight,
  info: Colors.secondaryTextLight,
  icon: Colors.deviceModelSelectionTypeIconDark,
};
const light = (name: string = Colors.primaryText, info: string = Colors.secondaryText) => ({
  background: 'transparent',
  highlight: Colors.canvas,
  name,
  info,
  icon: visible(Colors.deviceModelSelectionTypeIconLight),
});

const { suppressElevations } = EditionConfig;

/** A device model: its image, name, vendor and type icon. */
export function ListItem({ model, itemKey, onSelect, selected, isFirst, darkTheme, ...look }: Props) {
  const t = useTexts();
  const entry = deviceCatalog[model];
  if (!entry) return null;
  const size = look.compact ? sizes.compact : sizes.normal;
  const colors = darkTheme ? dark : light(look.nameTextColor, look.infoTextColor);
  const image = pictureOf(model) ?? look.imgSrc;
  const inset = look.insetDivider ? size.image + 2 * Metrics.baseMargin : 0;

  return (
    <>
      {!isFirst && (darkTheme ? <View style={styles.gap} /> : <Divider style={{ marginLeft: inset }} />)}
      <TouchableRipple
        role={onSelect && 'button'}
        disabled={!onSelect || selected}
        onPress={() => onSelect?.(itemKey)}
        rippleColor={colors.highlight}
        style={{ backgroundColor: selected ? colors.highlight : colors.background }}
      >
        <View style={[styles.row, { paddingVertical: size.padding }]}>
          {image ? (
            <View aria-hidden style={(darkTheme || look.raisedImage) && styles.circle}>
              <Image
                source={image}
                resizeMode="contain"
                style={[
                  { width: size.image, height: size.image },
                  (darkTheme || look.raisedImage) && { borderRadius: size.image / 2 },
                  look.listItemImageStyles,
                ]}
              />
            </View>
          ) : (
            <View style={styles.noImage} />
          )}
          <View style={styles.texts}>
            <Typography style={[size.name, styles.name, { color: colors.name }]}>{entry.getDisplayName(t)}</Typography>
            {showsVendor(entry.vendor) && (
              <Typography style={[size.info, { color: colors.info }]}>{entry.vendorDisplayName}</Typography>
            )}
          </View>
          <DeviceTypeIcon model={model} size={20} color={colors.icon} />
        </View>
      </TouchableRipple>
    </>
  );
}

const styles = StyleSheet.create({
  gap: { height: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin, paddingHorizontal: Metrics.baseMargin },
  circle: {
    borderRadius: sizes.normal.image / 2,
    backgroundColor: '#fff',
    ...(!suppressElevations && { boxShadow: '0 1px 3px rgba(0,0,0,0.3)' }),
  },
  noImage: { width: sizes.normal.image },
  texts: { flex: 1 },
  name: { fontWeight: '500' },
});
