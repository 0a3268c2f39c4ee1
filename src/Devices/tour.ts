/*
 * Gives sample visits to the device screens, as plain data typed by the testing code's `Tour`. A
 * screen's value is either one visit or an array of them, and in each array the first visit has no
 * `variant` while the later ones are named by it. A visit can carry the route `params`, an
 * `edition`, a user to open it `as`, or a `backend` override. The three entries whose names end in
 * `Stack` hold their own `params` and nest their visits under `screens`, following the way the
 * routes nest. Nothing here runs a visit.
 */
import type { Tour } from '#/testing/tour';
import { DeviceModel } from './catalog/deviceModel';
import type { DevicesScreens } from './routes';

/**
 * These three values are shared so that related visits stay on the same example. `modelId` is the
 * plug for the pairing, EUI, QR and installation guide visits, and the screens differ in what they
 * call it: some take it as `device`, others as `modelId`. `sensor` serves both configuration
 * screens, the one for a new device and the one for an existing device. `vendor` is the parameter
 * of all three stacks, so changing it here changes each of them.
 */
const modelId = DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO;
const sensor = DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO;
const vendor = 'frient A/S';

/**
 * The keys are checked against the route map, with `Devices` added to it by the intersection, so a
 * misspelt or removed screen fails to compile. Ids such as 'villa-window-1' are sample data under
 * the 'villa' home, and must keep matching that data. The 'pending' visit overrides one field deep
 * in the backend, giving 'villa-bulb-1' the model id 'unheard-of', which is a plain string and not
 * a `DeviceModel` member. Both 'light' variants also set the 'grovant' edition.
 */
export const tour: Tour<typeof DevicesScreens & { Devices: unknown }> = {
  Devices: [
    {},
    { variant: 'user', as: 'user' },
    { variant: 'pending', backend: { homes: { villa: { devices: { 'villa-bulb-1': { modelId: 'unheard-of' } } } } } },
  ],
  SelectVendor: { params: { destination: 'SelectDeviceType' } },
  AddDeviceStack: {
    params: { vendor },
    screens: {
      SelectDeviceType: {},
      AddDevicePairingInstruction: [
        { params: { device: modelId, isAddDeviceStack: true } },
        { variant: 'tick', params: { device: DeviceModel.GROVANT_CODE_V2_CALBROK, isAddDeviceStack: true } },
      ],
      EnterDeviceEUI: { params: { modelId } },
      NewDeviceConfiguration: { params: { modelId: sensor, serialNumber: '0015BC0000000001' } },
      ScanDeviceQR: { params: { modelId } },
      DeviceSetupInstruction: { params: { deviceId: 'villa-smartplug-1', deviceName: 'Coffee machine' } },
    },
  },
  InstallationGuideStack: {
    params: { vendor },
    screens: {
      InstallationGuideDeviceSelection: {},
      InstallationGuide: [
        { params: { device: modelId } },
        { variant: 'captions', params: { device: DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX } },
        { variant: 'external', params: { device: DeviceModel.YALE_DOORMAN } },
      ],
    },
  },
  PairingInstructionStack: {
    params: { vendor },
    screens: {
      PairingInstructionDeviceSelection: {},
      PairingInstruction: { params: { device: DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_DEVELCO } },
    },
  },
  DeviceConfiguration: { params: { id: 'villa-window-1', modelId: sensor, networkLinkStrength: 82 } },
  ConfigureRoom: { params: { roomId: 'villa-floor-Loft-room-1', locationName: 'Workshop' } },
  OpenScan: [{}, { variant: 'light', edition: 'grovant' }],
  DeviceAdded: [
    { params: { deviceName: 'Coffee machine' } },
    { variant: 'light', edition: 'grovant', params: { deviceName: 'Coffee machine' } },
  ],
};
