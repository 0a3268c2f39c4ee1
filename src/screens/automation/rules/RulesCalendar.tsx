import { useState } from 'react';
import { DaysSelection } from '#/components/DaysSelection';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { PlaceholderText } from '#/components/PlaceholderText';
import { BaseSpacer, DoubleBaseSpacer } from '#/components/Spacer';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { automationErrors, commandErrors } from '#/homes/errorSources';
import { selectRules } from '../shared/selectors';
import { rulesByDay } from './calendar';
import { findWeekdayWithRule } from './readers';
import { ruleLink } from './ruleLink';

const texts = 'screens.automation.rules.calendar';

export function RulesCalendar() {
  const t = useTexts();
  const rules = useAppSelector(selectRules);
  const [day, setDay] = useState<number>(() => findWeekdayWithRule(rules));
  const { timed, other } = rulesByDay(rules, day);
  // A delete that was begun here may fail, or time out at the gateway, after its screen was left.
  const snackbar = useSnackbar([automationErrors, commandErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <DoubleBaseSpacer />
        <DaysSelection multiselect={false} selectedDays={[day]} onChange={([next]) => setDay(next)} />
        <BaseSpacer />
        {timed.length > 0 && (
          <Menu.Section>
            {timed.map(({ rule, time: { hour, minutes } }) => (
              <Menu.CalendarItem key={rule.id} hour={hour} minutes={minutes} label={rule.name} {...ruleLink(rule)} />
            ))}
          </Menu.Section>
        )}
        {other.length > 0 && (
          <Menu.Section title="Other rules">
            {other.map((rule) => (
              <Menu.Item key={rule.id} label={rule.name} {...ruleLink(rule)} />
            ))}
          </Menu.Section>
        )}
        {timed.length + other.length === 0 && <PlaceholderText>{t(`${texts}.emptyListPlaceholder`)}</PlaceholderText>}
      </FullScreen.Body>
    </FullScreen>
  );
}
