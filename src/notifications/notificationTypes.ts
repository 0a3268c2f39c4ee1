import type { GlyphName } from '#/components/Icon/glyphs';
import { EditionConfig } from '#/core/config';
import type { TextKey } from '#/core/i18n';

export const NotificationActionType = {
  GO_TO_LOCATION: 'GO_TO_LOCATION',
  GO_TO_GATEWAY_SETTINGS: 'GO_TO_GATEWAY_SETTINGS',
} as const;
export type NotificationActionType = keyof typeof NotificationActionType;

/** Values of the push field `feature`. An Aubrel alarm gets the confirmation form. */
export const NotificationFeature = { AUBREL_ALARM: 'AUBREL_ALARM' } as const;

export type NotificationTypeEntry = {
  icon: GlyphName;
  title: TextKey;
  /** Without it, the push's own body is shown. */
  message?: TextKey;
  /** Adds that the alarm receiving centre will call. */
  arcCallInfo?: boolean;
  actions: readonly NotificationActionType[];
  /** A view above the message. */
  extraView?: 'temperature' | 'panicButton';
};

/** The names under "alerts." that have a text of that kind. */
type AlertWith<Kind extends string, Key = TextKey> = Key extends `alerts.${infer Name}.${Kind}` ? Name : never;

const { GO_TO_LOCATION, GO_TO_GATEWAY_SETTINGS } = NotificationActionType;
const arcCallInfo = EditionConfig.arcEnabled;

const entry = (
  icon: GlyphName,
  texts: AlertWith<'title'> & AlertWith<'message'>,
  overrides?: Partial<NotificationTypeEntry>,
): NotificationTypeEntry => ({
  icon,
  title: `alerts.${texts}.title`,
  message: `alerts.${texts}.message`,
  actions: [GO_TO_LOCATION],
  ...overrides,
});
const plugAlarm = (title: AlertWith<'title'>): NotificationTypeEntry => ({
  icon: 'reset-power-alarm',
  title: `alerts.${title}.title`,
  message: 'alerts.dovralSmartPlugAlarm.message',
  actions: [GO_TO_LOCATION],
});

