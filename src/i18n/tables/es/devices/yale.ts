/*
 * Holds the Spanish texts that lead a user through mounting, resetting and connecting one family
 * of door locks, plus a plain name for a model that is not recognised. The two known models do not
 * have the same layout: the first has pairingInstruction, installationGuide and instruction, the
 * second has just instruction beside its name, and the unknown one has a name alone. Code that
 * moves from one model to another therefore has to check which branch exists before reading a
 * page. The English table is imported for its type and leaves no import behind at run time.
 */
import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

/**
 * Step order carries meaning: the lock is reset before it is connected, and the door stays open so
 * that a failed step cannot lock the user out. Capitalised labels inside guillemets repeat sibling
 * values, so renaming installationVideo, moreInformation or installationGuide means editing the
 * matching description too. Phrases the lock itself speaks, such as Menu mode, stay in English
 * because the user has to recognise them by ear. Select steps by exact key: a plain text sort of
 * page1 gives li1, li10, li2, and page4 lists description0 after description2. The first model's
 * installationGuide has paragraphs directly under it, with no page level.
 */
export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Monta la cerradura antes de conectarla al módulo central.',
        paragraph2: 'Mantén la puerta abierta hasta que la cerradura esté conectada.',
      },
      page1: {
        li1: 'Retira la tapa de las pilas y saca las pilas.',
        li2: 'Inserta el módulo como se muestra en el manual de la cerradura.',
        li3: 'Vuelve a colocar las pilas y cierra la tapa.',
      },
      page2: {
        li1: 'Activa el teclado de la cerradura.',
        li2: 'Ingresa <b># el código maestro #</b>.',
      },
      page3: {
        paragraph1: 'La cerradura dice «Menu mode».',
        paragraph2: 'Elige el menú de integración como se describe en el manual de la cerradura.',
        paragraph3: 'La cerradura dice «Integration activated» cuando está conectada.',
      },
      page4: {
        paragraph1: 'Si la cerradura no se conecta, acerca el módulo central a ella.',
        paragraph2:
          'Si esto no ayuda, usa el botón de restablecimiento del módulo negro como se describe en el manual de la cerradura.',
        paragraph3: 'Después, intenta conectar la cerradura de nuevo.',
      },
    },
    installationGuide: {
      paragraph1: 'Monta la cerradura como se describe en su manual.',
      paragraph2:
        'Ve a «Agregar dispositivo» en la aplicación, elige Yale Doorman V2N y sigue las instrucciones de emparejamiento.',
      paragraph3: 'Si la cerradura ha estado conectada antes, primero hay que restablecerla.',
      resetManualLink: 'Manual de restablecimiento',
    },
    instruction: {
      page0: {
        paragraph1:
          'Monta la cerradura antes de conectarla al módulo central. Mantén la puerta abierta hasta que la cerradura esté conectada.',
        installationVideoLinkDescription: 'Pulsa «VÍDEO DE INSTALACIÓN» para ver cómo se instala la cerradura.',
        installationVideo: 'VÍDEO DE INSTALACIÓN',
        moreInformationDescription: 'Pulsa «MÁS INFORMACIÓN» para leer más sobre la cerradura.',
        moreInformation: 'MÁS INFORMACIÓN',
        checkInformationDescription: 'Pulsa «GUÍA DE INSTALACIÓN» para ver las instrucciones paso a paso.',
        installationGuide: 'GUÍA DE INSTALACIÓN',
        checkPairingInformationDescription: 'Lee la «GUÍA DE INSTALACIÓN» antes de pulsar «CONTINUAR».',
      },
      page1: {
        step1:
          'Paso 1. Restablece la cerradura:\n\nLa cerradura DEBE restablecerse ANTES de conectarla al módulo central.\n\nSigue estos pasos:',
        li1: 'Mantén la puerta abierta, para no correr el riesgo de quedarte fuera.',
        li2: 'Retira la tapa de las pilas de la parte interior de la cerradura.',
        li3: 'Saca las pilas.',
        li4: 'Inserta el módulo como se muestra en el manual de la cerradura.',
        li5: 'Restablece la cerradura como se describe en su manual.',
        li6: 'Asegúrate de que las pilas estén colocadas de nuevo y cierra la tapa.',
        li7: 'Cuando la cerradura diga «enter new master code», introduce un nuevo código maestro y confírmalo como se describe en el manual de la cerradura.',
        li8: 'Prueba el nuevo código maestro con la puerta abierta.',
        li9: 'Guarda el código maestro en un lugar seguro.',
        li10: 'Ve al paso siguiente.',
      },
      page2: {
        step2: 'Paso 2. Comprueba la cerradura:',
        li1: 'Activa el teclado de la cerradura.',
        li2: 'Introduce el código maestro.',
        li3: 'Comprueba que la cerradura se abre y se cierra.',
      },
      page3: {
        step3: 'Paso 2. Conecta el módulo al módulo central:',
        li1: 'Coloca el módulo central cerca de la cerradura.',
        li2: 'Asegúrate de que el módulo central esté conectado a la corriente.',
        description1:
          'Coloca el módulo central cerca de la cerradura. Se pone automáticamente en modo de emparejamiento.',
        li3: 'Activa el teclado e introduce el código maestro como se describe en el manual de la cerradura. La cerradura dice «Menu mode».',
        li4: 'Elige el menú de integración como se describe en el manual de la cerradura.',
        li5: 'Espera a que la cerradura diga «Integration activated».',
        description2: 'Si la cerradura no dice «Integration activated», repite los pasos anteriores.',
      },
      page4: {
        li1: 'Ve al panel cuando la cerradura se haya agregado.',
        li2: 'Abre el widget de la cerradura.',
        li3: 'Elige el usuario que tendrá el código de puerta.',
        description1: 'La cerradura ya está conectada al módulo central.',
        description2: 'Ahora puedes agregar códigos de puerta para más usuarios.',
        description0: 'Paso 3. Establece el primer código de puerta:',
        li4: 'Introduce el código de puerta y guárdalo.',
        li5: 'Prueba el código de puerta con la puerta abierta.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1:
          'Monta la cerradura antes de conectarla al módulo central. Mantén la puerta abierta hasta que la cerradura esté conectada.',
        installationVideoLinkDescription: 'Pulsa «VÍDEO DE INSTALACIÓN» para ver cómo se instala la cerradura.',
        installationVideo: 'VÍDEO DE INSTALACIÓN',
        moreInformationDescription: 'Pulsa «MÁS INFORMACIÓN» para leer más sobre la cerradura.',
        moreInformation: 'MÁS INFORMACIÓN',
        installationGuide: 'GUÍA DE INSTALACIÓN',
        checkInformationDescription: 'Pulsa «GUÍA DE INSTALACIÓN» para ver las instrucciones paso a paso.',
        checkPairingInformationDescription: 'Lee la «GUÍA DE INSTALACIÓN» antes de pulsar «CONTINUAR».',
      },
      page1: {
        step1: 'Paso 1. Restablece la cerradura:',
        li1: 'Mantén la puerta abierta, para no correr el riesgo de quedarte fuera.',
        li2: 'Retira la tapa de las pilas de la parte interior de la cerradura.',
        li3: 'Saca las pilas.',
        li4: 'Busca el botón de restablecimiento como se muestra en el manual de la cerradura.',
        li5: 'Restablece la cerradura como se describe en su manual.',
        li6: 'Espera a que la cerradura confirme que se ha restablecido.',
        li7: 'Asegúrate de que las pilas estén colocadas de nuevo y cierra la tapa.',
        li8: 'Introduce un nuevo código maestro y confírmalo como se describe en el manual de la cerradura.',
        li9: 'Prueba el nuevo código maestro con la puerta abierta.',
      },
      page2: {
        step2: 'Paso 2. Conecta la cerradura al módulo central:',
        li1: 'Coloca el módulo central cerca de la cerradura.',
        li2: 'Retira la tapa de las pilas y saca las pilas.',
        li3: 'Inserta el módulo como se muestra en el manual de la cerradura.',
        li4: 'Vuelve a colocar las pilas y cierra la tapa.',
        li5: 'Activa el teclado e introduce el código maestro como se describe en el manual de la cerradura.',
        li6: 'Elige el menú de integración como se describe en el manual de la cerradura.',
        li7: 'Espera a que la cerradura confirme la integración.',
        li8: 'Espera a que la aplicación muestre que la cerradura está conectada.',
        li9: 'Prueba la cerradura con la puerta abierta.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
