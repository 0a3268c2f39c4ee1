/*
 * Supplies the German display names and installation steps for two Elko devices, as plain nested
 * text. The English table is imported as a type only, so it shapes this object at compile time and
 * adds nothing at run time.
 */
import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

/**
 * Each li2 quotes its device's displayName, so rename both together. The electrician step comes
 * first, and the app enters pairing mode in li2 before li3 starts pairing on the device.
 */
export const elko: Some<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Elko RF Dimmer',
    installationGuide: {
      li1: 'Der Dimmer muss von einer Elektrofachkraft installiert werden.',
      li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie Elko RF Dimmer. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li3: 'Starten Sie die Kopplung mit den Tasten (2) und (3) am Dimmer, wie im Handbuch des Herstellers beschrieben.',
      li4: 'Warten Sie, bis die App anzeigt, dass der Dimmer verbunden ist.',
    },
  },
  elkoSuperTermostat: {
    displayName: 'Elko Super Thermostat',
    installationGuide: {
      li1: 'Das Thermostat muss von einer Elektrofachkraft installiert werden.',
      li2: 'Gehen Sie in der App zu „Gerät hinzufügen“ und wählen Sie Elko Super Thermostat. Die Zentraleinheit wechselt nun automatisch in den Kopplungsmodus.',
      li3: 'Starten Sie die Kopplung am Thermostat wie im Handbuch des Herstellers beschrieben.',
      li4: 'Warten Sie, bis die App anzeigt, dass das Thermostat verbunden ist.',
    },
  },
};
