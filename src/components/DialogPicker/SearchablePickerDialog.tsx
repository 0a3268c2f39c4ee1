import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Searchbar, type SearchbarProps } from 'react-native-paper';
import { Dialog } from '#/components/Dialog';
import { injectFontFamily } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import type { PickerItemType } from '.';

type SearchablePickerDialogProps = {
  visible: boolean;
  onDismiss?: () => void;
  items: readonly PickerItemType[];
  renderItem: (item: PickerItemType) => ReactElement;
  keyExtractor: (item: PickerItemType) => string;
  searchbarPlaceholder?: string;
};

const filterItems = (items: readonly PickerItemType[], search: string) =>
  items.filter(({ label, listLabel }) => (listLabel ?? label).toLowerCase().includes(search.toLowerCase()));

/** Holds its own text: a `value` from outside a portal arrives one render late, so the native input reverts each key. */
function DialogSearchbar({ value, onChangeText, ...rest }: Omit<SearchbarProps, 'ref'>) {
  const [text, setText] = useState(value);
  function change(typed: string) {
    setText(typed);
    onChangeText?.(typed);
  }
  return <Searchbar {...rest} value={text} onChangeText={change} />;
}

/** A list with a search field. The query is kept while the dialog is closed. */
export function SearchablePickerDialog({
  visible,
  onDismiss,
  items,
  renderItem,
  keyExtractor,
  searchbarPlaceholder,
}: SearchablePickerDialogProps) {
  const t = useTexts();
  const [search, setSearch] = useState('');
  const placeholder = searchbarPlaceholder ?? t('searchbarPlaceholder');
  return (
    <Dialog bare visible={visible} onDismiss={onDismiss} label={placeholder} style={styles.dialog}>
      <DialogSearchbar
        allowFontScaling={false}
        value={search}
        onChangeText={setSearch}
        placeholder={placeholder}
        searchAccessibilityLabel={placeholder}
        clearAccessibilityLabel={t('delete')}
        inputStyle={injectFontFamily(styles.input)}
        style={[styles.searchbar, EditionConfig.suppressElevations && styles.flat]}
      />
      <FlatList
        data={visible ? filterItems(items, search) : []}
        renderItem={({ item }) => renderItem(item)}
        keyExtractor={keyExtractor}
        initialNumToRender={20}
        maxToRenderPerBatch={25}
        removeClippedSubviews
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  // Shrinks to fit while the keyboard is open.
  dialog: { height: 0.7 * Metrics.screenHeight },
  searchbar: { margin: Metrics.baseMargin, marginBottom: 0 },
  flat: { elevation: 0, borderWidth: 1, borderColor: Colors.border },
  input: { fontSize: 16 },
  rows: { paddingTop: Metrics.smallMargin },
});
