import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import { type DeviceSchemas, dimmable } from '../schema';
import { DeviceVendor } from '../vendors';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

const bulb = {
  icon: DeviceIcon.SMART_BULB,
  category: DeviceCategory.LIGHTNING,
  screen: 'LightBulb',
  widget: 'LightBulb',
  envBlacklist: [Env.WENLO, Env.ZIBB, Env.GROVANT, Env.HIVERD, Env.KETORIN],
  ...dimmable('bulb'),
} as const;

/** Bulbs and dimmers. */
export const lights: DeviceSchemas = {
  [DeviceModel.IKEA_BULB_E27_OPAL_1000_LUMEN]: {
    ...bulb,
    i18nKey: 'IKEATradfriE27',
    image: 'ikea_bulbs/e27.png',
    pairingInstruction: 'installationGuides.ikeaBulbE27',
    installationGuide: 'installationGuides.ikeaBulbE27',
    variants: [
      { modelId: DeviceModel.IKEA_BULB_UNKNOWN_MODEL_W, i18nKey: 'IKEAUnknownBulbModel', isDuplicate: true },
      { modelId: DeviceModel.IKEA_BULB_UNKNOWN_MODEL_WW, i18nKey: 'IKEAUnknownBulbModel', isDuplicate: true },
      {
        modelId: DeviceModel.IKEA_BULB_UNKNOWN_MODEL_COLOR_SPECTRUM,
        i18nKey: 'IKEAUnknownBulbModel',
        isDuplicate: true,
      },
      { modelId: DeviceModel.IKEA_BULB_E27_WHITE_SPECTRUM_150_LUMEN, isDuplicate: true },
      { modelId: DeviceModel.IKEA_BULB_E27_WHITE_SPECTRUM_250_LUMEN, isDuplicate: true },
      { modelId: DeviceModel.IKEA_BULB_E27_COLOR_SPECTRUM_OPAL_600_LUMEN, isDuplicate: true },
      { modelId: DeviceModel.IKEA_BULB_E27_COLOR_SPECTRUM_OPAL_600_LUMEN_2, isDuplicate: true },
    ],
  },
  [DeviceModel.IKEA_BULB_GU10_400_LUMEN]: {
    ...bulb,
    i18nKey: 'IKEATradfriGU10',
    image: 'ikea_bulbs/gu10.png',
    pairingInstruction: 'installationGuides.ikeaBulbGU10',
    installationGuide: 'installationGuides.ikeaBulbGU10',
    variants: [
      { modelId: DeviceModel.IKEA_BULB_GU10_WHITE_400_LUMEN, isDuplicate: true },
      { modelId: DeviceModel.IKEA_BULB_GU10_WHITE_400_LUMEN_2, isDuplicate: true },
    ],
  },
  [DeviceModel.NAMRON_DIMMER]: {
    i18nKey: 'namronDimmer',
    image: 'namron-dimmer/image.jpg',
    icon: DeviceIcon.SMART_BULB,
    category: DeviceCategory.LIGHTNING,
    screen: 'Dimmer',
    widget: 'Dimmer',
    pairingInstruction: 'pairingInstructions.namronDimmer',
    installationGuide: 'installationGuides.namronDimmer',
    envBlacklist: [Env.ZIBB, Env.USTREL, Env.HIVERD],
    ...dimmable('dimmer'),
    variants: [{ modelId: DeviceModel.NAMRON_DIMMER_2, vendor: DeviceVendor.NAMRON, isDuplicate: true }],
  },
};
