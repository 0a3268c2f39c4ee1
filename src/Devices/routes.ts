import type { ActionButtonParams } from '#/components/ActionButton/params';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { DeviceSettingsParams } from '#/screens/deviceDetails/settings/routes';
import { placeholder } from '#/screens/placeholder';
import type { DeviceVendor } from './catalog';

type ModelListParams = { vendor?: DeviceVendor; isAddDeviceStack?: boolean } | undefined;
/** `device` is a model id, `index` a page counted from 0. */
type GuidePageParams = { device: string; index?: number; isAddDeviceStack?: boolean };
/** Passed on from step to step while a device is added. */
type AddDeviceParams = { modelId?: string; screenToGoBack?: 'QuickActions' };

declare module '#/core/navigation/routes' {
  interface Routes {
    Devices: ActionButtonParams | undefined;
    SelectVendor: {
      destination: 'SelectDeviceType' | 'InstallationGuideStack' | 'PairingInstructionStack';
      isAddDeviceStack?: boolean;
    };
    AddDeviceStack: ModelListParams;
    SelectDeviceType: ModelListParams;
    InstallationGuideStack: ModelListParams;
    InstallationGuideDeviceSelection: ModelListParams;
    PairingInstructionStack: ModelListParams;
    PairingInstructionDeviceSelection: ModelListParams;
    AddDevicePairingInstruction: GuidePageParams;
    InstallationGuide: GuidePageParams;
    PairingInstruction: GuidePageParams;
    ScanDeviceQR: AddDeviceParams | undefined;
    EnterDeviceEUI: AddDeviceParams | undefined;
    NewDeviceConfiguration: AddDeviceParams & { serialNumber: string };
    DeviceSetupInstruction: { deviceId: string; deviceName: string };
    DeviceConfiguration: DeviceSettingsParams;
    /** Renames the room `roomId`, or creates one on a floor that exists (`floorId`) or is new (`floorName`). */
    ConfigureRoom: {
      roomId?: string;
      locationName?: string;
      rootLocationId?: string;
      floorId?: string;
      floorName?: string;
      onCreated?: (roomId: string) => void;
    };
    OpenScan: undefined;
    DeviceAdded: { deviceName?: string; message?: string };
  }
}

export const DevicesTab = onDemand(() => import('./DevicesList'), 'DevicesList');

const configuration = () => import('./configuration');
/** The "General" tab of a model's settings. */
export const GeneralSettingsTab = onDemand(configuration, 'GeneralSettings');

const InstallationGuideDeviceSelection = placeholder('InstallationGuideDeviceSelection');
const PairingInstructionDeviceSelection = placeholder('PairingInstructionDeviceSelection');

export const DevicesScreens = {
  SelectVendor: placeholder('SelectVendor'),
  InstallationGuideDeviceSelection,
  PairingInstructionDeviceSelection,
  AddDeviceStack: stack({
    SelectDeviceType: placeholder('SelectDeviceType'),
    AddDevicePairingInstruction: placeholder('AddDevicePairingInstruction'),
    EnterDeviceEUI: placeholder('EnterDeviceEUI'),
    NewDeviceConfiguration: onDemand(configuration, 'NewDeviceConfiguration'),
    ScanDeviceQR: placeholder('ScanDeviceQR'),
    DeviceSetupInstruction: placeholder('DeviceSetupInstruction'),
  }),
  InstallationGuideStack: stack({
    InstallationGuideDeviceSelection,
    InstallationGuide: placeholder('InstallationGuide'),
  }),
  PairingInstructionStack: stack({
    PairingInstructionDeviceSelection,
    PairingInstruction: placeholder('PairingInstruction'),
  }),
  DeviceConfiguration: onDemand(configuration, 'DeviceConfiguration'),
  ConfigureRoom: onDemand(configuration, 'ConfigureRoom'),
  OpenScan: placeholder('OpenScan'),
  DeviceAdded: placeholder('DeviceAdded'),
} satisfies RouteMap;
