import { DaysSelection } from '#/components/DaysSelection';
import { Divider } from '#/components/Divider';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { useTexts } from '#/core/i18n';
import type { RuleValues, Schedule } from '../kinds';
import { Description } from './Description';
import type { RuleForm } from './useRuleForm';

export function RuleNameField<Values extends RuleValues>({ rule }: { rule: RuleForm<Values> }) {
  const t = useTexts();
  return (
    <TextFieldContainer first>
      <TextField
        label={t(`${rule.kind.texts}.ruleNameInputLabel`)}
        placeholder={rule.defaultName}
        editable={rule.editable}
        {...rule.form.field('ruleName')}
      />
    </TextFieldContainer>
  );
}

type RuleTimeSettingsProps = {
  rule: { form: { values: Schedule; setValues: (next: Partial<Schedule>) => void }; editable: boolean };
  sectionTitle?: string;
  sectionDescription?: string;
};

/** The weekdays and the time of day of a rule. */
export function RuleTimeSettings({
  rule: { form, editable },
  sectionTitle,
  sectionDescription,
}: RuleTimeSettingsProps) {
  const t = useTexts();
  const { days, time } = form.values;
  return (
    <>
      {sectionDescription ? <Description>{sectionDescription}</Description> : null}
      <Menu.Section title={sectionTitle} noDivider>
        <DaysSelection selectedDays={days} editable={editable} onChange={(next) => form.setValues({ days: next })} />
        <BaseSpacer />
        <Divider within />
        <Menu.TimePickerItem
          label={t('screens.automation.rules.common.timeItemLabel')}
          // A day without a daylight saving change, so that every time exists.
          value={new Date(2000, 0, 1, time.hour, time.minutes)}
          editable={editable}
          onChange={(date) => date && form.setValues({ time: { hour: date.getHours(), minutes: date.getMinutes() } })}
        />
      </Menu.Section>
    </>
  );
}
