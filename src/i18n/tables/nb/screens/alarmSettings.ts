import type { alarmSettings as english } from '../../en/screens/alarmSettings';
import type { Full } from '../../types';

export const alarmSettings: Full<typeof english> = {
  profilesTabTitle: 'Profiler',
  reactionTabTitle: 'Reaksjoner',
  timeTabTitle: 'Tid',
  sirenTabTitle: 'Sirene',
  alarmSettingsScreenTitle: 'Alarminnstillinger',
};
