// The words of an entry. Values from the push are never parsed for tags.
import { EditionConfig } from '#/core/config';
import { type TextOptions, type TextRun, type Translate, textRuns } from '#/core/i18n';
import { fill } from '#/core/i18n/lookup';
import { dateFormats } from '#/core/utils/formatters/dates';
import {
  formatAubrelTemperatureAlarmMessage,
  getAubrelAlarmFormattedTime,
} from '#/screens/services/aubrel/alarms/alarmTexts';
import type { NotificationContent } from './content';
import { NotificationType } from './notificationTypes';

// Android passes no title or body for a notification that it displayed itself.
const isPanic = ({ type }: NotificationContent) => type === NotificationType.ALARM_PANIC;

export function getTitle(entry: NotificationContent, t: Translate) {
  if (entry.titleKey) return t(entry.titleKey);
  return entry.fallbackData?.title ?? (isPanic(entry) ? t('alerts.panicAlert.title') : EditionConfig.APP_NAME);
}

/** The values that the type's text needs. If one is undefined, the push's body is shown instead. */
function requiredValues(entry: NotificationContent, t: Translate, today?: number): TextOptions {
  const period = (minutes?: number) => (minutes === undefined ? undefined : getAubrelAlarmFormattedTime(minutes, t));
  const lastMovement = entry.lastMovement && dateFormats(t, today).formatDateRelative(entry.lastMovement);
  const { ruleName, ruleNames, minTemperature, maxTemperature, temperatureReached } = entry;
  switch (entry.type) {
    case NotificationType.AUBREL_ALARM_ROOM_OCCUPANCY:
      return { roomOccupancyTime: period(entry.roomOccupancyInMinutes), lastMovement };
    case NotificationType.AUBREL_ALARM_MOVEMENT:
      return { noMovementPeriod: period(entry.noMovementInMinutes), lastMovement };
    case NotificationType.AUBREL_ALARM_TEMPERATURE:
      return { ruleName, minTemperature, maxTemperature, temperatureReached };
    case NotificationType.RULE_ENGINE_AFFECTED:
      return { ruleNames };
    default:
      return {};
  }
}

function messageRuns(entry: NotificationContent, t: Translate, today?: number): TextRun[] {
  const { messageKey, ruleName, fallbackData, minTemperature, maxTemperature } = entry;
  const required = requiredValues(entry, t, today);
  if (!messageKey || Object.values(required).includes(undefined)) {
    if (fallbackData?.body) return [{ text: fallbackData.body }];
    if (isPanic(entry)) return textRuns(t('alerts.panicAlert.message'));
    if (!messageKey) return [];
  }
  const values = { ...required, ruleName };
  const missing = Object.entries(values).flatMap(([name, value]) => (value === undefined ? `%{${name}}` : []));
  const lines = t(messageKey)
    .split('\n')
    .filter((line) => !missing.some((placeholder) => line.includes(placeholder)));
  const runs = textRuns(lines.join('\n')).map((run) => ({ ...run, text: fill(run.text, values) }));
  // The type's text names two limits, but many rules have one.
  const hasOneLimit = (minTemperature === undefined) !== (maxTemperature === undefined);
  if (!hasOneLimit || entry.temperatureReached === undefined) return runs;
  return [...runs, { text: `${runs.length ? '\n' : ''}${formatAubrelTemperatureAlarmMessage(entry, { t })}` }];
}

/** The message line as tagged runs; empty if there is nothing to say. */
export function getMessage(entry: NotificationContent, t: Translate, today?: number): TextRun[] {
  const runs = messageRuns(entry, t, today);
  if (!entry.arcCallInfo) return runs;
  return [...runs, ...textRuns(`${runs.length ? ' ' : ''}${t('alerts.arcCallInfo')}`)];
}

export const getDisplayName = ({ firstName, lastName, userName, email }: NotificationContent['user'] = {}) =>
  firstName && lastName ? `${firstName} ${lastName}` : (userName ?? email);
