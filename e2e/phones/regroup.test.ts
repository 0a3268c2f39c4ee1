import { expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';
import type { ViewNode } from './layout';

const isSet = (value: unknown) => value !== undefined && value !== null && value !== false;
const always = 'accessible accessibilityViewIsModal backgroundColor nativeID testID transform zIndex'.split(' ');
/** Whether React Native gives a View a native view of its own (ViewShadowNode.cpp); the others are flattened. */
const isNative = ({ name, props }: ViewNode) =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  always.some((prop) => isSet(props[prop]));

/** The native parent of each native view, by tag. */
const parentsOf = (views: ViewNode[], parent = 0): [view: number, parent: number][] =>
  views.flatMap((view) =>
    isNative(view) ? [[view.tag, parent], ...parentsOf(view.children, view.tag)] : parentsOf(view.children, parent),
  );

test('android: a message over a form moves no view, which would take the keyboard from its field', async () => {
  const { driver, phone } = await phoneDriver('android');
  await driver.start({});
  await driver.navigate('UserProfile');
  await driver.settle();
  const before = new Map(parentsOf(phone().screen().roots()));
  const content = { title: 'SOS', body: 'Help is needed' };
  const trigger = { type: 'push', remoteMessage: { data: { type: 'ALARM_PANIC' } } };
  phone().emit('ExpoNotificationsEmitter', 'onDidReceiveNotification', {
    date: 1,
    request: { identifier: 'one', content, trigger },
  });
  await vi.waitFor(() => expect(phone().texts()).toContain(content.body), { timeout: 20_000 });
  await driver.settle();
  const moved = parentsOf(phone().screen().roots()).filter(([tag, parent]) => (before.get(tag) ?? parent) !== parent);
  expect(moved).toEqual([]);
});