export const notificationTypeConfig = {
  ALARM_ARMED: entry('alarm-armed-away-contained', 'alarmArmed'),
  ALARM_ARMED_AWAY: entry('alarm-armed', 'awayArmed'),
  ALARM_ARMED_NIGHT: entry('alarm-night', 'nightArmed'),
  ALARM_ARMED_STAY: entry('alarm-partly-armed', 'partlyArmed'),
  ALARM_BURGLARY: entry('window-sensor', 'burglaryAlarm', { arcCallInfo }),
  ALARM_LOCAL_ALARM: entry('window-sensor', 'localAlarm'),
  ALARM_DEVICE_OFFLINE: entry('reset-power-alarm', 'deviceOffline'),
  ALARM_DISARMED: entry('alarm-disarmed-contained', 'alarmDisarmed'),
  ALARM_FIRE: entry('smoke-alarm', 'fireAlarm', { arcCallInfo }),
  ALARM_FLOOD: entry('flood-alarm', 'floodAlarm'),
  ALARM_FROST: entry('flood-alarm', 'alarmFrost', { extraView: 'temperature' }),
  ALARM_HIGHCONSUMPTION: plugAlarm('highconsumption'),
  ALARM_KEYPAD: entry('panic-button', 'panicAlert', { extraView: 'panicButton' }),
  ALARM_LOWCONSUMPTION: plugAlarm('lowconsumption'),
  ALARM_OVERCURRENT: plugAlarm('alarmOvercurrent'),
  ALARM_OVERTEMPERATURE: plugAlarm('overtemperature'),
  ALARM_POWER_FAILURE: plugAlarm('alarmPowerFailure'),
  ALARM_SABOTAGE_ARMED: entry('sabotage-contained', 'sabotageAlarm'),
  ALARM_SABOTAGE_DISARMED: entry('sabotage-contained', 'sabotageAlarm'),
  DOORLOCK_FAILED_TO_LOCK: entry('alarm-breached', 'doorLockFailedToLock', { actions: [] }),
  DOORLOCK_LOCKED: entry('door-lock', 'doorLockLocked'),
  DOORLOCK_LOCKED_USERNAME: entry('door-lock', 'doorLockLocked'),
  DOORLOCK_LOW_BATTERY: entry('low-battery-contained-legacy', 'doorLockLowBattery'),
  DOORLOCK_TAMPERED: entry('door-unlock', 'doorLockTampered'),
  DOORLOCK_UNLOCKED: entry('door-unlock', 'doorLockUnlocked'),
  DOORLOCK_UNLOCKED_USERNAME: entry('door-unlock', 'doorLockUnlocked'),
  GATEWAY_BATTERY_LOW: entry('low-battery-contained-legacy', 'gatewayLowBattery'),
  GATEWAY_NO_POWER_SUPPLY: entry('power-alarm', 'gatewayNoPowerSupply'),
  GATEWAY_OFFLINE: entry('gateway', 'gatewayOffline'),
  GATEWAY_ONLINE: entry('gateway', 'gatewayOnline'),
  GATEWAY_SABOTAGE: entry('sabotage-contained', 'gatewaySabotage'),
  GATEWAY_USING_GSM: entry('gateway', 'gatewayUsingGsm', { actions: [GO_TO_GATEWAY_SETTINGS] }),
  GATEWAY_USING_GSM_INFO_ONLY: entry('gateway', 'gatewayUsingGsm', { actions: [] }),
  RESTORE_ALARM_DEVICE_OFFLINE: entry('reset-power-alarm', 'restoreDeviceOffline'),
  RESTORE_ALARM_HIGHCONSUMPTION: plugAlarm('restoreHighconsumption'),
  RESTORE_ALARM_LOWCONSUMPTION: plugAlarm('restoreLowconsumption'),
  RESTORE_ALARM_OVERCURRENT: plugAlarm('restoreAlarmOvercurrent'),
  RESTORE_ALARM_OVERTEMPERATURE: plugAlarm('restoreOvertemperature'),
  RESTORE_ALARM_POWER_FAILURE: plugAlarm('restoreAlarmPowerFailure'),
  RESTORE_GATEWAY_BATTERY_LOW: entry('low-battery-contained-legacy', 'restoreGatewayLowBattery'),
  RESTORE_GATEWAY_NO_POWER_SUPPLY: entry('reset-power-alarm', 'restoreGatewayNoPowerSupply'),
  RESTORE_GATEWAY_OFFLINE: entry('gateway', 'restoreGatewayOffline'),
  RESTORE_GATEWAY_SABOTAGE: entry('sabotage-contained', 'restoreGatewaySabotage'),
  USER_LOCATION_CHANGED: entry('location-outlined', 'userLocationChanged'),
  USER_LOCATION_DELETED: entry('location-outlined', 'userLocationDeleted', { actions: [] }),
  ALARM_PANICBUTTON: entry('panic-button', 'assistanceAlert', { extraView: 'panicButton' }),
  ALARM_GAS: entry('gas-alarm', 'gasAlarm'),
  ALARM_MAINTENANCE: entry('alarm-maintenance-contained', 'maintenanceModeActivated'),
  ALARM_BATTERY_LOW: entry('low-battery-contained-legacy', 'deviceLowBattery', { actions: [GO_TO_GATEWAY_SETTINGS] }),
  RESTORE_ALARM_BATTERY_LOW: entry('low-battery-contained-legacy', 'restoreDeviceLowBattery', {
    actions: [GO_TO_GATEWAY_SETTINGS],
  }),
  ALARM_GENERIC_DEVICE_OFFLINE: entry('reset-power-alarm', 'genericAlarmDeviceOffline'),
  RESTORE_ALARM_GENERIC_DEVICE_OFFLINE: {
    icon: 'reset-power-alarm',
    title: 'alerts.restoreGenericAlarmDeviceOffline.title',
    actions: [GO_TO_LOCATION],
  },
  ARM_FAILED: entry('alarm-disarmed-contained', 'armFailed'),
  RESTORE_ALARM_FIRE: entry('smoke-alarm', 'restoreFireAlarm'),
  RESTORE_ALARM_FLOOD: entry('flood-alarm', 'restoreFloodAlarm'),
  AUBREL_ALARM_MOVEMENT: entry('movement-contained', 'aubrelMovementAlert', { actions: [] }),
  AUBREL_ALARM_TEMPERATURE: entry('thermostat', 'aubrelTemperatureAlert', { actions: [] }),
  AUBREL_ALARM_ROOM_OCCUPANCY: entry('room-occupancy-contained', 'aubrelRoomOccupancyAlert', { actions: [] }),
  AUBREL_STATE_ACTIVATED: entry('aubrel-contained', 'aubrelActivated', { actions: [] }),
  AUBREL_STATE_DEACTIVATED: entry('aubrel-contained', 'aubrelDeactivated', { actions: [] }),
  RULE_ENGINE_AFFECTED: entry('device-offline-contained', 'ruleEngineDeviceOfflineAlert', { actions: [] }),
} satisfies Record<string, NotificationTypeEntry>;

/** The types that have an entry, and so can be raised with `showNotification`. */
export type ConfiguredNotificationType = keyof typeof notificationTypeConfig;
/** "ALARM_PANIC" has no entry: it shows the push's own title and body. */
export type NotificationType = ConfiguredNotificationType | 'ALARM_PANIC';
export const NotificationType = Object.fromEntries(
  [...Object.keys(notificationTypeConfig), 'ALARM_PANIC'].map((type) => [type, type]),
) as { [Type in NotificationType]: Type };
