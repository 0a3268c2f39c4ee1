import { formatMessage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { confirmAction } from '#/core/utils/dialogs';
import { deleteDevice } from './state/device';

const texts = 'screens.devices.deviceConfiguration';

/** `lastInGroup`: the device is its group's only member, so the group goes with it. */
export const confirmRemoval = (lastInGroup?: { deviceName?: string; groupName: string }) =>
  confirmAction({
    title: formatMessage(`${texts}.removeDeviceTitle`),
    message: formatMessage(
      `${texts}.${lastInGroup ? 'removeLastDeviceDescription' : 'removeDeviceDescription'}`,
      lastInGroup,
    ),
    confirmLabel: 'confirm',
  });

/** Every removal ends on the dashboard. A failure shows in the screen's snackbar. */
export function useRemoveDevice() {
  const { busy, send } = useRequest();
  const remove = (id: string) => send(deleteDevice(id), () => NavigationService.navigate('Dashboard'));
  return { busy, remove };
}
