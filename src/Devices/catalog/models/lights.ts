import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, takes } from '../features';
import { DeviceVendor } from '../vendors';

/** Bulbs and dimmers. */
export const lights = {
  bulb: {
    features: {
      bulb: { actions: { onoff: takes.boolean, level: takes.from(0, 100) }, states: ['onoff', 'level'] },
    },
    models: [
      [
        DeviceModel.IKEA_BULB_E27_OPAL_1000_LUMEN,
        'TRADFRI bulb E27 opal 1000lm',
        'IKEA bulb E27 opal 1000 lumen',
        DeviceVendor.IKEA,
      ],
      [
        DeviceModel.IKEA_BULB_E27_WHITE_SPECTRUM_150_LUMEN,
        'TRADFRI bulb E27 WW 250lm',
        'IKEA bulb E27 white spectrum 250 lumen',
        DeviceVendor.IKEA,
      ],
      [
        DeviceModel.IKEA_BULB_GU10_WHITE_400_LUMEN,
        'TRADFRI bulb GU10 WW 400lm',
        'IKEA bulb GU10 white 400 lumen',
        DeviceVendor.IKEA,
      ],
      [DeviceModel.IKEA_BULB_UNKNOWN_MODEL_W, 'TRADFRI bulb* W *', 'IKEA bulb - Unknown model', DeviceVendor.IKEA],
      [DeviceModel.IKEA_BULB_UNKNOWN_MODEL_WW, 'TRADFRI bulb* WW *', 'IKEA bulb - Unknown model', DeviceVendor.IKEA],
      [
        DeviceModel.IKEA_BULB_E27_WHITE_SPECTRUM_250_LUMEN,
        'TRADFRI bulb E27 WW clear 250lm',
        'IKEA bulb E27 white spectrum 250 lumen',
        DeviceVendor.IKEA,
      ],
      [
        '5e2a3fee-ff3c-41f6-bcb3-2acacee20720',
        'TRADFRI bulb E14 W op/ch 400lm',
        'IKEA bulb E14 white opal 400 lumen',
        DeviceVendor.IKEA,
      ],
    ],
  },
  temperaturebulb: {
    features: {
      bulb: {
        actions: { onoff: takes.boolean, level: takes.from(0, 100), colortemperature: takes.number },
        states: ['onoff', 'level', 'colortemperature'],
      },
    },
    models: [
      [
        DeviceModel.IKEA_BULB_GU10_WHITE_400_LUMEN_2,
        'TRADFRI bulb GU10 WW 400lm',
        'IKEA bulb GU10 white 400 lumen',
        DeviceVendor.IKEA,
      ],
      [DeviceModel.IKEA_BULB_GU10_400_LUMEN, 'TRADFRI bulb GU10 400lm', 'IKEA bulb GU10 400 lumen', DeviceVendor.IKEA],
      [
        DeviceModel.IKEA_BULB_E27_COLOR_SPECTRUM_OPAL_600_LUMEN_2,
        'TRADFRI bulb E27 CWS opal 600lm',
        'IKEA bulb E27 color spectrum opal 600 lumen',
        DeviceVendor.IKEA,
      ],
      [
        '890fb8be-f901-4eb0-9e81-6ff2e3e00ea8',
        'TRADFRI bulb E14 CWS opal 600lm',
        'IKEA bulb E14 color spectrum opal 600 lumen',
        DeviceVendor.IKEA,
      ],
      [
        DeviceModel.IKEA_BULB_UNKNOWN_MODEL_COLOR_SPECTRUM,
        'TRADFRI bulb* CWS *',
        'IKEA bulb color spectrum - Unknown model',
        DeviceVendor.IKEA,
      ],
      [
        '5e91f5e3-5695-4174-a7f2-c78ce435ad9a',
        'Unknown identifier',
        'IKEA bulb E27 white spectrum 950 lumen',
        DeviceVendor.IKEA,
      ],
    ],
  },
  colorbulb: {
    features: {
      bulb: {
        actions: {
          onoff: takes.boolean,
          level: takes.from(0, 100),
          colortemperature: takes.number,
          colorx: takes.number,
          colory: takes.number,
          hue: takes.from(0, 359),
          saturation: takes.number,
        },
        states: ['onoff', 'level', 'colortemperature', 'colorx', 'colory', 'hue', 'saturation'],
      },
    },
    models: [
      [
        'a984fec3-ce4e-4b66-819a-220050c6a2db',
        'CLA60 RGBW OSRAM',
        'OSRAM bulb E27 multicolor 800lm',
        DeviceVendor.OSRAM,
      ],
      ['547a4a0a-8e62-416a-9c27-f85d063b9a9e', '*RGBW*', 'OSRAM color bulb - Unknown model', DeviceVendor.OSRAM],
    ],
  },
  ikeacolorbulb: {
    features: {
      bulb: {
        actions: { onoff: takes.boolean, level: takes.from(0, 100), colorx: takes.number, colory: takes.number },
        states: ['onoff', 'level', 'colorx', 'colory'],
      },
    },
    models: [
      [
        DeviceModel.IKEA_BULB_E27_COLOR_SPECTRUM_OPAL_600_LUMEN,
        'TRADFRI bulb E27 CWS opal 600lm',
        'IKEA bulb E27 color spectrum opal 600 lumen',
        DeviceVendor.IKEA,
      ],
    ],
  },
  dimmer: {
    features: {
      dimmer: { actions: { onoff: takes.boolean, level: takes.from(0, 100) }, states: ['onoff', 'level'] },
    },
    models: [
      [DeviceModel.NAMRON_DIMMER, '4512700', 'Namron Dimmer', DeviceVendor.NAMRON],
      [DeviceModel.NAMRON_DIMMER_2, '4512700', 'Namron Dimmer', DeviceVendor.NAMRON_BIG_LETTERS],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
