import type { TimeTrigger } from '#/homes';

const DEFAULT_BEDTIME_HOUR = 22;
const DEFAULT_WAKETIME_HOUR = 9;
/** In minutes. */
const DEFAULT_NO_MOVEMENT_PERIOD = 180;

export const defaultTimes = {
  bedTime: { hour: DEFAULT_BEDTIME_HOUR, minutes: 0 },
  wakeupTime: { hour: DEFAULT_WAKETIME_HOUR, minutes: 0 },
  noMovementInMinutes: DEFAULT_NO_MOVEMENT_PERIOD,
};

/** Uses a fixed day, not today: on the day when the clocks go forward, one hour does not exist. */
export const toDate = ({ hour, minutes }: TimeTrigger) => new Date(2001, 0, 1, hour, minutes);
export const toTime = (date: Date): TimeTrigger => ({ hour: date.getHours(), minutes: date.getMinutes() });
