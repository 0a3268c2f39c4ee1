import { NavigationService } from '#/core/navigation';
import type { DeviceRecord } from '#/homes/records';
import { deviceCatalog } from './catalog';

type Device = Pick<DeviceRecord, 'id' | 'modelId' | 'features'>;

/** Opens the details screen of the device's model. Does nothing for a model without one. */
export function openDevice({ id, modelId }: Device) {
  const screen = deviceCatalog[modelId]?.screen;
  if (screen) NavigationService.navigate(screen, { id });
}

/** The settings routes' params that describe a device's radio link. */
export function radioLinkOf(features: Device['features']) {
  const link = features?.diagnostic?.states;
  return {
    connectedDeviceSerialNumber: link?.networklinkaddress?.value as string | undefined,
    networkLinkStrength: link?.networklinkstrength?.value as number | undefined,
  };
}

/** Opens the model's own settings, or the general ones. With `features`, they also show the device's radio link. */
export function openDeviceSettings({ id, modelId, features }: Device) {
  const screen = deviceCatalog[modelId]?.settingsScreenRouteName ?? 'DeviceConfiguration';
  NavigationService.navigate(screen, { id, modelId, ...radioLinkOf(features) });
}
