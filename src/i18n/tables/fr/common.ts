import type { common as english } from '../en/common';
import type { Some } from '../types';

export const common: Some<typeof english> = {
  next: 'Suivant',
  nextStep: 'Etape suivante',
  on: 'ON',
  off: 'OFF',
  passwordInformation:
    'Le mot de passe doit comporter au moins 8 caractères et inclure au moins une lettre majuscule, une lettre minuscule et un chiffre.',
  floorLevelNumber: 'Etage %{floorNumber}',
  logoutAlert: {
    message: 'Êtes-vous sûr de vouloir vous déconnecter?',
  },
  unsavedChangesAlert: {
    message: 'Vous avez des changements non enregistrés. Êtes-vous sûr de vouloir quitter cette page?',
    leave: 'Oui',
    stay: 'Non',
  },
  exitInstallationAlert: {
    message: "Êtes-vous sûr de vouloir annuler le processus d'installation?",
  },
  deleteARCContactAlert: {
    message: 'Êtes-vous sûr de vouloir supprimer ce contact?',
  },
  deleteLocationWithGatewayAlert: {
    message: "Êtes-vous sûr de vouloir supprimer l'emplacement avec cette passerelle?",
  },
  developerOptions: {
    pushNotRegistered: 'Les notifications push ne sont pas enregistrées.',
    pushNotAvailable: "Les notifications push ne sont pas disponibles dans l'émulateur.",
  },
};
