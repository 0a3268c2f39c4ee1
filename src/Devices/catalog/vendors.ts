import { EditionConfig, Env } from '#/core/config';

/** Vendor names as devices report them; case-sensitive. */
export const DeviceVendor = {
  UNKNOWN: 'Unknown vendor',
  DEVELCO: 'Develco Products A/S',
  CLIMAX: 'ClimaxTechnology',
  DANALOCK: 'Danalock',
  IDLOCK: 'ID Lock AS',
  GROVANT_FINGER_TOUCH: 'Grovant A/S',
  IKEA: 'IKEA of Sweden',
  OSRAM: 'OSRAM',
  ASSA_ABLOY: 'ASSA ABLOY',
  DATEK: 'Datek',
  GROVANT: 'Grovant A/S',
  VESKLO: 'Vesklo',
  NAMRON: 'Namron As',
  NAMRON_BIG_LETTERS: 'NAMRON AS',
  ELKO: 'ELKO',
  CALBROK: 'Calbrok Products AS',
  FIREANGEL: 'Fireangel',
  FRIENT: 'frient A/S',
  TESSVOLD: 'tessvold',
} as const;
export type DeviceVendor = (typeof DeviceVendor)[keyof typeof DeviceVendor];

/** Text key of each vendor's name, under "devices.vendorDisplayName". */
export const vendorI18nKey = {
  [DeviceVendor.UNKNOWN]: 'unknown',
  [DeviceVendor.DEVELCO]: 'develco',
  [DeviceVendor.CLIMAX]: 'climax',
  [DeviceVendor.DANALOCK]: 'danalock',
  [DeviceVendor.IDLOCK]: 'idLock',
  [DeviceVendor.IKEA]: 'ikea',
  [DeviceVendor.OSRAM]: 'osram',
  [DeviceVendor.ASSA_ABLOY]: 'yale',
  [DeviceVendor.DATEK]: 'datek',
  [DeviceVendor.GROVANT]: 'grovant',
  [DeviceVendor.VESKLO]: 'vesklo',
  [DeviceVendor.NAMRON]: 'namron',
  [DeviceVendor.NAMRON_BIG_LETTERS]: 'namron',
  [DeviceVendor.ELKO]: 'elko',
  [DeviceVendor.CALBROK]: 'calbrok',
  [DeviceVendor.FIREANGEL]: 'fireAngel',
  [DeviceVendor.FRIENT]: 'frient',
  [DeviceVendor.TESSVOLD]: 'tessvold',
} as const satisfies Record<DeviceVendor, string>;

type VendorRanks = Readonly<Partial<Record<DeviceVendor, number>>>;

/** Vendors that the vendor list shows first; the others follow by name. */
export const vendorsOrder: VendorRanks =
  EditionConfig.env === Env.GROVANT
    ? { [DeviceVendor.TESSVOLD]: 1, [DeviceVendor.GROVANT]: 2 }
    : { [DeviceVendor.FRIENT]: 1 };

/** Vendors whose name an edition does not show beside their devices. */
export const vendorNameBlacklist: Readonly<Partial<Record<Env, readonly DeviceVendor[]>>> = {
  [Env.BROSTAL]: [DeviceVendor.DEVELCO, DeviceVendor.VESKLO],
};

export const supportDeviceSignalStrengthVendorWhitelist: readonly DeviceVendor[] = [
  DeviceVendor.DEVELCO,
  DeviceVendor.FRIENT,
  DeviceVendor.VESKLO,
];
export const supportDeviceConnectionSourceVendorWhitelist: readonly DeviceVendor[] = [
  DeviceVendor.DEVELCO,
  DeviceVendor.FRIENT,
  DeviceVendor.VESKLO,
  DeviceVendor.IDLOCK,
];

/** Whether this edition names the vendor beside a model. */
export const showsVendor = (vendor?: string) =>
  EditionConfig.displayDeviceVendor && !vendorNameBlacklist[EditionConfig.env]?.some((hidden) => hidden === vendor);
