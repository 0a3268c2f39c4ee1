export type AutoLockStatus = 'on' | 'off' | 'noChanges';

const states = { on: true, off: false, noChanges: undefined };

export const getAutoLockState = (status: AutoLockStatus) => states[status];

export function getAutoLockStatus(autolock?: boolean): AutoLockStatus {
  if (typeof autolock !== 'boolean') return 'noChanges';
  return autolock ? 'on' : 'off';
}

/** An unlock rule must turn auto-lock off, or the door would lock itself again. */
export const autoLockFor = (mode: 'lock' | 'unlock'): AutoLockStatus => (mode === 'unlock' ? 'off' : 'noChanges');
