import type { GlyphName } from '#/components/Icon/glyphs';
import { AlarmProfiles, type AlarmStateValue } from '#/core/enums';
import type { TextKey } from '#/core/i18n';

type Presentation = {
  title: TextKey;
  icon: GlyphName;
  background: 'alarmDisarmedWidget' | 'alarmArmedWidget' | 'alarmBreachedWidget';
};

export const alarmTexts = 'screens.dashboard.widgets.alarm';

const look = (background: Presentation['background']) => (title: TextKey, icon: GlyphName) => ({
  title,
  icon,
  background,
});
const disarmed = look('alarmDisarmedWidget');
const armed = look('alarmArmedWidget');
const triggered = look('alarmBreachedWidget');

const unknown = disarmed(`${alarmTexts}.unknownStateLabel`, 'unknown-device');
const away = armed(`${alarmTexts}.armedAwayLabel`, 'alarm-armed-away-contained');
const sabotage = triggered(`${alarmTexts}.sabotageLabel`, 'sabotage-contained');
const arming = disarmed(`${alarmTexts}.pending`, 'alarm-pending-contained');

const alarmStatePresentation: Partial<Record<AlarmStateValue, Presentation>> = {
  DISARMED: disarmed(`${alarmTexts}.disarmedStateLabel`, 'alarm-disarmed-contained'),
  ARMED: away,
  ARMED_AWAY: away,
  ARMED_NIGHT: armed(`${alarmTexts}.armedNightLabel`, 'alarm-armed-night-contained'),
  ARMED_STAY: armed(`${alarmTexts}.partlyArmedLabel`, 'alarm-partly-armed-contained'),
  MAINTENANCE: armed(`${alarmTexts}.maintenanceLabel`, 'alarm-maintenance-contained'),
  BREACHED: triggered(`${alarmTexts}.breachedStateLabel`, 'alarm-triggered-contained'),
  FIRETRIGGERED: triggered(`${alarmTexts}.fire`, 'smoke-alarm'),
  SABOTAGE_ARMED: sabotage,
  SABOTAGE_DISARMED: sabotage,
  ARM_PENDING: arming,
  ARM_NIGHT_PENDING: arming,
  ARM_STAY_PENDING: arming,
};

export const presentationOf = (state: AlarmStateValue): Presentation => alarmStatePresentation[state] ?? unknown;

/** `restricted` modes are offered only to the administrators of a certified home. */
export const armingProfileOptions = [
  { profile: AlarmProfiles.ARMED_AWAY, icon: 'alarm-armed', label: 'awayLabel', restricted: false },
  { profile: AlarmProfiles.ARMED_STAY, icon: 'alarm-partly-armed', label: 'partlyLabel', restricted: false },
  { profile: AlarmProfiles.ARMED_NIGHT, icon: 'alarm-night', label: 'nightLabel', restricted: false },
  { profile: AlarmProfiles.MAINTENANCE, icon: 'alarm-maintenance', label: 'maintenanceLabel', restricted: true },
] as const;
