// What both dashboards' page builders produce, and the steps that they share.
import { NavigationService } from '#/core/navigation';
import { type DeviceWidget, deviceCatalog } from '#/Devices/catalog';
import { openDevice } from '#/Devices/openDevice';
import { WidgetType } from '#/homes/locations/widgets';
import type { AutomationRule, DashboardWidget, DeviceGroup, DeviceGroupScene } from '#/homes/records';
import type { IOModuleOutput } from '#/screens/deviceDetails/shared/ioOutput';

/** The part of a descriptor that goes to the tile's frame. */
export type FrameProps = {
  /** Takes a row alone. */
  large?: boolean;
  onPress?: () => void;
  primaryMetaText?: string;
  secondaryMetaText?: string;
  testID?: string;
};
export type DoorAddress = { street?: string; number?: string; streetNumber?: string };

export type DeviceProps = {
  widget?: DeviceWidget;
  deviceId: string;
  ioModuleOutput?: IOModuleOutput;
  address?: DoorAddress;
  dashboardType?: 'keychain';
};
export type GroupProps = { group: Pick<DeviceGroup, 'id' | 'name'> };
export type SceneProps = { scene: Omit<DeviceGroupScene, 'pending'> };
export type CommonDoorProps = { name: string; address: DoorAddress; deviceId: string; accessPointId: string };

type Of<Name extends keyof typeof WidgetType, Props = unknown> = { type: (typeof WidgetType)[Name] } & Props;

/** One widget on a page. Rebuilt from the stored list, never stored itself. */
export type WidgetDescriptor = FrameProps &
  (
    | Of<'DEVICE' | 'IO_MODULE', DeviceProps>
    | Of<'ALARM' | 'GATEWAY' | 'ACCESS_MANAGEMENT_SYSTEM' | 'EZVIZ_SERVICE' | 'AUBREL' | 'SEPARATOR' | 'PLACEHOLDER'>
    | Of<'TEMPERATURE_RULE', { temperatureRule: AutomationRule }>
    | Of<'GROUP', GroupProps>
    | Of<'SCENE', SceneProps>
    | Of<'AUBREL_MOVEMENT' | 'AUBREL_TEMPERATURE', { id: string }>
    | Of<'INFOBAR', { message: string }>
    | Of<'SMART_ADVICE', { showUnknownDeviceInfo: boolean }>
    | Of<'AMS_DEVICE', Partial<CommonDoorProps>>
  );
export type Row = (WidgetDescriptor & { key: string })[];

const MAX_PAGES = 100;
/** The page of a stored entry; the first one if the entry has none, or no valid one. */
export const pageOf = ({ page = 0 }: Partial<DashboardWidget>) =>
  Number.isInteger(page) && page >= 0 && page < MAX_PAGES ? page : 0;

/** Appends each visible entry's widgets to its page. The page exists afterwards, even if the entry yields none. */
export function placeEntries(
  pages: WidgetDescriptor[][],
  entries: readonly DashboardWidget[],
  describe: (entry: DashboardWidget, page: readonly WidgetDescriptor[]) => (WidgetDescriptor | false | undefined)[],
) {
  for (const entry of entries) {
    if (!entry.visible) continue;
    while (pages.length <= pageOf(entry)) pages.push([]);
    const page = pages[pageOf(entry)];
    for (const descriptor of describe(entry, page)) if (descriptor) page.push(descriptor);
  }
}

/** The device behind a `DEVICE` or `IO_MODULE` entry. The id of an output is "output1-" plus the device's id. */
export function deviceOfEntry({ id, type }: Pick<DashboardWidget, 'id' | 'type'>) {
  if (type !== WidgetType.IO_MODULE) return { deviceId: id };
  const [, output, deviceId = ''] = /^output([12])-(.+)$/.exec(id) ?? [];
  return { deviceId, output: output as IOModuleOutput | undefined };
}

type DeviceOptions = { output?: IOModuleOutput; opens: boolean; dashboardType?: 'keychain' };

/** The tile of a device, or of one of its outputs. `opens`: the user may see the device's details. */
export function describeDevice(device: { id: string; modelId: string }, { output, opens, ...scope }: DeviceOptions) {
  const { id } = device;
  if (output)
    return {
      type: WidgetType.IO_MODULE,
      widget: 'IOModule',
      deviceId: id,
      ioModuleOutput: output,
      onPress: opens ? () => NavigationService.navigate('IOModule', { id, ...scope }) : undefined,
      testID: `widgetIoModule-${id}`,
      ...scope,
    } as const;
  const model = deviceCatalog[device.modelId];
  return (
    model && {
      type: WidgetType.DEVICE,
      widget: model.widget,
      deviceId: id,
      onPress: opens && model.screen ? () => openDevice(device) : undefined,
      testID: `widgetDevice-${id}`,
      ...scope,
    }
  );
}
