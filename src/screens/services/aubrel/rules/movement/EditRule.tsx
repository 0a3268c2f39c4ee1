/*
 * Edits an existing movement rule: its name, days, bed and wake-up times, the period without
 * movement and the watched devices. The rule is looked up in the store by the id from the route
 * and fills one form, whose fields are bound to the shared rows. `EditRuleFrame` adds saving,
 * deleting and the guard against losing changes, and a successful save leads back to the overview.
 */
import { DaysSelection } from '#/components/DaysSelection';
import { Menu } from '#/components/Menu';
import { AubrelRuleType } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectAubrelRule, updateAubrelMovementRule } from '#/homes';
import { DevicesSection, NameField, PeriodItem } from '../fields';
import { EditRuleFrame } from '../frames';
import { showOverview } from '../kinds';
import { TimeItem } from './TimeItem';
import { defaultTimes } from './times';

const texts = 'screens.aubrel.movement.editRule';
const type = AubrelRuleType.Movement;

export function AubrelMovementEditRule({ route }: ScreenProps<'AubrelMovementEditRule'>) {
  const t = useTexts();
  const { ruleId } = route.params;
  const rule = useAppSelector((root) => selectAubrelRule(root, type, ruleId));
  // The fallbacks keep the form complete when the store has no such rule. They cannot be saved in
  // that case, because the frame disables "Save" while `rule` is undefined.
  const form = useForm({
    values: {
      name: rule?.name ?? '',
      daysOfWeek: rule?.daysOfWeek ?? [],
      bedTime: rule?.bedTime ?? defaultTimes.bedTime,
      wakeupTime: rule?.wakeupTime ?? defaultTimes.wakeupTime,
      noMovementInMinutes: rule?.noMovementInMinutes ?? defaultTimes.noMovementInMinutes,
      devices: rule?.devices ?? [],
    },
    // Sends the changed fields only, so the values that the user left alone are not written again.
    save: (_, changed) => updateAubrelMovementRule(ruleId, changed),
    onSaved: () => showOverview(type),
  });
  const { name, daysOfWeek, devices } = form.values;

  // Name, days and devices can be empty and are therefore checked. The times and the period need
  // no check, since they start from the rule or the defaults and their pickers replace one value
  // by another. `DaysSelection` reports a bare array without a field name, which is why it goes
  // through `setValues`.
  return (
    <EditRuleFrame
      title={t(`${texts}.screenTitle`)}
      rule={rule}
      form={form}
      valid={name !== '' && daysOfWeek.length > 0 && devices.length > 0}
    >
      <NameField label={t(`${texts}.alertNameInputPlaceholder`)} {...form.field('name')} />
      <Menu.Section noDivider title={t(`${texts}.timeSettingsSectionTitle`)}>
        <DaysSelection selectedDays={daysOfWeek} onChange={(days) => form.setValues({ daysOfWeek: days })} />
        <Menu.Separator />
        <TimeItem label={t(`${texts}.bedTimeItemLabel`)} {...form.field('bedTime')} />
        <TimeItem label={t(`${texts}.wakeTimeItemLabel`)} {...form.field('wakeupTime')} />
      </Menu.Section>
      <Menu.Section title={t(`${texts}.notificationSettingsSectionTitle`)}>
        <PeriodItem label={t(`${texts}.lackOfMovementPeriodItemLabel`)} {...form.field('noMovementInMinutes')} />
      </Menu.Section>
      <DevicesSection ruleType={type} title={t(`${texts}.monitoringSectionTitle`)} field={form.field('devices')} />
    </EditRuleFrame>
  );
}
