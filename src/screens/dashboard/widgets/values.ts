// How tiles turn device states into the values that they show.

import { stateValue } from '#/core/utils/devices';
import type { DeviceRecord } from '#/homes/records';

export const NO_READING = '--';
export type Meter = { key: string; value: string | number; unit?: string };

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);

/** `scale` is 100 for a device that reports hundredths of a degree. */
export const temperatureMeter = (value: unknown, scale = 1): Meter => ({
  key: 'temperature',
  value: isNumber(value) ? value / scale : NO_READING,
  unit: '℃',
});

export const percentMeter = (value: unknown, round = (percent: number) => percent): Meter => ({
  key: 'percent',
  value: `${isNumber(value) ? round(value) : NO_READING}%`,
});

export function powerMeter(watts: unknown): Meter {
  if (isNumber(watts) && watts >= 1000) return { key: 'power', value: (watts / 1000).toFixed(1), unit: 'kW' };
  return { key: 'power', value: isNumber(watts) ? watts : NO_READING, unit: 'W' };
}

/** The mean of the online sensors that report a temperature, to one decimal. */
export function averageTemperature(sensors: readonly (Pick<DeviceRecord, 'online' | 'features'> | undefined)[]) {
  const values = sensors.map((one) => one?.online && stateValue(one, 'temperature', 'temperature')).filter(isNumber);
  return values.length ? (values.reduce((sum, value) => sum + value) / values.length).toFixed(1) : NO_READING;
}

/** Degrees clockwise from straight up, on a dial from -140 to 140. */
export const dialAngle = (value: number, max: number) => Math.min(Math.max(value / max, 0), 1) * 280 - 140;
