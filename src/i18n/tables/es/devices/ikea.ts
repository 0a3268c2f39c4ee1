/*
 * Gives the Spanish mounting and pairing texts for two light bulbs, plus a bare display name for a
 * bulb whose model is not known. The steps run from switching the lamp off and fitting the bulb,
 * through choosing it in the app, to waiting for the connection and resetting the bulb if that
 * fails. The same sentences are stored under several keys, because the installation guide holds
 * both a flat list and pages, and the pairing guide has pages of its own. A wording change
 * therefore has to be repeated in each copy, for both bulbs.
 */
import type { ikea as english } from '../../en/devices/ikea';
import type { Some } from '../../types';

/**
 * The two bulb entries differ just in displayName and li2: a GU10 base is pushed in and turned
 * until it locks, an E27 base is screwed in. That li2 text stands in three places per bulb: the
 * flat list, installation page0 and pairing page0. A step number does not identify a text by
 * itself, since li5 on page0 tells the user to add the device in the app, while li5 on page1 says
 * the hub is now searching. For example, rewording the "bulb is connected" sentence in li6 means
 * four edits per bulb: the flat list, installation page0 and page1, and pairing page1.
 */
export const ikea: Some<typeof english> = {
  IKEATradfriGU10: {
    displayName: 'Bombilla Tradfri GU10',
    installationGuide: {
      li1: 'Apaga la lámpara y deja que se enfríe la bombilla antigua.',
      li2: 'Coloca la bombilla y gírala hasta que encaje.',
      'li3:': 'Enciende la lámpara.',
      li4: 'Mantén el módulo central cerca de la lámpara mientras conectas la bombilla.',
      li5: 'Ve a «Agregar dispositivo» en la aplicación y elige la bombilla. El módulo central se pone automáticamente en modo de emparejamiento.',
      li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
      page0: {
        li1: 'Apaga la lámpara y deja que se enfríe la bombilla antigua.',
        li2: 'Coloca la bombilla y gírala hasta que encaje.',
        li3: 'Enciende la lámpara.',
        li4: 'Mantén el módulo central cerca de la lámpara mientras conectas la bombilla.',
        li5: 'Ve a «Agregar dispositivo» en la aplicación y elige la bombilla. El módulo central se pone automáticamente en modo de emparejamiento.',
        li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
      },
      page1: {
        li5: 'El módulo central buscará ahora la bombilla. Mantén la lámpara encendida.',
        li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
        li7: 'Si la bombilla no se conecta, restablécela como se describe en el manual del fabricante e inténtalo de nuevo.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Coloca la bombilla y enciende la lámpara.',
        li1: 'Apaga la lámpara y deja que se enfríe la bombilla antigua.',
        li2: 'Coloca la bombilla y gírala hasta que encaje.',
        li3: 'Enciende la lámpara.',
        li4: 'Mantén el módulo central cerca de la lámpara mientras conectas la bombilla.',
        li5: 'Ve a «Agregar dispositivo» en la aplicación y elige la bombilla. El módulo central se pone automáticamente en modo de emparejamiento.',
      },
      page1: {
        description: 'Conecta la bombilla al módulo central.',
        li5: 'El módulo central buscará ahora la bombilla. Mantén la lámpara encendida.',
        li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
        li7: 'Si la bombilla no se conecta, restablécela como se describe en el manual del fabricante e inténtalo de nuevo.',
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Bombilla Tradfri E27',
    installationGuide: {
      li1: 'Apaga la lámpara y deja que se enfríe la bombilla antigua.',
      li2: 'Enrosca la bombilla.',
      'li3:': 'Enciende la lámpara.',
      li4: 'Mantén el módulo central cerca de la lámpara mientras conectas la bombilla.',
      li5: 'Ve a «Agregar dispositivo» en la aplicación y elige la bombilla. El módulo central se pone automáticamente en modo de emparejamiento.',
      li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
      page0: {
        li1: 'Apaga la lámpara y deja que se enfríe la bombilla antigua.',
        li2: 'Enrosca la bombilla.',
        li3: 'Enciende la lámpara.',
        li4: 'Mantén el módulo central cerca de la lámpara mientras conectas la bombilla.',
        li5: 'Ve a «Agregar dispositivo» en la aplicación y elige la bombilla. El módulo central se pone automáticamente en modo de emparejamiento.',
        li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
      },
      page1: {
        li5: 'El módulo central buscará ahora la bombilla. Mantén la lámpara encendida.',
        li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
        li7: 'Si la bombilla no se conecta, restablécela como se describe en el manual del fabricante e inténtalo de nuevo.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Coloca la bombilla y enciende la lámpara.',
        li1: 'Apaga la lámpara y deja que se enfríe la bombilla antigua.',
        li2: 'Enrosca la bombilla.',
        li3: 'Enciende la lámpara.',
        li4: 'Mantén el módulo central cerca de la lámpara mientras conectas la bombilla.',
        li5: 'Ve a «Agregar dispositivo» en la aplicación y elige la bombilla. El módulo central se pone automáticamente en modo de emparejamiento.',
      },
      page1: {
        description: 'Conecta la bombilla al módulo central.',
        li5: 'El módulo central buscará ahora la bombilla. Mantén la lámpara encendida.',
        li6: 'Espera a que la aplicación muestre que la bombilla está conectada.',
        li7: 'Si la bombilla no se conecta, restablécela como se describe en el manual del fabricante e inténtalo de nuevo.',
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Bombilla',
  },
};
