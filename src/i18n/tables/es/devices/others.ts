/*
 * Supplies the Spanish wording for a mixed set of devices: names, connection errors, and the step
 * texts for mounting and pairing. Both imports are type-only and vanish at compile time, so
 * loading this table does not pull in the English one; English contributes just its shape, which
 * the annotation on the constant uses to check keys. Nothing is computed here, so a text is
 * reached by its path, such as panicButton, pairingInstruction, page0, li2. Some devices carry a
 * displayName alone, while others add an installationGuide, a pairingInstruction or both, so a
 * reader of the table cannot assume that either guide exists.
 */
import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

/**
 * Source order is not reading order: the pet motion sensor lists page0 after page3, and
 * withQRSection puts header after li6. String keys keep insertion order, so walking the object
 * would show those out of sequence; pick steps by key. Some texts quote others and must change
 * together: idLock's paragraph2 names installationVideoButtonLabel, paragraph2WithLink repeats
 * link inside its tags, and panicButton's pairing text sends the user to the reset steps in
 * installationGuide. Keep placeholder names such as deviceName, tag pairs and newline escapes
 * intact. vendorDisplayName maps straight to strings, and two of its keys share one name, so a
 * name cannot identify its key.
 */
export const others: Some<typeof english> = {
  unknown: {
    displayName: 'Dispositivo desconocido',
  },
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Desbloqueando',
    unlockingConfirmationMessage: '¿Estás seguro de que deseas abrir el Danalock con llave?',
    connectionErrorTitle: 'Error de conexión!',
    connectionErrorMessage: 'No se puede recuperar el estado actual del Danalock. Por favor revisa tu dispositivo.',
    installationGuide: {
      li1: 'Monta la cerradura como se describe en su manual.',
      pairingInfo: 'Mantén la puerta abierta mientras conectas y calibras la cerradura.',
      li2: 'Ve a «Agregar dispositivo» en la aplicación y elige Danalock V3 BTZB. El módulo central se pone automáticamente en modo de emparejamiento.',
      li3: 'Pulsa el botón del orificio pequeño de la cerradura.',
      li4: 'Espera a que la aplicación muestre que la cerradura está conectada.',
      li5: 'Calibra la cerradura como se describe en su manual.',
    },
    pairingInstruction: {
      page0: {
        description:
          'Monta la cerradura y coloca las pilas como se describe en su manual. Mantén la puerta abierta hasta que la cerradura esté calibrada.',
      },
      page1: {
        description:
          'Pulsa una vez el botón del orificio pequeño de la cerradura. La cerradura empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description:
          'Para calibrar la cerradura, pulsa el botón 3 veces. Para cancelar, púlsalo 7 veces. Consulta los detalles en el manual de la cerradura.',
      },
      page3: {
        description:
          'Espera a que la aplicación muestre que la cerradura está conectada. Después, pruébala con la puerta abierta.',
      },
    },
  },
  EMINorwegianHAN: {
    displayName: 'EMI Norwegian HAN',
    installationGuide: {
      page0: {
        li1: 'Busca el puerto HAN de tu contador de electricidad. No abras ninguna tapa precintada.',
        li2: 'Conecta el dispositivo al puerto HAN con su cable.',
        li3: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li4: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li5: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
        li6: 'Coloca el dispositivo junto al contador, donde se vea el LED.',
        activationInfo:
          'El puerto HAN de tu contador de electricidad debe estar activado antes de empezar. Ponte en contacto con tu distribuidora eléctrica para activarlo.',
      },
    },
  },
  doorLock: {
    connectionErrorMessage: 'No se puede conectar con %{deviceName}. ¡Revisa tu dispositivo!',
    connectionErrorTitle: 'INFORMACIÓN',
    passwordInput: {
      title: 'Introduce tu contraseña',
      description: 'Se necesita una contraseña válida para hacer cambios en la cerradura.\n',
    },
  },
  airQualitySensor: {
    displayName: 'Calidad del aire',
  },
  panicButton: {
    displayName: 'Botón SOS',
    installationGuide: {
      page0: {
        description: 'Restablece el botón si ha estado conectado antes o si no se conecta:',
        li1: 'Elimina el dispositivo de la aplicación si aún está en ella.',
        li2: 'Mantén pulsado el botón hasta que el LED rojo parpadee continuamente.',
        li3: 'Suelta el botón.',
        li4: 'Agrega el dispositivo de nuevo en la aplicación.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Conecta el botón al módulo central:',
        li1: 'Mantén el botón cerca del módulo central.',
        li2: 'Pulsa el botón para iniciar la búsqueda.',
        li3: 'El LED parpadea en rojo mientras el botón busca el módulo central.',
        li4: 'Cuando el LED deja de parpadear, el botón se ha conectado al módulo central.',
        additionalInformation: 'Si el botón no se conecta, restablécelo como se describe en la guía de instalación.',
      },
    },
  },
  ioModule: {
    displayName: 'Módulo IO digital',
    installationGuide: {
      page0: {
        li1: '<b>Relé para montaje en interior.</b>',
        li2: '<b>Entorno</b>\n• Temperatura de funcionamiento: de 0 a +50℃\n• Humedad relativa: 5 - 95% (sin condensación)\n• Clase IP: IP20',
        li3: '<b>Especificaciones de salida</b>\n• 2 salidas NO/NC - encendido/apagado o pulso\n• Tensión máx. de conmutación: 30V\n• Corriente máx. de conmutación: 1A',
      },
      page1: {
        li1: 'El módulo debe conectarlo un instalador cualificado, como se muestra en el manual del fabricante.',
        li2: 'Ve a «Agregar dispositivo» en la aplicación y elige Módulo IO digital. Después, pulsa el botón que se muestra abajo.',
        mmiResetButton: 'Botón MMI/reset',
        li3: 'Espera a que la aplicación muestre que el módulo está conectado.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Asegúrate de que el módulo esté montado y conectado a la corriente.',
      },
      page1: {
        description:
          'Pulsa el botón que se muestra abajo para iniciar la búsqueda. Consulta el manual del fabricante si el módulo no se conecta.',
        mmiResetButton: 'Botón MMI/reset',
      },
    },
  },
  smartButton: {
    displayName: 'Botón inteligente',
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph1:
          'Monta la cerradura antes de conectarla al módulo central. Mantén la puerta abierta hasta que la cerradura esté conectada.',
        paragraph2: 'Pulsa «Vídeo de instalación» para ver un vídeo completo sobre cómo instalar <b>ID Lock</b>.',
        installationVideoButtonLabel: 'Vídeo de instalación',
      },
      page1: {
        withoutQRSection: {
          header: 'Sin código QR',
          li1: 'Mantén la puerta abierta.',
          li2: 'Asegúrate de que el módulo de radio esté en su sitio, como se muestra en el manual de la cerradura.',
          li3: 'Activa el teclado de la cerradura.',
          li4: 'Introduce el código maestro como se describe en el manual de la cerradura.',
          li5: 'Elige el menú para conectar el módulo de radio.',
          li6: 'Espera a que la aplicación muestre que la cerradura está conectada.',
        },
        withQRSection: {
          li1: 'Mantén la puerta abierta.',
          li2: 'Busca el código QR que venía con el módulo de radio.',
          li3: 'Escanea el código QR.',
          li4: 'Inserta el módulo de radio como se muestra en el manual de la cerradura.',
          li5: 'Inicia la conexión en la cerradura como se describe en su manual.',
          li6: 'Espera a que la aplicación muestre que la cerradura está conectada.',
          header: 'Con código QR',
        },
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Encontrarás instrucciones de montaje y vídeos de la cerradura en la página web del fabricante.',
        paragraph2: 'Página web:',
        link: 'ID Lock 150 - Montering – ID Lock',
        paragraph2WithLink: 'Página web: <link>ID Lock 150 - Montering – ID Lock</link>',
      },
    },
  },
  petMotionSensorDevelco: {
    installationGuide: {
      page1: {
        heading: 'Montaje en pared',
        mounting1:
          'Elige un lugar donde el sensor abarque toda la habitación. Encontrarás la altura de montaje en el manual del fabricante.',
        mounting2: 'Abre la carcasa y fija la parte trasera a la pared.',
        mounting3: 'Vuelve a colocar la parte delantera.',
      },
      page2: {
        heading: 'Montaje en esquina',
        mounting1: 'Abre la carcasa y fija la parte trasera en la esquina.',
        mounting2: 'Vuelve a colocar la parte delantera.',
      },
      page3: {
        heading: 'Casas con mascotas',
        mounting1: 'Mantén el sensor lejos de muebles y escaleras a los que puedan subirse las mascotas.',
        mounting2:
          'Monta el sensor en posición vertical y no lo inclines, para que no reaccione a las mascotas en el suelo.',
      },
      page0: {
        li1: 'Abre la carcasa del sensor.',
        li2: 'Coloca las pilas. Asegúrate de que estén en la posición correcta.',
        li3: 'El dispositivo empezará a buscar un módulo central.',
        li4: 'Ve a «Agregar dispositivo» en la aplicación y elige este dispositivo. El módulo central se pone automáticamente en modo de emparejamiento.',
        li5: 'El LED parpadea en rojo mientras el dispositivo busca un módulo central.',
        li6: 'El LED deja de parpadear cuando el dispositivo se ha conectado al módulo central.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Abre la carcasa del sensor y coloca las pilas.',
        warning: 'Asegúrate de que las pilas estén en la posición correcta.',
      },
      page1: {
        description:
          'El sensor empezará a buscar una red.\n\nAsegúrate de que el módulo central esté en modo de búsqueda.',
      },
      page2: {
        description: 'El LED parpadea en rojo mientras el sensor busca una red a la que conectarse.',
      },
      page3: {
        description: 'Cuando el LED deja de parpadear, el sensor se ha conectado correctamente a la red.',
      },
    },
    displayName: 'Sensor de movimiento (inmune a mascotas)',
  },
  tessvoldTouch: {
    displayName: 'Touch',
  },
  tessvoldTouchPro: {
    displayName: 'Touch Pro',
  },
  tessvoldCode: {
    displayName: 'Code',
  },
  vendorDisplayName: {
    unknown: 'Fabricante desconocido',
    develco: 'Develco Products',
    climax: 'Climax Technology',
    danalock: 'Danalock',
    idLock: 'ID Lock 150',
    grovant: 'Grovant',
    ikea: 'IKEA',
    osram: 'OSRAM',
    yale: 'Yale',
    datek: 'Datek Wireless',
    vesklo: 'Calbrok Products',
    namron: 'Namron',
    elko: 'ELKO',
    calbrok: 'Calbrok Products',
    fireAngel: 'FireAngel',
    frient: 'frient',
    tessvold: 'tessvold',
  },
  frientWaterLeakSensor: {
    displayName: 'Sensor de fugas de agua',
  },
  frientHeatSensor: {
    displayName: 'Sensor de calor',
  },
  frientHumiditySensor: {
    displayName: 'Sensor de humedad',
  },
  frientKeypad: {
    displayName: 'Teclado',
  },
  frientEntrySensor: {
    displayName: 'Sensor de apertura',
  },
  frientEntrySensorPro: {
    displayName: 'Sensor de apertura Pro',
  },
  frientSmokeSensor: {
    displayName: 'Sensor de humo',
  },
  frientMotionSensor: {
    displayName: 'Sensor de movimiento',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
