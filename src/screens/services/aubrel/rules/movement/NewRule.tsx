/*
 * Creates a movement rule in three screens: name and days, then times and period, then devices.
 * Nothing is stored between them: each step adds its values to the route params of the next, and
 * the last one sends the whole rule in a single request. The steps therefore have to be opened in
 * this order, as a later one reads what the earlier ones passed.
 */
import { DaysSelection } from '#/components/DaysSelection';
import { DescriptionContainer, Paragraph } from '#/components/FormLayout';
import { Menu } from '#/components/Menu';
import { AubrelRuleType } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { createAubrelMovementRule, selectRootId } from '#/homes';
import { DevicesSection, NameField, PeriodItem } from '../fields';
import { FirstStep, LaterStep } from '../frames';
import { showOverview } from '../kinds';
import { TimeItem } from './TimeItem';
import { defaultTimes, toDate, toTime } from './times';

const texts = 'screens.aubrel.movement';
const type = AubrelRuleType.Movement;

export function AubrelMovementSetup() {
  const t = useTexts();
  // This form has no `save`, since it only holds the input until `onNext` passes it on. The cast
  // is needed because a bare `[]` would give the days no usable element type.
  const form = useForm({ values: { name: '', days: [] as number[] } });
  const { name, days } = form.values;
  return (
    <FirstStep
      title={t(`${texts}.screenTitle`)}
      dirty={days.length > 0}
      valid={days.length > 0 && name !== ''}
      onNext={() => NavigationService.navigate('AubrelMovementTime', { name, days })}
    >
      <Menu.Section
        noDivider
        title={t(`${texts}.days.settingUpSectionTitle`)}
        description={t(`${texts}.days.settingUpSectionDescription`)}
      >
        <NameField label={t(`${texts}.days.alertNameInputPlaceholder`)} {...form.field('name')} />
        <DescriptionContainer>
          <Paragraph>{t(`${texts}.days.dateSelectionSectionDescription`)}</Paragraph>
        </DescriptionContainer>
        <DaysSelection selectedDays={days} onChange={(next) => form.setValues({ days: next })} />
      </Menu.Section>
    </FirstStep>
  );
}

export function AubrelMovementTime({ route }: ScreenProps<'AubrelMovementTime'>) {
  const t = useTexts();
  // The defaults already form a complete answer (22:00, 9:00 and 180 minutes), so the button of
  // this step is never disabled for missing input.
  const form = useForm({ values: defaultTimes });
  // Two values change their names on the way: `wakeupTime` becomes `wakeTime` and
  // `noMovementInMinutes` becomes `movementPeriod`. The times travel as dates, of which only the
  // clock part has a meaning: 22:00 is passed as 22:00 on the fixed day that `toDate` uses.
  const next = () =>
    NavigationService.navigate('AubrelMovementRooms', {
      ...route.params,
      bedTime: toDate(form.values.bedTime),
      wakeTime: toDate(form.values.wakeupTime),
      movementPeriod: form.values.noMovementInMinutes,
    });
  return (
    <LaterStep type={type} title={t(`${texts}.screenTitle`)} next={{ onPress: next }}>
      <Menu.Section
        title={t(`${texts}.time.timeSettingsSectionTitle`)}
        description={t(`${texts}.time.timeSettingsSectionDescription`)}
      >
        <TimeItem label={t(`${texts}.time.bedTimeItemLabel`)} {...form.field('bedTime')} />
        <TimeItem label={t(`${texts}.time.wakeTimeItemLabel`)} {...form.field('wakeupTime')} />
      </Menu.Section>
      <Menu.Section
        title={t(`${texts}.time.notificationSettingsSectionTitle`)}
        description={t(`${texts}.time.notificationSettingsSectionDescription`)}
      >
        <PeriodItem label={t(`${texts}.time.lackOfMovementPeriodItemLabel`)} {...form.field('noMovementInMinutes')} />
      </Menu.Section>
    </LaterStep>
  );
}

export function AubrelMovementRooms({ route }: ScreenProps<'AubrelMovementRooms'>) {
  const t = useTexts();
  const { name, days, bedTime, wakeTime, movementPeriod } = route.params;
  const locationId = useAppSelector(selectRootId);
  const form = useForm({
    values: { devices: [] as string[] },
    // Reverses the renaming of the time step and turns the dates back into hours and minutes, so a
    // bedtime of 22:00 is sent as hour 22, minutes 0. Both conversions use local time, which keeps
    // the hour the same. Without a selected home the result is `false` and no rule is created.
    save: ({ devices }) =>
      locationId !== null &&
      createAubrelMovementRule({
        name,
        daysOfWeek: days,
        bedTime: toTime(bedTime),
        wakeupTime: toTime(wakeTime),
        noMovementInMinutes: movementPeriod,
        devices,
        locationId,
      }),
    onSaved: () => showOverview(type),
  });
  // The form starts without devices, so an untouched form means an empty selection and "Save"
  // stays disabled. Passing `form` also lets `LaterStep` block leaving while the request runs.
  return (
    <LaterStep
      type={type}
      title={t(`${texts}.screenTitle`)}
      next={{ form, disabled: !form.dirty, children: t('save') }}
    >
      <DevicesSection
        ruleType={type}
        title={t(`${texts}.rooms.monitoringSectionTitle`)}
        description={t(`${texts}.rooms.monitoringSectionDescription`)}
        field={form.field('devices')}
      />
    </LaterStep>
  );
}
