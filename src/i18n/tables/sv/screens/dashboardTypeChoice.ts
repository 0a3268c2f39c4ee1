/*
 * Supplies Swedish texts for a welcome screen with two choices.
 */
import type { dashboardTypeChoice as english } from '../../en/screens/dashboardTypeChoice';
import type { Some } from '../../types';

/**
 * welcomeTile carries a line break, bold tags and the appName placeholder, which a rewording must
 * keep.
 */
export const dashboardTypeChoice: Some<typeof english> = {
  welcomeTile: 'Välkommen till\n<b>%{appName}</b>!',
  welcomeDescription: 'Vad vill du göra?',
  newInstallation: 'Installera en ny Hemcentral',
  keychainApartmentBuildings: 'Använd min nyckelknippa i ett flerbostadshus',
};
