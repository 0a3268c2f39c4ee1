import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

export const elko: Some<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Elko RF Dimmer',
  },
  elkoSuperTermostat: {
    displayName: 'Elko Super Thermostat',
  },
};
