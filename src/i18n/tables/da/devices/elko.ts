import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

export const elko: Some<typeof english> = {
  elkoSuperTermostat: {
    displayName: 'Elko Super Termostat',
  },
};
