import type { TextKey } from '#/core/i18n';
import { DeviceModel } from './deviceModel';

/** A Yale Doorman of which nothing more is known yet. */
export const temporaryDoorlockModelId = DeviceModel.YALE_DOORMAN_L3_NO_LOCK_MODULE;

/** For each feature of door locks, the models without it. */
export const doorLockFeaturesBlacklist = {
  accessManagement: [DeviceModel.DANALOCK],
  keyTagAccess: [DeviceModel.GROVANT_CODE_V2_CALBROK, DeviceModel.GROVANT_CODE_V2_DATEK],
  fingerprintAccess: [
    DeviceModel.DANALOCK,
    DeviceModel.YALE_DOORMAN,
    DeviceModel.YALE_DOORMAN_YMZB100,
    DeviceModel.YALE_DOORMAN_L3,
    DeviceModel.GROVANT_CODE_V2_CALBROK,
    DeviceModel.GROVANT_CODE_V2_DATEK,
    DeviceModel.GROVANT_CODE_TOUCH,
    DeviceModel.TESSVOLD_CODE,
    DeviceModel.TESSVOLD_TOUCH,
    DeviceModel.TESSVOLD_INDOOR,
    DeviceModel.TESSVOLD_ENTRANCE,
    DeviceModel.ID_LOCK,
  ],
  /** Someone's access can not disarm the location's alarm. */
  accessDisarmsLocation: [DeviceModel.DANALOCK],
  /** Opening access management does not ask for the account password. */
  passwordProtect: [DeviceModel.DANALOCK],
} as const satisfies Record<string, readonly DeviceModel[]>;

/** What a door lock reports in its event history. */
export const DeviceMessages = {
  DOORLOCK_TAMPERED: 'DOORLOCK_TAMPERED',
  DOORLOCK_LOW_BATTERY: 'DOORLOCK_LOW_BATTERY',
  DOORLOCK_LOCKED_BY_KEY: 'DOORLOCK_LOCKED_BY_KEY',
  DOORLOCK_UNLOCKED_BY_KEY: 'DOORLOCK_UNLOCKED_BY_KEY',
  DOORLOCK_LOCKED_BY_TAG: 'DOORLOCK_LOCKED_BY_TAG',
  DOORLOCK_UNLOCKED_BY_TAG: 'DOORLOCK_UNLOCKED_BY_TAG',
  DOORLOCK_LOCKED_BY_PIN: 'DOORLOCK_LOCKED_BY_PIN',
  DOORLOCK_UNLOCKED_BY_PIN: 'DOORLOCK_UNLOCKED_BY_PIN',
  DOORLOCK_LOCKED_BY_FINGER: 'DOORLOCK_LOCKED_BY_FINGER',
  DOORLOCK_UNLOCKED_BY_FINGER: 'DOORLOCK_UNLOCKED_BY_FINGER',
  DOORLOCK_MANUAL_LOCK: 'DOORLOCK_MANUAL_LOCK',
  DOORLOCK_MANUAL_UNLOCK: 'DOORLOCK_MANUAL_UNLOCK',
  DOORLOCK_LOCKED_FROM_APP: 'DOORLOCK_LOCKED_FROM_APP',
  DOORLOCK_UNLOCKED_FROM_APP: 'DOORLOCK_UNLOCKED_FROM_APP',
  DOORLOCK_AUTOLOCKED: 'DOORLOCK_AUTOLOCKED',
  DOORLOCK_FAILED_TO_LOCK: 'DOORLOCK_FAILED_TO_LOCK',
  DOORLOCK_OPEN: 'DOORLOCK_OPEN',
  DOORLOCK_CLOSED: 'DOORLOCK_CLOSED',
  DOORLOCK_LOCKED_FROM_AMS: 'DOORLOCK_LOCKED_FROM_AMS',
  DOORLOCK_UNLOCKED_FROM_AMS: 'DOORLOCK_UNLOCKED_FROM_AMS',
} as const;
export type DeviceMessages = (typeof DeviceMessages)[keyof typeof DeviceMessages];

