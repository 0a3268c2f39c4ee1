import { EditionConfig } from '#/core/config';
import { AubrelRuleType, type UserLocationRole } from '#/core/enums';
import type { Translate } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { placeFormats } from '#/core/utils/formatters/places';
import { entryById } from '#/core/utils/records';
import { deviceCatalog } from '#/Devices/catalog';
import { PredefinedRuleType } from '#/homes/automation/ruleTypes';
import { isApartmentRole, WidgetType } from '#/homes/locations/widgets';
import type {
  AubrelRule,
  AutomationRule,
  DashboardWidget,
  DeviceGroup,
  DeviceGroupScene,
  DeviceRecord,
  LocationTree,
} from '#/homes/records';
import { findRuleDeviceCondition } from '#/screens/automation/rules/readers';
import { describeDevice, deviceOfEntry, placeEntries, type Row, type WidgetDescriptor } from './descriptors';
import { formatPages } from './formatPages';

/** Holds no live state, so that a device's event does not rebuild the pages. */
export type LocationPagesInput = {
  widgets?: readonly DashboardWidget[];
  devices?: readonly Pick<DeviceRecord, 'id' | 'modelId' | 'locationId'>[];
  location?: LocationTree;
  groups?: readonly Pick<DeviceGroup, 'id' | 'name'>[];
  scenes?: readonly Omit<DeviceGroupScene, 'pending'>[];
  rules?: readonly AutomationRule[];
  aubrelRules?: readonly Pick<AubrelRule, 'id' | 'type'>[];
  userRoleAtLocation?: UserLocationRole;
  /** Shows only the devices of this room. */
  selectedLocationId?: string | null;
};

const movementEditors = {
  [AubrelRuleType.Movement]: 'AubrelMovementEditRule',
  [AubrelRuleType.RoomOccupancy]: 'AubrelRoomOccupancyEditRule',
  [AubrelRuleType.Temperature]: undefined,
} as const;

export function buildLocationPages(
  home: LocationPagesInput,
  t: Translate,
  { alarmEnabled }: Pick<EditionConfig, 'alarmEnabled'> = EditionConfig,
): Row[][] {
  const { widgets = [], devices = [], userRoleAtLocation: role, selectedLocationId: room } = home;
  const apartment = role !== undefined && isApartmentRole(role);
  const { navigate } = NavigationService;
  const { getDeviceLocation } = placeFormats(t);
  function metaTexts(device?: (typeof devices)[number]) {
    const place = device && getDeviceLocation(home.location, device);
    return place && { primaryMetaText: place.floorName, secondaryMetaText: place.roomName };
  }

  function describe({ id, type }: DashboardWidget): WidgetDescriptor | false | undefined {
    switch (type) {
      case WidgetType.ALARM:
        return alarmEnabled && { type };
      case WidgetType.GATEWAY:
      case WidgetType.ACCESS_MANAGEMENT_SYSTEM:
      case WidgetType.EZVIZ_SERVICE:
      case WidgetType.AUBREL:
        return { type };
      case WidgetType.DEVICE:
      case WidgetType.IO_MODULE: {
        const { deviceId, output } = deviceOfEntry({ id, type });
        const device = entryById(devices, deviceId);
        if (!device || !deviceCatalog[device.modelId] || (room && device.locationId !== room)) return;
        const tile = describeDevice(device, { output, opens: !apartment });
        return tile && { ...tile, ...metaTexts(device) };
      }
      case WidgetType.TEMPERATURE_RULE: {
        const rule = entryById(home.rules, id);
        if (rule?.ruleType !== PredefinedRuleType.Temperature) return;
        return {
          type,
          temperatureRule: rule,
          onPress: () => navigate('RulesTemperatureEdit', { existingRuleId: id, ruleName: rule.name }),
          testID: `widgetTemperatureRule-${id}`,
          ...metaTexts(entryById(devices, findRuleDeviceCondition(rule)?.deviceId ?? '')),
        };
      }
      case WidgetType.GROUP: {
        const group = entryById(home.groups, id);
        return group && { type, group, onPress: () => navigate('GroupSettings', { id }), testID: `widgetGroup-${id}` };
      }
      case WidgetType.SCENE: {
        const scene = entryById(home.scenes, id);
        return scene && { type, scene, testID: `widgetScene-${id}` };
      }
      case WidgetType.AUBREL_MOVEMENT: {
        const rule = entryById(home.aubrelRules, id);
        const editor = rule && movementEditors[rule.type];
        const onPress = editor && (() => navigate(editor, { ruleId: id }));
        return { type, id, onPress, testID: `widgetAubrelMovement-${id}` };
      }
      case WidgetType.AUBREL_TEMPERATURE: {
        const onPress = () => navigate('AubrelTemperatureEditRule', { id, goBackToDashboard: true });
        return { type, id, onPress, testID: `widgetAubrelTemperature-${id}` };
      }
    }
  }

  const pages: WidgetDescriptor[][] = [[]];
  placeEntries(pages, widgets, (entry) => [describe(entry)]);
  if (!devices.some(({ modelId }) => deviceCatalog[modelId]))
    pages[0].push(
      apartment
        ? { type: WidgetType.INFOBAR, large: true, message: t('screens.dashboard.widgets.infobar.noDevicesAdded') }
        : { type: WidgetType.SMART_ADVICE, large: true, showUnknownDeviceInfo: devices.length > 0 },
    );
  if (pages.length === 1 && !apartment) pages.push([]);
  return formatPages(pages, false);
}
