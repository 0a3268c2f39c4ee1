import type { GatewayActivityEntry } from '#/core/api/records';
import type { GatewayEventLogEntry } from '#/core/api/requests';
import { GatewayHistoryLogStatus, GatewayHistoryLogType } from '#/core/enums';
import { formatError } from '#/core/errors/format';
import type { Translate } from '#/core/i18n';
import { decamelizeObjectKeys } from '#/core/utils/conversions';
import { toYaml } from './yaml';

const labels = 'screens.settings.gatewayDetails.activity.labels';
const log = 'screens.settings.gatewayDetails.eventLog';

export function activityMessage({ featureState, value }: GatewayActivityEntry, t: Translate) {
  const text = String(value ?? '--');
  switch (featureState) {
    case 'power_acPower':
      return t(`${labels}.${value ? 'powerRestored' : 'powerLoss'}`);
    case 'power_batteryLow':
      return t(`${labels}.${value ? 'lowBattery' : 'batteryRestored'}`);
    case 'power_batteryPercent':
      return t(`${labels}.batteryLevel`, { value: text });
    case 'power_powerSource':
      return t(`${labels}.powerSource`, { value: text });
    default:
      return [featureState, text].filter(Boolean).join(': ');
  }
}

const eventStatuses = {
  [GatewayHistoryLogStatus.Unread]: 'unread',
  [GatewayHistoryLogStatus.Read]: 'read',
  [GatewayHistoryLogStatus.Acknowledged]: 'acknowledged',
  [GatewayHistoryLogStatus.Overridden]: 'overridden',
} as const;
const eventTypes = {
  [GatewayHistoryLogType.Disarmed]: 'disarmed',
  [GatewayHistoryLogType.ArmedAway]: 'armedAway',
  [GatewayHistoryLogType.ArmedNight]: 'armedNight',
  [GatewayHistoryLogType.ArmedStay]: 'armedStay',
  [GatewayHistoryLogType.ArmFailed]: 'armFailed',
  [GatewayHistoryLogType.AlarmTriggered]: 'alarmTriggered',
  [GatewayHistoryLogType.FireTriggered]: 'fireAlarmTriggered',
  [GatewayHistoryLogType.PanicTriggered]: 'panicAlarmTriggered',
  [GatewayHistoryLogType.EmergencyTriggered]: 'emergencyAlarmTriggered',
  [GatewayHistoryLogType.StartupRestore]: 'startupRestore',
  [GatewayHistoryLogType.WrongCode]: 'wrongCode',
  [GatewayHistoryLogType.ZoneChanged]: 'zoneChanged',
  [GatewayHistoryLogType.EntryTriggered]: 'entryTriggered',
} as const;

export const isUnread = ({ status }: Pick<GatewayEventLogEntry, 'status'>) => status === GatewayHistoryLogStatus.Unread;

/** Timeline rows of the event log, newest first. */
export const eventLogRows = (entries: readonly GatewayEventLogEntry[], t: Translate) =>
  [...entries]
    .sort((a, b) => Date.parse(b.eventtime) - Date.parse(a.eventtime))
    .map(({ eventtime, status, type, error, ...details }) => ({
      id: details.id,
      timestamp: eventtime,
      message: [
        eventStatuses[status] && t(`${log}.eventStatus.${eventStatuses[status]}`),
        eventTypes[type] ? t(`${log}.eventType.${eventTypes[type]}`) : type,
      ]
        .filter(Boolean)
        .join(' - '),
      error: isUnread({ status }) && error?.code ? formatError(error.code, t) : undefined,
      details: toYaml(decamelizeObjectKeys(details)),
    }));
