import { Menu } from '#/components/Menu';
import { useTexts } from '#/core/i18n';
import { needsCodeToUnlock, offersAutoLock } from '../capabilities';
import { linkedField, type RuleForm } from '../form/useRuleForm';
import type { DoorLockValues } from '../kinds';
import { autoLockFor } from './autoLock';

export const texts = 'screens.automation.rules.doorLock';

type Props = { rule: RuleForm<DoorLockValues> };

/** The rule's lock, while it is in the home. */
export const lockOf = ({ form, devices }: Props['rule']) => devices.find(({ id }) => id === form.values.deviceId);

export function LockModeItem({ rule }: Props) {
  const t = useTexts();
  const lock = lockOf(rule);
  return (
    <Menu.PickerItem
      label={t(`${texts}.modeItemLabel`)}
      data={(['lock', 'unlock'] as const).map((value) => ({ value, label: t(value).toUpperCase() }))}
      editable={rule.editable && !needsCodeToUnlock(lock)}
      {...linkedField(rule.form, 'mode', (mode) => (offersAutoLock(lock) ? { autolock: autoLockFor(mode) } : {}))}
    />
  );
}

export function AutoLockSection({ rule: { form, editable } }: Props) {
  const t = useTexts();
  return (
    <Menu.Section title={t(`${texts}.autoLockStatusSectionTitle`)}>
      <Menu.PickerItem
        label={t(`${texts}.autoLockItemLabel`)}
        data={[
          { value: 'on', label: t('on').toUpperCase() },
          { value: 'off', label: t('off').toUpperCase() },
          { value: 'noChanges', label: t('noChanges') },
        ]}
        editable={editable && form.values.mode === 'lock'}
        {...form.field('autolock')}
      />
    </Menu.Section>
  );
}
