/*
 * First step of a new room occupancy rule: asks for a name, a room and a period. Name and period
 * live in the form, while the room is picked on another screen and read from this screen's route
 * params. All three then travel as params to the step for the inside sensors.
 */
import { Menu } from '#/components/Menu';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { PeriodItem } from '../fields';
import { FirstStep } from '../frames';
import { DEFAULT_ROOM_OCCUPANCY_PERIOD } from './period';

const texts = 'screens.aubrel.roomOccupancy.setup';

export function AubrelRoomOccupancySetup({ route }: ScreenProps<'AubrelRoomOccupancySetup'>) {
  const t = useTexts();
  // The overview opens this screen without params, hence the fallback to an empty object; no room
  // is selected then.
  const { selectedRoomId: roomId, selectedRoomName } = route.params ?? {};
  const form = useForm({ values: { name: '', roomOccupancyInMinutes: DEFAULT_ROOM_OCCUPANCY_PERIOD } });
  // The room is not part of the form, so it has to be counted separately, both as unsaved input
  // and as a requirement for going on. The check in `onNext` narrows the type of `roomId` for the
  // next route.
  return (
    <FirstStep
      title={t(`${texts}.screenTitle`)}
      dirty={form.dirty || roomId !== undefined}
      valid={form.values.name !== '' && roomId !== undefined}
      onNext={() =>
        roomId && NavigationService.navigate('AubrelRoomOccupancyInsideDevices', { ...form.values, roomId })
      }
    >
      <Menu.Section title={t(`${texts}.settingUpSectionTitle`)} description={t(`${texts}.settingUpSectionDescription`)}>
        <Menu.TextInputItem
          label={t(`${texts}.alertNameInputPlaceholder`)}
          textFieldProps={{ autoTrim: true }}
          {...form.field('name')}
        />
        <Menu.Item
          withArrow
          label={t(`${texts}.roomItemLabel`)}
          value={selectedRoomName}
          onPress={() => NavigationService.navigate('AubrelRoomOccupancyRoom', { selectedRoomId: roomId })}
        />
      </Menu.Section>
      <Menu.Section description={t(`${texts}.timeInRoomSectionDescription`)}>
        <PeriodItem label={t(`${texts}.timeInRoomItemLabel`)} {...form.field('roomOccupancyInMinutes')} />
      </Menu.Section>
    </FirstStep>
  );
}
