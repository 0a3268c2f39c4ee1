export const elko = {
  elkoRFDimmer: {
    displayName: 'Elko RF Dimmer',
    installationGuide: {
      li1: 'The dimmer must be installed by an authorized electrician.',
      li2: 'Go to add device in your app and choose Elko RF Dimmer. The Gateway is now automatically set to pairing mode.',
      li3: "Use the buttons (2) and (3) on the dimmer to start pairing, as described in the manufacturer's manual.",
      li4: 'Wait until the app shows that the dimmer is connected.',
    },
  },
  elkoSuperTermostat: {
    displayName: 'Elko Super Thermostat',
    installationGuide: {
      li1: 'The thermostat must be installed by an authorized electrician.',
      li2: 'Go to add device in your app and choose Elko Super Thermostat. The Gateway is now automatically set to pairing mode.',
      li3: "Start pairing on the thermostat as described in the manufacturer's manual.",
      li4: 'Wait until the app shows that the thermostat is connected.',
    },
  },
};
