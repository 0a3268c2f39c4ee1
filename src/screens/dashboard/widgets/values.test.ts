import { expect, test } from 'vitest';
import { averageTemperature, dialAngle, type Meter, percentMeter, powerMeter, temperatureMeter } from './values';

test.each<[string, Meter]>([
  ['0℃', temperatureMeter(0)],
  ['--℃', temperatureMeter(null, 100)],
  ['21.5℃', temperatureMeter(2150, 100)],
  ['999W', powerMeter(999)],
  ['1.0kW', powerMeter(1000)],
  ['--W', powerMeter(undefined)],
  ['0%', percentMeter(0)],
  ['--%', percentMeter(false, Math.round)],
])('a meter reads %s', (text, { value, unit = '' }) => {
  expect(`${value}${unit}`).toBe(text);
});

test('the average temperature leaves out sensors that are offline, gone or without a number', () => {
  const sensor = (value: unknown, online = true) => ({
    online,
    features: { temperature: { states: { temperature: { value } } } },
  });
  const unusable = [sensor(5, false), sensor(null), undefined];
  expect(averageTemperature([sensor(20), sensor(21.5), ...unusable])).toBe('20.8');
  expect(averageTemperature(unusable)).toBe('--');
});

test("the pointer stops at the dial's ends", () => {
  expect([-1, 2.5, 12].map((value) => dialAngle(value, 10))).toEqual([-140, -70, 140]);
});
