/*
 * Supplies the Spanish texts for a family of door locks: how to mount them, what to prepare before
 * pairing and how to connect them to the hub. Guides are split into pages, with preparation and
 * warnings ahead of the connecting steps. Some strings carry %{appName} or %{modelName}
 * placeholders, and some carry link, b or u tags or a \n line break. These are part of the text's
 * contract with the code that displays it, so a translator may move them within a sentence but
 * must keep their spelling. The last entry has just a display name.
 */
import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

/**
 * Preparation differs by lock. The first warns that the first two codes added from the app become
 * master codes whose users cannot be deleted; the second wants the master code changed before
 * pairing, the third a master fingerprint added. In the first lock's page1, li5 to li7 retell li1
 * to li4 in three steps, li5 joining li1 and li2, so edit both sets together. Manual links exist
 * plain and inside link tags with the same wording, which should also stay in step. The third
 * lock's 15-minute delayInfo occurs three times: in the installation guide and on pairing pages 1
 * and 2.
 */
export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Monta la cerradura antes de conectarla al módulo central.',
        paragraph2:
          'Mantén siempre abierta otra entrada mientras instalas el módulo, para no correr el riesgo de quedarte fuera.',
        important: '¡IMPORTANTE!',
        paragraph3:
          'Los primeros dos códigos agregados desde la aplicación se convertirán en los códigos maestros y los usuarios con estos códigos no se pueden eliminar.',
        paragraph4: 'Da estos dos códigos a personas que siempre vayan a tener acceso a tu casa.',
        confirmationMessage: 'Confirmar',
        paragraph1New: 'Monta la cerradura y comprueba que funciona antes de conectarla al módulo central.',
      },
      page1: {
        advice: 'Mantén la puerta abierta hasta que la cerradura esté conectada.',
        li1: 'Retira la tapa de las pilas de la cerradura.',
        li2: 'Saca las pilas.',
        li3: 'Inserta el módulo como se muestra en el manual de la cerradura.',
        li4: 'Vuelve a colocar las pilas y cierra la tapa.',
        advice2:
          'Saca las pilas de la cerradura antes de insertar el módulo y mantén la puerta abierta hasta que la cerradura esté conectada.',
        important: '¡IMPORTANTE!',
        li5: 'Retira la tapa de las pilas y saca las pilas.',
        li6: 'Inserta el módulo como se muestra en el manual de la cerradura.',
        li7: 'Vuelve a colocar las pilas y cierra la tapa.',
        paragraph1: 'El módulo ahora buscará automáticamente hasta 4 minutos para conectarse a una red.',
      },
      page2: {
        paragraph1: 'Espera a que la aplicación muestre que la cerradura está conectada.',
        paragraph2: 'Prueba la cerradura con la puerta abierta.',
      },
    },
    installationGuide: {
      paragraph1: 'Mira cómo montar la cerradura:',
      paragraph2:
        'Ve a «Agregar dispositivo» en la aplicación, elige GrovantCode V2 y sigue las instrucciones de emparejamiento. El módulo central se pone automáticamente en modo de emparejamiento.',
      paragraph3: '¿Tienes problemas para integrar la cerradura? Mira este vídeo.',
      paragraph4: '¿Aún tienes problemas? Ponte en contacto con el soporte técnico de %{appName}',
      installationManualLink: 'GrovantCode V2 manual de instalación',
      installationManualLinkWithTags: '<link>GrovantCode V2 manual de instalación</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: 'Mantén la puerta abierta hasta que la cerradura esté conectada.',
        li1: 'Retira la tapa de las pilas de la parte interior de la cerradura.',
        moduleConnectionInfo:
          'El módulo buscará ahora automáticamente el módulo central. Espera a que la aplicación muestre que la cerradura está conectada.',
        li2: 'Saca las pilas.',
        li3: 'Inserta el módulo como se muestra en el manual de la cerradura.',
        li4: 'Vuelve a colocar las pilas y cierra la tapa.',
      },
      page0: {
        paragraph1:
          'Asegúrate de tener siempre abierta otra entrada cuando instales el módulo, para no correr el riesgo de quedarte fuera si algo falla en el proceso.\nEl código maestro de la cerradura debe cambiarse <u>antes</u> de empezar a emparejarla con el módulo central.',
        important: '¡IMPORTANTE!',
        paragraph2: 'Cambia el código maestro así:',
        li1: 'Mantén la puerta abierta.',
        paragraph3:
          'Guarda el código maestro en un lugar seguro. Lo necesitas para cambiar los ajustes de la cerradura.',
        li2: 'Busca el código maestro actual en el manual de la cerradura.',
        li3: 'Activa el teclado de la cerradura.',
        li4: 'Abre el menú del código maestro como se describe en el manual de la cerradura.',
        li5: 'Introduce el código maestro actual.',
        li6: 'Introduce el nuevo código maestro y confírmalo.',
        li7: 'Prueba el nuevo código maestro con la puerta abierta.',
      },
      confirmationMessage: 'He cambiado el código maestro.',
    },
    installationGuide: {
      installationManualLink: '%{modelName} manual de instalación',
      paragraph1: 'Mira cómo montar la cerradura:',
      paragraph2:
        'Ve a «Agregar dispositivo» en la pantalla de dispositivos, elige %{modelName} y sigue las instrucciones de emparejamiento. El módulo central se pone automáticamente en modo de emparejamiento cuando está listo.',
      paragraph3: '¿Tienes problemas para integrar %{modelName}? Mira este vídeo.',
      paragraph4: '¿Aún tienes problemas? Ponte en contacto con el soporte técnico de %{appName}.',
      installationManualLinkWithTags: '<link>%{modelName} manual de instalación</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} manual de instalación',
      paragraph1: 'Mira cómo montar la cerradura:',
      paragraph2:
        'Ve a «Agregar dispositivo» en la pantalla de dispositivos, elige %{modelName} y sigue las instrucciones de emparejamiento. El módulo central se pone automáticamente en modo de emparejamiento cuando está listo.',
      paragraph3: '¿Tienes problemas para integrar %{modelName}? Mira este vídeo.',
      paragraph4: '¿Aún tienes problemas? Ponte en contacto con el soporte técnico de %{appName}.',
      delayInfo: '<b>Nota:</b>\nESPERA HASTA 15 MINUTOS ANTES DE AGREGAR ACCESOS.',
      installationManualLinkWithTags: '<link>%{modelName} manual de instalación</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Nota:</b>\nESPERA HASTA 15 MINUTOS ANTES DE AGREGAR ACCESOS.',
        paragraph1:
          'Hay que agregar una huella maestra en la cerradura antes de empezar a emparejarla con el módulo central. Agrégala así:',
        li1: 'Mantén la puerta abierta.',
        li2: 'Activa el teclado de la cerradura.',
        li3: 'Introduce el código maestro como se describe en el manual de la cerradura.',
        li4: 'Elige el menú para agregar una huella maestra.',
        li5: 'Coloca el dedo en el lector hasta que la cerradura confirme la huella. Repite si la cerradura lo pide.',
        li6: 'Prueba la huella con la puerta abierta.',
        important: '¡IMPORTANTE!',
      },
      confirmationMessage: 'He agregado una huella maestra',
      page2: {
        delayInfo: '<b>Nota:</b>\nESPERA HASTA 15 MINUTOS ANTES DE AGREGAR ACCESOS.',
      },
    },
    installationGuides: {
      page0: {
        link: 'Manual de instalación',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
