import { DeviceModel } from '#/Devices/catalog/deviceModel';

/** A key of a lock's `settings`. */
export type LockSetting =
  | 'language'
  | 'volume'
  | 'hingemode'
  | 'autolock'
  | 'awayMode'
  | 'autorelock'
  | 'pinRequiredUnlockRemote'
  | 'masterpinmode';

const yale = ['language', 'volume', 'autolock'] as const;
const touch = ['volume', 'autolock', 'pinRequiredUnlockRemote'] as const;

/** The settings that each model offers. Other models offer none. */
export const doorLockSettingsByModel: Partial<Record<string, readonly LockSetting[]>> = {
  [DeviceModel.YALE_DOORMAN]: yale,
  [DeviceModel.YALE_DOORMAN_YMZB100]: yale,
  [DeviceModel.YALE_DOORMAN_L3]: yale,
  [DeviceModel.GROVANT_CODE_V2_CALBROK]: ['pinRequiredUnlockRemote'],
  [DeviceModel.GROVANT_CODE_V2_DATEK]: ['pinRequiredUnlockRemote'],
  [DeviceModel.GROVANT_CODE_TOUCH]: touch,
  [DeviceModel.TESSVOLD_TOUCH]: touch,
  [DeviceModel.TESSVOLD_INDOOR]: touch,
  [DeviceModel.TESSVOLD_CODE]: touch,
  [DeviceModel.GROVANT_FINGER_TOUCH]: touch,
  [DeviceModel.TESSVOLD_TOUCH_PRO]: touch,
  [DeviceModel.TESSVOLD_ENTRANCE]: ['volume', 'pinRequiredUnlockRemote'],
  [DeviceModel.ID_LOCK]: ['volume', 'hingemode', 'masterpinmode', 'autolock', 'awayMode', 'autorelock'],
};
