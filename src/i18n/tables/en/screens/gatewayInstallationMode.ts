/**
 * Presents the choice between standard and certified gateway installation, then asks for
 * confirmation because the mode cannot be changed afterwards. Each mode has its own description,
 * and the certified one says that the EN-50131 standard fixes some alarm settings. The mode names
 * occur under radioButton, in the mode sections and in infoDialog, so a renamed mode needs the
 * same edit in all three places.
 */
export const gatewayInstallationMode = {
  screenTitle: 'Gateway installation mode',
  sectionTitle: 'Select installation mode for this Gateway.',
  sectionHeader: 'Selected mode cannot be changed after the installation.',
  radioButton: {
    standardMode: 'Standard mode',
    certifiedMode: 'Certified mode',
  },
  standardMode: {
    sectionTitle: 'Standard mode',
    sectionDescription:
      'Is for those who desire more choices, such as making the alarm setting more demand-driven beyond what certified mode allows you to do.\n\nNote: An insurance company may not insure your asset if it is not installed in EN-50131 certified mode.',
  },
  certifiedMode: {
    sectionDescription:
      'Is for those who want the alarm system to follow the EN-50131 standard. Some alarm settings are then set by the standard and cannot be changed.\n\nNote: Check with your insurance company whether it requires this mode.',
    sectionTitle: 'Certified mode',
  },
  infoDialog: {
    selectedInstallationMode: 'Selected installation mode is:',
    certifiedMode: 'Certified mode',
    standardMode: 'Standard mode',
    title: 'Confirm installation mode',
    chosenModeInfo:
      'Chosen mode will be implemented on the gateway and will not be possible to be changed. Confirm your choice before proceeding with the installation.',
  },
};
