import { NavigationService } from '#/core/navigation';
import type { AutomationRule } from '#/homes/records';
import { predefinedRulesEditScreens } from './editScreens';

/** Props of a menu row that opens a rule. A rule of an unknown type has no screen, and so no arrow. */
export function ruleLink({ id, name, ruleType }: AutomationRule) {
  const route = predefinedRulesEditScreens[ruleType];
  return {
    withArrow: route !== undefined,
    onPress: route && (() => NavigationService.navigate(route, { existingRuleId: id, ruleName: name })),
  };
}
