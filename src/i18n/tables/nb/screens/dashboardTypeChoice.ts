/*
 * Norwegian texts for a welcome view that offers two choices, installing a device or using a
 * keychain in an apartment building.
 */
import type { dashboardTypeChoice as english } from '../../en/screens/dashboardTypeChoice';
import type { Full } from '../../types';

/**
 * welcomeTile carries a line break, <b> tags and %{appName}, so whatever displays it has to handle
 * all three.
 */
export const dashboardTypeChoice: Full<typeof english> = {
  welcomeTile: 'Velkommen til\n<b>%{appName}</b>!',
  welcomeDescription: 'Hva vil du gjøre?',
  newInstallation: 'Installer Dirivovizozerir',
  keychainApartmentBuildings: 'Bruk nøkkelknippet mitt i en boligblokk',
};
