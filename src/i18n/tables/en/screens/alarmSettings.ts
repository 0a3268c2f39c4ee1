/**
 * Gives the English screen title and four tab titles for alarm settings.
 */
export const alarmSettings = {
  profilesTabTitle: 'Profiles',
  reactionTabTitle: 'Reactions',
  timeTabTitle: 'Time',
  sirenTabTitle: 'Siren',
  alarmSettingsScreenTitle: 'Alarm settings',
};
