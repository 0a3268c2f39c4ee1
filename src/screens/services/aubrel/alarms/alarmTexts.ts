import { AubrelRuleType } from '#/core/enums';
import type { Translate } from '#/core/i18n';
import type { AubrelAlarm } from '#/homes';

const texts = 'screens.aubrel.alarms.eventList';

/** Stands in for a missing value. */
export const NO_VALUE = '--';

const alarmTypesTranslationKeys = {
  [AubrelRuleType.RoomOccupancy]: 'roomOccupancy',
  [AubrelRuleType.Movement]: 'movement',
  [AubrelRuleType.Temperature]: 'temperature',
} as const;

type Formats = { t: Translate; formatDateRelative: (date: string) => string };
type Values = Partial<AubrelAlarm>;

const hoursOf = (minutes: number) => Number((minutes / 60).toFixed(2));

export const getAubrelAlarmFormattedTime = (minutes: number, t: Translate) =>
  minutes >= 60
    ? t('screens.aubrel.alarms.hours', { value: hoursOf(minutes) })
    : t('screens.aubrel.alarms.minutes', { value: minutes });

const lastMovementOf = ({ lastMovement }: Values, { formatDateRelative }: Formats) =>
  lastMovement ? formatDateRelative(lastMovement) : NO_VALUE;

/** A limit that is null or absent is off; 0 is a limit. */
export function formatAubrelTemperatureAlarmMessage(
  alarm: Pick<Values, 'minTemperature' | 'maxTemperature' | 'temperatureReached'>,
  { t }: Pick<Formats, 't'>,
) {
  const { minTemperature: min, maxTemperature: max, temperatureReached: reached } = alarm;
  const values = {
    minTemperature: min ?? NO_VALUE,
    maxTemperature: max ?? NO_VALUE,
    temperatureReached: reached ?? NO_VALUE,
  };
  const atLimit = typeof reached === 'number' && (reached === min || reached === max);
  const verb = atLimit ? 'Reached' : 'Exceed';
  if (typeof max !== 'number') return t(`${texts}.alarm${verb}LowerTemperatureDetails`, values);
  if (typeof min !== 'number') return t(`${texts}.alarm${verb}UpperTemperatureDetails`, values);
  return t(`${texts}.alarm${atLimit ? 'Reached' : ''}TemperatureDetails`, values);
}

function formatAubrelLackOfMovementAlarmMessage(alarm: Values, formats: Formats) {
  const minutes = alarm.noMovementInMinutes ?? 0;
  const lastMovement = lastMovementOf(alarm, formats);
  return minutes > 0 && minutes < 60
    ? formats.t(`${texts}.alarmMovementMinutesDetails`, { noMovementPeriod: minutes, lastMovement })
    : formats.t(`${texts}.alarmMovementDetails`, { noMovementPeriod: hoursOf(minutes) || NO_VALUE, lastMovement });
}

const formatAubrelRoomOccupancyAlarmMessage = (alarm: Values, formats: Formats) =>
  formats.t(`${texts}.alarmRoomOccupancyDetails`, {
    roomOccupancyTime: getAubrelAlarmFormattedTime(alarm.roomOccupancyInMinutes ?? 0, formats.t),
    lastMovement: lastMovementOf(alarm, formats),
  });

const messages = {
  [AubrelRuleType.Temperature]: formatAubrelTemperatureAlarmMessage,
  [AubrelRuleType.RoomOccupancy]: formatAubrelRoomOccupancyAlarmMessage,
  [AubrelRuleType.Movement]: formatAubrelLackOfMovementAlarmMessage,
};

/** Why the alarm was raised. A type that the app does not know is shown as it is. */
export const formatAubrelAlarmDetails = (alarm: Values & Pick<AubrelAlarm, 'type'>, formats: Formats): string =>
  messages[alarm.type]?.(alarm, formats) ?? alarm.type;

/** The name of the alarm's type; undefined for a type that the app does not know. */
export function formatAlarmType({ type }: AubrelAlarm, t: Translate): string | undefined {
  const key = alarmTypesTranslationKeys[type];
  return key && t(`screens.aubrel.alarms.type.${key}`);
}

/** Who confirmed the alarm. `you` is the word for the signed-in user. */
export const formatResolver = ({ resolvedBy, resolverId }: Values, userId: string, you: string) =>
  resolvedBy || (resolverId === userId ? you : NO_VALUE);
