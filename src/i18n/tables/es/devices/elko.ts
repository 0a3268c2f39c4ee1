/*
 * Spanish texts for a light dimmer and a thermostat that share one flat shape: a display name and
 * four numbered steps. The import is type-only, so the English table shapes the check at compile
 * time and adds nothing at run time.
 */
import type { elko as english } from '../../en/devices/elko';
import type { Some } from '../../types';

/**
 * In both entries li2 puts the hub into pairing mode before li3 starts pairing on the device, so
 * the two steps must keep that order. li2 also quotes the device's displayName as the item to
 * choose in the app; rename one and the other must follow.
 */
export const elko: Some<typeof english> = {
  elkoRFDimmer: {
    displayName: 'Regulador Elko RF',
    installationGuide: {
      li1: 'El regulador de luz debe instalarlo un electricista autorizado.',
      li2: 'Ve a «Agregar dispositivo» en la aplicación y elige Regulador Elko RF. El módulo central se pone automáticamente en modo de emparejamiento.',
      li3: 'Usa los botones (2) y (3) del regulador para iniciar el emparejamiento, como se describe en el manual del fabricante.',
      li4: 'Espera a que la aplicación muestre que el regulador está conectado.',
    },
  },
  elkoSuperTermostat: {
    displayName: 'Termostato Elko Super',
    installationGuide: {
      li1: 'El termostato debe instalarlo un electricista autorizado.',
      li2: 'Ve a «Agregar dispositivo» en la aplicación y elige Termostato Elko Super. El módulo central se pone automáticamente en modo de emparejamiento.',
      li3: 'Inicia el emparejamiento en el termostato como se describe en el manual del fabricante.',
      li4: 'Espera a que la aplicación muestre que el termostato está conectado.',
    },
  },
};
