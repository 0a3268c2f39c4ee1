import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/components/RadioButton';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { AlarmMode, UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectRole } from '#/homes/selectors';
import { Description } from '../form/Description';
import { RuleTimeSettings } from '../form/fields';
import { RuleEditor } from '../form/RuleEditor';
import { useOpeningAlert } from '../form/useOpeningAlert';
import { type RuleForm, useRuleForm } from '../form/useRuleForm';
import { type AlarmValues, alarmOffRule, alarmOnRule } from '../kinds';

const modes = [
  { mode: AlarmMode.ArmedAway, label: 'screens.automation.rules.alarmOn.alarmMode.away' },
  { mode: AlarmMode.ArmedNight, label: 'screens.automation.rules.alarmOn.alarmMode.night' },
] as const;

function AlarmModeChoice({ rule: { form, editable } }: { rule: RuleForm<AlarmValues> }) {
  const t = useTexts();
  return (
    <>
      <Description>{t('screens.automation.rules.alarmOn.alarmModeSectionDescription')}</Description>
      <View role="radiogroup" style={styles.modes}>
        {modes.map(({ mode, label }) => (
          <RadioButton
            key={mode}
            value={mode}
            label={t(label).toUpperCase()}
            checked={form.values.alarmMode === mode}
            disabled={!editable}
            onCheck={(alarmMode) => form.setValues({ alarmMode })}
          />
        ))}
      </View>
    </>
  );
}

function AlarmRule({ arms, existingRuleId }: { arms: boolean; existingRuleId?: string }) {
  const t = useTexts();
  const texts = `screens.automation.rules.${arms ? 'alarmOn' : 'alarmOff'}` as const;
  const rule = useRuleForm(arms ? alarmOnRule : alarmOffRule, { existingRuleId });
  // The rule runs with its author's alarm PIN, and a technician has none.
  useOpeningAlert(
    useAppSelector(selectRole) === UserLocationRole.Technician && {
      title: `${texts}.technicianAlertTitle`,
      message: `${texts}.technicianAlertDescription`,
      onOk: NavigationService.pop,
    },
  );

  return (
    <RuleEditor rule={rule} title={rule.stored?.name || rule.defaultName} canSave={rule.form.values.days.length > 0}>
      <RuleTimeSettings rule={rule} sectionDescription={t(`${texts}.timeSettingsSectionDescription`)} />
      {arms && <AlarmModeChoice rule={rule} />}
      <Description colorVariant="secondaryText">{t(`${texts}.usernameVisibleInEventsWarning`)}</Description>
      <BaseSpacer />
    </RuleEditor>
  );
}

export const RulesAlarmOn = ({ route }: ScreenProps<'RulesAlarmOn'>) => (
  <AlarmRule arms existingRuleId={route.params?.existingRuleId} />
);
export const RulesAlarmOff = ({ route }: ScreenProps<'RulesAlarmOff'>) => (
  <AlarmRule arms={false} existingRuleId={route.params?.existingRuleId} />
);

const styles = StyleSheet.create({
  modes: { gap: Metrics.smallMargin, marginTop: Metrics.smallMargin, marginHorizontal: Metrics.smallMargin },
});
