import { setTimeout as sleep } from 'node:timers/promises';
import { describe, expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';
import type { Os } from './nativeSpecs';

const waitOptions = { timeout: 20_000 };
const unlock = 'DoorLockOffValue-villa-danalock-1';

test.each(['android', 'ios'] as const)(
  '%s: a breach behind another tab, a lock that the user has opened and a field error are spoken once',
  async (os) => {
    const { driver, backend, phone } = await phoneDriver(os);
    await driver.start({});
    const { announcements, screen } = phone();
    await driver.navigate('Settings');
    await backend.burglary();
    await vi.waitFor(() => expect(announcements).toContain('Burglar alarm'), waitOptions);
    await driver.navigate('Dashboard');
    await driver.settle();
    // Android would speak a live region too.
    expect(screen().find('AlarmState').props.accessibilityLiveRegion).not.toBe('polite');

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
    expect(announcements).toEqual(['Burglar alarm', 'Front door: Unlocked', 'Required']);
  },
);

type Props = {
  accessible?: boolean;
  focusable?: boolean;
  onClick?: (event: object) => void;
  onAccessibilityTap?: () => void;
  onAccessibilityAction?: (event: object) => void;
  accessibilityValue?: { text?: string };
};
type Fiber = {
  type: unknown;
  memoizedProps: Props;
  stateNode: { canonical: { currentProps: Props } };
  return: Fiber;
};

/** The accessibility element that a text or control belongs to. */
function elementOf({ handle }: { handle: unknown }): Props {
  let fiber = handle as Fiber;
  while (typeof fiber.type !== 'string' || !fiber.memoizedProps.accessible) fiber = fiber.return;
  return fiber.stateNode.canonical.currentProps;
}

/**
 * A screen reader's double tap. Android clicks a focusable view, but React Native's pressables ignore a click on a view
 * inside them; VoiceOver asks for `onAccessibilityTap`. A view that does not answer is touched in its middle, which is
 * left out here.
 */
function doubleTap(os: Os, props: Props) {
  const target = {};
  if (os === 'ios') props.onAccessibilityTap?.();
  else if (props.focusable) props.onClick?.({ target, currentTarget: target, nativeEvent: {}, stopPropagation() {} });
}

test('TalkBack opens a row of a list', async () => {
  const { driver, phone } = await phoneDriver('android');
  await driver.start({});
  await driver.navigate('Devices');
  await driver.settle();
  doubleTap('android', elementOf(phone().screen().find({ label: 'Gateway' })));
  await vi.waitFor(async () => expect(await driver.route()).not.toBe('Devices'), waitOptions);
});

test('a slider stays where a screen reader has moved it', async () => {
  const { driver, phone } = await phoneDriver('android');
  await driver.start({});
  await driver.navigate('SceneDevicesSelection', { groupId: 'villa-group-1', sceneName: 'Dusk' });
  const brightness = { label: 'Dimmer - value' };
  await driver.press(brightness);
  await driver.settle();
  const slider = () => elementOf(phone().screen().find(brightness));
  slider().onAccessibilityAction?.({ nativeEvent: { actionName: 'increment' } });
  // Longer than the slider waits for another step before it reports its value.
  await sleep(600);
  expect(slider().accessibilityValue).toMatchObject({ text: '85%' });
});

describe.each(['android', 'ios'] as const)('%s', (os) => {
  test('a slider that a screen reader moves sends its value', async () => {
    const { driver, backend, phone } = await phoneDriver(os);
    await driver.start({});
    await driver.navigate('NamronHeatingPanel', { id: 'villa-heater-1' });
    await driver.settle();
    const slider = elementOf(phone().screen().find({ label: 'Namron Heater Panel' }));
    slider.onAccessibilityAction?.({ nativeEvent: { actionName: 'increment' } });
    const bodies = async () =>
      (await backend.requests('POST', '/devices/villa-heater-1/action')).map(({ body }) => body);
    await vi.waitFor(async () => expect(await bodies()).toMatchObject([{ params: { value: 23 } }]), waitOptions);
  });

  test('a dialog hides the screen behind it, and its backdrop closes it', async () => {
    const { driver, phone } = await phoneDriver(os);
    await driver.start({});
    await driver.press('StopSirenButton');
    const { screen } = phone();
    await vi.waitFor(() => screen().find({ label: 'Your alarm PIN' }), waitOptions);
    await vi.waitFor(() => expect(() => screen().find('AlarmActionButton')).toThrow(), waitOptions);
    doubleTap(os, elementOf(screen().find({ label: 'Close' })));
    await vi.waitFor(() => screen().find('AlarmActionButton'), waitOptions);
  });
});
