import type { dashboardTypeChoice as english } from '../../en/screens/dashboardTypeChoice';
import type { Some } from '../../types';

export const dashboardTypeChoice: Some<typeof english> = {
  welcomeTile: 'Willkommen bei\n<b>%{appName}</b>!',
  welcomeDescription: 'Was möchten Sie tun?',
  newInstallation: 'Neue Zentraleinheit installieren',
  keychainApartmentBuildings: 'Meinen Schlüsselbund in einem Mehrfamilienhaus verwenden',
};
