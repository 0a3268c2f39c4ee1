import { FormikCheckbox } from '#/components/FormikCheckbox';
import { Menu } from '#/components/Menu';
import { IomoduleInputIasActivation as Zone } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { stateValue } from '#/core/utils/devices';
import { makeInputActions } from '#/homes/devices/commands';
import { useDevice } from '#/homes/hooks';
import { DefinitionFrame, definitionSchema } from './DefinitionFrame';
import { saveSettings } from './saveSettings';
import { Warning } from './Warning';

const texts = 'screens.ioModule.advancedSettings.inputDefinition';

const alarmZoneData = [
  [Zone.MotionSensor, 'motionSensor'],
  [Zone.ContactSwitch, 'contactSwitch'],
  [Zone.FireSensor, 'fireSensor'],
  [Zone.WaterSensor, 'waterSensor'],
  [Zone.GasSensor, 'gasSensor'],
  [Zone.PersonalEmergencyDevice, 'personalEmergencyDevice'],
  [Zone.VibrationMovementSensor, 'vibrationMovementSensor'],
  [Zone.GlassBreakSensor, 'glassBreakSensor'],
  [Zone.MS3_Sabotage, 'sabotage'],
  [Zone.Disabled, 'disabled'],
] as const;

export function InputDefinition({ route }: ScreenProps<'InputDefinition'>) {
  const t = useTexts();
  const { id, input } = route.params;
  const device = useDevice(id);
  const feature = `input${input}`;
  const hasAlarmZone = input === 4;
  const isSet = (state: string) => Boolean(stateValue(device, feature, state));
  const form = useForm({
    values: {
      name: device?.settings?.iomodule?.[`inputName${input}`] || t(`${texts}.defaultInputName`, { number: input }),
      controloutput1: isSet('controloutput1'),
      controloutput2: isSet('controloutput2'),
      reversepolarity: isSet('reversepolarity'),
      iasactivation: hasAlarmZone ? (stateValue(device, feature, 'iasactivation') as Zone | undefined) : undefined,
    },
    schema: definitionSchema,
    save: ({ name, controloutput1, controloutput2 }, { iasactivation, reversepolarity }) => [
      saveSettings(id, input, { inputName: name }),
      device?.rootLocationId !== undefined &&
        makeInputActions(id, device.rootLocationId, {
          feature,
          controloutput1,
          controloutput2,
          ...(iasactivation !== undefined && { iasactivation }),
          ...(reversepolarity !== undefined && { reversepolarity }),
        }),
    ],
  });
  // The module cannot change its alarm zone and its polarity at once.
  const zoneChanged = 'iasactivation' in form.changed;
  const zoneWarning = isSet('input')
    ? 'canNotChangeAlarmZoneWhenInputIsActive'
    : 'reversepolarity' in form.changed && 'canNotChangeAlarmZoneWithReversePolarity';

  return (
    <DefinitionFrame kind="inputDefinition" form={form} name={form.field('name')} online={device?.online}>
      <Menu.Section title={t(`${texts}.outputsControlSectionTitle`)}>
        {([1, 2] as const).map((number) => {
          const label = t(`${texts}.controlOutput`, { number });
          return (
            <Menu.Item key={number} label={label}>
              <FormikCheckbox {...form.field(`controloutput${number}`)} accessibilityLabel={label} />
            </Menu.Item>
          );
        })}
        <Menu.Separator />
        <Menu.SwitchItem
          {...form.field('reversepolarity')}
          label={t(`${texts}.reversePolarity`)}
          disabled={zoneChanged}
        />
        {zoneChanged && <Warning>{t(`${texts}.warnings.canNotChangeReversePolarityWithAlarmZone`)}</Warning>}
      </Menu.Section>
      {hasAlarmZone && (
        <Menu.Section title={t(`${texts}.alarmSettingsSectionTitle`)}>
          <Menu.PickerItem
            {...form.field('iasactivation')}
            searchable
            label={t(`${texts}.alarmZone`)}
            data={alarmZoneData.map(([value, text]) => ({ value, label: t(`ioModule.alarmZone.${text}`) }))}
            disabled={Boolean(zoneWarning)}
          />
          {zoneWarning && <Warning>{t(`${texts}.warnings.${zoneWarning}`)}</Warning>}
        </Menu.Section>
      )}
    </DefinitionFrame>
  );
}
