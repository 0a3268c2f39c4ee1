import { AubrelRuleType } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectAubrelRule, updateAubrelTemperatureRule } from '#/homes';
import { NameField } from '../fields';
import { EditRuleFrame } from '../frames';
import { showOverview } from '../kinds';
import { getInitialValues, hasLimit, ruleChanges } from './limits';
import { LimitSections, ThermometersSection } from './sections';

const texts = 'screens.aubrel.temperature';
const type = AubrelRuleType.Temperature;
const leaveStack = () => NavigationService.goBack('AubrelTemperatureStack');

export function AubrelTemperatureEditRule({ route }: ScreenProps<'AubrelTemperatureEditRule'>) {
  const t = useTexts();
  const { id, goBackToDashboard } = route.params;
  const rule = useAppSelector((root) => selectAubrelRule(root, type, id));
  const stored = getInitialValues(rule);
  const form = useForm({
    values: stored,
    save: (values) => updateAubrelTemperatureRule(id, ruleChanges(stored, values)),
    onSaved: () => showOverview(type),
  });
  const { values } = form;

  return (
    <EditRuleFrame
      title={t(`${texts}.screenTitle.edit`)}
      rule={rule}
      form={form}
      valid={values.name !== '' && values.devices.length > 0 && hasLimit(values)}
      savedMessage="savedChangesMessage"
      onLeave={goBackToDashboard ? leaveStack : undefined}
    >
      <NameField label={t(`${texts}.alertNameInputPlaceholder`)} {...form.field('name')} />
      <LimitSections limits={values} onChange={form.setValues} />
      <ThermometersSection field={form.field('devices')} />
    </EditRuleFrame>
  );
}
