import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, hidden, reports, takes } from '../features';
import { DeviceVendor } from '../vendors';

/** Sirens, keypads and panic buttons. */
export const alarm = {
  siren: {
    features: {
      siren: { actions: { warning: hidden.number }, states: ['battery', 'acmains'] },
      alarm: { actions: { warning: { ...hidden.number, virtual: 'siren.warning' } }, states: [] },
    },
    models: [
      [DeviceModel.SRAC00000302TC_SIREN_CLIMAX, 'SRAC_00.00.03.02TC', 'Siren SRAC-23B-ZBSR', DeviceVendor.CLIMAX],
      [DeviceModel.SRACBP500000510TC_SIREN_CLIMAX, 'SRACBP5_00.00.05.10TC', 'Siren SRAC-23B-ZBSR', DeviceVendor.CLIMAX],
    ],
  },
  develcoSiren: {
    features: {
      siren: {
        actions: { warning: hidden.number, armdisarm: takes.boolean, conflevel: takes.from(0, 3) },
        states: ['battery', 'acmains', 'conflevel', 'tamper'],
      },
      alarm: { actions: { warning: { ...hidden.number, virtual: 'siren.warning' } }, states: [] },
      diagnostic,
    },
    models: [
      [DeviceModel.SIRZB110_SMART_SIREN_DEVELCO, 'SIRZB-110', 'Smart Siren', DeviceVendor.DEVELCO],
      [DeviceModel.SIRZB110_SMART_SIREN_FRIENT, 'SIRZB-110', 'Smart Siren', DeviceVendor.FRIENT],
      [DeviceModel.SIRZB112_ALARM_SIREN_FRIENT, 'SIRZB-112', 'Alarm Siren', DeviceVendor.FRIENT],
    ],
  },
  keypad: {
    features: {
      armevent: reports('code', 'emergencyevent'),
      panel: reports('tamper', 'battery'),
      battery: reports('low', 'voltage'),
      diagnostic,
    },
    models: [
      [
        DeviceModel.KPACE00000312TC_KEYPAD_CLIMAX,
        'KP-ACE_00.00.03.12TC',
        'Key Panel KP-23ZBS-ACE',
        DeviceVendor.CLIMAX,
      ],
      [
        DeviceModel.KPACE00000304TC_KEYPAD_CLIMAX,
        'KP-ACE_00.00.03.04TC',
        'Key Panel KP-23ZBS-ACE',
        DeviceVendor.CLIMAX,
      ],
      [DeviceModel.KEPZB110_KEYPAD_DEVELCO, 'KEPZB-110', 'Keypad', DeviceVendor.DEVELCO],
      [DeviceModel.KEPZB110_KEYPAD_FRIENT, 'KEPZB-110', 'Intelligent Keypad', DeviceVendor.FRIENT],
      [DeviceModel.KEPZB112_ALARM_KEYPAD_FRIENT, 'KEPZB-112', 'Alarm Keypad', DeviceVendor.FRIENT],
    ],
  },
  panicbutton: {
    features: {
      battery: reports('low', 'voltage'),
      alarm: reports('alarm'),
      diagnostic,
    },
    models: [
      [DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO, 'PBTZB-110', 'Panic Button', DeviceVendor.DEVELCO],
      [DeviceModel.PBTZB110_PANIC_BUTTON_FRIENT, 'PBTZB-110', 'Panic Button', DeviceVendor.FRIENT],
      [DeviceModel.MULTI_BUTTON_DEVELCO, 'Unknown identifier', 'Multi Button', DeviceVendor.DEVELCO],
      [DeviceModel.SBTZB110_SMART_BUTTON_DEVELCO, 'SBTZB-110', 'Smart Button', DeviceVendor.DEVELCO],
      [DeviceModel.SBTZB110_SMART_BUTTON_FRIENT, 'SBTZB-110', 'Smart Button', DeviceVendor.FRIENT],
      [DeviceModel.MBTZB110_SMART_BUTTON_DEVELCO, 'MBTZB-110', 'Smart Button', DeviceVendor.DEVELCO],
      [DeviceModel.MBTZB110_SMART_BUTTON_FRIENT, 'MBTZB-110', 'Smart Button', DeviceVendor.FRIENT],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
