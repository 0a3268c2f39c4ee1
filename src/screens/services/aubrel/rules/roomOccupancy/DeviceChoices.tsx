// The sensors inside and outside the room: steps of a new rule, or sub-forms of the edit screen.
import { useEffect } from 'react';
import { AubrelRuleType } from '#/core/enums';
import { type Form, useForm } from '#/core/forms/useForm';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { acknowledge } from '#/core/utils/dialogs';
import { createAubrelRoomOccupancyRule, selectHome, selectRootId } from '#/homes';
import { DevicesSection } from '../fields';
import { LaterStep } from '../frames';
import { showOverview } from '../kinds';
import { getDevicesByRuleType } from '../sensors';

const texts = 'screens.aubrel.roomOccupancy';
const type = AubrelRuleType.RoomOccupancy;
/**
 * Shared by the alert for missing sensors and by the save of a new rule, which both end at the
 * overview.
 */
const close = () => showOverview(type);

type Props = {
  side: 'inside' | 'outside';
  form: Form<{ selectedDeviceIds: string[] }>;
  params: { isEditing?: boolean; roomId?: string };
};

/**
 * While editing, the arrow just goes back one screen without asking, because the edit screen below
 * still holds the rest of the input. The button reads "next" only for the inside sensors of a new
 * rule, where another step follows; in the other cases it reads "save".
 */
function DeviceChoice({ side, form, params: { isEditing, roomId } }: Props) {
  const t = useTexts();
  // With room "a", the inside list shows only "a" and the outside list everything but "a". Without
  // a room the array is empty, and neither filter hides anything.
  const rooms = roomId ? [roomId] : [];
  return (
    <LaterStep
      type={type}
      title={t(`${texts}.editRule.screenTitle`)}
      icon="arrow-left"
      {...(isEditing && { ask: false, onClose: NavigationService.pop })}
      next={{
        form,
        disabled: !form.dirty || form.values.selectedDeviceIds.length === 0,
        children: t(isEditing || side === 'outside' ? 'save' : 'next'),
      }}
    >
      <DevicesSection
        ruleType={type}
        title={t(`${texts}.${side}Devices.devicesSectionTitle`)}
        description={t(`${texts}.${side}Devices.devicesSectionDescription`)}
        field={form.field('selectedDeviceIds')}
        {...(side === 'inside' ? { includeRooms: rooms } : { excludeRooms: rooms })}
      />
    </LaterStep>
  );
}

export function AubrelRoomOccupancyInsideDevices({
  route: { params },
}: ScreenProps<'AubrelRoomOccupancyInsideDevices'>) {
  // A new rule starts with nothing ticked, an edited one with the ids that the edit screen passed
  // in.
  const form = useForm({
    values: { selectedDeviceIds: params.isEditing ? params.selectedDeviceIds : [] },
    // No request is made here. Editing hands the ids back to the edit screen, while a new rule
    // takes them along, with the earlier params, to the outside step.
    onSubmit: ({ selectedDeviceIds: insideDevices }) =>
      params.isEditing
        ? NavigationService.navigate('AubrelRoomOccupancyEditRule', { insideDevices })
        : NavigationService.navigate('AubrelRoomOccupancyOutsideDevices', { ...params, insideDevices }),
  });
  return <DeviceChoice side="inside" form={form} params={params} />;
}

function useNoOutsideDevicesAlert(roomId?: string) {
  const focused = useScreenFocused();
  // True when no sensor lies outside the given room. `every` also holds for an empty list, so a
  // home without suitable sensors counts as well.
  const none = useAppSelector((root) =>
    getDevicesByRuleType(type, selectHome(root)?.devices).every(({ locationId }) => locationId === roomId),
  );
  // Waits for focus, so that the alert does not open over another screen. It runs again when focus
  // returns or when the sensors change so that `none` flips.
  useEffect(() => {
    if (!none || !focused) return;
    const title = formatMessage(`${texts}.outsideDevices.noDevicesAlertTitle`);
    const message = formatMessage(`${texts}.outsideDevices.noDevicesAlertDescription`);
    // The screen closes only if the dialog resolves to a truthy value.
    acknowledge(title, message, 'cancel').then((current) => current && close());
  }, [none, focused]);
}

export function AubrelRoomOccupancyOutsideDevices({
  route: { params },
}: ScreenProps<'AubrelRoomOccupancyOutsideDevices'>) {
  const locationId = useAppSelector(selectRootId);
  const form = useForm({
    values: { selectedDeviceIds: params.isEditing ? params.selectedDeviceIds : [] },
    // Editing creates nothing: the ids go back to the edit screen, which saves them with its own
    // form, and `false` is returned in place of a request.
    save: ({ selectedDeviceIds: outsideDevices }) => {
      if (params.isEditing) {
        NavigationService.navigate('AubrelRoomOccupancyEditRule', { outsideDevices });
        return false;
      }
      // After the check above, the params are those of a new rule and carry what the earlier steps
      // collected.
      const { name, roomOccupancyInMinutes, insideDevices } = params;
      return (
        locationId !== null &&
        createAubrelRoomOccupancyRule({ name, roomOccupancyInMinutes, insideDevices, outsideDevices, locationId })
      );
    },
    onSaved: close,
  });
  useNoOutsideDevicesAlert(params.roomId);
  return <DeviceChoice side="outside" form={form} params={params} />;
}
