/*
 * Gives the Danish texts for three Namron devices: a dimmer, a heating panel and an extension
 * cord. Texts are grouped by guide and page, with keys typed from the English table. Some
 * sentences containing a link are stored twice, once cut into fragments and once whole with <link>
 * tags.
 */
import type { namron as english } from '../../en/devices/namron';
import type { Some } from '../../types';

/**
 * paragraph3A, paragraph3Link and paragraph3B join to "Gå hertil for at læse mere om installation
 * og overvågning.", the first sentence of paragraph3. The fragments hold no spaces at their edges,
 * so whatever joins them has to add them. The extension cord does the same with paragraph2. The
 * dimmer's electrician warning sits beside its guides, not inside a page.
 */
export const namron: Some<typeof english> = {
  namronDimmer: {
    displayName: 'Namron Dimmer',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Mål',
        moreInformationMessage: 'Se brugervejledningen for at få mere information om installationen.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Sørg for, at dæmperen er installeret, og at strømmen er tændt.',
        li2: 'Start parringen på dæmperen som beskrevet i brugervejledningen.',
        factoryResetInfo: 'Se brugervejledningen for nulstilling til fabriksindstillinger.',
      },
    },
    authorizedTechnicianInstructionWarning: 'Enheden bør installeres af en autoriseret elektriker.',
  },
  namronHeatingPanel: {
    displayName: 'Namron varmepanel',
    pairingInstruction: {
      page0: {
        paragraph1: 'Varmepanelet skal installeres som beskrevet i installationsmanualen.',
        paragraph2: 'Tænd varmepanelet, og start parringen. Varmepanelet må ALDRIG tildækkes.',
        paragraph3A: 'Gå',
        paragraph3Link: 'hertil',
        paragraph3B: 'for at læse mere om installation og overvågning.',
        paragraph3:
          'Gå <link>hertil</link> for at læse mere om installation og overvågning. Se brugervejledningen for nulstilling og parring.',
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'Varmepanelet skal installeres som beskrevet i installationsmanualen.',
        paragraph2: 'Tænd varmepanelet, og start parringen. Varmepanelet må ALDRIG tildækkes.',
        paragraph3:
          'Gå <link>hertil</link> for at læse mere om installation og overvågning. Se brugervejledningen for nulstilling og parring.',
      },
    },
  },
  namronExtensionCord: {
    displayName: 'Namron forlængerledning',
    pairingInstruction: {
      page0: {
        paragraph1: 'Sæt forlængerledningen i en stikkontakt, og start parringen som beskrevet i brugervejledningen.',
        paragraph2A: 'Gå',
        paragraph2Link: 'hertil',
        paragraph2B: 'for at læse mere om installation og overvågning.',
        paragraph2:
          'Gå <link>hertil</link> for at læse mere om installation og overvågning. Se brugervejledningen for nulstilling og parring.',
      },
    },
  },
};
