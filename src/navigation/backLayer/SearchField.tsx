import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, TextInput, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { injectFontFamily } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { lighten } from '#/components/theme/shades';
import { useTexts } from '#/core/i18n';
import { LOCATION_BLOCK_HEIGHT, SEARCH_BLOCK_HEIGHT } from './layout';

export function SearchField({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const t = useTexts();
  const placeholder = t('backLayer.searchLocationPlaceholder');
  return (
    <View style={styles.field}>
      <MaterialCommunityIcons aria-hidden name="magnify" size={Metrics.icons.small} color="#fff" />
      <TextInput
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={Colors.secondaryTextLight}
        selectionColor="#fff"
        autoCorrect={false}
        returnKeyType="search"
        allowFontScaling={false}
        value={value}
        onChangeText={onChange}
        style={injectFontFamily(styles.input)}
      />
      {value !== '' && (
        <IconButton.MaterialCommunity
          icon="close"
          size={Metrics.icons.small}
          color="#fff"
          accessibilityLabel={t('delete')}
          onPress={() => onChange('')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: LOCATION_BLOCK_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    margin: Metrics.smallMargin,
    marginBottom: SEARCH_BLOCK_HEIGHT - LOCATION_BLOCK_HEIGHT - Metrics.smallMargin,
    paddingLeft: Metrics.smallMargin,
    paddingRight: Metrics.tinyMargin,
    gap: Metrics.halfLargeMargin,
    borderRadius: Metrics.largeMargin,
    backgroundColor: lighten(Colors.primary, -0.3),
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: LOCATION_BLOCK_HEIGHT,
    padding: 0,
    paddingLeft: Metrics.tinyMargin,
    fontSize: 14,
    color: '#fff',
    outlineWidth: 0,
  },
});
