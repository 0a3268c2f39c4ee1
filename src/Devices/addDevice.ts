import { EditionConfig } from '#/core/config';
import { NavigationService } from '#/core/navigation';
import { deviceCatalog } from './catalog';

/** Starts adding a device by hand: at the vendors or, in editions without that step, at the models. */
export function handleAddDevicesPress() {
  if (EditionConfig.vendorSelectionEnabled)
    NavigationService.navigate('SelectVendor', { destination: 'SelectDeviceType' });
  else NavigationService.navigate('SelectDeviceType', { isAddDeviceStack: true });
}

/** Goes on without a serial number: to the open scan, by way of the model's pairing instruction if it has one. */
export function pairByOpenScan(modelId = '') {
  if (deviceCatalog[modelId]?.pairingInstruction)
    NavigationService.navigate('AddDevicePairingInstruction', { device: modelId, index: 0, isAddDeviceStack: true });
  else NavigationService.navigate('OpenScan');
}
