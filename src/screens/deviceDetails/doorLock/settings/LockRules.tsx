import { Menu } from '#/components/Menu';
import type { AutomationRule } from '#/core/api/records';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useLocation } from '#/homes/hooks';
import { selectRootId } from '#/homes/selectors';
import { predefinedRulesEditScreens } from '#/screens/automation/rules/editScreens';
import { findRuleDoorLockAction } from '#/screens/automation/rules/readers';

const texts = 'screens.deviceDetails.doorLock.settings';

function editRule({ id, name, ruleType }: AutomationRule) {
  const route = predefinedRulesEditScreens[ruleType];
  if (route) NavigationService.navigate(route, { existingRuleId: id, ruleName: name });
}

/** The automation rules of one lock. The keychain has no rules. */
export function LockRules({ deviceId }: { deviceId: string }) {
  const t = useTexts();
  const homeSelected = useAppSelector((root) => Boolean(selectRootId(root)));
  const all = useLocation((home) => home.automation.rules);
  if (!homeSelected) return null;
  const rules = all?.filter((rule) => findRuleDoorLockAction(rule)?.deviceId === deviceId) ?? [];
  return (
    <Menu.Section title={t(`${texts}.rulesSectionTitle`)}>
      <Menu.Item
        withArrow
        label={t(`${texts}.addRuleItemLabel`)}
        onPress={() =>
          NavigationService.navigate('RulesDoorLockSetup', { deviceId, previousScreen: 'DoorLockSettings' })
        }
      />
      {rules.length > 0 && <Menu.Separator />}
      {rules.map((rule) => (
        <Menu.Item key={rule.id} withArrow label={rule.name} onPress={() => editRule(rule)} />
      ))}
    </Menu.Section>
  );
}
