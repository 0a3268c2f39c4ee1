/*
 * Lists the alerts of one rule type, with a switch on each row and a last item that opens the
 * setup wizard for another. The exported screens differ only in the type they pass; texts, routes
 * and the edit and update functions come from that type's entry in `ruleKinds`. Each row holds its
 * own request state, so switching one rule marks only that row as pending.
 */
import { DescriptionContainer, Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { AubrelRuleType } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import type { AubrelRule } from '#/homes';
import { aubrelErrors } from '#/homes/errorSources';
import { ruleKinds, useAubrelRules } from './kinds';
import { formatLimits } from './temperature/limits';

/**
 * The switch sends just `enabled`, so an update from here carries none of the rule's other fields.
 * Only temperature rules have a second line, because `formatLimits` describes their limits.
 */
function RuleRow({ rule }: { rule: AubrelRule }) {
  const { edit, update } = ruleKinds[rule.type];
  const toggle = useRequest();
  return (
    <Menu.SwitchItem
      withArrow
      label={rule.name}
      secondaryText={rule.type === AubrelRuleType.Temperature ? formatLimits(rule) : undefined}
      value={rule.enabled}
      pending={toggle.busy}
      onChange={(enabled) => toggle.send(update(rule.id, { enabled }))}
      onPress={() => edit(rule.id)}
    />
  );
}

function Overview({ type }: { type: AubrelRuleType }) {
  const t = useTexts();
  const { texts, setup } = ruleKinds[type];
  // The hook's list mixes the types, so it is narrowed here. While there is no list, the empty
  // fallback leaves just the add item, without a separator above it.
  const rules = useAubrelRules()?.filter((rule) => rule.type === type) ?? [];
  const snackbar = useSnackbar([aubrelErrors]);
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <DescriptionContainer>
          <Paragraph>{t(`${texts}.description`)}</Paragraph>
        </DescriptionContainer>
        <Menu.Section title={t(`${texts}.alertsSectionTitle`)}>
          {rules.map((rule) => (
            <RuleRow key={rule.id} rule={rule} />
          ))}
          {rules.length > 0 && <Menu.Separator />}
          <Menu.Item
            withArrow
            label={t(`${texts}.addAlertItemLabel`)}
            onPress={() => NavigationService.navigate(setup)}
          />
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}

export const AubrelMovementOverview = () => <Overview type={AubrelRuleType.Movement} />;
export const AubrelRoomOccupancyOverview = () => <Overview type={AubrelRuleType.RoomOccupancy} />;
export const AubrelTemperatureOverview = () => <Overview type={AubrelRuleType.Temperature} />;
