import type { FABAction } from '#/components/ActionButton/params';
import { Colors } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { NavigationService } from '#/core/navigation';
import { handleAddDevicesPress } from '../addDevice';

function openInstallationGuides() {
  const isAddDeviceStack = true;
  if (EditionConfig.vendorSelectionEnabled)
    NavigationService.navigate('SelectVendor', { destination: 'InstallationGuideStack', isAddDeviceStack });
  else NavigationService.navigate('InstallationGuideStack', { isAddDeviceStack });
}

const installationGuides: FABAction = {
  icon: 'magnify',
  label: 'screens.devices.installationGuideStack.headerTitle',
  style: { backgroundColor: Colors.FABLight },
  color: '#fff',
  onPress: openInstallationGuides,
};
const addDevice: FABAction = {
  icon: 'plus',
  label: 'screens.devices.addDevicesStack.addANewDevice',
  style: { backgroundColor: Colors.listAddFAB },
  color: Colors.listAddFabIcon,
  onPress: handleAddDevicesPress,
};

/** The entries of the floating button. */
export const actions = EditionConfig.deviceInstructionsEnabled ? [installationGuides, addDevice] : [addDevice];
