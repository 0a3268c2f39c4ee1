import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { UserLocationRole } from '#/core/enums';
import type { RootState } from '#/core/store/rootState';
import type { DeviceRecord } from '#/homes/records';
import { selectHome, selectRole } from '#/homes/selectors';

const none: never[] = [];

export const selectRules = (root: RootState) => selectHome(root)?.automation.rules ?? none;
export const selectGroups = (root: RootState) => selectHome(root)?.automation.groups ?? none;
export const selectScenes = (root: RootState) => selectHome(root)?.automation.scenes ?? none;
export const selectGroupCandidates = (root: RootState) => selectHome(root)?.automation.groupDevices ?? none;
export const selectRulesReadOnly = (root: RootState) => selectRole(root) === UserLocationRole.User;
/** Any request about rules, groups or scenes is running. */
export const selectAutomationLoading = ({ homes }: RootState) => homes.automation.loading;

/** A device without its readings. */
export const summarize = (device: DeviceRecord) => ({
  id: device.id,
  modelId: device.modelId,
  name: device.name,
  manualName: device.manualName,
  locationId: device.locationId,
  rootLocationId: device.rootLocationId,
  isAlarmDevice: device.isAlarmDevice,
  /** An IO module's first output. */
  outputName: device.settings?.iomodule?.outputName1,
  measuresTemperature: Boolean(device.features?.temperature),
  isSmartPlug: Boolean(device.features?.smartplug),
});
export type DeviceSummary = ReturnType<typeof summarize>;

const sameDevices = (a: DeviceSummary[], b: DeviceSummary[]) =>
  a.length === b.length && a.every((device, index) => shallowEqual(device, b[index]));

/** The home's devices. Returns the same array after a new reading, so that forms and lists do not re-render. */
export const selectDeviceSummaries = createSelector(
  (root: RootState) => selectHome(root)?.devices,
  (devices = []) => devices.map(summarize),
  { memoizeOptions: { resultEqualityCheck: sameDevices } },
);
