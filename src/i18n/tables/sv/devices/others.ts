import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

export const others: Some<typeof english> = {
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationMessage: 'Är du säker på att du önskar låsa upp?',
    connectionErrorTitle: 'Anslutningsfel!',
    connectionErrorMessage: 'Kan inte läsa nuvarande status från dörrlåset. Vänligen kontrollera låset.',
  },
  doorLock: {
    connectionErrorMessage: 'Kan inte ansluta %{deviceName}. Vänligen kontrollera din enhet!',
    connectionErrorTitle: 'INFORMATION',
    passwordInput: {
      description: 'Ett giltigt lösenord krävs för att utföra ändringar på ditt dörrlås.',
    },
  },
  ioModule: {
    installationGuide: {
      page0: {
        li1: '<b>Relä för montering inomhus.</b>',
        li2: '<b> Miljö </b>\n• Driftstemperatur: 0 till + 50 ℃\n• Relativ luftfuktighet: 5 - 95% (icke-kondenserande)\n• IP-klass: IP20',
        li3: '<b> Specifikationer för utdata </b>\n• 2 st NÖ / NS - på / av eller puls\n• Max växelspänning: 30V\n• Max växelström: 1A',
      },
    },
  },
  idLock: {
    displayName: 'ID Lock 150',
    pairingInstruction: {
      page0: {
        paragraph2:
          'Klicka på "Installationsvideo" för att se en video i full längd om hur du installerar <b>ID Lock</b>.',
      },
    },
  },
  tessvoldTouch: {
    displayName: 'Touch',
  },
  tessvoldTouchPro: {
    displayName: 'Touch Pro',
  },
  tessvoldCode: {
    displayName: 'Code',
  },
  vendorDisplayName: {
    develco: 'Develco Products',
    climax: 'Climax Technology',
    danalock: 'Danalock',
    idLock: 'ID Lock 150',
    grovant: 'Grovant',
    ikea: 'IKEA',
    osram: 'OSRAM',
    yale: 'Yale',
    datek: 'Datek Wireless',
    vesklo: 'Calbrok Products',
    namron: 'Namron',
    elko: 'ELKO',
    calbrok: 'Calbrok Products',
    fireAngel: 'FireAngel',
    frient: 'frient',
    tessvold: 'tessvold',
  },
  tessvoldEntrance: {
    displayName: 'Entrance',
  },
  tessvoldIndoor: {
    displayName: 'Indoor',
  },
};
