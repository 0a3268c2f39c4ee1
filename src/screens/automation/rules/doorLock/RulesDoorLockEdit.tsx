import { Menu } from '#/components/Menu';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { offersAutoLock } from '../capabilities';
import { RuleTimeSettings } from '../form/fields';
import { RuleDeviceItem } from '../form/RuleDeviceItem';
import { RuleEditor } from '../form/RuleEditor';
import { useRuleForm } from '../form/useRuleForm';
import { doorLockRule } from '../kinds';
import { AutoLockSection, LockModeItem, lockOf, texts } from './fields';

export function RulesDoorLockEdit({ route }: ScreenProps<'RulesDoorLockEdit'>) {
  const t = useTexts();
  const { existingRuleId, ruleName } = route.params;
  const rule = useRuleForm(doorLockRule, { existingRuleId });
  const { form, editable } = rule;
  const lock = lockOf(rule);
  const hasAutoLock = offersAutoLock(lock);
  // A lock that has left the home cannot be saved, so its form stays unchanged.
  useDidMountEffect(() => {
    if (lock && !hasAutoLock) form.setValues({ autolock: 'noChanges' });
  }, [hasAutoLock]);

  return (
    <RuleEditor
      rule={rule}
      title={t(`${texts}.editRuleScreenTitle`, { ruleName })}
      canSave={lock !== undefined && form.values.days.length > 0}
    >
      <Menu.Section title={t(`${texts}.ruleStatusSectionTitle`)}>
        <Menu.SwitchItem label={t(`${texts}.ruleStatusItemLabel`)} editable={editable} {...form.field('enabled')} />
      </Menu.Section>
      <Menu.Section title={t(`${texts}.doorLockActionSectionTitle`)}>
        <LockModeItem rule={rule} />
      </Menu.Section>
      <RuleTimeSettings rule={rule} sectionTitle={t(`${texts}.timeScheduleSectionTitle`)} />
      <Menu.Section title={t(`${texts}.doorLockDevicesSectionTitle`)}>
        <RuleDeviceItem
          label={t(`${texts}.doorLockDevicesItemLabel`)}
          name={rule.deviceName(form.values.deviceId)}
          locationId={lock?.locationId}
        />
      </Menu.Section>
      {hasAutoLock && <AutoLockSection rule={rule} />}
    </RuleEditor>
  );
}
