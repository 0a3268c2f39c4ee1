// Each check of the phones' tour must be able to fail.
import { expect, test } from 'vitest';
import type { Translate } from '#/core/i18n';
import { stopsOf } from '../tour/stops';
import { visit } from '../tour/visit';
import { phoneDriver } from './driver';
import { collapsedViews, layOut, type Props, type ViewNode } from './layout';
import { screenReader } from './screenReader';

let tag = 0;
const node = (name: string, props: Props, ...children: ViewNode[]): ViewNode => ({ tag: ++tag, name, props, children });
const view = (props: Props, ...children: ViewNode[]) => node('RCTView', props, ...children);
const text = (props: Props = {}) => node('RCTText', props, node('RCTRawText', { text: 'Kitchen' }));
const list = () => view({ flex: 1, overflow: 'scroll' }, view({}, text()));

test.each([
  ['a list with flex: 1 in a view without a height', view({}, list()), 1],
  ['a text squeezed out of its row', view({ flexDirection: 'row' }, view({ width: '100%' }), text({ flex: 1 })), 1],
  ['an empty button', view({ accessible: true, focusable: true }), 1],
  ['a list that fills the screen', view({ flex: 1 }, list()), 0],
  ['a text that overflows a view without size', view({}, view({ flex: 1 }, view({ height: 20 }, text()))), 0],
  ['a panel that is collapsed on purpose', view({ height: 0, overflow: 'hidden' }, text()), 0],
])('size 0: %s', (_, root, count) => {
  expect(collapsedViews([root], layOut([root], { width: 390, height: 844 }))).toHaveLength(count);
});

/** A view with the handlers of a pressable. */
const pressable = (props: Props, ...children: ViewNode[]) => {
  const handlers = { onClick() {}, onResponderGrant() {}, onStartShouldSetResponder: () => true };
  const handle = {
    stateNode: { canonical: { currentProps: handlers } },
    return: { memoizedProps: { ...handlers }, return: { memoizedProps: { onPress() {} } } },
  };
  return { ...view({ height: 50, ...props }, ...children), handle };
};
/** A view that only a screen reader can press. */
const answering = (props: Props, ...children: ViewNode[]) => {
  const handle = { stateNode: { canonical: { currentProps: { onClick() {}, onAccessibilityTap() {} } } } };
  return { ...view({ height: 50, ...props }, ...children), handle };
};
const button = { accessible: true, focusable: true, accessibilityRole: 'button' };
const withFibers = (root: ViewNode): ViewNode => ({ handle: {}, ...root, children: root.children.map(withFibers) });

test.each([
  ['a named button', pressable(button, text()), undefined, undefined],
  ['a button without a name', pressable(button), /has no name/, /has no name/],
  ['an empty line', node('RCTText', { accessible: true }), /has no name/, /has no name/],
  ['a native switch without a name', node('Switch', {}), /has no name/, /has no name/],
  [
    'a slider that cannot be moved',
    view({ ...button, accessibilityRole: 'adjustable' }, text()),
    /does not/,
    /does not/,
  ],
  ['a pressable without a role', pressable({ accessible: true }, text()), /has no role/, /has no role/],
  ['a view that answers without a role', answering({ accessible: true }, text()), /has no role/, /has no role/],
  ['a button in a pressable row', pressable({}, view(button, text())), /does not react/, undefined],
  ['a button in a button', pressable(button, text(), pressable(button, text())), undefined, /lies within/],
  [
    'a button under another',
    view({}, pressable(button, text()), pressable({ ...button, position: 'absolute', top: 0, width: 390 }, text())),
    undefined,
    /does not react/,
  ],
])('screen reader: %s', (_, tree, android, ios) => {
  const root = withFibers(tree);
  const frames = layOut([root], { width: 390, height: 844 });
  const screen = { roots: () => [root], frames: () => frames, send() {}, touch() {} };
  for (const [os, fault] of [['android', android] as const, ['ios', ios] as const])
    expect(screenReader(os, screen).faults()).toEqual(fault ? [expect.stringMatching(fault)] : []);
});

test('a raw text key and an error while rendering are reported', async () => {
  const { driver, phone } = await phoneDriver('android');
  const cases: [Translate, RegExp][] = [
    [(key) => key, /^raw text key/],
    [(key) => (key.includes('quickActions') ? JSON.parse('') : 'Text'), /at QuickActions/],
  ];
  for (const [t, fault] of cases) {
    await driver.start({});
    expect(await driver.faults()).toEqual([]);
    phone().exportsWith<typeof import('#/core/i18n')>('currentLanguage')!.currentLanguage().t = t;
    await driver.navigate('QuickActions');
    await driver.settle();
    expect(await driver.faults()).toContainEqual(expect.stringMatching(fault));
  }
});

test('steps press controls by their text', async () => {
  const { driver } = await phoneDriver('ios');
  const tour = {
    Dashboard: { steps: [{ press: { label: 'Nothing' } }] },
    Settings: { via: [{ press: { label: 'Settings' } }] },
  };
  // Only the press can reach Settings.
  driver.navigate = async () => {};
  expect(await visit(driver, stopsOf('src/sample/tour.ts', { tour }))).toEqual([
    expect.stringMatching(/^Dashboard: no control/),
  ]);
});

// Guards `onDemand`'s use of Expo's undocumented `_result`.
test("a screen's module runs when the screen first opens, and renders without a blank frame", async () => {
  const { driver, phone } = await phoneDriver('ios');
  await driver.start({});
  expect(phone().exportsWith('QuickActions')).toBeUndefined();

  const firstFrame = new Promise((resolve) =>
    phone()
      .screen()
      .onCommit(() => resolve(phone().texts())),
  );
  await driver.navigate('QuickActions');
  expect(await firstFrame).toContain('Quick actions');
  expect(phone().exportsWith('QuickActions')).toBeDefined();
});
