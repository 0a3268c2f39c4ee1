import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, hidden, reports, takes, temperature } from '../features';
import { DeviceVendor } from '../vendors';

/** Sensors on doors and windows. */
export const openings = {
  door: {
    features: {
      alarm: reports('alarm', 'tamper', 'low', 'batteryDefect'),
    },
    models: [
      [
        DeviceModel.DC00000302TC_DOOR_CONTACT_CLIMAX,
        'DC_00.00.03.02TC',
        'Door Contact DC-16SL-ZBS',
        DeviceVendor.CLIMAX,
      ],
      [DeviceModel.DC00000312TC_DOOR_CONTACT_CLIMAX, 'DC_00.00.03.12TC', 'Door Contact 03.12', DeviceVendor.CLIMAX],
    ],
  },
  window: {
    features: {
      alarm: { actions: { warning: hidden.number }, states: ['alarm', 'tamper'] },
      temperature,
      battery: reports('low', 'defect', 'voltage'),
      diagnostic,
    },
    models: [
      [DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO, 'WISZB-120', 'Window Sensor', DeviceVendor.DEVELCO],
      [DeviceModel.WISZB120_WINDOW_SENSOR_FRIENT, 'WISZB-120', 'Entry Sensor Pro', DeviceVendor.FRIENT],
      [DeviceModel.WISZB121_WINDOW_SENSOR_DEVELCO, 'WISZB-121', 'Window Sensor', DeviceVendor.DEVELCO],
    ],
  },
  windowFrient: {
    features: {
      alarm: { actions: { warning: hidden.number }, states: ['alarm', 'tamper'] },
      battery: reports('low', 'defect', 'voltage'),
      diagnostic,
    },
    models: [[DeviceModel.WISZB121_WINDOW_SENSOR_FRIENT, 'WISZB-121', 'Entry Sensor', DeviceVendor.FRIENT]],
  },
  windowAlarm: {
    features: {
      alarm: { actions: { warning: hidden.number }, states: ['alarm', 'tamper'] },
      temperature,
      battery: reports('low', 'defect', 'voltage'),
      diagnostic,
    },
    models: [
      [DeviceModel.WISZB130_WINDOW_SENSOR_DEVELCO, 'WISZB-130', 'Window Sensor', DeviceVendor.DEVELCO],
      [DeviceModel.WISZB130_WINDOW_SENSOR_FRIENT, 'WISZB-130', 'Window Sensor', DeviceVendor.FRIENT],
      [DeviceModel.WISZB131_WINDOW_SENSOR_FRIENT, 'WISZB-131', 'Window Sensor', DeviceVendor.FRIENT],
      [DeviceModel.WISZB131_WINDOW_SENSOR_DEVELCO, 'WISZB-131', 'Window Sensor', DeviceVendor.DEVELCO],
      [DeviceModel.WISZB132_WINDOW_ALARM_SENSOR_FRIENT, 'WISZB-132', 'Window Alarm Sensor', DeviceVendor.FRIENT],
      [DeviceModel.WISZB132_WINDOW_ALARM_SENSOR_DEVELCO, 'WISZB-132', 'Window Alarm Sensor', DeviceVendor.DEVELCO],
      [DeviceModel.WISZB138_ALARM_ENTRY_SENSOR_FRIENT, 'WISZB-138', 'Alarm Entry Sensor 2', DeviceVendor.FRIENT],
    ],
  },
  vibrationsensor: {
    features: {
      alarm: {
        actions: { warning: hidden.number, sensitivitylevel: takes.number },
        states: ['alarm', 'tamper', 'sensitivitylevel'],
      },
      temperature,
      battery: reports('low', 'defect', 'voltage'),
      diagnostic,
    },
    models: [
      [
        '724572e5-13a3-4836-be08-afecc46cd23',
        'WISZB–137',
        'Vibration Sensor',
        DeviceVendor.DEVELCO,
        { initFeatureStates: [{ group: 'alarm', key: 'sensitivitylevel', value: 6 }] },
      ],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
