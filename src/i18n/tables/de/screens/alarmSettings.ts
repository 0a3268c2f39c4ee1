/*
 * Names the alarm settings screen and its four tabs in German.
 */
import type { alarmSettings as english } from '../../en/screens/alarmSettings';
import type { Some } from '../../types';

/**
 * The tab titles are single words, which keeps four of them short enough to sit side by side; the
 * screen title is separate.
 */
export const alarmSettings: Some<typeof english> = {
  profilesTabTitle: 'Profile',
  reactionTabTitle: 'Reaktionen',
  timeTabTitle: 'Zeiten',
  sirenTabTitle: 'Sirene',
  alarmSettingsScreenTitle: 'Alarmeinstellungen',
};
