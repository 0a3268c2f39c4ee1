/**
 * Holds fixed English text for light bulbs, with no logic or state; a reader walks from bulb key
 * to guide to page to numbered step. The two full bulb entries differ only in displayName and the
 * li2 step, where one bulb turns until it locks and the other is screwed in. Sentences are
 * repeated as separate literals, not shared: the li5 text about adding a device stands three times
 * per bulb, so a wording change must be made in each place. Numbering on page1 starts at li5, so
 * li5 means different text on page0 and page1. IKEAUnknownBulbModel has a name only, so looking up
 * a guide on it gives undefined.
 */
export const ikea = {
  IKEATradfriGU10: {
    displayName: 'Light Bulb Tradfri GU10',
    installationGuide: {
      li1: 'Switch off the lamp and let the old bulb cool down.',
      li2: 'Insert the light bulb and turn it until it locks.',
      'li3:': 'Switch on the lamp.',
      li4: 'Keep the Gateway close to the lamp while you connect the bulb.',
      li5: 'Go to add device in your app and choose the light bulb. The Gateway is now automatically set to pairing mode.',
      li6: 'Wait until the app shows that the light bulb is connected.',
      page0: {
        li1: 'Switch off the lamp and let the old bulb cool down.',
        li2: 'Insert the light bulb and turn it until it locks.',
        li3: 'Switch on the lamp.',
        li4: 'Keep the Gateway close to the lamp while you connect the bulb.',
        li5: 'Go to add device in your app and choose the light bulb. The Gateway is now automatically set to pairing mode.',
        li6: 'Wait until the app shows that the light bulb is connected.',
      },
      page1: {
        li5: 'The Gateway will now search for the light bulb. Keep the lamp switched on.',
        li6: 'Wait until the app shows that the light bulb is connected.',
        li7: "If the light bulb does not connect, reset it as described in the manufacturer's manual and try again.",
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Insert the light bulb and switch on the lamp.',
        li1: 'Switch off the lamp and let the old bulb cool down.',
        li2: 'Insert the light bulb and turn it until it locks.',
        li3: 'Switch on the lamp.',
        li4: 'Keep the Gateway close to the lamp while you connect the bulb.',
        li5: 'Go to add device in your app and choose the light bulb. The Gateway is now automatically set to pairing mode.',
      },
      page1: {
        description: 'Connect the light bulb to the gateway.',
        li5: 'The Gateway will now search for the light bulb. Keep the lamp switched on.',
        li6: 'Wait until the app shows that the light bulb is connected.',
        li7: "If the light bulb does not connect, reset it as described in the manufacturer's manual and try again.",
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Light Bulb Tradfri E27',
    installationGuide: {
      li1: 'Switch off the lamp and let the old bulb cool down.',
      li2: 'Screw in the light bulb.',
      'li3:': 'Switch on the lamp.',
      li4: 'Keep the Gateway close to the lamp while you connect the bulb.',
      li5: 'Go to add device in your app and choose the light bulb. The Gateway is now automatically set to pairing mode.',
      li6: 'Wait until the app shows that the light bulb is connected.',
      page0: {
        li1: 'Switch off the lamp and let the old bulb cool down.',
        li2: 'Screw in the light bulb.',
        li3: 'Switch on the lamp.',
        li4: 'Keep the Gateway close to the lamp while you connect the bulb.',
        li5: 'Go to add device in your app and choose the light bulb. The Gateway is now automatically set to pairing mode.',
        li6: 'Wait until the app shows that the light bulb is connected.',
      },
      page1: {
        li5: 'The Gateway will now search for the light bulb. Keep the lamp switched on.',
        li6: 'Wait until the app shows that the light bulb is connected.',
        li7: "If the light bulb does not connect, reset it as described in the manufacturer's manual and try again.",
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Insert the light bulb and switch on the lamp.',
        li1: 'Switch off the lamp and let the old bulb cool down.',
        li2: 'Screw in the light bulb.',
        li3: 'Switch on the lamp.',
        li4: 'Keep the Gateway close to the lamp while you connect the bulb.',
        li5: 'Go to add device in your app and choose the light bulb. The Gateway is now automatically set to pairing mode.',
      },
      page1: {
        description: 'Connect the light bulb to the gateway.',
        li5: 'The Gateway will now search for the light bulb. Keep the lamp switched on.',
        li6: 'Wait until the app shows that the light bulb is connected.',
        li7: "If the light bulb does not connect, reset it as described in the manufacturer's manual and try again.",
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Light Bulb',
  },
};
