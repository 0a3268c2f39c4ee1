import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, reports, takes } from '../features';
import { DeviceVendor } from '../vendors';

const outlet = {
  actions: { onoff: takes.boolean, currentscene: takes.number, currentgroup: takes.number },
  states: ['onoff', 'currentscene', 'currentgroup'],
};

/** Plugs, cables, relays and meters. */
export const energy = {
  smartplug: {
    features: {
      smartplug: {
        actions: { onoff: takes.boolean, autooff: takes.number, consumptionsince: takes.nothing },
        states: ['onoff', 'demand', 'summationdelivered', 'consumptionsince', 'autooff'],
      },
      diagnostic,
    },
    models: [
      [
        DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO,
        'SPLZB-131',
        'Smart Plug Mini Schuko',
        DeviceVendor.DEVELCO,
      ],
      [DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_FRIENT, 'SPLZB-131', 'Smart Plug Mini Schuko', DeviceVendor.FRIENT],
      [DeviceModel.SPLZB141_SMART_PLUG_MINI_SCHUKO_FRIENT, 'SPLZB-141', 'Smart Plug Mini Schuko', DeviceVendor.FRIENT],
      [
        DeviceModel.SPLZB132_SMART_PLUG_MINI_FRENCH_DEVELCO,
        'SPLZB-132',
        'Smart Plug Mini French',
        DeviceVendor.DEVELCO,
      ],
      [DeviceModel.SPLZB132_SMART_PLUG_MINI_FRENCH_FRIENT, 'SPLZB-132', 'Smart Plug Mini French', DeviceVendor.FRIENT],
      [DeviceModel.SPLZB134_SMART_PLUG_MINI_UK_DEVELCO, 'SPLZB-134', 'Smart Plug Mini UK', DeviceVendor.DEVELCO],
      [DeviceModel.SPLZB134_SMART_PLUG_MINI_UK_FRIENT, 'SPLZB-134', 'Smart Plug Mini UK', DeviceVendor.FRIENT],
      [DeviceModel.SPLZB137_SMART_PLUG_MINI_DK_DEVELCO, 'SPLZB-137', 'Smart Plug Mini DK', DeviceVendor.DEVELCO],
      [DeviceModel.SPLZB137_SMART_PLUG_MINI_DK_FRIENT, 'SPLZB-137', 'Smart Plug Mini DK', DeviceVendor.FRIENT],
      [DeviceModel.SMRZB143_SMART_CABLE_DEVELCO, 'SMRZB-143', 'Smart Cable', DeviceVendor.DEVELCO],
      [DeviceModel.SMRZB143_SMART_CABLE_FRIENT, 'SMRZB-143', 'Smart Cable', DeviceVendor.FRIENT],
      [DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_DEVELCO, 'SMRZB-332', 'Smart Relay 16A DIN', DeviceVendor.DEVELCO],
      [DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_FRIENT, 'SMRZB-332', 'Smart Relay 16A DIN', DeviceVendor.FRIENT],
    ],
  },
  dovral: {
    features: {
      smartplug: {
        actions: { consumptionsince: takes.nothing },
        states: ['onoff', 'demand', 'summationdelivered', 'consumptionsince', 'acfrequency', 'voltage', 'current'],
      },
      alarm: reports('powerfailure', 'overcurrent', 'overtemperature', 'highconsumption', 'lowconsumption'),
      alarmconfig: {
        actions: { highthreshold: takes.number, lowthreshold: takes.number, lowperiods: takes.number },
        states: ['highthreshold', 'lowthreshold', 'lowperiods'],
      },
      diagnostic: reports('networklinkstrength', 'networklinkaddress', 'internaltemperature'),
    },
    models: [[DeviceModel.VKRX110_SMART_PLUG_DOVRAL, 'VKRX-110', 'Dovral Safe Smart Plug', DeviceVendor.VESKLO]],
  },
  eminorwegianhan: {
    features: {
      metering: reports('summationdelivered', 'summationreceived', 'demand', 'check'),
      diagnostic,
    },
    models: [
      [DeviceModel.EMIZB132_EMI_NORWEGIAN_HAN_DEVELCO, 'EMIZB-132', 'EMI Norwegian HAN', DeviceVendor.DEVELCO],
      [DeviceModel.EMIZB132_EMI_NORWEGIAN_HAN_FRIENT, 'EMIZB-132', 'EMI Norwegian HAN', DeviceVendor.FRIENT],
    ],
  },
  extensioncord: {
    features: {
      outlet1: outlet,
      outlet2: outlet,
      outlet3: outlet,
      outlet4: outlet,
      outlet5: outlet,
      diagnostic: { actions: { networklinkrssi: takes.number }, states: ['networklinkrssi'] },
    },
    models: [
      [DeviceModel.NAMRON_EXTENSION_CORD, '4512735', 'Namron Extension cord 4 + 1 (USB charger)', DeviceVendor.NAMRON],
      [
        DeviceModel.NAMRON_EXTENSION_CORD_2,
        '4512735',
        'Namron Extension cord 4 + 1 (USB charger)',
        DeviceVendor.NAMRON_BIG_LETTERS,
      ],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
