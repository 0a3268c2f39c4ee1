import { AlarmStateValue, AlarmTypes, GatewayAlarmValue } from '#/core/enums';
import { formatMessage, type TextKey } from '#/core/i18n';
import { formatRoomName } from '#/core/utils/formatters/places';
import { DeviceModel, deviceCatalog, deviceModelsById } from '#/Devices/catalog';
import type { AlarmActivity, AlarmLogEntry } from '../records';

type Keys = Readonly<Record<string, TextKey | undefined>>;

const alarm = 'screens.dashboard.widgets.alarm';
const status = 'screens.dashboard.alarmActivityStatuses';
const states: Keys = {
  [AlarmStateValue.ARMED]: `${status}.armed`,
  [AlarmStateValue.ARMED_STAY]: `${status}.armedStay`,
  [AlarmStateValue.ARMED_AWAY]: `${status}.armedAway`,
  [AlarmStateValue.ARMED_NIGHT]: `${status}.armedNight`,
  [AlarmStateValue.MAINTENANCE]: `${status}.maintenanceActivated`,
  [AlarmStateValue.DISARMED]: `${status}.disarmed`,
  [AlarmStateValue.BREACHED]: `${status}.breached`,
  [AlarmStateValue.SABOTAGE_ARMED]: `${status}.sabotage`,
  [AlarmStateValue.SABOTAGE_DISARMED]: `${status}.disarmedSabotage`,
  [AlarmStateValue.FIRETRIGGERED]: `${alarm}.fire`,
};

const gateway = 'screens.dashboard.gatewayAlarmMessages';
const gatewayAlarms: Keys = {
  [GatewayAlarmValue.GATEWAY_BATTERY_LOW]: `${gateway}.gatewayBatteryLow`,
  [GatewayAlarmValue.GATEWAY_NO_POWER_SUPPLY]: `${gateway}.gatewayNoPowerSupply`,
  [GatewayAlarmValue.GATEWAY_OFFLINE]: `${gateway}.gatewayOffline`,
  [GatewayAlarmValue.GATEWAY_ONLINE]: `${gateway}.gatewayOnline`,
  [GatewayAlarmValue.GATEWAY_SABOTAGE]: `${gateway}.gatewaySabotage`,
  [GatewayAlarmValue.LOCAL_ALARM]: `${gateway}.localAlarm`,
  [GatewayAlarmValue.RESTORE_GATEWAY_BATTERY_LOW]: `${gateway}.restoreGatewayBatteryLow`,
  [GatewayAlarmValue.RESTORE_GATEWAY_NO_POWER_SUPPLY]: `${gateway}.restoreGatewayNoSupperSupply`,
  [GatewayAlarmValue.RESTORE_GATEWAY_SABOTAGE]: `${gateway}.restoreGatewaySabotage`,
  [GatewayAlarmValue.GATEWAY_SABOTAGE_ARMED]: `${gateway}.gatewaySabotageArmed`,
  [GatewayAlarmValue.RESTORE_GATEWAY_SABOTAGE_ARMED]: `${gateway}.restoreGatewaySabotageArmed`,
  [GatewayAlarmValue.GATEWAY_SABOTAGE_DISARMED]: `${gateway}.gatewaySabotageDisarmed`,
  [GatewayAlarmValue.RESTORE_GATEWAY_SABOTAGE_DISARMED]: `${gateway}.restoreGatewaySabotageDisarmed`,
};

