import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Menu } from '#/components/Menu';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import type { RuleAction } from '#/homes/records';
import { selectAutomationLoading } from '../../shared/selectors';
import { ChoiceStep } from '../form/ChoiceStep';
import { Description } from '../form/Description';
import { RuleNameField, RuleTimeSettings } from '../form/fields';
import { RuleEditor } from '../form/RuleEditor';
import { RuleStep } from '../form/RuleStep';
import { type RuleForm, useRuleForm } from '../form/useRuleForm';
import { type DeviceValues, deviceRule } from '../kinds';
import { SelectDeviceList } from './SelectDeviceList';
import { getDeviceSelection, toActions } from './selection';

const texts = 'screens.automation.rules.deviceTimeProgram';

/** A rule needs a day, and an action on a device that is still in the home. */
const isComplete = ({ form: { values }, devices }: RuleForm<DeviceValues>) =>
  values.days.length > 0 && toActions(getDeviceSelection(devices, values.actions)).length > 0;

export function RulesDeviceSelect() {
  const t = useTexts();
  const loading = useAppSelector(selectAutomationLoading);
  const [actions, setActions] = useState<RuleAction[]>([]);
  return (
    <ChoiceStep
      title={t(`${texts}.defaultRuleName`)}
      disabled={loading || actions.length === 0}
      onNext={() => NavigationService.navigate('RulesDeviceSetup', { actions })}
    >
      <SelectDeviceList
        header={<Description>{t(`${texts}.selectDevicesSectionDescription`)}</Description>}
        actions={actions}
        onChange={setActions}
      />
    </ChoiceStep>
  );
}

export function RulesDeviceSetup({ route }: ScreenProps<'RulesDeviceSetup'>) {
  const t = useTexts();
  const rule = useRuleForm(deviceRule, { initial: { actions: route.params.actions } });
  return (
    <RuleStep rule={rule} primary="save" disabled={!isComplete(rule)}>
      <RuleNameField rule={rule} />
      <RuleTimeSettings rule={rule} sectionDescription={t(`${texts}.timeSettingsSectionDescription`)} />
    </RuleStep>
  );
}

export function RulesDeviceEdit({ route }: ScreenProps<'RulesDeviceEdit'>) {
  const t = useTexts();
  const { existingRuleId, ruleName } = route.params;
  const rule = useRuleForm(deviceRule, { existingRuleId });
  return (
    <RuleEditor
      rule={rule}
      title={t(`${texts}.editRuleScreenTitle`, { ruleName })}
      canSave={isComplete(rule)}
      renderList={(parts) => (
        <SelectDeviceList
          {...parts}
          actions={rule.form.values.actions}
          editable={rule.editable}
          onChange={(actions) => rule.form.setValues({ actions })}
        />
      )}
    >
      <RuleTimeSettings rule={rule} sectionTitle={t(`${texts}.timeSettingsSectionTitle`)} />
      <View style={styles.listTitle}>
        <Menu.Section title={t(`${texts}.devicesSectionTitle`)} noDivider />
      </View>
    </RuleEditor>
  );
}

// The section's rows follow outside it, in the list.
const styles = StyleSheet.create({ listTitle: { marginBottom: -Metrics.doubleBaseMargin } });
