import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectDevice } from '#/homes/selectors';
import { selectAutomationLoading } from '../../shared/selectors';
import { isLock, offersAutoLock } from '../capabilities';
import { Description } from '../form/Description';
import { DeviceChoice } from '../form/DeviceChoice';
import { RuleNameField, RuleTimeSettings } from '../form/fields';
import { RuleStep } from '../form/RuleStep';
import { useOpeningAlert } from '../form/useOpeningAlert';
import { useRuleForm } from '../form/useRuleForm';
import { doorLockRule } from '../kinds';
import { AutoLockSection, LockModeItem, lockOf, texts } from './fields';

const warning = { title: `${texts}.warningAlertTitle`, message: `${texts}.warningAlertDescription` } as const;

export function RulesDoorLockSelect() {
  const t = useTexts();
  useOpeningAlert(warning);
  return (
    <DeviceChoice
      title={t(`${texts}.defaultRuleName`)}
      description={t(`${texts}.selectDoorLockSectionDescription`)}
      offers={isLock}
      onNext={(deviceId) => NavigationService.navigate('RulesDoorLockSetup', { deviceId })}
    />
  );
}

export function RulesDoorLockSetup({ route }: ScreenProps<'RulesDoorLockSetup'>) {
  const t = useTexts();
  const { deviceId, previousScreen } = route.params;
  const fromSettings = previousScreen !== undefined;
  const hasNextStep = useAppSelector((root) => offersAutoLock(selectDevice(root, deviceId)));
  const rule = useRuleForm(doorLockRule, {
    initial: { deviceId },
    fromLockSettings: fromSettings,
    onNext:
      hasNextStep && ((values) => NavigationService.navigate('RulesDoorLockAutolock', { values, previousScreen })),
  });
  useOpeningAlert(fromSettings && warning);

  return (
    <RuleStep
      rule={rule}
      primary={hasNextStep ? 'next' : 'save'}
      disabled={rule.form.values.days.length === 0}
      guarded={!fromSettings}
      back={
        fromSettings
          ? { disabled: rule.form.busy, onPress: () => NavigationService.goBack('RulesDoorLockStack') }
          : undefined
      }
    >
      <RuleNameField rule={rule} />
      <Description>{t(`${texts}.actionSectionDescription`)}</Description>
      <Menu.Section>
        <LockModeItem rule={rule} />
      </Menu.Section>
      <RuleTimeSettings rule={rule} sectionDescription={t(`${texts}.timeSettingsSectionDescription`)} />
    </RuleStep>
  );
}

export function RulesDoorLockAutolock({ route }: ScreenProps<'RulesDoorLockAutolock'>) {
  const t = useTexts();
  const loading = useAppSelector(selectAutomationLoading);
  const { values, previousScreen } = route.params;
  const rule = useRuleForm(doorLockRule, { initial: values, fromLockSettings: previousScreen !== undefined });
  const { ruleName, mode, deviceId } = rule.form.values;
  const doorLock = rule.deviceName(deviceId);

  return (
    <RuleStep rule={rule} title={ruleName} primary="save" guarded={false} disabled={loading || !lockOf(rule)}>
      <Description verbatim>{t(`${texts}.autoLockSectionDescription.${mode}`, { doorLock })}</Description>
      <BaseSpacer />
      <AutoLockSection rule={rule} />
    </RuleStep>
  );
}
