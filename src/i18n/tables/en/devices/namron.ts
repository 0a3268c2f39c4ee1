/**
 * Supplies English names and setup text for three devices as nested constants, looked up by
 * device, guide, page and paragraph key. Sentences with a link exist in two forms under
 * pairingInstruction: whole, with the clickable word between <link> tags, and split into A, Link
 * and B pieces. The pieces give just the first sentence, while the whole form adds the one on
 * factory reset, so the two are not interchangeable. Keep both tags around one word when rewording
 * the whole form. The heating panel repeats its paragraphs in both guides, so edits belong in
 * both. The extension cord has no installationGuide, and the dimmer's electrician warning sits
 * beside its pages, not inside them.
 */
export const namron = {
  namronDimmer: {
    displayName: 'Namron Dimmer',
    installationGuide: {
      page0: {
        dimensionsImageTitle: 'Dimensions',
        moreInformationMessage: 'See the user guide for more information about the installation.',
      },
    },
    pairingInstruction: {
      page0: {
        li1: 'Make sure that the dimmer is installed and that the power is on.',
        li2: 'Start pairing on the dimmer as described in the user guide.',
        factoryResetInfo: 'For factory reset, refer to the user guide.',
      },
    },
    authorizedTechnicianInstructionWarning: 'The device should be installed by an authorized electrician.',
  },
  namronHeatingPanel: {
    displayName: 'Namron Heater Panel',
    pairingInstruction: {
      page0: {
        paragraph1: 'The heater panel must be installed as described in the installation manual.',
        paragraph2: 'Switch on the heater panel and start pairing. Never cover the panel.',
        paragraph3A: 'Go',
        paragraph3Link: 'here',
        paragraph3B: 'to read more about the installation and monitoring.',
        paragraph3:
          'Go <link>here</link> to read more about the installation and monitoring. For factory reset and pairing, refer to the user guide.',
      },
    },
    installationGuide: {
      page0: {
        paragraph1: 'The heater panel must be installed as described in the installation manual.',
        paragraph2: 'Switch on the heater panel and start pairing. Never cover the panel.',
        paragraph3:
          'Go <link>here</link> to read more about the installation and monitoring. For factory reset and pairing, refer to the user guide.',
      },
    },
  },
  namronExtensionCord: {
    displayName: 'Namron Extension cord',
    pairingInstruction: {
      page0: {
        paragraph1: 'Plug the extension cord into a socket and start pairing as described in the user guide.',
        paragraph2A: 'Go',
        paragraph2Link: 'here',
        paragraph2B: 'to read more about the installation and monitoring.',
        paragraph2:
          'Go <link>here</link> to read more about the installation and monitoring. For factory reset and pairing, refer to the user guide.',
      },
    },
  },
};
