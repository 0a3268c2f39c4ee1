import type { ikea as english } from '../../en/devices/ikea';
import type { Some } from '../../types';

export const ikea: Some<typeof english> = {
  IKEATradfriGU10: {
    displayName: 'Glödlampa Trådfri GU10',
    installationGuide: {
      li1: 'Släck lampan och låt den gamla glödlampan svalna.',
      li2: 'Sätt i glödlampan och vrid tills den låses fast.',
      'li3:': 'Tänd lampan.',
      li4: 'Ha Hemcentralen nära lampan medan du ansluter glödlampan.',
      li5: 'Gå till «Lägg till enhet» i appen och välj glödlampan. Hemcentralen är nu automatiskt i anslutningsläge.',
      li6: 'Vänta tills appen visar att glödlampan är ansluten.',
      page0: {
        li1: 'Släck lampan och låt den gamla glödlampan svalna.',
        li2: 'Sätt i glödlampan och vrid tills den låses fast.',
        li3: 'Tänd lampan.',
        li4: 'Ha Hemcentralen nära lampan medan du ansluter glödlampan.',
        li5: 'Gå till «Lägg till enhet» i appen och välj glödlampan. Hemcentralen är nu automatiskt i anslutningsläge.',
        li6: 'Vänta tills appen visar att glödlampan är ansluten.',
      },
      page1: {
        li5: 'Hemcentralen söker nu efter glödlampan. Låt lampan vara tänd.',
        li6: 'Vänta tills appen visar att glödlampan är ansluten.',
        li7: 'Om glödlampan inte ansluts återställer du den enligt tillverkarens manual och försöker igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sätt i glödlampan och tänd lampan.',
        li1: 'Släck lampan och låt den gamla glödlampan svalna.',
        li2: 'Sätt i glödlampan och vrid tills den låses fast.',
        li3: 'Tänd lampan.',
        li4: 'Ha Hemcentralen nära lampan medan du ansluter glödlampan.',
        li5: 'Gå till «Lägg till enhet» i appen och välj glödlampan. Hemcentralen är nu automatiskt i anslutningsläge.',
      },
      page1: {
        description: 'Anslut glödlampan till Hemcentralen.',
        li5: 'Hemcentralen söker nu efter glödlampan. Låt lampan vara tänd.',
        li6: 'Vänta tills appen visar att glödlampan är ansluten.',
        li7: 'Om glödlampan inte ansluts återställer du den enligt tillverkarens manual och försöker igen.',
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Glödlampa Trådfri E27',
    installationGuide: {
      li1: 'Släck lampan och låt den gamla glödlampan svalna.',
      li2: 'Skruva i glödlampan.',
      'li3:': 'Tänd lampan.',
      li4: 'Ha Hemcentralen nära lampan medan du ansluter glödlampan.',
      li5: 'Gå till «Lägg till enhet» i appen och välj glödlampan. Hemcentralen är nu automatiskt i anslutningsläge.',
      li6: 'Vänta tills appen visar att glödlampan är ansluten.',
      page0: {
        li1: 'Släck lampan och låt den gamla glödlampan svalna.',
        li2: 'Skruva i glödlampan.',
        li3: 'Tänd lampan.',
        li4: 'Ha Hemcentralen nära lampan medan du ansluter glödlampan.',
        li5: 'Gå till «Lägg till enhet» i appen och välj glödlampan. Hemcentralen är nu automatiskt i anslutningsläge.',
        li6: 'Vänta tills appen visar att glödlampan är ansluten.',
      },
      page1: {
        li5: 'Hemcentralen söker nu efter glödlampan. Låt lampan vara tänd.',
        li6: 'Vänta tills appen visar att glödlampan är ansluten.',
        li7: 'Om glödlampan inte ansluts återställer du den enligt tillverkarens manual och försöker igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sätt i glödlampan och tänd lampan.',
        li1: 'Släck lampan och låt den gamla glödlampan svalna.',
        li2: 'Skruva i glödlampan.',
        li3: 'Tänd lampan.',
        li4: 'Ha Hemcentralen nära lampan medan du ansluter glödlampan.',
        li5: 'Gå till «Lägg till enhet» i appen och välj glödlampan. Hemcentralen är nu automatiskt i anslutningsläge.',
      },
      page1: {
        description: 'Anslut glödlampan till Hemcentralen. ',
        li5: 'Hemcentralen söker nu efter glödlampan. Låt lampan vara tänd.',
        li6: 'Vänta tills appen visar att glödlampan är ansluten.',
        li7: 'Om glödlampan inte ansluts återställer du den enligt tillverkarens manual och försöker igen.',
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Glödlampa',
  },
};
