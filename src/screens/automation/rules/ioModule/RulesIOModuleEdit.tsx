import { Menu } from '#/components/Menu';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { RuleTimeSettings } from '../form/fields';
import { RuleDeviceItem } from '../form/RuleDeviceItem';
import { RuleEditor } from '../form/RuleEditor';
import { linkedField, useRuleForm } from '../form/useRuleForm';
import { ioModuleRule } from '../kinds';
import { IOModuleActionPickerData, moduleOf, PulseSection, texts } from './fields';

export function RulesIOModuleEdit({ route }: ScreenProps<'RulesIOModuleEdit'>) {
  const t = useTexts();
  const { existingRuleId, ruleName } = route.params;
  const rule = useRuleForm(ioModuleRule, { existingRuleId });
  const { form, editable } = rule;
  const ioModule = moduleOf(rule);

  return (
    <RuleEditor
      rule={rule}
      title={t(`${texts}.editRuleScreenTitle`, { ruleName })}
      canSave={ioModule !== undefined && form.values.days.length > 0}
    >
      <Menu.Section title={t(`${texts}.ruleStatusSectionTitle`)}>
        <Menu.SwitchItem label={t(`${texts}.ruleStatusItemLabel`)} editable={editable} {...form.field('enabled')} />
      </Menu.Section>
      <Menu.Section title={t(`${texts}.actionSectionTitle`)}>
        <Menu.PickerItem
          label={t(`${texts}.modeItemLabel`)}
          data={IOModuleActionPickerData(t)}
          editable={editable}
          {...linkedField(form, 'mode', (mode) => ({ autolockOnTimeEnabled: mode === 'close' }))}
        />
      </Menu.Section>
      <RuleTimeSettings rule={rule} sectionTitle={t(`${texts}.timeScheduleSectionTitle`)} />
      <PulseSection rule={rule} />
      <Menu.Section title={t(`${texts}.devicesSectionTitle`)}>
        <RuleDeviceItem
          label={t(`${texts}.devicesItemLabel`)}
          name={ioModule?.outputName}
          locationId={ioModule?.locationId}
        />
      </Menu.Section>
    </RuleEditor>
  );
}
