import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, hidden, reports, temperature } from '../features';
import { DeviceVendor } from '../vendors';

/** Smoke and heat alarms. */
export const fire = {
  heatsmoke: {
    features: {
      alarm: { actions: { warning: hidden.number }, states: ['fire'] },
      temperature,
      battery: reports('low', 'voltage'),
      diagnostic,
    },
    models: [
      [DeviceModel.SMSZB120_SMOKE_SENSOR_DEVELCO, 'SMSZB-120', 'Smoke Alarm', DeviceVendor.DEVELCO],
      [DeviceModel.SMSZB120_SMOKE_SENSOR_FRIENT, 'SMSZB-120', 'Intelligent Smoke Alarm', DeviceVendor.FRIENT],
      [DeviceModel.HESZB120_HEAT_SENSOR_DEVELCO, 'HESZB-120', 'Heat Alarm', DeviceVendor.DEVELCO],
      [DeviceModel.HESZB120_HEAT_SENSOR_FRIENT, 'HESZB-120', 'Intelligent Heat Alarm', DeviceVendor.FRIENT],
    ],
  },
  smoke: {
    features: {
      alarm: reports('fire', 'tamper', 'low', 'batteryDefect'),
      battery: reports('low', 'voltage'),
      diagnostic,
    },
    models: [
      [
        DeviceModel.SD00000318TC_SMOKE_SENSOR_CLIMAX,
        'SD_00.00.03.18TC',
        'Smoke Detector SD-8ZBS-EL',
        DeviceVendor.CLIMAX,
      ],
      [DeviceModel.SD00000302TC_SMOKE_SENSOR_CLIMAX, 'SD_00.00.03.02TC', 'Smoke Detector 03.02', DeviceVendor.CLIMAX],
      [DeviceModel.SMOKE_SENSOR_FIREANGEL, 'Alarm_SD_Device', 'Fireangel SD Device', DeviceVendor.FIREANGEL],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
