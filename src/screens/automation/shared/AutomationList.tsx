import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { useActionSheet } from '#/components/ActionSheet';
import { FrontLayer } from '#/components/FrontLayer';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { PlaceholderText } from '#/components/PlaceholderText';
import { FabSpacer } from '#/components/StyledFAB';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import type { RequestAction } from '#/core/store/area';
import { useRequest } from '#/core/store/area/useRequest';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { automationErrors } from '#/homes/errorSources';
import { useAdminPermissions } from '#/homes/permissions';
import { confirmDelete } from './questions';

export const RowIcon = ({ name }: { name: 'group' | 'scene' }) => (
  <FontelloIcon name={name} size={24} color={Colors.primaryIcon} />
);

export type RowProps = { showDivider: boolean; onOptionsPress?: () => void };

type Props<Item> = {
  what: 'Group' | 'Scene';
  items: readonly Item[];
  renderRow: (item: Item, props: RowProps) => ReactElement;
  onEdit: (item: Item) => void;
  /** Builds the request that deletes the item. */
  deletionOf: (item: Item) => RequestAction;
};

/** The groups tab or the scenes tab. Administrators get edit and delete options on each row. */
export function AutomationList<Item extends { id: string; name: string }>({
  what,
  items,
  renderRow,
  onEdit,
  deletionOf,
}: Props<Item>) {
  const t = useTexts();
  const snackbar = useSnackbar([automationErrors]);
  const isAdmin = useAdminPermissions();
  const sheet = useActionSheet();
  const deletion = useRequest();

  const showOptions = (item: Item) =>
    sheet.show([
      {
        title: t(`screens.automation.bottomSheet.edit${what}`),
        icon: <MaterialCommunityIcons name="pencil" size={24} color={Colors.primaryIcon} />,
        onPress: () => onEdit(item),
      },
      {
        title: t(`screens.automation.bottomSheet.delete${what}`),
        icon: <MaterialCommunityIcons name="delete" size={24} color={Colors.primaryIcon} />,
        destructive: true,
        onPress: async () => (await confirmDelete(what, item.name)) && deletion.send(deletionOf(item)),
      },
    ]);

  return (
    <FrontLayer {...snackbar}>
      <FlatList
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) =>
          renderRow(item, {
            showDivider: index < items.length - 1,
            onOptionsPress: isAdmin ? () => showOptions(item) : undefined,
          })
        }
        ListEmptyComponent={<PlaceholderText>{t(`screens.automation.no${what}sAddedLabel`)}</PlaceholderText>}
        ListFooterComponent={<FabSpacer />}
      />
    </FrontLayer>
  );
}
