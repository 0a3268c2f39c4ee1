import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { PlaceholderText } from '#/components/PlaceholderText';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchRules, updateRule } from '#/homes/automation';
import { automationErrors, commandErrors, homeErrors } from '#/homes/errorSources';
import type { AutomationRule } from '#/homes/records';
import { selectRootId } from '#/homes/selectors';
import { selectRules, selectRulesReadOnly } from '../shared/selectors';
import { Description } from './form/Description';
import { ruleLink } from './ruleLink';

function RuleRow({ rule }: { rule: AutomationRule }) {
  const update = useRequest();
  const readOnly = useAppSelector(selectRulesReadOnly);
  const updating = useAppSelector(({ homes }) =>
    homes.automation.ruleLoading?.some(({ id, loading }) => id === rule.id && loading),
  );
  if (readOnly) return <Menu.Item label={rule.name} {...ruleLink(rule)} />;
  return (
    <Menu.SwitchItem
      label={rule.name}
      value={rule.enabled}
      pending={updating}
      onChange={(enabled) => update.send(updateRule({ id: rule.id, body: { enabled } }))}
      {...ruleLink(rule)}
    />
  );
}

export function Rules() {
  const t = useTexts();
  const homeId = useAppSelector(selectRootId);
  const homeLoading = useAppSelector(({ homes }) => homes.loading);
  const gatewayPending = useAppSelector(({ homes }) => Boolean(homes.pending));
  const rules = useAppSelector(selectRules);
  useLoadOnFocus(homeId && !homeLoading && fetchRules(homeId));
  // The timeout of a delete that the gateway never confirms is stored as the door lock's error.
  const snackbar = useSnackbar([homeErrors, automationErrors, commandErrors]);

  return (
    <FrontLayer {...snackbar} gatewayPending={gatewayPending}>
      <FrontLayer.Body noPadding>
        <Description>{t('screens.automation.predefinedRulesDescription')}</Description>
        <Menu.Section>
          <Menu.Item
            withArrow
            label={t('screens.automation.predefinedRulesView')}
            onPress={() => NavigationService.navigate('PredefinedRulesList')}
          />
          <Menu.Item
            withArrow
            label={t('screens.automation.calendarView')}
            onPress={() => NavigationService.navigate('RulesCalendar')}
          />
        </Menu.Section>
        {rules.length === 0 ? (
          <PlaceholderText>{t('screens.automation.noRulesAddedLabel')}</PlaceholderText>
        ) : (
          <Menu.Section title={t('screens.automation.rulesTitle')}>
            {rules.map((rule) => (
              <RuleRow key={rule.id} rule={rule} />
            ))}
          </Menu.Section>
        )}
      </FrontLayer.Body>
    </FrontLayer>
  );
}
