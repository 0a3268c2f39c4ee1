/** The ways into a door lock that a user can be given. */
export const DeviceAccessMethodType = {
  COMMAND: 'command', // opened by a command from the app
  PIN: 'pin', // door code
  TAG: 'tag', // key tag
  OTP: 'otp', // one-time code
  DIGITAL_KEY: 'digitalKey', // digital key
  FINGER: 'finger', // fingerprint
} as const;
export type DeviceAccessMethodType = (typeof DeviceAccessMethodType)[keyof typeof DeviceAccessMethodType];

export const DoorlockVolumeValues = {
  SILENT: 'silent',
  LOW: 'low',
  HIGH: 'high',
} as const;
export type DoorlockVolumeValues = (typeof DoorlockVolumeValues)[keyof typeof DoorlockVolumeValues];

/** The lock's spoken language. Its settings offer the first four. */
export const DoorlockLanguages = {
  English: 'en',
  Norwegian: 'nb',
  Swedish: 'sv',
  Danish: 'da',
  Spanish: 'es',
} as const;
export type DoorlockLanguages = (typeof DoorlockLanguages)[keyof typeof DoorlockLanguages];

/** Who may pass an access point. */
export const DeviceAccessType = {
  Public: 'PUBLIC',
  Residents: 'RESIDENTS',
  Restricted: 'RESTRICTED',
  Private: 'PRIVATE',
} as const;
export type DeviceAccessType = (typeof DeviceAccessType)[keyof typeof DeviceAccessType];

/** What an access point opens. */
export const BarrierType = {
  Door: 'DOOR',
  Box: 'BOX',
  Gate: 'GATE',
} as const;
export type BarrierType = (typeof BarrierType)[keyof typeof BarrierType];

/** Where a delivery is let in, in the order of the list that offers them. */
export const DorrantServiceAccessType = {
  Any: 'ANY',
  InDoor: 'IN_DOOR',
  InBox: 'IN_BOX',
  OnDoormar: 'ON_DOORMAT',
  CommonDoor: 'COMMON_DOOR',
  CommonBox: 'COMMON_BOX',
  CommonRoom: 'COMMON_ROOM',
  CoolingRoom: 'COOLING_ROOM',
  RestrictedArea: 'RESTRICTED_AREA',
} as const;
export type DorrantServiceAccessType = (typeof DorrantServiceAccessType)[keyof typeof DorrantServiceAccessType];
