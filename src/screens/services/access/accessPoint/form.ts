// The access point form's values and requests.
import type { AmsAccessPoint, AmsAddress, AmsAvailableDevice, LocationTree } from '#/core/api/records';
import { EditionConfig } from '#/core/config';
import type { BarrierType, DeviceAccessType } from '#/core/enums';
import { sameValue } from '#/core/forms/values';
import { getDeviceName } from '#/core/utils/formatters/devices';
import { formatRoomName, getDeviceLocation } from '#/core/utils/formatters/places';
import { nameRule, object, requiredRule } from '#/core/utils/validation';
import { createAmsAccessPoint, updateAmsAccessPoint } from '#/homes/access';
import type { Position } from '#/platform/position';

export const texts = 'screens.services.ams.enableDevice';

export type AccessPointValues = {
  externalId: string;
  name: string;
  description: string;
  commonDoor: boolean;
  accessType: DeviceAccessType;
  barrierType: BarrierType;
  address: AmsAddress;
  coordinates: Partial<Position>;
  floor: string;
  roomName: string;
};

export const schema = object({ name: nameRule, description: requiredRule });

/** 0 is the backend's placeholder for an unknown coordinate. */
const degrees = (text?: string) => Number(text) || undefined;

/** The values of an access point; without one, those of a new access point for the device. */
export function mapAccessPointToFormValues(
  point: AmsAccessPoint | undefined,
  device: AmsAvailableDevice,
  location?: LocationTree | null,
): AccessPointValues {
  const defaults = EditionConfig.amsAccessPointDefaultValues;
  const homeAddress = location?.address as AmsAddress | undefined;
  const own = point?.address;
  const place = getDeviceLocation(location, device, false);
  return {
    externalId: point?.externalId ?? defaults.externalId,
    name: (point ? point.name : getDeviceName(device.name, device.modelId, device.manualName)) ?? defaults.name,
    description: point?.description ?? defaults.description,
    commonDoor: point?.commonDoor ?? defaults.commonDoor,
    accessType: point?.accessType ?? defaults.accessType,
    barrierType: point?.barrierType ?? defaults.barrierType,
    address: own ?? { ...defaults.address, ...homeAddress },
    coordinates: {
      latitude: degrees(own?.latitude || homeAddress?.latitude),
      longitude: degrees(own?.longitude || homeAddress?.longitude),
    },
    floor: own?.floor || place.floorName,
    roomName: own?.roomName ? formatRoomName(own.roomName) : place.roomName,
  };
}

/** The form's values just before and after it took over those of an existing access point. */
export type Adoption = { before: AccessPointValues; after: AccessPointValues };

/** The earlier values of the fields that still hold what was adopted. Fields edited since then are left out. */
export function undoAdoption(values: AccessPointValues, { before, after }: Adoption): Partial<AccessPointValues> {
  const names = Object.keys(before) as (keyof AccessPointValues)[];
  return Object.fromEntries(
    names.filter((name) => sameValue(values[name], after[name])).map((name) => [name, before[name]]),
  );
}

/** The access point's methods that the device does not support. */
export const unsupportedMethods = (point: AmsAccessPoint | undefined, device: AmsAvailableDevice) =>
  point?.accessMethodType?.filter((method) => !device.accessMethodType?.includes(method)) ?? [];

type SaveTarget = {
  locationId: string;
  amsOrganizationProfileId?: string;
  emsName?: string;
  deviceId: string;
  /** The access point to update; without one, a new one is created. */
  point?: AmsAccessPoint;
};

export function saveAccessPoint(values: AccessPointValues, target: SaveTarget) {
  const { locationId, amsOrganizationProfileId, emsName, deviceId, point } = target;
  const { externalId, address, coordinates, floor, roomName, ...settings } = values;
  const position = { latitude: coordinates.latitude?.toString(), longitude: coordinates.longitude?.toString() };
  if (!point)
    return createAmsAccessPoint(locationId, {
      ...settings,
      externalId,
      deviceId,
      address: { ...address, ...position, floor: undefined, roomName: undefined },
      // Here the backend expects the profile's id under this name.
      amsId: amsOrganizationProfileId,
      emsName,
    });
  return updateAmsAccessPoint(locationId, point.amsId, {
    ...settings,
    deviceId: point.device ? undefined : deviceId,
    address: { floor, roomName, street: address.street, number: address.number, ...position },
    amsOrganizationProfileId,
    emsName,
  });
}
