/*
 * Holds the French titles of the alarm settings screen and its four tabs: profiles, reactions,
 * delays and siren.
 */
import type { alarmSettings as english } from '../../en/screens/alarmSettings';
import type { Some } from '../../types';

export const alarmSettings: Some<typeof english> = {
  profilesTabTitle: 'Profils',
  reactionTabTitle: 'Réactions',
  timeTabTitle: 'Délais',
  sirenTabTitle: 'Sirène',
  alarmSettingsScreenTitle: "Paramètres d'alarme",
};
