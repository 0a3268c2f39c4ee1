import type { RuleAction } from '#/homes/records';
import { isSwitchable, ruleEngineActionsOf } from '../capabilities';

/** One switchable feature. Without a `status` the rule leaves it alone. */
type SelectionEntry = { id: string; feature: string; status?: boolean };
type SelectionChange = { id: string; feature: string; value: boolean };

/** An entry for every switchable feature, in the order of the home's devices, with the status that `actions` give it. */
export const getDeviceSelection = (
  devices: readonly { id: string; modelId: string }[],
  actions: readonly RuleAction[],
): SelectionEntry[] =>
  devices.filter(isSwitchable).flatMap((device) =>
    ruleEngineActionsOf(device).map(({ feature }) => {
      const value = actions.find((action) => action.deviceId === device.id && action.feature === feature)?.value;
      return { id: device.id, feature, status: value === undefined || value === null ? undefined : Boolean(value) };
    }),
  );

/** Pressing the marked button again clears the entry. */
export const changeSelection = (selection: readonly SelectionEntry[], { id, feature, value }: SelectionChange) =>
  selection.map((entry) =>
    entry.id === id && entry.feature === feature
      ? { ...entry, status: entry.status === value ? undefined : value }
      : entry,
  );

export const toActions = (selection: readonly SelectionEntry[]): RuleAction[] =>
  selection.flatMap(({ id, feature, status }) =>
    status === undefined ? [] : [{ deviceId: id, feature, state: 'onoff', value: status }],
  );
