// What rules can do with a device.
import { deviceCatalog } from '#/Devices/catalog';
import type { DeviceSummary } from '../shared/selectors';

type Device = { modelId: string };

const entryOf = (device?: Device) => device && deviceCatalog[device.modelId];

export const ruleEngineActionsOf = (device?: Device) => entryOf(device)?.ruleEngineActions ?? [];
export const findRuleEngineAction = (device: Device | undefined, kind: 'onoff' | 'lock' | 'output1') =>
  ruleEngineActionsOf(device).find(({ state }) => state === kind);

/** Of a model that this version does not know, such as a newer one. */
export const isUnknown = (device: Device) => !entryOf(device);
export const isSwitchable = (device: Device) => findRuleEngineAction(device, 'onoff') !== undefined;
export const isLock = (device: Device) => findRuleEngineAction(device, 'lock') !== undefined;
export const isIOModule = (device: Device) => Boolean(entryOf(device)?.isIOModule);
export const isSensor = (device: DeviceSummary) => device.measuresTemperature;
export const isController = (device: DeviceSummary) => device.isSmartPlug;

export const offersAutoLock = (lock?: Device) => Boolean(entryOf(lock)?.autolockInDoorLockRuleEnabled);
/** A rule has no code to give, so the user cannot choose to unlock such a lock. */
export const needsCodeToUnlock = (lock?: Device) => entryOf(lock)?.codeToUnlock === 'required';
