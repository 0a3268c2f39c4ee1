import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceVendor } from '../vendors';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

/** Modules that join wired equipment. */
export const ioModule: DeviceSchemas = {
  [DeviceModel.DIOZB110_IO_MODULE_DEVELCO]: {
    i18nKey: 'ioModule',
    image: 'io-module/image.png',
    icon: DeviceIcon.IO_MODULE,
    category: DeviceCategory.LIGHTNING,
    screen: 'IOModule',
    widget: 'IOModule',
    pairingInstruction: 'pairingInstructions.ioModule',
    installationGuide: 'installationGuides.ioModule',
    envBlacklist: [Env.ZIBB],
    isConfigurableForAccessType: true,
    isIOModule: true,
    ruleEngineActions: [{ state: 'output1', feature: 'output1', action: 'onoff' }],
    variants: [
      { modelId: DeviceModel.IOMZB110_IO_MODULE_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.IOMZB110_IO_MODULE_FRIENT, vendor: DeviceVendor.FRIENT },
    ],
  },
};
