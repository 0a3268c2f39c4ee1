/*
 * Danish titles for the alarm settings screen and its four tabs: profiles, reactions, time and
 * siren.
 */
import type { alarmSettings as english } from '../../en/screens/alarmSettings';
import type { Some } from '../../types';

/**
 * Each tab title is a single short word or name, whereas the screen title is a separate key and
 * can be changed without touching the tabs.
 */
export const alarmSettings: Some<typeof english> = {
  profilesTabTitle: 'Profiler',
  reactionTabTitle: 'Reaktioner',
  timeTabTitle: 'Tid',
  sirenTabTitle: 'Sirene',
  alarmSettingsScreenTitle: 'Alarmindstillinger',
};
