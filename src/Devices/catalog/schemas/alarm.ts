/*
 * Builds the display records for alarm sounders, keypads and panic buttons, as plain data set up
 * once when the module loads. Entries start from one of three shared constants by spreading it
 * first, then add their own fields, so a field written after the spread replaces the shared one.
 * Extra model ids hang on an entry as variants, which may carry their own name key or be marked as
 * duplicates. The result is spread into the combined schema map, where a later group with the same
 * model id would replace the whole entry.
 */
import { Env } from '#/core/config';
import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { DeviceCategory, DeviceIcon } from '../vocabulary';

/**
 * Has no i18nKey, which the schema type requires, so an entry that spreads this must name itself.
 * The const assertion keeps 'Siren' and 'PassiveAlarmDevice' as literal types; widened to string,
 * they would no longer fit the screen and widget unions.
 */
const siren = {
  icon: DeviceIcon.INDOOR_SIREN,
  category: DeviceCategory.SECURITY,
  screen: 'Siren',
  widget: 'PassiveAlarmDevice',
} as const;

/**
 * Holds just what the Climax and Develco keypads have in common. hasQRCode and
 * isAlarmTagSupportingKeypad stay on the Develco entry, because setting them here would turn them
 * on for Climax too.
 */
const keypad = {
  icon: DeviceIcon.KEYPAD,
  category: DeviceCategory.SECURITY,
  screen: 'Keypad',
  widget: 'PassiveAlarmDevice',
} as const;

/**
 * Carries the name, picture and guides as well, so an edit here changes both entries that spread
 * it. They differ only in what follows the spread: the multi button adds isDuplicate and
 * blacklists five editions, where the PBTZB-110 entry blacklists two and lists variants.
 */
const panicButton = {
  i18nKey: 'panicButton',
  image: 'develco-panic-button/image.jpg',
  icon: DeviceIcon.PANIC_BUTTON,
  category: DeviceCategory.SECURITY,
  screen: 'PanicButton',
  widget: 'PassiveAlarmDevice',
  pairingInstruction: 'pairingInstructions.panicButton',
  installationGuide: 'installationGuides.panicButton',
  hasQRCode: true,
} as const;

/** Sirens, keypads and panic buttons. */
export const alarm: DeviceSchemas = {
  [DeviceModel.SRAC00000302TC_SIREN_CLIMAX]: {
    ...siren,
    i18nKey: 'climaxIndoorSiren',
    image: 'climax-indoor-siren/image.png',
    pairingInstruction: 'pairingInstructions.climaxIndoorSiren',
    installationGuide: 'installationGuides.climaxIndoorSiren',
    envBlacklist: [Env.WENLO, Env.KETORIN, Env.OLSVANE, Env.ZIBB, Env.USTREL, Env.GROVANT, Env.HIVERD],
    variants: [{ modelId: DeviceModel.SRACBP500000510TC_SIREN_CLIMAX, isDuplicate: true }],
  },
  [DeviceModel.SIRZB110_SMART_SIREN_DEVELCO]: {
    ...siren,
    i18nKey: 'develcoSmartSiren',
    image: 'develco-smart-siren/image.png',
    pairingInstruction: 'pairingInstructions.develcoSmartSiren',
    installationGuide: 'installationGuides.develcoSmartSiren',
    hasQRCode: true,
    variants: [
      { modelId: DeviceModel.SIRZB110_SMART_SIREN_FRIENT },
      { modelId: DeviceModel.SIRZB112_ALARM_SIREN_FRIENT, isDuplicate: true },
    ],
  },
  [DeviceModel.KPACE00000312TC_KEYPAD_CLIMAX]: {
    ...keypad,
    i18nKey: 'climaxKeypad',
    image: 'climax-keypad/image.png',
    pairingInstruction: 'pairingInstructions.climaxKeypad',
    installationGuide: 'installationGuides.climaxKeypad',
    envWhitelist: [Env.QV, Env.PELMORA, Env.DRENFAL, Env.SUVREL, Env.AMBREVIK, Env.VARNIK],
    variants: [{ modelId: DeviceModel.KPACE00000304TC_KEYPAD_CLIMAX, isDuplicate: true }],
  },
  [DeviceModel.KEPZB110_KEYPAD_DEVELCO]: {
    ...keypad,
    i18nKey: 'develcoSmartKeypad',
    image: 'develco-smart-keypad/image.jpeg',
    pairingInstruction: 'pairingInstructions.develcoSmartKeypad',
    installationGuide: 'installationGuides.develcoSmartKeypad',
    hasQRCode: true,
    isAlarmTagSupportingKeypad: true,
    variants: [
      { modelId: DeviceModel.KEPZB110_KEYPAD_FRIENT, i18nKey: 'frientKeypad' },
      { modelId: DeviceModel.KEPZB112_ALARM_KEYPAD_FRIENT, isDuplicate: true },
    ],
  },
  [DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO]: {
    ...panicButton,
    envBlacklist: [Env.WENLO, Env.ZIBB],
    variants: [
      { modelId: DeviceModel.PBTZB110_PANIC_BUTTON_FRIENT },
      { modelId: DeviceModel.SBTZB110_SMART_BUTTON_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.SBTZB110_SMART_BUTTON_FRIENT, isDuplicate: true },
      { modelId: DeviceModel.MBTZB110_SMART_BUTTON_DEVELCO, isDuplicate: true },
      { modelId: DeviceModel.MBTZB110_SMART_BUTTON_FRIENT, isDuplicate: true },
    ],
  },
  [DeviceModel.MULTI_BUTTON_DEVELCO]: {
    ...panicButton,
    isDuplicate: true,
    envBlacklist: [Env.WENLO, Env.ZIBB, Env.VARNIK, Env.PELMORA, Env.QV],
  },
};