export const lockEvents: readonly DeviceMessages[] = [
  DeviceMessages.DOORLOCK_LOCKED_BY_KEY,
  DeviceMessages.DOORLOCK_LOCKED_BY_TAG,
  DeviceMessages.DOORLOCK_LOCKED_BY_PIN,
  DeviceMessages.DOORLOCK_LOCKED_BY_FINGER,
  DeviceMessages.DOORLOCK_LOCKED_FROM_APP,
  DeviceMessages.DOORLOCK_MANUAL_LOCK,
  DeviceMessages.DOORLOCK_AUTOLOCKED,
  DeviceMessages.DOORLOCK_LOCKED_FROM_AMS,
];
export const unlockEvents: readonly DeviceMessages[] = [
  DeviceMessages.DOORLOCK_UNLOCKED_BY_KEY,
  DeviceMessages.DOORLOCK_UNLOCKED_BY_TAG,
  DeviceMessages.DOORLOCK_UNLOCKED_BY_PIN,
  DeviceMessages.DOORLOCK_UNLOCKED_BY_FINGER,
  DeviceMessages.DOORLOCK_UNLOCKED_FROM_APP,
  DeviceMessages.DOORLOCK_MANUAL_UNLOCK,
  DeviceMessages.DOORLOCK_UNLOCKED_FROM_AMS,
];

export const deviceMessageTexts: Readonly<Record<DeviceMessages, TextKey>> = {
  [DeviceMessages.DOORLOCK_TAMPERED]: 'doorLockMessages.tampered',
  [DeviceMessages.DOORLOCK_LOW_BATTERY]: 'doorLockMessages.lowBattery',
  [DeviceMessages.DOORLOCK_LOCKED_BY_KEY]: 'doorLockMessages.lockedByKey',
  [DeviceMessages.DOORLOCK_UNLOCKED_BY_KEY]: 'doorLockMessages.unlockedByKey',
  [DeviceMessages.DOORLOCK_LOCKED_BY_TAG]: 'doorLockMessages.lockedByTag',
  [DeviceMessages.DOORLOCK_UNLOCKED_BY_TAG]: 'doorLockMessages.unlockedByTag',
  [DeviceMessages.DOORLOCK_LOCKED_BY_PIN]: 'doorLockMessages.lockedByPin',
  [DeviceMessages.DOORLOCK_UNLOCKED_BY_PIN]: 'doorLockMessages.unlockedByPin',
  [DeviceMessages.DOORLOCK_LOCKED_BY_FINGER]: 'doorLockMessages.lockedByFingerprint',
  [DeviceMessages.DOORLOCK_UNLOCKED_BY_FINGER]: 'doorLockMessages.unlockedByFingerprint',
  [DeviceMessages.DOORLOCK_MANUAL_LOCK]: 'doorLockMessages.manualLock',
  [DeviceMessages.DOORLOCK_MANUAL_UNLOCK]: 'doorLockMessages.manualUnlock',
  [DeviceMessages.DOORLOCK_LOCKED_FROM_APP]: 'doorLockMessages.lockedFromApp',
  [DeviceMessages.DOORLOCK_UNLOCKED_FROM_APP]: 'doorLockMessages.unlockedFromApp',
  [DeviceMessages.DOORLOCK_AUTOLOCKED]: 'doorLockMessages.autolocked',
  [DeviceMessages.DOORLOCK_FAILED_TO_LOCK]: 'doorLockMessages.failedToLock',
  [DeviceMessages.DOORLOCK_OPEN]: 'doorLockMessages.doorOpen',
  [DeviceMessages.DOORLOCK_CLOSED]: 'doorLockMessages.doorClosed',
  [DeviceMessages.DOORLOCK_LOCKED_FROM_AMS]: 'doorLockMessages.lockedFromAms',
  [DeviceMessages.DOORLOCK_UNLOCKED_FROM_AMS]: 'doorLockMessages.unlockedFromAms',
};
