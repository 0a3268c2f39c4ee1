import type { dashboardTypeChoice as english } from '../../en/screens/dashboardTypeChoice';
import type { Some } from '../../types';

export const dashboardTypeChoice: Some<typeof english> = {
  welcomeTile: 'Bienvenue sur\n<b>%{appName}</b>!',
  welcomeDescription: 'Que souhaitez-vous faire?',
  newInstallation: 'Installer une nouvelle passerelle',
  keychainApartmentBuildings: 'Utiliser mon trousseau de clés dans un immeuble',
};
