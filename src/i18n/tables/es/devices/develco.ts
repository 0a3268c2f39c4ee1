/*
 * Supplies Spanish names, installation guides and pairing instructions for a second family of
 * devices, keyed by device model. These devices mostly begin searching for a gateway by themselves
 * once they get power or batteries, so the texts remind the user to have the gateway in search
 * mode and explain what the LED shows. Installation guides run from power-up to mounting, while
 * pairing instructions cover the connection page by page, with an optional warning beside the
 * description. Both describe the same LED signals and waits, so a correction to one normally
 * belongs in the other as well.
 */
import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

/**
 * In paged guides the li numbers run on across pages: develcoSmartCable has li1 to li4 on page0
 * and li5 to li12 on page1, so an inserted step shifts later keys. Plugs and the water leak sensor
 * use a flat list, and some mounting pages use named keys such as mountingInfo1. %{modelName} in
 * the motion, window and smoke guides must stay untranslated. Device details differ and must not
 * be unified: resetting takes 10 seconds on the heat sensor but 17 on the smoke sensor, and the
 * keypad blinks yellow, not red. Three entries have only a displayName.
 */
export const develco: Some<typeof english> = {
  develcoSmartCable: {
    displayName: 'Cable inteligente',
    installationGuide: {
      page0: {
        li1: 'El cable inteligente funciona con tensión de red y debe instalarlo un electricista autorizado.',
        li2: 'Corta la corriente en el cuadro eléctrico antes de empezar el trabajo.',
        li3: 'Comprueba que el equipo conectado no supere la carga indicada en el manual del fabricante.',
        li4: 'Coloca el cable en un lugar seco donde se vea el LED.',
      },
      page1: {
        li5: 'Pide al electricista que abra la tapa.',
        li6: 'Pide que conecte la alimentación y el equipo como se muestra en el manual del fabricante.',
        li7: 'Cierra la tapa antes de volver a dar la corriente.',
        li8: 'Da la corriente en el cuadro eléctrico.',
        li9: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li10: 'El dispositivo empezará a buscar un módulo central.',
        li11: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li12: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Asegúrate de que un electricista autorizado haya instalado el cable inteligente.',
        li2: 'Da la corriente al cable inteligente.',
        li3: 'El cable inteligente empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
        li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
      },
    },
  },
  develcoHumiditySensor: {
    displayName: 'Sensor de humedad',
    installationGuide: {
      page0: {
        li1: 'Abre la carcasa: presiona el cierre y tira de la parte superior.',
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige el sensor de humedad. El módulo central se pone automáticamente en modo de emparejamiento.',
        li4: 'El LED parpadea en rojo mientras el sensor de humedad busca un módulo central.',
        li5: 'Cuando el LED deja de parpadear, el sensor de humedad se ha conectado correctamente al módulo central.',
      },
      page1: {
        li6: 'Abre la carcasa del sensor de humedad y retira las pilas.',
        li7: 'Fija la parte trasera de la carcasa a la pared, lejos de radiadores, ventanas y luz solar directa.',
        li8: 'Vuelve a colocar las pilas. Asegúrate de que estén en la posición correcta.',
        li9: 'Asegúrate de que el sensor de humedad se haya conectado a un módulo central antes de cerrar la carcasa.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre el sensor de humedad: presiona el cierre y tira de la parte superior de la carcasa.',
      },
      page1: {
        description:
          'Coloca pilas AA en el sensor de humedad respetando la polaridad. El dispositivo empezará a buscar (hasta 15 minutos) una red Zigbee a la que conectarse.',
      },
      page2: {
        description:
          'Cuando el LED deja de parpadear, el sensor de humedad se ha conectado correctamente a la red Zigbee.',
      },
      page3: {
        description: 'Cierra la carcasa. El sensor de humedad está listo para usarse.',
      },
    },
  },
  develcoAirQualitySensor: {
    displayName: 'Calidad del aire',
    installationGuide: {
      page0: {
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
        li1: 'Abre la carcasa del sensor de calidad del aire.',
      },
      page1: {
        li6: 'Elige un lugar donde el aire circule libremente alrededor del sensor.',
        li7: 'Mantén el sensor lejos de ventanas, rejillas de ventilación, radiadores y luz solar directa.',
        li8: 'Abre la carcasa y fija la parte trasera a la pared.',
        li9: 'Asegúrate de que el sensor se haya conectado al módulo central antes de cerrar la carcasa.',
        li10: 'Vuelve a colocar la parte delantera.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre la carcasa del sensor de calidad del aire.',
      },
      page1: {
        description: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      },
      page2: {
        description:
          'El sensor empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page3: {
        description: 'El LED parpadea en rojo mientras el sensor busca una red a la que conectarse.',
      },
      page4: {
        description: 'Cuando el LED deja de parpadear, el sensor se ha conectado correctamente a la red.',
      },
    },
  },
  develcoHeatSensor: {
    displayName: 'Sensor de calor',
    installationGuide: {
      page0: {
        li1: 'Retira el detector de la placa de montaje y coloca la pila, o saca la tira de la pila si la tiene.',
        li2: 'Ve a «Agregar dispositivo» en la aplicación y elige el detector de calor. El módulo central se pone automáticamente en modo de emparejamiento.',
        li3: 'El LED parpadea en rojo mientras el detector de calor busca un módulo central.',
        li4: 'El botón LED deja de parpadear cuando el detector de calor se ha conectado al módulo central.',
      },
      page1: {
        li5: 'Elige un lugar en el techo. Respeta las distancias del manual del fabricante.',
        li6: 'Fija la placa de montaje al techo.',
        li7: 'Asegúrate de que el detector se haya conectado al módulo central antes de montarlo.',
        li8: 'Coloca el detector en la placa de montaje y gíralo hasta que encaje.',
        li9: 'Prueba el detector como se describe en el manual del fabricante.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Retira el detector de la placa de montaje y coloca la pila, o saca la tira de la pila si la tiene.',
        warning: 'No pintes ni cubras nunca el detector de calor.',
      },
      page1: {
        description:
          'El detector de calor empezará ahora a buscar una red a la que conectarse. Esto puede tardar hasta 15 minutos.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description:
          'Mientras busca una red, el botón LED de la parte trasera del detector de calor parpadea. Si la búsqueda ha terminado sin éxito, mantén pulsado el indicador LED durante 10 segundos para reiniciarla.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, el detector de calor se ha conectado correctamente a la red.',
      },
    },
  },
  develcoWaterLeakSensor: {
    displayName: 'Sensor de fugas de agua',
    installationGuide: {
      placementInfo: 'El detector de fugas de agua debe colocarse en el suelo, donde pueda aparecer agua.',
      li1: 'Retira la tapa superior.',
      li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      li3: 'El dispositivo empezará a buscar un módulo central.',
      li4: 'Ve a «Agregar dispositivo» en la aplicación y elige el detector de fugas de agua. El módulo central se pone automáticamente en modo de emparejamiento.',
      li5: 'El LED parpadea en rojo mientras el detector de fugas de agua busca un módulo central.',
      li6: 'El botón LED deja de parpadear cuando el detector de fugas de agua se ha conectado al módulo central.',
    },
    pairingInstruction: {
      page0: {
        description: 'Mantén el detector de fugas de agua cerca del módulo central mientras lo conectas.',
        warning: 'No coloques las pilas todavía.',
      },
      page1: {
        description: 'Retira la tapa superior del detector de fugas de agua.',
      },
      page2: {
        description: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      },
      page3: {
        description:
          'El detector de fugas de agua empezará a buscar una red. Esto puede tardar hasta 15 minutos.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
        warning: 'El LED parpadea en rojo mientras el detector de fugas de agua busca una red a la que conectarse.',
      },
      page4: {
        description:
          'Cuando el LED deja de parpadear, el detector de fugas de agua se ha conectado correctamente a la red.',
      },
    },
  },
  develcoSmartRelay16ADIN: {
    displayName: 'Relé inteligente 16A DIN',
    installationGuide: {
      page0: {
        li1: 'El relé debe instalarlo un electricista autorizado. Corta la corriente en el cuadro eléctrico antes de empezar el trabajo.',
        li2: 'Pide que fije el relé al carril DIN y lo conecte como se muestra en el manual del fabricante.',
      },
      page1: {
        li3: 'Vuelve a dar la corriente cuando el electricista haya terminado el trabajo.',
      },
      page2: {
        li4: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li5: 'El dispositivo empezará a buscar un módulo central.',
        li6: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li7: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Asegúrate de que un electricista autorizado haya instalado el relé.',
        warning: 'El relé funciona con tensión de red. No lo abras ni toques los cables.',
      },
      page1: {
        description: 'Da la corriente al relé.',
      },
      page2: {
        description:
          'El relé empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page3: {
        description: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
      },
      page4: {
        description:
          'Cuando el LED deja de parpadear, el relé se ha conectado correctamente a la red.\n\nSi no se conecta, consulta en el manual del fabricante cómo reiniciar la búsqueda.',
      },
    },
  },
  develcoSmartPlugMiniUK: {
    displayName: 'Mini enchufe inteligente UK',
    installationGuide: {
      li1: 'Conecta el enchufe inteligente a una toma de corriente.',
      li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
      li3: 'El dispositivo empezará a buscar un módulo central.',
      li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
      li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
      li6: 'Si la búsqueda ha terminado sin éxito, mantén pulsado el botón durante 10 segundos hasta que el LED rojo parpadee continuamente.',
      li7: 'La salida del enchufe inteligente está activa mientras el LED verde está encendido.',
    },
    pairingInstruction: {
      page0: {
        description: 'Conecta el enchufe inteligente a una toma de corriente.',
        warning: 'No conectes más carga que la máxima indicada en el manual del fabricante.',
      },
      page1: {
        description:
          'El enchufe inteligente empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description:
          'El LED parpadea en rojo mientras el enchufe inteligente busca una red a la que conectarse. Si la búsqueda ha terminado sin éxito, mantén pulsado el botón durante 10 segundos para reiniciarla.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, el enchufe inteligente se ha conectado correctamente a la red.',
      },
    },
  },
  develcoSmartPlugMiniFrench: {
    displayName: 'Mini enchufe inteligente francés',
  },
  develcoSmartPlugMiniDK: {
    displayName: 'Mini enchufe inteligente DK',
  },
  develcoMotionSensor: {
    displayName: 'Sensor de movimiento',
    installationGuide: {
      page0: {
        li1: 'Abre la carcasa del sensor de movimiento.',
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li3: 'El sensor de movimiento empezará a buscar un módulo central.',
        li4: 'Ve a «Agregar dispositivo» en la aplicación y elige %{modelName}. El módulo central se pone automáticamente en modo de emparejamiento.',
        li5: 'El LED parpadea en rojo mientras el sensor de movimiento busca un módulo central.',
        li6: 'Cuando el LED deja de parpadear, el sensor de movimiento se ha conectado al módulo central.',
      },
      page1: {
        openingInfo: 'Abre la carcasa antes de montar el sensor. Se puede montar de dos formas:',
        mountingTypeA: 'Plano en la pared.',
        mountingTypeB: 'En una esquina.',
        heading: 'Elige cómo montar el sensor',
      },
      page2: {
        placementInfo:
          'Coloca el sensor donde abarque toda la habitación. Mantenlo lejos de radiadores y de la luz solar directa.',
        mountingInfo1:
          'Fija la parte trasera del sensor. Encontrarás la altura de montaje en el manual del fabricante.',
        mountingInfo2:
          'Vuelve a colocar la parte delantera y comprueba que el sensor te detecta cuando caminas por la habitación.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre la carcasa del sensor de movimiento y coloca las pilas.',
        warning: 'Asegúrate de que las pilas estén en la posición correcta.',
      },
      page1: {
        description:
          'El sensor de movimiento empezará a buscar una red. Esto puede tardar hasta 15 minutos.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description: 'El LED parpadea en rojo mientras el sensor de movimiento busca una red a la que conectarse.',
      },
      page3: {
        description: 'El sensor de movimiento se ha conectado correctamente a la red cuando el LED deja de parpadear.',
      },
    },
  },
  develcoMotionSensorMini: {
    displayName: 'Mini sensor de movimiento',
  },
  develcoSmartPlugMiniSchuko: {
    displayName: 'Mini enchufe inteligente Schuko',
    installationGuide: {
      li1: 'Conecta el enchufe inteligente a una toma de corriente.',
      li2: 'El dispositivo empezará a buscar un módulo central.',
      li3: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
      li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
      li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
    },
    pairingInstruction: {
      page0: {
        description: 'Conecta el enchufe inteligente a una toma de corriente.',
        warning: 'No conectes más carga que la máxima indicada en el manual del fabricante.',
      },
      page1: {
        description:
          'El enchufe inteligente empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description: 'El LED parpadea en rojo mientras el enchufe inteligente busca una red a la que conectarse.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, el enchufe inteligente se ha conectado correctamente a la red.',
      },
    },
  },
  develcoWindowSensor: {
    displayName: 'Sensor de puerta y ventana',
    offline: 'Sin conexión',
    open: 'Abierto',
    closed: 'Cerrado',
    installationGuide: {
      page0: {
        li1: 'Abre la carcasa del sensor.',
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li3: 'El dispositivo empezará a buscar un módulo central.',
        li4: 'Ve a «Agregar dispositivo» en la aplicación y elige %{modelName}. El módulo central se pone automáticamente en modo de emparejamiento.',
        li5: 'El LED parpadea en rojo mientras el sensor busca un módulo central.',
        li6: 'Cuando el LED deja de parpadear, el sensor se ha conectado al módulo central.',
      },
      page1: {
        mountingInfo1: 'Fija el sensor al marco y el imán a la puerta o ventana.',
        mountingInfo2:
          'Coloca el imán cerca del sensor cuando la puerta o ventana esté cerrada. Encontrarás la separación máxima en el manual del fabricante.',
        mountingInfo3: 'Abre y cierra la puerta o ventana y comprueba que la aplicación muestra el cambio.',
      },
    },
    currentState: 'Estado actual',
    pairingInstruction: {
      page0: {
        description: 'Abre la carcasa del sensor.',
        warning: 'Mantén el sensor cerca del módulo central mientras lo conectas.',
      },
      page1: {
        description:
          'Coloca las pilas. El sensor empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description:
          'El indicador LED rojo parpadea mientras la unidad busca el módulo central. Si el tiempo se agota sin que se conecte al módulo central, mantén pulsado el botón blanco de la parte delantera durante unos 17 segundos para reiniciar.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, el sensor se ha conectado correctamente a la red.',
      },
      page4: {
        description: 'Cierra la carcasa. El sensor está listo para montarse.',
      },
    },
  },
  develcoSmokeSensor: {
    displayName: 'Sensor de humo',
    installationGuide: {
      page0: {
        li1: 'Retira el detector del zócalo de montaje girándolo en sentido antihorario. Coloca la pila, o saca la tira aislante de la pila si la tiene.',
        li2: 'El detector de humo empezará a buscar un módulo central.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige %{modelName}. El módulo central se pone automáticamente en modo de emparejamiento.',
        li4: 'El LED parpadea en rojo mientras el detector de humo busca un módulo central.',
        li5: 'El botón LED deja de parpadear cuando el detector de humo se ha conectado al módulo central.',
      },
      page1: {
        li6: 'Elige un lugar en el techo. Respeta las distancias del manual del fabricante.',
        li7: 'Fija el zócalo de montaje al techo.',
        li8: 'Asegúrate de que la pila esté en su sitio y de que el detector se haya conectado al módulo central.',
        li9: 'Coloca el detector en el zócalo de montaje y gíralo en sentido horario hasta que encaje.',
        li10: 'Prueba el detector de humo como se describe en el manual del fabricante.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Retira el detector del zócalo de montaje girándolo en sentido antihorario. Si hay una tira aislante de la pila, sácala. Si no, coloca la pila. El detector de humo empezará a buscar una red. Asegúrate de que el módulo central esté en modo de búsqueda.',
        warning: 'No pintes ni cubras nunca el detector de humo.',
      },
      page1: {
        description:
          'El detector empezará ahora a buscar una red a la que conectarse.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description:
          'Mientras busca una red, el botón LED de la parte trasera del detector de humo parpadea. Si la búsqueda ha terminado sin éxito, pulsa el botón LED durante 17 segundos para reiniciarla.',
      },
      page3: {
        description: 'Si el LED deja de parpadear, el detector de humo se ha conectado correctamente a una red.',
      },
    },
  },
  develcoSmartKeypad: {
    displayName: 'Teclado',
    installationGuide: {
      page0: {
        li1: 'Abre la carcasa del teclado.',
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige Teclado. El LED parpadea en amarillo mientras el teclado busca un módulo central.',
      },
      page1: {
        li4: 'Asegúrate de que el teclado se haya conectado al módulo central antes de montarlo.',
        li5: 'Elige un lugar junto a la entrada que sea fácil de alcanzar.',
        li6: 'Abre la carcasa del teclado.',
        li7: 'Fija la parte trasera de la carcasa a la pared.',
        li8: 'Vuelve a colocar la parte delantera.',
        li9: 'Comprueba que el teclado funciona donde está montado.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre la carcasa del teclado.',
      },
      page1: {
        description: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
      },
      page2: {
        description:
          'El teclado empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page3: {
        description: 'El LED parpadea en amarillo mientras el teclado busca un módulo central.',
      },
      page4: {
        description: 'Cuando el LED deja de parpadear, el teclado se ha conectado correctamente a la red.',
      },
      page5: {
        description: 'Cierra la carcasa. El teclado está listo para montarse.',
      },
    },
  },
  develcoSmartSiren: {
    displayName: 'Sirena inteligente',
    installationGuide: {
      page0: {
        li1: 'Conecta la sirena a la corriente como se describe en el manual del fabricante.',
        li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li3: 'El dispositivo empezará a buscar un módulo central.',
        li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
      },
      page1: {
        li6: 'Elige un lugar donde la sirena se oiga bien y sea difícil de alcanzar.',
        li7: 'No montes la sirena donde haya personas cerca. El sonido puede dañar el oído.',
        li8: 'Fija la placa de montaje a la pared.',
        li9: 'Fija la sirena a la placa de montaje.',
        li10: 'Prueba la sirena como se describe en el manual del fabricante.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Conecta la sirena a la corriente como se describe en el manual del fabricante.',
      },
      page1: {
        description:
          'La sirena empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description: 'El LED parpadea en rojo mientras la sirena busca una red a la que conectarse.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, la sirena se ha conectado correctamente a la red.',
      },
      page4: {
        description: 'La sirena está lista para montarse.',
      },
    },
  },
  develcoElkoThermostat: {
    installationGuide: {
      page0: {
        li1: 'Da la corriente al termostato cuando la instalación haya terminado.',
        li2: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li3: 'Inicia el emparejamiento en el termostato como se describe en el manual del fabricante.',
        li4: 'Espera a que la aplicación muestre que el termostato está conectado.',
        installationMessage: 'El termostato debe instalarlo un electricista autorizado.',
      },
    },
    pairingInstruction: {
      page0: {
        description:
          'Asegúrate de que un electricista autorizado haya instalado el termostato y de que tenga corriente.',
      },
      page1: {
        description: 'Inicia el emparejamiento en el termostato como se describe en el manual del fabricante.',
      },
      page2: {
        description: 'Espera a que la aplicación muestre que el termostato está conectado.',
      },
    },
    displayName: 'Termostato ELKO Super',
  },
  develcoSmartPlugDovral: {
    displayName: 'Enchufe inteligente DOVRAL',
    installationGuide: {
      li1: 'Conecta el enchufe inteligente a una toma de corriente.',
      li2: 'El dispositivo empezará a buscar un módulo central.',
      li3: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
      li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
      li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
    },
    pairingInstruction: {
      page0: {
        description: 'Conecta el enchufe inteligente a una toma de corriente.',
        warning: 'No conectes más carga que la máxima indicada en el manual del fabricante.',
      },
      page1: {
        description:
          'El enchufe inteligente empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description: 'El LED parpadea en rojo mientras el enchufe inteligente busca una red a la que conectarse.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, el enchufe inteligente se ha conectado correctamente a la red.',
      },
    },
  },
};
