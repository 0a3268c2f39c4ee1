import type { others as english } from '../../en/devices/others';
import type { Some } from '../../types';

export const others: Some<typeof english> = {
  danalockV3: {
    displayName: 'Danalock V3 BTZB',
    unlockingConfirmationTitle: 'Låser op',
    unlockingConfirmationMessage: 'Er du sikker på, at du vil låse op?',
    connectionErrorTitle: 'Forbindelsesfejl!',
    connectionErrorMessage: 'Kan ikke læse den aktuelle status på dørlåsen. Kontrollér venligst låsen.',
  },
};
