import { Menu } from '#/components/Menu';
import { type Translate, useTexts } from '#/core/i18n';
import { AUTOLOCK_ON_TIME_MAX_VALUE, AUTOLOCK_ON_TIME_MIN_VALUE } from '#/homes/automation';
import type { RuleForm } from '../form/useRuleForm';
import type { IOModuleValues } from '../kinds';

export const texts = 'screens.automation.rules.IOModule';

/** The rule's IO module, while it is in the home. */
export const moduleOf = ({ form, devices }: RuleForm<IOModuleValues>) =>
  devices.find(({ id }) => id === form.values.deviceId);

export const IOModuleActionPickerData = (t: Translate) => [
  { value: 'close', label: t(`${texts}.lock`).toUpperCase() },
  { value: 'open', label: t(`${texts}.unlock`).toUpperCase() },
];

const getAutolockOnTimeValuePickerData = (t: Translate) =>
  Array.from({ length: AUTOLOCK_ON_TIME_MAX_VALUE - AUTOLOCK_ON_TIME_MIN_VALUE + 1 }, (_, index) => {
    const value = AUTOLOCK_ON_TIME_MIN_VALUE + index;
    return { value, label: t('seconds', { value }) };
  });

export function PulseSection({ rule: { form, editable } }: { rule: RuleForm<IOModuleValues> }) {
  const t = useTexts();
  return (
    <Menu.Section title={t(`${texts}.autolockSectionTitle`)}>
      <Menu.SwitchItem
        label={t(`${texts}.autolockStatusLabel`)}
        editable={editable && form.values.mode === 'close'}
        {...form.field('autolockOnTimeEnabled')}
      />
      {form.values.autolockOnTimeEnabled && (
        <Menu.PickerItem
          label={t(`${texts}.setOnTimeItemLabel`)}
          data={getAutolockOnTimeValuePickerData(t)}
          editable={editable}
          {...form.field('autolockOnTimeValue')}
        />
      )}
    </Menu.Section>
  );
}
