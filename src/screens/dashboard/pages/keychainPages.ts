import type { KeychainCommonDoor, KeychainPrivateDoor } from '#/core/api/requests';
import type { Translate } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { placeFormats } from '#/core/utils/formatters/places';
import { entryById } from '#/core/utils/records';
import { isApartmentRole, WidgetType } from '#/homes/locations/widgets';
import type { DashboardWidget } from '#/homes/records';
import {
  type DoorAddress,
  describeDevice,
  deviceOfEntry,
  pageOf,
  placeEntries,
  type Row,
  type WidgetDescriptor,
} from './descriptors';
import { formatPages } from './formatPages';

export type KeychainPagesInput = {
  privateDoors: readonly Pick<KeychainPrivateDoor, 'id' | 'modelId' | 'floor' | 'roomName' | 'location'>[];
  commonDoors: readonly KeychainCommonDoor[];
  privateWidgets: readonly DashboardWidget[];
  commonWidgets: readonly DashboardWidget[];
};

function describeCommonDoor(door: KeychainCommonDoor): WidgetDescriptor {
  const { name, address, barrierType, locationRoomName, organizationProfileName } = door;
  const { externalDeviceId, accessPointId } = door.accessDevice ?? {};
  const details = { name, address, barrierType, locationRoomName, organizationProfileName };
  return {
    type: WidgetType.AMS_DEVICE,
    large: true,
    name,
    address,
    deviceId: externalDeviceId,
    accessPointId,
    onPress: () => NavigationService.navigate('AMSDevice', { ...details, externalDeviceId, accessPointId }),
    testID: `widgetCommonDoorDevice-${externalDeviceId}`,
  };
}

/** On each page: the private doors, a separator, the common doors. */
export function buildKeychainPages(keychain: KeychainPagesInput, t: Translate): Row[][] {
  const { privateDoors, commonDoors, privateWidgets, commonWidgets } = keychain;
  const { formatFloorName, formatRoomName } = placeFormats(t);
  const pages: WidgetDescriptor[][] = [[]];

  placeEntries(pages, privateWidgets, (entry) => {
    const { deviceId, output } = deviceOfEntry(entry);
    const door = entryById(privateDoors, deviceId);
    if (!door || !(output || entry.type === WidgetType.DEVICE)) return [];
    const { userRole, address } = door.location;
    const tile = describeDevice(door, { output, opens: !isApartmentRole(userRole), dashboardType: 'keychain' });
    const place = { primaryMetaText: formatFloorName(door.floor), secondaryMetaText: formatRoomName(door.roomName) };
    return [tile && { ...tile, ...place, address: address as DoorAddress | undefined }];
  });
  placeEntries(pages, commonWidgets, (entry, page) => {
    const door = entryById(commonDoors, entry.id);
    const separates =
      privateWidgets.some((other) => pageOf(other) === pageOf(entry)) &&
      !page.some(({ type }) => type === WidgetType.SEPARATOR);
    return [separates && { type: WidgetType.SEPARATOR, large: true }, door && describeCommonDoor(door)];
  });
  if (pages.length === 1) pages.push([]);
  return formatPages(pages, false);
}
