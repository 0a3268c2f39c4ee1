import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useDispatch, useStore } from 'react-redux';
import { useActionSheet } from '#/components/ActionSheet';
import { Colors } from '#/components/theme';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { deleteRoomWithFloor } from '#/homes';
import { checkAdminPermissions } from '#/homes/permissions';
import { systemAlert } from '#/platform/alert';
import { selectOccupiedRooms } from './locations';

type MenuRoom = { rootLocationId: string; floorId: string; roomId: string };

/** Returns the function that opens a room's menu: rename or delete. It does nothing without admin rights. */
export function useRoomMenu() {
  const t = useTexts();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const actionSheet = useActionSheet();

  async function deleteRoom(room: MenuRoom) {
    if (selectOccupiedRooms(store.getState()).includes(room.roomId)) {
      systemAlert({
        title: t('backLayer.cantDeleteRoomTitle'),
        message: t('backLayer.cantDeleteRoomMessage'),
        buttons: [{ text: t('ok') }],
      });
    } else if (
      await confirm(t('backLayer.deleteRoomConfirmationTitle'), t('backLayer.deleteRoomConfirmationMessage'))
    ) {
      dispatch(deleteRoomWithFloor(room));
    }
  }

  return (room: MenuRoom, locationName: string) => {
    if (!checkAdminPermissions()) return;
    actionSheet.show([
      {
        title: t('edit'),
        icon: <MaterialCommunityIcons aria-hidden name="pencil" size={24} color={Colors.primaryIcon} />,
        onPress: () => NavigationService.navigate('ConfigureRoom', { roomId: room.roomId, locationName }),
      },
      {
        title: t('delete'),
        icon: <MaterialCommunityIcons aria-hidden name="close" size={24} color={Colors.primaryIcon} />,
        destructive: true,
        onPress: () => deleteRoom(room),
      },
    ]);
  };
}
