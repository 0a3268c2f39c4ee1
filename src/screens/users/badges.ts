import { EditionConfig } from '#/core/config';

const icons = {
  hasAlarmPin: 'alarm-pin',
  hasAlarmTag: 'alarm-tag',
  hasDoorlockPin: 'door-code',
  hasDoorlockTag: 'door-tag',
  hasDoorlockFingerprint: 'fingerprint',
} as const;
type Flag = keyof typeof icons;
type Holder = Partial<Record<Flag, boolean>>;

const badgesOf = (holder: Holder, order: Flag[]) =>
  order.filter((flag) => holder[flag]).map((flag) => ({ key: icons[flag], icon: icons[flag] }));

export const userBadges = (user: Holder, hasTagKeypad: boolean) =>
  badgesOf({ ...user, hasAlarmTag: user.hasAlarmTag && hasTagKeypad }, [
    'hasAlarmPin',
    'hasAlarmTag',
    'hasDoorlockPin',
    'hasDoorlockTag',
    'hasDoorlockFingerprint',
  ]);

export const guestBadges = (guest: Holder) => [
  ...badgesOf(guest, EditionConfig.alarmEnabled ? ['hasAlarmTag', 'hasAlarmPin'] : []),
  ...badgesOf(guest, ['hasDoorlockTag', 'hasDoorlockPin', 'hasDoorlockFingerprint']),
];
