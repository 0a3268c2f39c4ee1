import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, hidden, reports, takes, temperature } from '../features';
import { DeviceVendor } from '../vendors';

/** Water, air and heating. */
export const climate = {
  flood: {
    features: {
      alarm: { actions: { warning: hidden.number }, states: ['flood'] },
      temperature,
      battery: reports('low', 'voltage'),
      diagnostic,
    },
    models: [
      [DeviceModel.FLSZB110_WATER_LEAK_SENSOR_DEVELCO, 'FLSZB-110', 'Flood Alarm', DeviceVendor.DEVELCO],
      [DeviceModel.FLSZB110_WATER_LEAK_SENSOR_FRIENT, 'FLSZB-110', 'Water Leak Detector', DeviceVendor.FRIENT],
    ],
  },
  humidity: {
    features: {
      humidity: reports('humidity'),
      temperature,
      diagnostic,
    },
    models: [
      [DeviceModel.HMSZB110_HUMIDITY_SENSOR_DEVELCO, 'HMSZB-110', 'Humidity Sensor', DeviceVendor.DEVELCO],
      [DeviceModel.HMSZB110_HUMIDITY_SENSOR_FRIENT, 'HMSZB-110', 'Smart Humidity Sensor', DeviceVendor.FRIENT],
    ],
  },
  airquality: {
    features: {
      temperature,
      battery: reports('voltage'),
      voc: reports('level', 'recommendation', 'exposurelimit', 'voc', 'minvoc', 'maxvoc', 'resolutionvoc'),
      humidity: reports('humidity', 'tolerancehumidity'),
      diagnostic,
    },
    models: [
      [DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_DEVELCO, 'AQSZB-110', 'Air Quality Sensor', DeviceVendor.DEVELCO],
      [DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_FRIENT, 'AQSZB-110', 'Air Quality Sensor', DeviceVendor.FRIENT],
    ],
  },
  thermostat: {
    features: {
      thermostat: {
        actions: {
          AbsMinHeatSetpointLimit: takes.number,
          AbsMaxHeatSetpointLimit: takes.number,
          OccupiedCoolingSetpoint: takes.number,
          OccupiedHeatingSetpoint: takes.number,
          ControlSequenceOfOperation: takes.number,
          Systemmode: takes.number,
          mf415: takes.boolean,
          mf413: takes.boolean,
          mf412: takes.boolean,
          mf411: takes.boolean,
          mf406: takes.boolean,
          mf401: takes.number,
          mf402: takes.text,
          mf403: takes.text,
          mf404: takes.number,
          mf405: takes.boolean,
          mf407: takes.text,
          mf408: takes.number,
          mf409: takes.number,
          mf416: takes.text,
          mf417: takes.number,
          mf418: takes.number,
          mf419: takes.number,
        },
        states: [
          'LocalTemperature',
          'AbsMinHeatSetpointLimit',
          'AbsMaxHeatSetpointLimit',
          'OccupiedCoolingSetpoint',
          'OccupiedHeatingSetpoint',
          'ControlSequenceOfOperation',
          'SystemMode',
          'mf415',
          'mf413',
          'mf412',
          'mf411',
          'mf406',
          'mf419',
          'mf418',
          'mf417',
          'mf416',
          'mf414',
          'mf409',
          'mf408',
          'mf407',
          'mf405',
          'mf404',
          'mf403',
          'mf402',
          'mf401',
        ],
      },
    },
    models: [
      [DeviceModel.ELKO_THERMOSTAT, 'Super TR', 'ELKO Super TR', DeviceVendor.ELKO],
      [DeviceModel.NAMRON_HEATING_PANEL_5401392, '5401392', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401393, '5401393', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401394, '5401394', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401395, '5401395', 'Namron Heater', DeviceVendor.NAMRON],
    ],
  },
  heater: {
    features: {
      thermostat: {
        actions: {
          LocalTemperature: takes.number,
          OccupiedCoolingSetpoint: takes.number,
          OccupiedHeatingSetpoint: takes.number,
          ControlSequenceOfOperation: takes.from(0, 5),
          SystemMode: takes.from(0, 9),
        },
        states: [
          'LocalTemperature',
          'OccupiedCoolingSetpoint',
          'OccupiedHeatingSetpoint',
          'ControlSequenceOfOperation',
          'SystemMode',
        ],
      },
      metering: {
        actions: {
          summationdelivered: takes.number,
          activepower: takes.number,
          voltage: takes.number,
          current: takes.number,
        },
        states: ['summationdelivered', 'activepower', 'voltage', 'current'],
      },
    },
    models: [
      [DeviceModel.NAMRON_HEATING_PANEL_5401392, '5401392*', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401392_2, '5401392*', 'Namron Heater', DeviceVendor.NAMRON_BIG_LETTERS],
      [DeviceModel.NAMRON_HEATING_PANEL_5401393, '5401393*', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401393_2, '5401393*', 'Namron Heater', DeviceVendor.NAMRON_BIG_LETTERS],
      [DeviceModel.NAMRON_HEATING_PANEL_5401394, '5401394*', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401394_2, '5401394*', 'Namron Heater', DeviceVendor.NAMRON_BIG_LETTERS],
      [DeviceModel.NAMRON_HEATING_PANEL_5401395, '5401395*', 'Namron Heater', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_HEATING_PANEL_5401395_2, '5401395*', 'Namron Heater', DeviceVendor.NAMRON_BIG_LETTERS],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
