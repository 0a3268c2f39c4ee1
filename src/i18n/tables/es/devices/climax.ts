/*
 * Supplies Spanish display names and step-by-step instructions for one family of devices, keyed by
 * device model. An entry can carry an installationGuide, which covers connecting and often
 * mounting, and a pairingInstruction, which covers connecting alone with one description per page.
 * The two overlap in content, so a changed pairing step usually has to be edited in both. The
 * steps follow a fixed course: power the device, choose it in the app so that the gateway enters
 * pairing mode, start the search on the device, then wait for the app to show it as connected.
 */
import type { climax as english } from '../../en/devices/climax';
import type { Some } from '../../types';

/**
 * Guides come in two shapes: split into page0 and page1, or flat with li1 to li3 directly below,
 * as for climaxSmartPlug and climaxIndoorSiren. Moving steps between shapes changes the paths they
 * are read by. The number in the key gives the step order, not the position in the source: page0
 * of climaxPetImmuneSensor lists li1, li3, li4, li2, yet reads as open, insert batteries, add in
 * the app, search. Numbering restarts at li1 on each page here. The last three entries have only a
 * displayName, so code that shows a guide must cope with its absence.
 */
export const climax: Some<typeof english> = {
  climaxPetImmuneSensor: {
    displayName: 'Sensor inmune a mascotas',
    installationGuide: {
      page0: {
        li1: 'Abre el compartimento de las pilas del sensor.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li4: 'Inicia la búsqueda en el sensor como se describe en el manual del fabricante y espera a que la aplicación muestre que está conectado.',
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      },
      page1: {
        placementInfo:
          'Coloca el sensor donde abarque toda la habitación. Mantenlo lejos de radiadores y de la luz solar directa, y de muebles a los que puedan subirse las mascotas.',
        li1: 'Consulta la altura de montaje en el manual del fabricante.',
        li2: 'Fija la parte trasera del sensor a la pared.',
        li3: 'Vuelve a colocar la parte delantera.',
        li4: 'Camina por la habitación y comprueba que el sensor te detecta.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre el compartimento de las pilas del sensor.',
      },
      page1: {
        description: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      },
      page2: {
        description:
          'Inicia la búsqueda en el sensor como se describe en el manual del fabricante.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page3: {
        description: 'Espera a que la aplicación muestre que el sensor está conectado.',
      },
    },
  },
  climaxSmokeSensor: {
    displayName: 'Sensor de humo',
    installationGuide: {
      page0: {
        note: 'No pintes ni cubras nunca el detector de humo.',
        li1: 'Coloca las pilas.',
        li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li3: 'Inicia la búsqueda en el detector como se describe en el manual del fabricante.',
        li4: 'Espera a que la aplicación muestre que el sensor está conectado.',
      },
      page1: {
        li1: 'Elige un lugar en el techo. Respeta las distancias del manual del fabricante.',
        li2: 'Fija la placa de montaje al techo.',
        li3: 'Fija el detector a la placa de montaje.',
        li4: 'Prueba el detector como se describe en el manual del fabricante.',
      },
    },
  },
  climaxMagnetContact: {
    displayName: 'Contacto magnético',
    installationGuide: {
      page0: {
        li1: 'El contacto magnético debe montarse en la cara interior del marco de la puerta o ventana, y el imán en la puerta o ventana.',
        li2: 'Coloca la pila. Asegúrate de que esté en la posición correcta.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li4: 'Inicia la búsqueda en el contacto magnético como se describe en el manual del fabricante.',
        li5: 'Espera a que la aplicación muestre que el contacto magnético está conectado.',
      },
      page1: {
        li1: 'Limpia las superficies antes del montaje.',
        li2: 'Fija el contacto magnético al marco.',
        li3: 'Fija el imán a la puerta o ventana, junto al contacto magnético.',
        li4: 'Abre y cierra la puerta o ventana y comprueba que la aplicación muestra el cambio.',
      },
    },
  },
  climaxSmartPlug: {
    displayName: 'Enchufe inteligente',
    installationGuide: {
      li1: 'Conecta el enchufe inteligente a una toma de corriente.',
      li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
      li3: 'Inicia la búsqueda en el enchufe inteligente como se describe en el manual del fabricante y espera a que la aplicación muestre que está conectado.',
    },
  },
  climaxIndoorSiren: {
    displayName: 'Sirena de interior',
    installationGuide: {
      li1: 'Conecta la sirena a la corriente como se describe en el manual del fabricante.',
      li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
      li3: 'Inicia la búsqueda en la sirena como se describe en el manual del fabricante y espera a que la aplicación muestre que está conectada.',
    },
    pairingInstruction: {
      page0: {
        description: 'Conecta la sirena a la corriente como se describe en el manual del fabricante.',
      },
      page1: {
        description:
          'Inicia la búsqueda en la sirena como se describe en el manual del fabricante.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description: 'Espera a que la aplicación muestre que la sirena está conectada.',
      },
    },
  },
  climaxKeypad: {
    displayName: 'Teclado',
    installationGuide: {
      page0: {
        li1: 'Abre el compartimento de las pilas y coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li3: 'Inicia la búsqueda en el teclado como se describe en el manual del fabricante.',
        li4: 'Espera a que la aplicación muestre que el teclado está conectado.',
      },
      page1: {
        li1: 'Elige un lugar junto a la entrada que sea fácil de alcanzar.',
        li2: 'Fija la parte trasera del teclado a la pared.',
        li3: 'Vuelve a colocar la parte delantera.',
        li4: 'Comprueba que el teclado funciona donde está montado.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre el compartimento de las pilas del teclado.',
      },
      page1: {
        description: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      },
      page2: {
        description:
          'Inicia la búsqueda en el teclado como se describe en el manual del fabricante.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page3: {
        description: 'Espera a que la aplicación muestre que el teclado está conectado.',
      },
    },
  },
  climaxSmokeDetector: {
    displayName: 'Sensor de humo - Climax',
  },
  climaxDoorContact: {
    displayName: 'Sensor de puerta y ventana - Climax',
  },
  climaxDoorContact0312: {
    displayName: 'Sensor de puerta y ventana 03.12 - Climax',
  },
};
