/*
 * Holds the Spanish installation and pairing texts for two smoke detectors, as plain nested data
 * without logic. Texts are grouped by device, then by guide, then by page, and the number in a key
 * gives the step's place in the sequence. The table is typed through Some from the English one, so
 * the keys are the link between the languages and must stay untranslated; just the string values
 * are Spanish. The English module is imported as a type and is erased when compiled.
 */
import type { fireAngel as english } from '../../en/devices/fireAngel';
import type { Some } from '../../types';

/**
 * The two detectors need opposite orders of work. The first is connected to the hub before it is
 * mounted (installation page0, li3), while the 230V one must already be installed by an
 * electrician when pairing starts (pairing page0, li2). For the 230V one the numbers carry a
 * safety order, whatever the order in the source: li1 cuts the current, li2 fixes the plate and
 * wiring, li3 restores the current and li4 tests. Pairing steps count on across pages, li1 to li5
 * on page0 and li6 to li7 on page1, whereas installation numbering starts again at li1 on page1.
 */
export const fireAngel: Some<typeof english> = {
  fireangelSmokeSensor: {
    displayName: 'Sensor de humo FireAngel',
    installationGuide: {
      page0: {
        listHeader: 'Antes de montar el detector de humo',
        li1: 'Lee el manual del fabricante.',
        li2: 'Elige un lugar en el techo. Respeta las distancias del manual del fabricante.',
        li3: 'Conecta el detector de humo al módulo central antes de montarlo.',
      },
      page1: {
        listHeader: 'Montaje del detector de humo',
        li1: 'Retira la placa de montaje del detector de humo.',
        li2: 'Fija la placa de montaje al techo.',
        li3: 'Fija el detector de humo a la placa de montaje.',
        li4: 'Prueba el detector de humo como se describe en el manual del fabricante.',
        li5: 'Pruébalo con regularidad, con la frecuencia que indica el manual del fabricante.',
        li6: 'No pintes ni cubras nunca el detector de humo.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Mantén el detector de humo cerca del módulo central mientras lo conectas.',
        li2: 'Retira la placa de montaje del detector de humo.',
        li3: 'Comprueba que el módulo de radio está en su sitio, como se muestra en el manual del fabricante.',
        li4: 'Enciende el detector de humo como se describe en el manual del fabricante.',
        li5: 'Inicia la búsqueda en el detector de humo como se describe en el manual del fabricante.',
      },
      page1: {
        li6: 'Espera a que la aplicación muestre que el detector de humo está conectado.',
        li7: 'Prueba el detector de humo como se describe en el manual del fabricante.',
      },
    },
  },
  fireangelSmokeSensorSMF: {
    displayName: 'Sensor de humo FireAngel SM-F 230V',
    installationGuide: {
      page0: {
        listHeader: 'Antes de montar el detector de humo',
        li3: 'Mantén el módulo central al alcance del detector de humo.',
        li2: 'Elige un lugar en el techo. Respeta las distancias del manual del fabricante.',
        li1: 'El detector de humo funciona a 230V y debe instalarlo un electricista autorizado.',
      },
      page1: {
        li6: 'No pintes ni cubras nunca el detector de humo.',
        li5: 'Pruébalo con regularidad, con la frecuencia que indica el manual del fabricante.',
        li4: 'Prueba el detector de humo como se describe en el manual del fabricante.',
        li3: 'Fija el detector de humo a la placa de montaje y vuelve a dar la corriente.',
        li2: 'Pide al electricista que fije la placa de montaje y conecte la corriente como se muestra en el manual del fabricante.',
        li1: 'Corta la corriente en el cuadro eléctrico antes de empezar el trabajo.',
        listHeader: 'Montaje del detector de humo',
      },
    },
    pairingInstruction: {
      page1: {
        li7: 'Prueba el detector de humo como se describe en el manual del fabricante.',
        li6: 'Espera a que la aplicación muestre que el detector de humo está conectado.',
      },
      page0: {
        li5: 'Inicia la búsqueda en el detector de humo como se describe en el manual del fabricante.',
        li4: 'Asegúrate de que el detector de humo tenga corriente.',
        li3: 'Pide al electricista que compruebe que el módulo de radio está en su sitio, como se muestra en el manual del fabricante.',
        li2: 'Asegúrate de que un electricista autorizado haya instalado el detector de humo.',
        li1: 'Mantén el módulo central cerca del detector de humo mientras lo conectas.',
      },
    },
  },
};
