import { expect, test } from 'vitest';
import { Env } from '#/core/config';
import { coloursOf } from './colors';
import { contrast, markColour, visible } from './contrast';

test('roles derive from an edition’s brand colours unless it overrides them', () => {
  const { success, online, offline, error, deviceStatusIndicator } = coloursOf(Env.WENLO, 'ios');
  expect({ success, online, offline, error, deviceStatusIndicator }).toEqual({
    success: '#008a00',
    online: '#ce0303',
    offline: '#5a5a5a',
    error: '#ce0303',
    // The status dots derive from the palette, not from the roles.
    deviceStatusIndicator: { online: '#008a00', offline: '#ce0303' },
  });
  expect(coloursOf(Env.OLSVANE, 'ios').deviceStatusIndicator).toEqual({ online: '#50134C', offline: '#999b9e' });
  expect(coloursOf(Env.DRENFAL, 'ios')).toMatchObject({ alarmArmedWidget: '#003057', alarmBreachedWidget: '#df537f' });
  expect(coloursOf(Env.VARNIK, 'ios')).toMatchObject({
    fieldValidationError: '#ef6f6f',
    gradient: { secondary: ['#f8f5ec', '#3f3e43'], gaugeSwitchOn: ['#3f3e43', '#96918a'] },
  });
});

test.each(Object.values(Env))('the icons of %s show on light surfaces', (edition) => {
  const { primary, secondary, positive, online, bottomNavigationIconActive } = coloursOf(edition, 'android');
  const marks = [markColour(primary, secondary), markColour(secondary, primary)];
  const icons = [...marks, ...[positive, online, bottomNavigationIconActive].map(visible)];
  expect(Math.min(...icons.map((icon) => contrast(icon, '#fff')))).toBeGreaterThanOrEqual(3);
});
