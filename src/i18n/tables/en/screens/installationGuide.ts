export const installationGuide = {
  backSideImageCaption: 'Back',
  frontSideImageCaption: 'Front',
  subtitle: 'Step by step guide',
  mountingSectionTitle: 'Mounting',
  gettingStartedSectionTitle: 'Getting started',
  resetGuide: 'Resetting the device',
};
