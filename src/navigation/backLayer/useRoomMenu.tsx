import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useDispatch, useStore } from 'react-redux';
import { useActionSheet } from '#/components/ActionSheet';
import { Colors } from '#/components/theme';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import type { RootState } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { showError } from '#/core/utils/snackbar';
import { deleteRoomWithFloor } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import { checkAdminPermissions } from '#/homes/permissions';
import { systemAlert } from '#/platform/alert';
import { selectOccupiedRooms } from './locations';

type MenuRoom = { rootLocationId: string; floorId: string; roomId: string };

/** Returns the function that opens a room's menu: rename or delete. It does nothing without admin rights. */
export function useRoomMenu(closeBackLayer: () => void) {
  const t = useTexts();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const actionSheet = useActionSheet();
  const deletion = useRequest();

  function onError(code: number) {
    // The tab's snackbar is on the front layer, off screen while the back layer is open.
    closeBackLayer();
    showError(code);
    dispatch(homeErrors.clear());
  }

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
      deletion.send(deleteRoomWithFloor(room), { onError });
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
