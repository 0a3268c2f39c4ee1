import { beforeAll, expect, test } from 'vitest';
import { formatMessage, setLocale } from '#/core/i18n';
import type { AubrelAlarm } from '#/homes';
import { formatAubrelAlarmDetails } from './alarmTexts';

beforeAll(() => setLocale('en'));

const formats = { t: formatMessage, formatDateRelative: (date: string) => `at ${date}` };
const temperature = (min: number | null | undefined, max: number | null | undefined, reached: number) =>
  ({ type: 'TEMPERATURE', minTemperature: min, maxTemperature: max, temperatureReached: reached }) as const;

test.each<[Partial<AubrelAlarm> & Pick<AubrelAlarm, 'type'>, string]>([
  [temperature(5, undefined, 5), 'reached defined lower limit 5℃'],
  [temperature(5, null, 3), 'exceeded defined lower limit (5℃) and reached 3℃'],
  [temperature(null, 0, 0), 'reached defined upper limit 0℃'],
  [temperature(undefined, -5, 2), 'exceeded defined upper limit (-5℃) and reached 2℃'],
  [temperature(0, 25, 25), 'reached defined limits (0-25℃) and reached 25℃'],
  [temperature(18, 25, 30), 'exceeded defined limits (18-25℃) and reached 30℃'],
  [
    { type: 'MOVEMENT', noMovementInMinutes: 30, lastMovement: 'noon' },
    'last 30 minutes.\nLast movement logged at noon.',
  ],
  [{ type: 'MOVEMENT', noMovementInMinutes: 60 }, 'last 1 hours.\nLast movement logged --.'],
  [{ type: 'MOVEMENT', noMovementInMinutes: 90 }, 'last 1.5 hours.'],
  [{ type: 'MOVEMENT' }, 'last -- hours.'],
  [{ type: 'ROOM_OCCUPANCY', roomOccupancyInMinutes: 45 }, 'period of 45 minutes.'],
  [{ type: 'ROOM_OCCUPANCY', roomOccupancyInMinutes: 120 }, 'period of 2 hours.'],
  [{ type: 'ROOM_OCCUPANCY' }, 'period of 0 minutes.'],
  [{ type: 'FALL' as never }, 'FALL'],
])('describes %j', (alarm, text) => {
  expect(formatAubrelAlarmDetails(alarm, formats)).toContain(text);
});
