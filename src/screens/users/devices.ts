// What these screens need of a home's devices. The hooks do not re-render on a device's state changes.
import { sameValue } from '#/core/forms/values';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { deviceCatalog } from '#/Devices/catalog';
import { useLocalizedDeviceName } from '#/homes/hooks';
import type { DeviceRecord } from '#/homes/records';

const selectDevicesOf = ({ homes }: RootState, locationId: string | null) =>
  homes.locations[locationId ?? '']?.devices ?? [];

/** The matching devices of a home, in store order and with the names to show. */
export function useDevices(homeId: string | null, matches: (device: DeviceRecord) => boolean | undefined) {
  const nameOf = useLocalizedDeviceName();
  const devices = useAppSelector(
    (root) =>
      selectDevicesOf(root, homeId)
        .filter(matches)
        .map(({ id, modelId, name, manualName, online, locationId }) => ({
          id,
          modelId,
          name,
          manualName,
          online,
          locationId,
        })),
    sameValue,
  );
  return devices.map((device) => ({ ...device, name: nameOf(device.name, device.modelId, device.manualName) ?? '' }));
}

const takesCodes = ({ modelId }: DeviceRecord) => deviceCatalog[modelId]?.codeToUnlock !== undefined;
/** The home's locks that open with a door code. */
export const useCodeLocks = (locationId: string | null) => useDevices(locationId, takesCodes);

export const lockItems = (locks: { id: string; name: string }[]) =>
  locks.map(({ id, name }) => ({ value: id, label: name }));

export const useHasTagKeypad = (locationId: string | null) =>
  useAppSelector((root) =>
    selectDevicesOf(root, locationId).some(({ modelId }) => deviceCatalog[modelId]?.isAlarmTagSupportingKeypad),
  );
