import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceVendor } from '../vendors';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

const doorLock = {
  icon: DeviceIcon.DOOR_LOCK,
  category: DeviceCategory.SECURITY,
  screen: 'DoorLock',
  widget: 'DoorLock',
  isDoorLockDevice: true,
  ruleEngineActions: [{ state: 'lock', feature: 'lock', action: 'state' }],
} as const;

const yaleLock = {
  ...doorLock,
  settingsScreenRouteName: 'DoorLockSettings',
  isConfigurableForAccessType: true,
  isPasswordRequiredForDoorCodeChange: true,
  codeToUnlock: 'required',
  supportedCodeLengths: [6],
  autolockInDoorLockRuleEnabled: true,
} as const;

const grovantLock = {
  ...doorLock,
  settingsScreenRouteName: 'DoorLockSettings',
  vendor: DeviceVendor.GROVANT,
  isConfigurableForAccessType: true,
  codeToUnlock: 'optional',
  supportedCodeLengths: [4],
} as const;

const tessvoldLock = {
  ...doorLock,
  settingsScreenRouteName: 'DoorLockSettings',
  installationGuide: 'installationGuides.tessvoldTouch',
  order: { [Env.GROVANT]: 1 },
  vendor: DeviceVendor.TESSVOLD,
  isConfigurableForAccessType: true,
  codeToUnlock: 'optional',
  supportedCodeLengths: [4, 5, 6],
} as const;

/** Door locks. */
export const locks: DeviceSchemas = {
  [DeviceModel.DANALOCK]: {
    ...doorLock,
    i18nKey: 'danalockV3',
    image: 'danalock/image.png',
    pairingInstruction: 'pairingInstructions.danalock',
    installationGuide: 'installationGuides.danalock',
    envBlacklist: [Env.WENLO, Env.AMBREVIK, Env.KETORIN, Env.ZIBB, Env.GROVANT, Env.HIVERD],
    autolockInDoorLockRuleEnabled: false,
  },
  [DeviceModel.ID_LOCK]: {
    ...doorLock,
    i18nKey: 'idLock',
    image: 'id-lock/image.png',
    settingsScreenRouteName: 'DoorLockSettings',
    pairingInstruction: 'pairingInstructions.idLock',
    installationGuide: 'installationGuides.idLock',
    vendor: DeviceVendor.IDLOCK,
    envBlacklist: [Env.HIVERD, Env.ZIBB, Env.KETORIN, Env.GROVANT],
    codeToUnlock: 'optional',
    supportedCodeLengths: [4],
    autolockInDoorLockRuleEnabled: false,
  },
  [DeviceModel.YALE_DOORMAN]: {
    ...yaleLock,
    i18nKey: 'yaleDoormanV2N',
    image: 'yale-doorman-v2n/image.png',
    pairingInstruction: 'pairingInstructions.yaleDoormanV2N',
    installationGuide: 'installationGuides.yaleDoormanV2N',
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.GROVANT, Env.HIVERD],
    variants: [{ modelId: DeviceModel.YALE_DOORMAN_YMZB100, isDuplicate: true }],
  },
  [DeviceModel.YALE_DOORMAN_L3]: {
    ...yaleLock,
    i18nKey: 'yaleDoormanL3',
    image: 'yale-doorman-l3/image.png',
    pairingInstruction: 'pairingInstructions.yaleDoormanL3',
    installationGuide: 'installationGuides.yaleDoormanL3',
    envBlacklist: [Env.HIVERD, Env.ZIBB, Env.GROVANT],
    variants: [
      { modelId: DeviceModel.YALE_DOORMAN_L3_NO_LOCK_MODULE, i18nKey: 'yaleDoormanUnknown', isDuplicate: true },
    ],
  },
  [DeviceModel.GROVANT_CODE_V2_CALBROK]: {
    ...grovantLock,
    i18nKey: 'grovantDoorLock',
    image: 'grovant-lock/image.png',
    pairingInstruction: 'pairingInstructions.grovantDoorLock',
    installationGuide: 'installationGuides.grovantDoorLock',
    order: { [Env.GROVANT]: 1 },
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.HIVERD],
    autolockInDoorLockRuleEnabled: false,
    variants: [{ modelId: DeviceModel.GROVANT_CODE_V2_DATEK, isDuplicate: true }],
  },
  [DeviceModel.GROVANT_CODE_TOUCH]: {
    ...grovantLock,
    i18nKey: 'grovantCodeTouch',
    image: 'grovant-code-touch/image.jpg',
    pairingInstruction: 'pairingInstructions.grovantCodeTouch',
    installationGuide: 'installationGuides.grovantFingerTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.HIVERD],
    autolockInDoorLockRuleEnabled: true,
  },
  'tessvold-code-grovant': {
    recordOf: DeviceModel.TESSVOLD_CODE,
    ...grovantLock,
    i18nKey: 'grovantCode',
    image: 'tessvold-door-locks/tessvold-code.png',
    pairingInstruction: 'pairingInstructions.grovantCodeTouch',
    installationGuide: 'installationGuides.grovantFingerTouch',
    order: { [Env.GROVANT]: 1 },
    envWhitelist: [Env.GROVANT],
    autolockInDoorLockRuleEnabled: true,
  },
  [DeviceModel.GROVANT_FINGER_TOUCH]: {
    ...grovantLock,
    i18nKey: 'grovantFingerTouch',
    image: 'grovant-finger-touch/image.jpeg',
    pairingInstruction: 'pairingInstructions.grovantFingerTouch',
    installationGuide: 'installationGuides.grovantFingerTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.HIVERD],
    autolockInDoorLockRuleEnabled: true,
  },
  [DeviceModel.TESSVOLD_TOUCH]: {
    ...tessvoldLock,
    i18nKey: 'tessvoldTouch',
    image: 'tessvold-door-locks/tessvold-touch.jpg',
    pairingInstruction: 'pairingInstructions.grovantCodeTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.HIVERD],
    autolockInDoorLockRuleEnabled: true,
  },
  [DeviceModel.TESSVOLD_INDOOR]: {
    ...tessvoldLock,
    i18nKey: 'tessvoldIndoor',
    image: 'tessvold-door-locks/tessvold_indoor.png',
    pairingInstruction: 'pairingInstructions.grovantCodeTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB],
    autolockInDoorLockRuleEnabled: true,
  },
  [DeviceModel.TESSVOLD_CODE]: {
    ...tessvoldLock,
    i18nKey: 'tessvoldCode',
    image: 'tessvold-door-locks/tessvold-code.png',
    pairingInstruction: 'pairingInstructions.grovantCodeTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.HIVERD],
    autolockInDoorLockRuleEnabled: true,
  },
  [DeviceModel.TESSVOLD_ENTRANCE]: {
    ...tessvoldLock,
    i18nKey: 'tessvoldEntrance',
    image: 'tessvold-door-locks/tessvold-entrance.jpg',
    pairingInstruction: 'pairingInstructions.grovantCodeTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB],
    autolockInDoorLockRuleEnabled: false,
  },
  [DeviceModel.TESSVOLD_TOUCH_PRO]: {
    ...tessvoldLock,
    i18nKey: 'tessvoldTouchPro',
    image: 'tessvold-door-locks/tessvold-touch-pro.jpg',
    pairingInstruction: 'pairingInstructions.grovantFingerTouch',
    envBlacklist: [Env.BROSTAL, Env.ZIBB, Env.HIVERD],
    autolockInDoorLockRuleEnabled: true,
  },
};
