import type { ActionButtonParams } from '#/components/ActionButton/params';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { DeviceSettingsParams } from '#/screens/deviceDetails/settings/routes';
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

const models = () => import('./models');
const adding = () => import('./adding');
const configuration = () => import('./configuration');
const openScan = () => import('./openScan');
const guides = () => import('./guides/screens');

export const DevicesTab = onDemand(() => import('./list/DevicesList'), 'DevicesList');

const DeviceModelSelection = onDemand(models, 'DeviceModelSelection');
const PairingInstruction = onDemand(guides, 'PairingInstruction');

export const DevicesScreens = {
  SelectVendor: onDemand(models, 'SelectVendor'),
  AddDeviceStack: stack(
    {
      SelectDeviceType: DeviceModelSelection,
      AddDevicePairingInstruction: PairingInstruction,
      EnterDeviceEUI: onDemand(adding, 'EnterDeviceEUI'),
      NewDeviceConfiguration: onDemand(configuration, 'NewDeviceConfiguration'),
      ScanDeviceQR: onDemand(adding, 'ScanQR'),
      DeviceSetupInstruction: onDemand(adding, 'SetupInstruction'),
    },
    {
      options: ({ route: { name, params = {} } }) => ({
        gestureEnabled: name !== 'DeviceSetupInstruction' && !(name === 'ScanDeviceQR' && 'screenToGoBack' in params),
      }),
    },
  ),
  InstallationGuideStack: stack({
    InstallationGuideDeviceSelection: DeviceModelSelection,
    InstallationGuide: onDemand(guides, 'InstallationGuide'),
  }),
  PairingInstructionStack: stack({ PairingInstructionDeviceSelection: DeviceModelSelection, PairingInstruction }),
  DeviceConfiguration: onDemand(configuration, 'DeviceConfiguration'),
  ConfigureRoom: onDemand(configuration, 'ConfigureRoom'),
  OpenScan: onDemand(openScan, 'OpenScan'),
  DeviceAdded: onDemand(openScan, 'DeviceAdded'),
} satisfies RouteMap;
