import type { Tour } from '#/testing/tour';
import type { DevicesScreens } from './routes';

/** A smart plug. */
const modelId = '1f2407b3-0337-4fe4-bca4-edf75ba836da';

export const tour: Tour<typeof DevicesScreens & { Devices: unknown }> = {
  Devices: {},
  SelectVendor: { params: { destination: 'SelectDeviceType' } },
  InstallationGuideDeviceSelection: {},
  PairingInstructionDeviceSelection: {},
  AddDeviceStack: {
    screens: {
      SelectDeviceType: {},
      AddDevicePairingInstruction: { params: { device: modelId, isAddDeviceStack: true } },
      EnterDeviceEUI: { params: { modelId } },
      NewDeviceConfiguration: { params: { modelId, serialNumber: '0015BC0000000001' } },
      ScanDeviceQR: { params: { modelId } },
      DeviceSetupInstruction: { params: { deviceId: 'villa-smartplug-1', deviceName: 'Coffee machine' } },
    },
  },
  InstallationGuideStack: {
    screens: { InstallationGuideDeviceSelection: {}, InstallationGuide: { params: { device: modelId } } },
  },
  PairingInstructionStack: {
    screens: { PairingInstructionDeviceSelection: {}, PairingInstruction: { params: { device: modelId } } },
  },
  DeviceConfiguration: { params: { id: 'villa-smartplug-1', modelId } },
  ConfigureRoom: { params: { roomId: 'villa-floor-Loft-room-1', locationName: 'Workshop' } },
  OpenScan: {},
  DeviceAdded: { params: { deviceName: 'Coffee machine' } },
};
