import type { dashboardTypeChoice as english } from '../../en/screens/dashboardTypeChoice';
import type { Some } from '../../types';

export const dashboardTypeChoice: Some<typeof english> = {
  welcomeTile: '¡Te damos la bienvenida a\n<b>%{appName}</b>!',
  welcomeDescription: '¿Qué quieres hacer?',
  newInstallation: 'Instalar un nuevo módulo central',
  keychainApartmentBuildings: 'Usar mi llavero en un edificio de apartamentos',
};