/** Each type also exists with the prefix "RESTORE_", sent when the alarm ends. */
const alarmTypes = {
  [AlarmTypes.BURGLARY]: 'burglary',
  [AlarmTypes.FIRE]: 'fire',
  [AlarmTypes.FLOOD]: 'flood',
  [AlarmTypes.GAS]: 'gas',
  [AlarmTypes.PANIC]: 'panic',
  [AlarmTypes.ASSISTANCE]: 'assistance',
  [AlarmTypes.SABOTAGE]: 'sabotage',
  [AlarmTypes.SABOTAGE_ARMED]: 'sabotageArmed',
  [AlarmTypes.SABOTAGE_DISARMED]: 'sabotageDisarmed',
  [AlarmTypes.POWER_FAILURE]: 'powerFailure',
  [AlarmTypes.OVERCURRENT]: 'overCurrent',
  [AlarmTypes.OVERTEMPERATURE]: 'overTemperature',
  [AlarmTypes.LOWCONSUMPTION]: 'lowConsumption',
  [AlarmTypes.HIGHCONSUMPTION]: 'highConsumption',
  [AlarmTypes.DEVICE_OFFLINE]: 'deviceOffline',
  [AlarmTypes.BATTERY_LOW]: 'deviceBatteryLow',
} as const;
const restored = <Name extends string>(name: Name) =>
  `restore${name.charAt(0).toUpperCase()}${name.slice(1)}` as `restore${Capitalize<Name>}`;
const alarms: Keys = Object.fromEntries(
  Object.entries(alarmTypes).flatMap(([type, name]): [string, TextKey][] => [
    [type, `${alarm}.${name}`],
    [`RESTORE_${type}`, `${alarm}.${restored(name)}`],
  ]),
);

/** Falls back to the lower-cased value when there is no translation: "gateway on fire". */
const translate = (value: string, ...tables: Keys[]) => {
  const key = tables.map((keys) => keys[value]).find(Boolean);
  return key ? formatMessage(key) : value.replaceAll('_', ' ').toLowerCase();
};

const assistanceModels: readonly string[] = [
  DeviceModel.MULTI_BUTTON_DEVELCO,
  DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO,
  DeviceModel.DIOZB110_IO_MODULE_DEVELCO,
  DeviceModel.IOMZB110_IO_MODULE_DEVELCO,
];
const panicModels: readonly string[] = [DeviceModel.KEPZB110_KEYPAD_DEVELCO, DeviceModel.KEPZB110_KEYPAD_FRIENT];

function messageOf({ deviceInfo, ...entry }: AlarmLogEntry) {
  const { fireAlarm, floodAlarm, gasAlarm, powerFailure, gatewayAlarm, deviceAlarm, burglaryAlarm, panicAlarm } = entry;
  let message: string | undefined;
  if (typeof fireAlarm === 'boolean') message = formatMessage(`${alarm}.${fireAlarm ? 'fire' : 'restoreFire'}`);
  if (typeof floodAlarm === 'boolean') message = formatMessage(`${alarm}.${floodAlarm ? 'flood' : 'restoreFlood'}`);
  if (gasAlarm) message = formatMessage(`${alarm}.gas`);
  if (powerFailure) message = translate(powerFailure, alarms);
  if (gatewayAlarm) message = translate(gatewayAlarm, gatewayAlarms);
  if (deviceAlarm) message = translate(deviceAlarm, states, alarms, gatewayAlarms);
  if (burglaryAlarm) message = translate(burglaryAlarm, states);
  if (panicAlarm) {
    const model = deviceInfo?.modelId ?? '';
    const known = assistanceModels.includes(model) || panicModels.includes(model);
    const keypad = deviceModelsById[model]?.type === 'keypad';
    if (known || !message) message = formatMessage(`${status}.${keypad ? 'panicAlarm' : 'assistanceAlarm'}`);
  }
  return message;
}

function nameOf({ name, manualName, modelId }: NonNullable<AlarmLogEntry['deviceInfo']>) {
  return manualName && name ? name : (deviceCatalog[modelId ?? '']?.getDisplayName() ?? name);
}

/** Formats a log entry for display, in the current language. */
export function mapActivities(entry: AlarmLogEntry): AlarmActivity {
  const { id, createdAt, userName, deviceInfo } = entry;
  const { floorName, locationName } = deviceInfo ?? {};
  const placed = floorName !== undefined && floorName !== null && floorName !== '' && locationName;
  const details = [
    userName,
    deviceInfo && nameOf(deviceInfo),
    placed && `${formatMessage('floorLevelNumber', { floorNumber: floorName })} | ${formatRoomName(locationName)}`,
  ].filter(Boolean);
  return {
    id,
    timestamp: createdAt,
    message: messageOf(entry),
    ...(details.length > 0 && { details: details.join('\n') }),
  };
}
