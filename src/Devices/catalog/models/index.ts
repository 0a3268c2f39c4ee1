import type { DeviceTypeDefinition } from '../features';
import { DeviceVendor } from '../vendors';
import { alarm } from './alarm';
import { climate } from './climate';
import { energy } from './energy';
import { fire } from './fire';
import { ioModule } from './ioModule';
import { lights } from './lights';
import { locks } from './locks';
import { motion } from './motion';
import { openings } from './openings';

/** The model that the backend assigns to unknown devices. */
export const unknownModelId = 'e0d73db6-2aee-4140-8fb2-9f28ca805405';

/** All device types and their models. Order matters: the first model that matches an identifier wins. */
export const deviceTypes = {
  unknowndevice: {
    features: {},
    models: [[unknownModelId, 'Unknown identifier', 'Unknown device', DeviceVendor.UNKNOWN]],
  },
  smartplug: energy.smartplug,
  dovral: energy.dovral,
  heatsmoke: fire.heatsmoke,
  smoke: fire.smoke,
  door: openings.door,
  motion: motion.motion,
  motionIrp: motion.motionIrp,
  window: openings.window,
  windowFrient: openings.windowFrient,
  windowAlarm: openings.windowAlarm,
  flood: climate.flood,
  siren: alarm.siren,
  develcoSiren: alarm.develcoSiren,
  keypad: alarm.keypad,
  danalock: locks.danalock,
  idlock: locks.idlock,
  bulb: lights.bulb,
  temperaturebulb: lights.temperaturebulb,
  colorbulb: lights.colorbulb,
  ikeacolorbulb: lights.ikeacolorbulb,
  dimmer: lights.dimmer,
  humidity: climate.humidity,
  yaledoorman: locks.yaledoorman,
  eminorwegianhan: energy.eminorwegianhan,
  grovant: locks.grovant,
  airquality: climate.airquality,
  thermostat: climate.thermostat,
  panicbutton: alarm.panicbutton,
  grovantcode: locks.grovantcode,
  grovantfinger: locks.grovantfinger,
  iomodule: ioModule.iomodule,
  extensioncord: energy.extensioncord,
  heater: climate.heater,
  vibrationsensor: openings.vibrationsensor,
} as const satisfies Record<string, DeviceTypeDefinition>;
export type DeviceType = keyof typeof deviceTypes;
