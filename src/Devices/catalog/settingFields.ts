import type { EditionConfig } from '#/core/config';
import {
  DoorAndWindowSensorsConnectedDeviceType as Guarded,
  SmartplugConnectedDeviceTypes as Plugged,
} from '#/core/enums';
import type { TextKey } from '#/core/i18n';
import type { DeviceType } from './models';
import { windowTypes } from './typeLists';

/** A configuration option, stored in the device property `name`. */
export type AdditionalSettingField = {
  label: TextKey;
  type: 'selectField';
  name: 'doorAndWindowSensorsConnectedDeviceType' | 'smartplugConnectedDeviceType';
  items: readonly { value: Guarded | Plugged; label: TextKey }[];
};

const guarded: AdditionalSettingField = {
  label: 'screens.devices.deviceConfiguration.deviceTypeLabel',
  type: 'selectField',
  name: 'doorAndWindowSensorsConnectedDeviceType',
  items: [
    { value: Guarded.Door, label: 'doorAndWindowSensorsConnectedDeviceType.door' },
    { value: Guarded.Window, label: 'doorAndWindowSensorsConnectedDeviceType.window' },
    { value: Guarded.Refrigerator, label: 'doorAndWindowSensorsConnectedDeviceType.refrigerator' },
    { value: Guarded.Freezer, label: 'doorAndWindowSensorsConnectedDeviceType.freezer' },
    { value: Guarded.Armory, label: 'doorAndWindowSensorsConnectedDeviceType.armory' },
    { value: Guarded.MedicineCabinet, label: 'doorAndWindowSensorsConnectedDeviceType.medicineCabinet' },
    { value: Guarded.Other, label: 'doorAndWindowSensorsConnectedDeviceType.other' },
  ],
};
const plugged: AdditionalSettingField = {
  label: 'screens.dovralSettings.deviceTypeLabel',
  type: 'selectField',
  name: 'smartplugConnectedDeviceType',
  items: [
    { value: Plugged.Refrigerator, label: 'smartplugConnectedDeviceType.refrigeratorLabel' },
    { value: Plugged.Freezer, label: 'smartplugConnectedDeviceType.freezerLabel' },
    { value: Plugged.Other, label: 'smartplugConnectedDeviceType.otherLabel' },
  ],
};

export function getAdditionalSettingsFields(
  type: DeviceType | undefined,
  edition: Pick<EditionConfig, 'doorAndWindowSensorsConnectedDeviceType'>,
): readonly AdditionalSettingField[] | undefined {
  if (!type) return;
  if (windowTypes.includes(type) && edition.doorAndWindowSensorsConnectedDeviceType) return [guarded];
  if (type === 'dovral') return [plugged];
}
