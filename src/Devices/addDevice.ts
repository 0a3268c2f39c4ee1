import { EditionConfig } from '#/core/config';
import { NavigationService } from '#/core/navigation';

/** Starts adding a device by hand: at the vendors or, in editions without that step, at the models. */
export function handleAddDevicesPress() {
  if (EditionConfig.vendorSelectionEnabled)
    NavigationService.navigate('SelectVendor', { destination: 'SelectDeviceType' });
  else NavigationService.navigate('SelectDeviceType', { isAddDeviceStack: true });
}
