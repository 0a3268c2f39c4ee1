/*
 * Checks both diagnostic texts against English patterns. Each case overrides fields of one online
 * device and may name a relay.
 */
import { beforeAll, expect, test } from 'vitest';
import { formatMessage, setLocale } from '#/core/i18n';
import { DeviceModel, DeviceVendor } from '../catalog';
import { diagnosticTexts } from './diagnosticTexts';

// The patterns match English words, so the locale must be set before any case runs.
beforeAll(() => setLocale('en'));

const device = { id: 'a', modelId: DeviceModel.ID_LOCK, online: true, gatewayId: 'gateway' };
const relay = { id: 'b', modelId: DeviceModel.DANALOCK, name: 'Front door', manualName: true };
const link = { networkLinkStrength: 91, connectedDeviceSerialNumber: '0015BC' };

// The link is the same in every case, so only the device and relay explain the differences: the
// last case has a serial number too, but its vendor hides it.
test.each([
  [{ online: false }, undefined, /offline/, /offline/],
  [{ modelVendor: DeviceVendor.FRIENT, networkLinkDeviceId: 'gateway' }, undefined, /Excellent/i, /Gateway/i],
  [{ modelVendor: DeviceVendor.CLIMAX, networkLinkDeviceId: 'b' }, relay, /Not supported/, /Front door/],
  [{ modelVendor: DeviceVendor.IDLOCK }, undefined, /Not supported/, /0015BC/],
  [{ modelVendor: DeviceVendor.CLIMAX }, undefined, /Not supported/, /Not supported/],
])('the radio link of %o', (own, through, signal, connection) => {
  expect(diagnosticTexts(formatMessage, { ...device, ...own }, through, link)).toEqual({
    signal: expect.stringMatching(signal),
    connection: expect.stringMatching(connection),
  });
});
