import { alarmProfileKey, type ExitEntrySettings, type ExitEntryTimes, SirenProfile } from '#/core/api/requests';
import { AlarmProfiles, SirenSettings } from '#/core/enums';
import type { TextKey } from '#/core/i18n';

/** The profiles that have settings, in display order. */
export const profiles = [
  { alarmProfile: AlarmProfiles.ARMED_AWAY, sirenProfile: SirenProfile.SIREN_ENTRY_EXIT, icon: 'alarm-armed' },
  { alarmProfile: AlarmProfiles.ARMED_NIGHT, sirenProfile: SirenProfile.SIREN_NIGHT, icon: 'alarm-night' },
  { alarmProfile: AlarmProfiles.ARMED_STAY, sirenProfile: SirenProfile.SIREN_STAY, icon: 'home' },
] as const;
export type Profile = (typeof profiles)[number];
export type ArmedProfile = Profile['alarmProfile'];

export const profileTitle = (profile: ArmedProfile) =>
  `screens.settings.alarmSettings.${alarmProfileKey[profile]}` as const;

export const sirenLevels: readonly { value: SirenSettings; label: TextKey }[] = [
  { value: SirenSettings.VeryHighLevelSound, label: 'sirenLevel.veryHigh' },
  { value: SirenSettings.HighLevelSound, label: 'sirenLevel.high' },
  { value: SirenSettings.MediumLevelSound, label: 'sirenLevel.medium' },
  { value: SirenSettings.LowLevelSound, label: 'sirenLevel.low' },
  { value: SirenSettings.Off, label: 'sirenLevel.off' },
];

/** The two delays of a profile, each with the time for which the siren sounds during it. */
export const delays = [
  { time: 'entryTime', soundTime: 'entrySoundTime', label: 'entryDuration' },
  { time: 'exitTime', soundTime: 'exitSoundTime', label: 'exitDuration' },
] as const;

/** The delays whose sound would outlast them. */
export const invalidDelays = (times: ExitEntryTimes) =>
  delays.filter(({ time, soundTime }) => (times[soundTime] ?? 0) > (times[time] ?? 0));

// Unlike the stored record, a request nests the profiles under `exitEntrySettings`; siren levels stay at the top.

export const timesBody = (profile: ArmedProfile, times: ExitEntryTimes): ExitEntrySettings => ({
  exitEntrySettings: { [alarmProfileKey[profile]]: times },
});

export const soundsBody = (
  { alarmProfile, sirenProfile }: { alarmProfile: ArmedProfile; sirenProfile: SirenProfile },
  { squawkLevel, sirenLevel }: { squawkLevel?: SirenSettings; sirenLevel?: SirenSettings },
): ExitEntrySettings => ({ ...timesBody(alarmProfile, { squawkLevel }), [alarmProfileKey[sirenProfile]]: sirenLevel });
