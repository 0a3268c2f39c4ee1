/*
 * Names the alarm settings screen and its four tabs in Spanish.
 */
import type { alarmSettings as english } from '../../en/screens/alarmSettings';
import type { Some } from '../../types';

/**
 * The tab titles are single words while the screen title is a phrase; tabs usually share one row,
 * so a longer translation there costs more room than in alarmSettingsScreenTitle.
 */
export const alarmSettings: Some<typeof english> = {
  profilesTabTitle: 'Perfiles',
  reactionTabTitle: 'Reacciones',
  timeTabTitle: 'Tiempos',
  sirenTabTitle: 'Sirena',
  alarmSettingsScreenTitle: 'Ajustes de alarma',
};
