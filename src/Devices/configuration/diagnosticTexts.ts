/*
 * Turns a device's state, vendor and radio link into two translated texts. Being offline settles
 * both at once; otherwise signal and connection are decided separately.
 */
import type { Translate } from '#/core/i18n';
import { deviceFormats } from '#/core/utils/formatters/devices';
import type { DeviceRecord } from '#/homes/records';
import { supportDeviceConnectionSourceVendorWhitelist, supportDeviceSignalStrengthVendorWhitelist } from '../catalog';

const texts = 'screens.devices.deviceConfiguration';

export type RadioLink = { networkLinkStrength?: number; connectedDeviceSerialNumber?: string };

/** The texts of the signal row and the connection row. `relay` is the device that `networkLinkDeviceId` names. */
export function diagnosticTexts(t: Translate, device?: DeviceRecord, relay?: DeviceRecord, link: RadioLink = {}) {
  if (!device?.online) {
    const offline = t(`${texts}.deviceOfflinePlaceholer`);
    return { signal: offline, connection: offline };
  }
  const { modelVendor, networkLinkDeviceId, gatewayId } = device;
  const { getDeviceName, getDeviceNetworkStrength } = deviceFormats(t);
  const isAmong = (vendors: readonly string[]) => vendors.includes(modelVendor ?? '');
  const unsupported = t(`${texts}.connectionInfoNotSupportedLabel`);

  function getConnectionSource() {
    // Without the check on `gatewayId`, a device that lacks both ids would compare undefined with
    // undefined and claim to be connected to the gateway.
    if (gatewayId && networkLinkDeviceId === gatewayId) return t(`${texts}.gatewayConnectionLabel`);
    if (relay) return getDeviceName(relay.name, relay.modelId, relay.manualName) ?? t('devices.unknown.displayName');
    // The vendor matters only for the serial number. A known gateway or relay is named for any
    // vendor, so a Climax device linked through "Front door" shows that name while its signal
    // reads as not supported.
    if (!isAmong(supportDeviceConnectionSourceVendorWhitelist)) return unsupported;
    return link.connectedDeviceSerialNumber ?? t(`${texts}.unknownSerialNumber`);
  }
  const strength = isAmong(supportDeviceSignalStrengthVendorWhitelist)
    ? getDeviceNetworkStrength(link.networkLinkStrength)
    : unsupported;
  return {
    signal: t(`${texts}.networkLinkStrength`, { strength }),
    connection: t(`${texts}.connectedToDevice`, { serialNumber: getConnectionSource() }),
  };
}
