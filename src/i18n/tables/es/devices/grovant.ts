import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    pairingInstruction: {
      page0: {
        paragraph3:
          'Los primeros dos códigos agregados desde la aplicación se convertirán en los códigos maestros y los usuarios con estos códigos no se pueden eliminar.',
      },
      page1: {
        paragraph1: 'El módulo ahora buscará automáticamente hasta 4 minutos para conectarse a una red.',
      },
    },
    installationGuide: {
      paragraph4: '¿Aún tienes problemas? Ponte en contacto con el soporte técnico de %{appName}',
      installationManualLink: 'GrovantCode V2 manual de instalación',
      installationManualLinkWithTags: '<link>GrovantCode V2 manual de instalación</link>',
    },
  },
};
