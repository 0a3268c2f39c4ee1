import type { dovralSettings as english } from '../../en/screens/dovralSettings';
import type { Some } from '../../types';

export const dovralSettings: Some<typeof english> = {
  deviceName: 'Nom du périphérique',
  roomLabel: 'Pièce',
  addRoom: 'Ajouter une pièce',
  deviceTypeLabel: 'Type de périphérique',
  removeDevice: 'Supprimer le périphérique',
  highThresholdLabel: 'Limite supérieure',
  lowThresholdLabel: 'Limite inférieure',
  lowPeriodsAllowed: 'Périodes autorisées sans consommation',
  menuTitle: 'Alerte de consommation',
  timerLabel: 'Signaler après',
  pickerHeaderTextIOS: "Choisir le nombre d'heures",
  itemLabel: 'heures',
  selectedHoursValueLabel: '%{value} heures',
  information: {
    content:
      "La prise connectée DOVRAL de Calbrok Products surveille les équipements électriques tels que les congélateurs et les réfrigérateurs.\n\nEn cas de coupure de courant ou de panne des appareils branchés sur DOVRAL, vous êtes averti si aucune consommation n'est détectée.\nLes alertes peuvent être envoyées après environ 4, 6, 8 ou 10 heures, selon l'appareil branché et le délai de signalement choisi.\nLa prise connectée DOVRAL vous avertit également si elle n'est plus alimentée ou si elle a perdu la connexion avec la passerelle.",
    title: 'À propos de la prise connectée',
  },
};
