/*
 * Danish text for the welcome screen, where the user chooses between installing a gateway and
 * using a keychain.
 */
import type { dashboardTypeChoice as english } from '../../en/screens/dashboardTypeChoice';
import type { Some } from '../../types';

/**
 * The welcome title carries a line break, bold tags and a token: with appName "Demo" it becomes
 * "Velkommen til", then "<b>Demo</b>!" on the next line. Whatever shows it must handle the tags,
 * or they appear as text.
 */
export const dashboardTypeChoice: Some<typeof english> = {
  welcomeTile: 'Velkommen til\n<b>%{appName}</b>!',
  welcomeDescription: 'Hvad vil du gøre?',
  newInstallation: 'Installér en ny Gateway',
  keychainApartmentBuildings: 'Brug mit nøglebundt i en boligejendom',
};
