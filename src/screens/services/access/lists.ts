import type { AmsAccessPoint, AmsAvailableDevice } from '#/core/api/records';
import { compareText } from '#/core/i18n/compareText';
import { deviceCatalog, isIOModule } from '#/Devices/catalog';

type BoundAccessPoint = AmsAccessPoint & { device: AmsAvailableDevice };

/** The access points that have a device, by name. */
export const boundAccessPoints = (points: readonly AmsAccessPoint[], language: string) =>
  points
    .filter((point): point is BoundAccessPoint => Boolean(point.device))
    .sort((a, b) => compareText(language)(a.name?.toLowerCase() ?? '', b.name?.toLowerCase() ?? ''));

const byCharacterCodes = (a = '', b = '') => Number(a > b) - Number(a < b);

/** By street, then number. Both compare as plain text, so number 10 comes before 9. */
const sortByLocationAddress = ({ address: a }: AmsAccessPoint, { address: b }: AmsAccessPoint) =>
  byCharacterCodes(a?.street, b?.street) || byCharacterCodes(a?.number, b?.number);

/** The access points without a device; those on the home's own street come first. */
export function freeAccessPoints(points: readonly AmsAccessPoint[], homeStreet: unknown) {
  const elsewhere = ({ address }: AmsAccessPoint) => Number(address?.street !== homeStreet);
  return points
    .filter(({ device }) => !device)
    .sort((a, b) => elsewhere(a) - elsewhere(b) || sortByLocationAddress(a, b));
}

/** The catalog's devices that no access point has. An IO module takes the name of output 1, which drives the door. */
export const offeredDevices = (
  devices: readonly AmsAvailableDevice[],
  points: readonly AmsAccessPoint[],
  defaultOutputName: string,
) =>
  devices
    .filter(({ id, modelId }) => deviceCatalog[modelId] && !points.some(({ device }) => device?.id === id))
    .map((device) =>
      isIOModule(device.modelId)
        ? { ...device, name: device.settings?.iomodule?.outputName1 || defaultOutputName, manualName: true }
        : device,
    );
