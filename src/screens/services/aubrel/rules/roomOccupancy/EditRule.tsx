/*
 * Edits a room occupancy rule: its name, its period and the sensors inside and outside the room.
 * The sensors are chosen on two other screens, which receive the current ids through route params
 * and send the new ones back the same way. Returned ids go into the form of this screen, so they
 * are saved together with the other fields and not when the choice is confirmed.
 */
import { Menu } from '#/components/Menu';
import { AubrelRuleType } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useReturnedValue } from '#/core/forms/useReturnedValue';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectAubrelRule, selectHome, updateAubrelRoomOccupancyRule } from '#/homes';
import { NameField, PeriodItem } from '../fields';
import { EditRuleFrame } from '../frames';
import { showOverview } from '../kinds';
import { getWatchedRoomId } from '../sensors';
import { DEFAULT_ROOM_OCCUPANCY_PERIOD } from './period';

const texts = 'screens.aubrel.roomOccupancy.editRule';
const type = AubrelRuleType.RoomOccupancy;
/**
 * Each name serves as form field, returned param and text key at once: `insideDevices` also yields
 * `insideDevicesSectionTitle` and `insideDevicesItemLabel`. Renaming one means changing all of
 * these.
 */
const choices = [
  { name: 'insideDevices', screen: 'AubrelRoomOccupancyInsideDevices' },
  { name: 'outsideDevices', screen: 'AubrelRoomOccupancyOutsideDevices' },
] as const;

export function AubrelRoomOccupancyEditRule({ route: { params } }: ScreenProps<'AubrelRoomOccupancyEditRule'>) {
  const t = useTexts();
  const rule = useAppSelector((root) => selectAubrelRule(root, type, params.ruleId));
  // Derived from the stored rule and not from the form, so an unsaved choice of other sensors does
  // not move the room that separates inside from outside.
  const roomId = useAppSelector((root) => {
    const home = selectHome(root);
    return getWatchedRoomId(rule?.insideDevices, home?.devices, home?.location?.children);
  });
  const form = useForm({
    values: {
      name: rule?.name ?? '',
      roomOccupancyInMinutes: rule?.roomOccupancyInMinutes ?? DEFAULT_ROOM_OCCUPANCY_PERIOD,
      insideDevices: rule?.insideDevices ?? [],
      outsideDevices: rule?.outsideDevices ?? [],
    },
    // Sends only what changed, and makes no request if the rule is no longer in the store.
    save: (_, changed) => rule && updateAubrelRoomOccupancyRule(rule.id, changed),
    onSaved: () => showOverview(type),
  });
  // A choice screen returns only its own list, so the two params are handled separately and either
  // can be undefined.
  useReturnedValue(form, 'insideDevices', params.insideDevices);
  useReturnedValue(form, 'outsideDevices', params.outsideDevices);
  const { values } = form;

  // A rule needs sensors on both sides, so one empty list is enough to disable "Save". The rows
  // below pass the form's values and not the rule's, so that reopening a choice shows the ticks
  // that are not saved yet.
  return (
    <EditRuleFrame
      title={t(`${texts}.screenTitle`)}
      rule={rule}
      form={form}
      valid={values.name !== '' && values.insideDevices.length > 0 && values.outsideDevices.length > 0}
    >
      <NameField label={t(`${texts}.alertNameInputPlaceholder`)} {...form.field('name')} />
      <Menu.Section title={t(`${texts}.timeSettingSectionTitle`)}>
        <PeriodItem label={t(`${texts}.timeInRoomItemLabel`)} {...form.field('roomOccupancyInMinutes')} />
      </Menu.Section>
      {choices.map(({ name, screen }) => (
        <Menu.Section key={name} title={t(`${texts}.${name}SectionTitle`)}>
          <Menu.Item
            withArrow
            label={t(`${texts}.${name}ItemLabel`)}
            onPress={() =>
              NavigationService.navigate(screen, { isEditing: true, selectedDeviceIds: values[name], roomId })
            }
          />
        </Menu.Section>
      ))}
    </EditRuleFrame>
  );
}
