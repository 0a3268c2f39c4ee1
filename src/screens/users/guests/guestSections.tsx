import { Menu } from '#/components/Menu';
import { contactEmailInput } from '#/components/TextField/inputs';
import type { GuestChanges } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { unknownModelNameKey } from '#/core/utils/modelNames';
import { emailRule, nameRule } from '#/core/utils/validation';
import { editGuestUser } from '#/homes/guests';
import { useLocation } from '#/homes/hooks';
import type { GuestUser } from '#/homes/records';
import { useCodeLocks, useDevices } from '../devices';
import { showSpecificDoorLockOfflineDialog } from '../dialogs';
import { emailChanges, phoneChanges } from './forms';
import { checkGatewayOnline, texts } from './guest';

type SectionProps = { id: string; guest: GuestUser | undefined; locationId: string };

/** Each row opens a dialog that stays open until the backend has accepted the change. */
export function DetailsSection({ id, guest, locationId }: SectionProps) {
  const t = useTexts();
  const contact = guest ?? {};
  // An empty list of requests succeeds at once, which closes the dialog.
  const save = (changes: GuestChanges | null) =>
    checkGatewayOnline(locationId) && (changes ? editGuestUser(id, changes, locationId) : []);
  return (
    <Menu.Section title={t(`${texts}.userDetailsEditModeSectionTitle`)}>
      <Menu.TextInputItem
        label={t(`${texts}.nameInputDialog.textFieldLabel`)}
        value={guest?.name}
        valueNumberOfLines={1}
        disabled={!guest}
        fieldValidationSchema={nameRule}
        textFieldProps={{ autoTrim: true }}
        save={(name) => save({ name })}
      />
      <Menu.TextInputItem
        label={t(`${texts}.emailInputDialog.textFieldLabel`)}
        value={guest?.email}
        disabled={!guest}
        fieldValidationSchema={emailRule}
        textFieldProps={contactEmailInput}
        save={(email) => save(emailChanges(contact, email))}
      />
      <Menu.PhoneInputItem
        label={t(`${texts}.phoneInputDialog.textFieldLabel`)}
        phoneDefaultValue={guest?.phone}
        phoneCountryCodeDefaultValue={guest?.phone && guest.phonePrefix}
        disabled={!guest}
        save={({ phone, phoneCountryCode }) => save(phoneChanges(contact, phone, phoneCountryCode))}
      />
    </Menu.Section>
  );
}

/** One row per lock that the guest can open, and one to add an access, by default on `doorLockId`. */
export function DoorAccessSection({ id, guest, locationId, doorLockId }: SectionProps & { doorLockId?: string }) {
  const t = useTexts();
  const { getDeviceLocation } = useFormats();
  const tree = useLocation((home) => home.location, locationId);
  const lockIds = [...new Set(guest?.doorAccesses.map(({ deviceId }) => deviceId))];
  const locks = useDevices(locationId, (device) => lockIds.includes(device.id));
  if (useCodeLocks(locationId).length === 0) return null;

  const open = (deviceId?: string) =>
    NavigationService.navigate('GuestUserDoorAccess', { id, rootLocationId: locationId, deviceId });
  return (
    <Menu.Section title={t(`${texts}.doorAccessSectionTitle`)}>
      {lockIds.map((lockId) => {
        const lock = locks.find((device) => device.id === lockId);
        const { floorName, roomName } = getDeviceLocation(tree, lock);
        return (
          <Menu.Item
            key={lockId}
            withArrow
            label={lock?.name ?? t(unknownModelNameKey)}
            secondaryText={`${floorName} | ${roomName}`}
            onPress={() => (lock?.online ? open(lockId) : showSpecificDoorLockOfflineDialog())}
          />
        );
      })}
      {lockIds.length > 0 && <Menu.Separator />}
      <Menu.Item
        withArrow
        label={t(
          lockIds.length > 0 ? `${texts}.createAnotherDoorAccessItemLabel` : `${texts}.createDoorAccessItemLabel`,
        )}
        disabled={!guest}
        onPress={() => open(doorLockId)}
      />
    </Menu.Section>
  );
}
