import { Menu } from '#/components/Menu';
import { AutomationRuleHeatingModes } from '#/core/enums';
import { useReturnedValue } from '#/core/forms/useReturnedValue';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { RuleEditor } from '../form/RuleEditor';
import { useRuleForm } from '../form/useRuleForm';
import { temperatureRule } from '../kinds';
import { SetPoints, texts } from './SetPoints';

const { STANDARD, ALTERNATIVE } = AutomationRuleHeatingModes;

const deviceRows = [
  { field: 'sensorDeviceId', label: 'temperatureSensorItemLabel', choice: 'RulesTemperatureSelectSensor' },
  { field: 'controllerDeviceId', label: 'controllingDeviceItemLabel', choice: 'RulesTemperatureSelectController' },
] as const;

export function RulesTemperatureEdit({ route }: ScreenProps<'RulesTemperatureEdit'>) {
  const t = useTexts();
  const { existingRuleId, ruleName, sensorDeviceId, controllerDeviceId } = route.params ?? {};
  const rule = useRuleForm(temperatureRule, { existingRuleId });
  const { form, editable } = rule;
  useReturnedValue(form, 'sensorDeviceId', sensorDeviceId);
  useReturnedValue(form, 'controllerDeviceId', controllerDeviceId);

  return (
    <RuleEditor rule={rule} title={t(`${texts}.editRuleScreenTitle`, { ruleName })}>
      <Menu.Section title={t(`${texts}.ruleStatusSectionTitle`)}>
        <Menu.SwitchItem label={t(`${texts}.ruleStatusItemLabel`)} editable={editable} {...form.field('enabled')} />
        <Menu.SwitchItem
          label={t(`${texts}.temperatureModeItemLabel`)}
          value={form.values.temperatureMode === ALTERNATIVE}
          editable={editable}
          onChange={(on) => form.setValues({ temperatureMode: on ? ALTERNATIVE : STANDARD })}
        />
      </Menu.Section>
      <Menu.Section
        title={t(`${texts}.temperatureSectionTitle`)}
        description={t(`${texts}.temperatureSectionDescription`)}
      >
        <SetPoints rule={rule} />
      </Menu.Section>
      <Menu.Section title={t(`${texts}.devicesSectionTitle`)}>
        {deviceRows.map(({ field, label, choice }) => (
          <Menu.Item
            key={field}
            withArrow
            label={t(`${texts}.${label}`)}
            value={rule.deviceName(form.values[field])}
            valueNumberOfLines={1}
            editable={editable}
            onPress={() =>
              // Without a name the choice would lead on into the wizard.
              NavigationService.navigate(choice, {
                deviceId: form.values[field],
                ruleName: rule.stored?.name || rule.defaultName,
              })
            }
          />
        ))}
      </Menu.Section>
    </RuleEditor>
  );
}
