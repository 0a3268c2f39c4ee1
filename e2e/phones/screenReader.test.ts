import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';

const waitOptions = { timeout: 20_000 };
const unlock = 'DoorLockOffValue-villa-danalock-1';

test.each([
  // Android speaks the alarm's state by itself, from its live region.
  ['android', 'polite', ['Front door: Unlocked', 'Required']],
  ['ios', undefined, ['Burglar alarm', 'Front door: Unlocked', 'Required']],
] as const)(
  '%s: a breach, a lock that the user has opened and a field error are spoken once',
  async (os, live, spoken) => {
    const { driver, backend, phone } = await phoneDriver(os);
    await driver.start({});
    const { announcements, screen } = phone();
    await backend.burglary();
    await vi.waitFor(() => expect(phone().texts()).toContain('Burglar alarm'), waitOptions);
    expect(screen().find('AlarmState').props.accessibilityLiveRegion).toBe(live);

    expect(screen().find(unlock).props).toMatchObject({
      accessibilityLabel: 'Unlocked',
      accessibilityHint: 'Front door',
    });
    await driver.press(unlock);
    await vi.waitFor(() => expect(announcements).toContain('Front door: Unlocked'), waitOptions);

    await driver.navigate('UserProfile');
    await driver.fill({ label: 'First name' }, '');
    await driver.settle();
    await driver.press({ label: 'Save' });
    await driver.settle();
    expect(announcements).toEqual(spoken);
  },
);
