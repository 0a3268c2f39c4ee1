import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, hidden, reports, takes, temperature } from '../features';
import { DeviceVendor } from '../vendors';

/** Motion sensors. */
export const motion = {
  motion: {
    features: {
      setup: {
        actions: { appledenable: takes.boolean, errledenable: takes.boolean },
        states: ['appledenable', 'errledenable'],
      },
      alarm: {
        actions: { sensitivitylevel: takes.number, warning: hidden.number },
        states: ['alarm', 'tamper', 'sensitivitylevel'],
      },
      temperature,
      battery: reports('low', 'defect', 'voltage'),
      diagnostic,
    },
    models: [
      [DeviceModel.MOSZB130_MOTION_SENSOR_DEVELCO, 'MOSZB-130', 'Motion Sensor', DeviceVendor.DEVELCO],
      ['3b415f79-651f-4360-b076-e1b04d2828ac', 'MOSZB-130', 'Motion Sensor', DeviceVendor.FRIENT],
      [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_DEVELCO, 'MOSZB-140', 'Motion Sensor Mini', DeviceVendor.DEVELCO],
      [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_FRIENT, 'MOSZB-140', 'Motion Sensor Mini', DeviceVendor.FRIENT],
      [DeviceModel.MOSZB141_MOTION_SENSOR_MINI_DEVELCO, 'MOSZB-141', 'Motion Sensor Mini', DeviceVendor.DEVELCO],
      [DeviceModel.MOSZB141_MOTION_SENSOR_MINI_FRIENT, 'MOSZB-141', 'Motion Sensor', DeviceVendor.FRIENT],
      // The ids of the two MOSZB-151 models are swapped: each is listed under the other vendor.
      [DeviceModel.MOSZB151_MOTION_SENSOR_FULL_FRIENT, 'MOSZB-151', 'Motion Sensor 2 Full', DeviceVendor.DEVELCO],
      [DeviceModel.MOSZB150_MOTION_SENSOR_BASIC_FRIENT, 'MOSZB-150', 'Motion Sensor 2', DeviceVendor.FRIENT],
      [DeviceModel.MOSZB151_MOTION_SENSOR_FULL_DEVELCO, 'MOSZB-151', 'Motion Sensor 2 Full', DeviceVendor.FRIENT],
      [
        DeviceModel.MOSZB153_MOTION_SENSOR_PET_DEVELCO,
        'MOSZB-153',
        'Motion Sensor 2 Pet',
        DeviceVendor.DEVELCO,
        {
          initFeatureStates: [
            { group: 'alarm', key: 'sensitivitylevel', value: 2 },
            { group: 'setup', key: 'appledenable', value: true },
            { group: 'setup', key: 'errledenable', value: true },
          ],
        },
      ],
      [
        DeviceModel.MOSZB153_MOTION_SENSOR_PET_FRIENT,
        'MOSZB-153',
        'Motion Sensor 2 Pet',
        DeviceVendor.FRIENT,
        {
          initFeatureStates: [
            { group: 'alarm', key: 'sensitivitylevel', value: 2 },
            { group: 'setup', key: 'appledenable', value: true },
            { group: 'setup', key: 'errledenable', value: true },
          ],
        },
      ],
      [
        DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_DEVELCO,
        'MOSZB-154',
        'Motion Sensor 2 Alarm',
        DeviceVendor.DEVELCO,
        { initFeatureStates: [{ group: 'alarm', key: 'sensitivitylevel', value: 2 }] },
      ],
      [
        DeviceModel.MOSZB154_MOTION_SENSOR_ALARM_FRIENT,
        'MOSZB-154',
        'Motion Sensor 2 Alarm',
        DeviceVendor.FRIENT,
        { initFeatureStates: [{ group: 'alarm', key: 'sensitivitylevel', value: 2 }] },
      ],
      [DeviceModel.MOSZB156_ALARM_MOTION_SENSOR_FRIENT, 'MOSZB-156', 'Alarm Motion Sensor 2', DeviceVendor.FRIENT],
    ],
  },
  motionIrp: {
    features: {
      alarm: reports('alarm', 'battery', 'batteryDefect', 'tamper'),
    },
    models: [
      [DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX, 'IR_00.00.03.02TC', 'Motion IRP-9ZBSSL', DeviceVendor.CLIMAX],
      [DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX, 'IR_00.00.03.03TC', 'Motion IRP-9ZBSSL', DeviceVendor.CLIMAX],
      [DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX, 'IR_00.00.03.12TC', 'Motion IRP-9ZBSSL', DeviceVendor.CLIMAX],
      [DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX, 'IR_00.00.03.28TC', 'Motion IRP-9ZBSSL', DeviceVendor.CLIMAX],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
