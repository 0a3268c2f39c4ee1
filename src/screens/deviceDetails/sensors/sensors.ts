// What the details screen of each read-only device shows. Paths are relative to the device's features.
import { getBatteryState, getFeatures } from '#/core/utils/devices';
import type { Timestamps } from '#/core/utils/latestTime';
import { DeviceModel } from '#/Devices/catalog';
import type { DeviceRecord } from '#/homes/records';
import type { LastEventLabel } from '../shared/LastEvent';

type StatePath = `${string}.states.${string}`;

/** The state behind each gauge. The battery's states differ by device. */
const gaugeStates = {
  contact: 'alarm.states.alarm',
  temperature: 'temperature.states.temperature',
  humidity: 'humidity.states.humidity',
  voc: 'voc.states.voc',
  mainsFailure: 'siren.states.acmains',
  demand: 'metering.states.demand',
  consumption: 'metering.states.summationdelivered',
} as const;
export type GaugeKind = keyof typeof gaugeStates;

type Sensor = {
  gauges?: GaugeKind[];
  /** Adds the battery gauge, after the others. */
  battery?: [low: StatePath, defect?: StatePath];
  /** The state whose time is the last event, or several of which the latest counts. */
  lastEvent?: StatePath | StatePath[];
  lastEventLabel?: LastEventLabel;
  tamper?: StatePath;
  /** The only model whose `tamper` counts. */
  tamperModel?: string;
};

const { temperature, humidity, voc, mainsFailure } = gaugeStates;
const alarm = 'alarm.states.alarm';
const tamper = 'alarm.states.tamper';
const low = 'battery.states.low';
const alarmDefect = 'alarm.states.batteryDefect';

const sensors = {
  WindowSensor: { gauges: ['contact', 'temperature'], battery: [low], lastEvent: alarm, tamper },
  ClimaxDoorContact: { gauges: ['contact'], battery: ['alarm.states.low', alarmDefect], lastEvent: alarm },
  ClimaxSmokeDetector: { battery: ['alarm.states.low', alarmDefect] },
  FloodSensor: { gauges: ['temperature'], battery: [low] },
  HeatSmokeSensor: { gauges: ['temperature'], battery: [low] },
  HumiditySensor: {
    gauges: ['humidity', 'temperature'],
    lastEvent: [humidity, temperature],
    lastEventLabel: 'lastUpdatedLabel',
  },
  AirQualitySensor: {
    gauges: ['humidity', 'temperature', 'voc'],
    lastEvent: [humidity, voc],
    lastEventLabel: 'lastUpdatedLabel',
  },
  Keypad: { battery: ['panel.states.battery'], tamper: 'panel.states.tamper' },
  MotionIRP: { battery: ['alarm.states.battery', alarmDefect], lastEvent: alarm },
  MotionSensor: {
    gauges: ['temperature'],
    battery: [low, 'battery.states.defect'],
    lastEvent: alarm,
    tamper,
    tamperModel: DeviceModel.MOSZB140_MOTION_SENSOR_MINI_DEVELCO,
  },
  Siren: {
    gauges: ['mainsFailure'],
    battery: ['siren.states.battery'],
    lastEvent: mainsFailure,
    lastEventLabel: 'lastPowerFailureLabel',
    tamper: 'siren.states.tamper',
  },
  PanicButton: { battery: [low], lastEvent: alarm, lastEventLabel: 'lastAlarmLabel' },
  PassiveBatteryDevice: { battery: [low] },
  HAN: { gauges: ['demand', 'consumption'] },
} satisfies Record<string, Sensor>;
export type SensorRoute = keyof typeof sensors;

/** The values for one sensor screen. Whatever the device has not reported is undefined. */
export function readSensor(route: SensorRoute, device?: Pick<DeviceRecord, 'modelId' | 'features'>) {
  const { gauges = [], battery, lastEvent, lastEventLabel, tamper, tamperModel }: Sensor = sensors[route];
  const read = (path: StatePath | undefined, field = 'value') => path && getFeatures(device, [`${path}.${field}`])[0];
  const timeOf = (path?: StatePath) => read(path, 'lastUpdated');
  return {
    readings: gauges.map((kind) => ({ kind, value: read(gaugeStates[kind]) })),
    battery: battery && getBatteryState(read(battery[0]), read(battery[1])),
    lastUpdated: (Array.isArray(lastEvent) ? lastEvent.map(timeOf) : timeOf(lastEvent)) as Timestamps,
    lastUpdatedLabel: lastEventLabel,
    tampered: Boolean(read(tamper)) && (!tamperModel || tamperModel === device?.modelId),
  };
}
