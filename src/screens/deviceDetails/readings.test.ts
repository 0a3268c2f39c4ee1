import { expect, test } from 'vitest';
import { latestTime } from '#/core/utils/latestTime';
import { DeviceModel } from '#/Devices/catalog';
import { autoOffMinutesLeft, consumptionSince } from './controls/plugReadings';
import { scalePower } from './gauges/power';
import { readSensor } from './sensors/sensors';

test.each([
  [undefined, '-- W'],
  ['12', '-- W'],
  [0, '0.0 W'],
  [-5000, '-5000.0 W'],
  [999.96, '1000.0 W'],
  [1000, '1.0 kW'],
  [1_500_000, '1.5 MW'],
  [2e12, '2000.0 GW'],
])('a power of %s shows as %s', (reading, expected) => {
  const { text, unit } = scalePower(reading, 'W');
  expect(`${text} ${unit}`).toBe(expected);
});

const now = Date.parse('2026-03-01T12:00:00Z');
const ago = (minutes: number) => new Date(now - minutes * 60_000).toISOString();

test.each([
  { name: 'counts from switching on', on: true, since: 10.9, delay: 60, set: 500, left: 50 },
  {
    name: 'counts from setting the delay once the first has run out',
    on: true,
    since: 90,
    delay: 60,
    set: 15,
    left: 45,
  },
  { name: 'never exceeds the delay when the clock lags', on: true, since: -0.2, delay: 150, set: 500, left: 150 },
  { name: 'ends when both have run out', on: true, since: 60, delay: 60, set: 500, left: undefined },
  { name: 'ends when the delay is set to 0', on: true, since: 10, delay: 0, set: 0, left: undefined },
  { name: 'does not run while the plug is off', on: false, since: 10, delay: 60, set: 5, left: undefined },
])('the auto-off countdown $name', ({ on, since, delay, set, left }) => {
  const states = { onoff: { value: on, lastUpdated: ago(since) }, autooff: { value: delay, lastUpdated: ago(set) } };
  expect(autoOffMinutesLeft(states, now)).toBe(left);
});

test.each([
  [{ summationdelivered: { value: 900 }, consumptionsince: { value: 200, lastUpdated: 'reset' } }, 700, 'reset'],
  [{ summationdelivered: { value: 900 } }, 900, 'added'],
  [{ consumptionsince: { value: 200, lastUpdated: 'reset' } }, undefined, 'reset'],
])('consumption since the last reset: %j', (states, value, lastReset) => {
  expect(consumptionSince({ createdAt: 'added', features: { smartplug: { states } } })).toEqual({ value, lastReset });
});

test('the last event is the latest point in time, whatever its notation', () => {
  expect(latestTime([undefined, '2026-03-01T12:30:00+02:00', new Date(now), 'soon'])).toBe(now);
  expect(latestTime([undefined, null])).toBeUndefined();
});

test.each([
  [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_DEVELCO, true],
  [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_FRIENT, false],
])('only one model of motion sensor reports sabotage: %s', (modelId, tampered) => {
  const features = { alarm: { states: { tamper: { value: true } } } };
  expect(readSensor('MotionSensor', { modelId, features }).tampered).toBe(tampered);
});
