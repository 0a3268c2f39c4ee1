import { EditionConfig } from '#/core/config';
import { AubrelRuleType, AvailableServices, LocationServiceStatus, LocationType, UserLocationRole } from '#/core/enums';
import { entriesOf, mergeUniqBy, withoutNulls } from '#/core/utils/records';
import { deviceCatalog } from '#/Devices/catalog';
import { ALARM_WIDGET_ID } from '../alarm/state';
import type { DashboardWidget } from '../records';
import { AMS_SERVICE_WIDGET_ID, EZVIZ_SERVICE_WIDGET_ID } from '../services/widgetIds';
import type { LoadedHome } from './loadedHome';

/** Dashboard widget types. The backend stores these numbers. */
export const WidgetType = {
  DEVICE: 0,
  ALARM: 1,
  PLACEHOLDER: 2,
  SMART_ADVICE: 3,
  EZVIZ_SERVICE: 4,
  RULE: 5,
  SCENE: 6,
  GROUP: 7,
  IO_MODULE: 8,
  GATEWAY: 9,
  INFOBAR: 10,
  ACCESS_MANAGEMENT_SYSTEM: 11,
  AMS_DEVICE: 12,
  SEPARATOR: 13,
  TEMPERATURE_RULE: 14,
  AUBREL_MOVEMENT: 15,
  AUBREL_TEMPERATURE: 16,
  AUBREL: 17,
} as const;
export type WidgetType = (typeof WidgetType)[keyof typeof WidgetType];

const careWidgets = {
  [AubrelRuleType.RoomOccupancy]: WidgetType.AUBREL_MOVEMENT,
  [AubrelRuleType.Movement]: WidgetType.AUBREL_MOVEMENT,
  [AubrelRuleType.Temperature]: WidgetType.AUBREL_TEMPERATURE,
} as const;

export const isApartmentRole = (role: UserLocationRole) =>
  role === UserLocationRole.ApartmentOwner || role === UserLocationRole.ApartmentResident;

/** All widgets of a home, in the default order. */
export function defaultWidgets(home: LoadedHome, selected: boolean): DashboardWidget[] {
  const { alarmEnabled, alarmWidgetVisibleByDefault, amsServiceEnabled, ezvizEnabled, keychainFeatureEnabled } =
    EditionConfig;
  const apartment = isApartmentRole(home.userRoleAtLocation);
  const service = (name: AvailableServices) => home.services.find((one) => one.name === name);
  const enabled = (name: AvailableServices) => service(name)?.status === LocationServiceStatus.ENABLED;
  const widget = (id: string, type: WidgetType, visible = true) => ({ id, type, page: 0, visible });
  const widgetsOf = (list: readonly { id: string }[], type: WidgetType) => list.map(({ id }) => widget(id, type));

  const devices = home.devices.flatMap(({ id, modelId }) => {
    const model = deviceCatalog[modelId];
    if (!model) return [];
    if (!model.isIOModule) return widget(id, WidgetType.DEVICE);
    // The second output of an apartment's module belongs to the building.
    const outputs = apartment && (selected || !keychainFeatureEnabled) ? ['output1'] : ['output1', 'output2'];
    return outputs.map((output) => widget(`${output}-${id}`, WidgetType.IO_MODULE));
  });
  const care = home.aubrelRules.flatMap(({ id, type }) => (careWidgets[type] ? widget(id, careWidgets[type]) : []));
  const doors =
    amsServiceEnabled &&
    service(AvailableServices.AMS_SERVICE) &&
    (enabled(AvailableServices.AMS_SERVICE) ||
      (home.location.locationType === LocationType.ApartmentBuilding && home.hasAmsAvailableDevices));
  const cameras =
    ezvizEnabled &&
    enabled(AvailableServices.CAMERA_EZVIZ) &&
    (home.userRoleAtLocation === UserLocationRole.Owner || home.userRoleAtLocation === UserLocationRole.Admin);

  return [
    ...(apartment
      ? []
      : [
          ...(alarmEnabled ? [widget(ALARM_WIDGET_ID, WidgetType.ALARM, alarmWidgetVisibleByDefault)] : []),
          widget('GATEWAY', WidgetType.GATEWAY),
        ]),
    ...(enabled(AvailableServices.AUBREL) ? [widget('aubrel', WidgetType.AUBREL), ...care] : []),
    ...devices,
    ...(apartment
      ? []
      : [
          ...widgetsOf(
            home.rules.filter(({ ruleType }) => ruleType === 'TEMPERATURE'),
            WidgetType.TEMPERATURE_RULE,
          ),
          ...widgetsOf(home.deviceGroups, WidgetType.GROUP),
          ...widgetsOf(home.scenes, WidgetType.SCENE),
          ...(doors ? [widget(AMS_SERVICE_WIDGET_ID, WidgetType.ACCESS_MANAGEMENT_SYSTEM)] : []),
        ]),
    ...(cameras ? [widget(EZVIZ_SERVICE_WIDGET_ID, WidgetType.EZVIZ_SERVICE)] : []),
  ];
}

/**
 * The saved layout, with obsolete widgets removed and new ones appended. The type is always the default one: another
 * version of the app may have saved a type that this one does not show, which would hide the tile, even the alarm's.
 */
export function initializeWidgets(defaults: DashboardWidget[], saved?: readonly DashboardWidget[]): DashboardWidget[] {
  const typeOf = new Map(defaults.map(({ id, type }) => [id, type]));
  return mergeUniqBy([...withoutNulls(entriesOf(saved)), ...defaults], 'id').flatMap((widget) => {
    const type = typeOf.get(widget.id);
    return type === undefined ? [] : { ...widget, type };
  });
}
