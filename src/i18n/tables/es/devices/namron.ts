/*
 * Spanish texts for a dimmer, a heating panel and an extension cord, kept as data and typed
 * through Some from the English table. Detailed steps are mostly left to the printed user guide,
 * so the strings mainly say what must be ready before pairing and where to read more.
 */
import type { namron as english } from '../../en/devices/namron';
import type { Some } from '../../types';

/**
 * The "read more" sentence is stored in two forms. Keys ending in A, Link and B split it around
 * the link word: "Pulsa", "aquí", "para leer más…". These pieces have no spaces at their edges, so
 * whatever joins them must add the spaces. The unsuffixed key holds the whole sentence with link
 * tags and adds a second one about factory reset and pairing. Change both forms together, in the
 * heating panel (paragraph3) and the extension cord (paragraph2). The heating panel's three full
 * paragraphs are also repeated in its installation guide. The dimmer's electrician warning sits
 * beside its guides, not inside a page.
 */
export const namron: Some<typeof english> = {
  namronDimmer: {
    displayName: 'Regulador Namron',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Dimensiones',
        moreInformationMessage: 'Consulta la guía del usuario para obtener más información sobre la instalación.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Asegúrate de que el regulador esté instalado y tenga corriente.',
        li2: 'Inicia el emparejamiento en el regulador como se describe en la guía del usuario.',
        factoryResetInfo: 'Para restablecer los ajustes de fábrica, consulta la guía del usuario.',
      },
    },
    authorizedTechnicianInstructionWarning: 'El dispositivo debe instalarlo un electricista autorizado.',
  },
  namronHeatingPanel: {
    displayName: 'Panel calefactor Namron',
    pairingInstruction: {
      page0: {
        paragraph1: 'El panel calefactor debe instalarse como se describe en el manual de instalación.',
        paragraph2: 'Enciende el panel calefactor e inicia el emparejamiento. No cubras nunca el panel.',
        paragraph3A: 'Pulsa',
        paragraph3Link: 'aquí',
        paragraph3B: 'para leer más sobre la instalación y la supervisión.',
        paragraph3:
          'Pulsa <link>aquí</link> para leer más sobre la instalación y la supervisión. Para restablecer los ajustes de fábrica y para el emparejamiento, consulta la guía del usuario.',
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'El panel calefactor debe instalarse como se describe en el manual de instalación.',
        paragraph2: 'Enciende el panel calefactor e inicia el emparejamiento. No cubras nunca el panel.',
        paragraph3:
          'Pulsa <link>aquí</link> para leer más sobre la instalación y la supervisión. Para restablecer los ajustes de fábrica y para el emparejamiento, consulta la guía del usuario.',
      },
    },
  },
  namronExtensionCord: {
    displayName: 'Alargador Namron',
    pairingInstruction: {
      page0: {
        paragraph1:
          'Conecta el alargador a una toma de corriente e inicia el emparejamiento como se describe en la guía del usuario.',
        paragraph2A: 'Pulsa',
        paragraph2Link: 'aquí',
        paragraph2B: 'para leer más sobre la instalación y la supervisión.',
        paragraph2:
          'Pulsa <link>aquí</link> para leer más sobre la instalación y la supervisión. Para restablecer los ajustes de fábrica y para el emparejamiento, consulta la guía del usuario.',
      },
    },
  },
};
