import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectAutomationLoading } from '../../shared/selectors';
import { isIOModule } from '../capabilities';
import { Description } from '../form/Description';
import { DeviceChoice } from '../form/DeviceChoice';
import { RuleNameField, RuleTimeSettings } from '../form/fields';
import { RuleStep } from '../form/RuleStep';
import { useOpeningAlert } from '../form/useOpeningAlert';
import { useRuleForm } from '../form/useRuleForm';
import { ioModuleRule } from '../kinds';
import { IOModuleActionPickerData, moduleOf, PulseSection, texts } from './fields';

export function RulesIOModuleSelect() {
  const t = useTexts();
  const loading = useAppSelector(selectAutomationLoading);
  useOpeningAlert({
    title: `${texts}.externalAccessControlAlertTitle`,
    message: `${texts}.externalAccessControlAlertDescription`,
  });
  return (
    <DeviceChoice
      useIOModuleOutput1NameAsDeviceName
      title={t(`${texts}.defaultRuleName`)}
      description={t(`${texts}.selectIOModuleSectionDescription`)}
      offers={isIOModule}
      preselect="only"
      disabled={loading}
      onNext={(id) => NavigationService.navigate('RulesIOModuleSetup', { device: { id } })}
    />
  );
}

export function RulesIOModuleSetup({ route }: ScreenProps<'RulesIOModuleSetup'>) {
  const t = useTexts();
  const rule = useRuleForm(ioModuleRule, {
    initial: { deviceId: route.params.device.id },
    onNext: (values) => NavigationService.navigate('RulesIOModuleAutolock', { values }),
  });
  return (
    <RuleStep rule={rule} primary="next" disabled={rule.form.values.days.length === 0}>
      <RuleNameField rule={rule} />
      <Description>{t(`${texts}.actionSectionDescription`)}</Description>
      <Menu.Section>
        <Menu.PickerItem
          label={t(`${texts}.modeItemLabel`)}
          data={IOModuleActionPickerData(t)}
          {...rule.form.field('mode')}
        />
      </Menu.Section>
      <RuleTimeSettings rule={rule} sectionDescription={t(`${texts}.timeSettingsSectionDescription`)} />
    </RuleStep>
  );
}

export function RulesIOModuleAutolock({ route }: ScreenProps<'RulesIOModuleAutolock'>) {
  const t = useTexts();
  const rule = useRuleForm(ioModuleRule, { initial: route.params.values });
  const ioModule = moduleOf(rule);
  const name = ioModule?.outputName || t('ioModule.widget.output1');
  return (
    <RuleStep rule={rule} primary="save" disabled={!ioModule}>
      <Description verbatim>{t(`${texts}.autoLockSectionDescription.${rule.form.values.mode}`, { name })}</Description>
      <BaseSpacer />
      <PulseSection rule={rule} />
    </RuleStep>
  );
}
