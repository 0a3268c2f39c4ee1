import { type Translate, useTexts } from '#/core/i18n';
import { findDevice, type RootState, useAppSelector } from '#/core/store/rootState';
import { deviceFormats } from '#/core/utils/formatters/devices';
import { unknownModelNameKey } from '#/core/utils/modelNames';
import { entryById } from '#/core/utils/records';
import { WidgetType } from '#/homes/locations/widgets';
import type { DashboardWidget } from '#/homes/records';
import { selectGroup, selectHome, selectRule, selectScene } from '#/homes/selectors';
import { outputName } from '#/screens/deviceDetails/shared/ioOutput';
import { deviceOfEntry } from '../pages/descriptors';

const fixedNames = {
  [WidgetType.ALARM]: 'alarm',
  [WidgetType.GATEWAY]: 'gateway',
  [WidgetType.ACCESS_MANAGEMENT_SYSTEM]: 'accessManagementSystem',
  [WidgetType.EZVIZ_SERVICE]: 'ezvizService',
  [WidgetType.AUBREL]: 'aubrel',
} as const;

const selectCareRule = (root: RootState, id: string) => entryById(selectHome(root)?.aubrelRules, id);
const namedRecords: Record<number, ((root: RootState, id: string) => Record<string, unknown> | undefined) | undefined> =
  {
    [WidgetType.RULE]: selectRule,
    [WidgetType.TEMPERATURE_RULE]: selectRule,
    [WidgetType.GROUP]: selectGroup,
    [WidgetType.SCENE]: selectScene,
    [WidgetType.AUBREL_MOVEMENT]: selectCareRule,
    [WidgetType.AUBREL_TEMPERATURE]: selectCareRule,
  };

function getWidgetName(root: RootState, { id, type }: DashboardWidget, t: Translate) {
  const fixed = fixedNames[type as keyof typeof fixedNames];
  if (fixed) return t(`screens.dashboard.widgetsLibrary.${fixed}WidgetName`);
  const selectRecord = namedRecords[type];
  if (selectRecord) return String(selectRecord(root, id)?.name ?? '');
  if (type === WidgetType.AMS_DEVICE)
    return entryById(root.keychain.devices.commonDoors, id)?.name ?? t(unknownModelNameKey);
  const { deviceId, output } = deviceOfEntry({ id, type });
  const device = findDevice(root, deviceId);
  if (output) return outputName(device?.settings?.iomodule, output, t);
  return deviceFormats(t).getDeviceName(device?.name, device?.modelId, device?.manualName) ?? t(unknownModelNameKey);
}

/** The name under which the library lists an entry of the selected home or of the keychain. */
export function useWidgetName(widget: DashboardWidget) {
  const t = useTexts();
  return useAppSelector((root) => getWidgetName(root, widget, t));
}
