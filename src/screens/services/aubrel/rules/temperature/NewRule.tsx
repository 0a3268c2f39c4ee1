import { Menu } from '#/components/Menu';
import { AubrelRuleType } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { createAubrelTemperatureRule, selectRootId } from '#/homes';
import { NameField } from '../fields';
import { FirstStep, LaterStep } from '../frames';
import { showOverview } from '../kinds';
import { getInitialValues, hasLimit, toTemperatures } from './limits';
import { LimitSections, ThermometersSection } from './sections';

const texts = 'screens.aubrel.temperature';
const type = AubrelRuleType.Temperature;

export function AubrelTemperatureSetup() {
  const t = useTexts();
  const form = useForm({ values: getInitialValues() });
  const { values } = form;
  const next = () =>
    NavigationService.navigate('AubrelTemperatureRooms', { name: values.name, ...toTemperatures(values, undefined) });
  return (
    <FirstStep
      title={t(`${texts}.screenTitle.add`)}
      dirty={form.dirty}
      valid={values.name !== '' && hasLimit(values)}
      onNext={next}
    >
      <Menu.Section
        noDivider
        title={t(`${texts}.settingUpSectionTitle`)}
        description={t(`${texts}.settingUpSectionDescription`)}
      >
        <NameField label={t(`${texts}.alertNameInputPlaceholder`)} {...form.field('name')} />
      </Menu.Section>
      <LimitSections limits={values} onChange={form.setValues} />
    </FirstStep>
  );
}

export function AubrelTemperatureRooms({ route }: ScreenProps<'AubrelTemperatureRooms'>) {
  const t = useTexts();
  const { name, minTemperature, maxTemperature } = route.params;
  const locationId = useAppSelector(selectRootId);
  const form = useForm({
    values: { devices: [] as string[] },
    save: ({ devices }) =>
      locationId !== null && createAubrelTemperatureRule({ name, minTemperature, maxTemperature, devices, locationId }),
    onSaved: () => showOverview(type),
  });
  useLeaveGuard(form.dirty, { blocked: form.busy });
  return (
    <LaterStep
      type={type}
      title={t(`${texts}.overview.screenTitle`)}
      next={{ form, disabled: !form.dirty, children: t('save') }}
    >
      <ThermometersSection field={form.field('devices')} />
    </LaterStep>
  );
}
