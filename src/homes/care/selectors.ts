import { type AubrelRuleType, AvailableServices } from '#/core/enums';
import { entryById } from '#/core/utils/records';
import type { AubrelRule } from '../records';
import { selectHome } from '../selectors';
import type { WithHomes } from '../state';
import type { AubrelServiceData } from './service';

export const selectAubrelServiceData = (root: WithHomes): Partial<AubrelServiceData> | undefined =>
  selectHome(root)?.services.find(({ name }) => name === AvailableServices.AUBREL)?.data ?? undefined;

export const selectAubrelRules = (root: WithHomes) => selectHome(root)?.aubrelRules;
export const selectAubrelAlarms = (root: WithHomes) => selectHome(root)?.aubrelAlarms;
export const selectAubrelActivities = (root: WithHomes) => selectHome(root)?.aubrelActivities;
export const selectAubrelAlarm = (root: WithHomes, id: string) => entryById(selectAubrelAlarms(root), id);

export function selectAubrelRule<Type extends AubrelRuleType>(root: WithHomes, type: Type, id = '') {
  const rule = entryById(selectAubrelRules(root), id);
  return rule?.type === type ? (rule as Extract<AubrelRule, { type: Type }>) : undefined;
}
