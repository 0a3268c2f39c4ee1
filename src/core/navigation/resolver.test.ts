import { describe, expect, test } from 'vitest';
import { close, first, type Navigator, open, type Request, type State, setParams } from './resolver';

const stack = (routes: Navigator['routes'], alone?: boolean): Navigator => ({ kind: 'stack', routes, alone });
const screen = () => null;
const installation = { PartnerCode: screen, LocationMap: screen };
const app: Navigator = {
  kind: 'switch',
  routes: {
    SignedOut: stack({ Login: screen, ResetPassword: screen }),
    SignedIn: stack({
      Tabs: {
        kind: 'tabs',
        routes: { Dashboard: screen, Automation: { kind: 'tabs', routes: { Rules: screen, Groups: screen } } },
      },
      Details: screen,
      DeviceSettings: { kind: 'tabs', routes: { General: screen, Advanced: screen } },
      AddDevice: stack({ SelectType: screen, Configure: screen }),
      Guides: stack({ Vendors: screen, Guide: screen }, true),
      ...installation,
    }),
    Technician: stack({ Choice: screen, ...installation }),
  },
};

/** The open routes of the stacks and the focused tab: "SignedIn/[Tabs/Dashboard, Details]". */
function show(navigator: Navigator, { routes, index = routes.length - 1 }: State): string {
  const names = routes.map(({ name, state }) => {
    const child = navigator.routes[name];
    return state ? `${name}/${show(child as Navigator, state)}` : name;
  });
  return navigator.kind === 'stack' ? `[${names.join(', ')}]` : (names[index] ?? '');
}
const go = (state: State, how: Request['how'], name: string, params?: object) =>
  open(app, state, { name, params, how }) ?? state;
const through = (...names: string[]) => names.reduce((state, name) => go(state, 'navigate', name), first(app));
const focusedParams = (state: State): object | undefined => {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? focusedParams(route.state) : route?.params;
};

describe('every screen opens by its bare name', () => {
  test.each([
    [['ResetPassword'], 'SignedOut/[Login, ResetPassword]'],
    [['Dashboard'], 'SignedIn/[Tabs/Dashboard]'],
    // From another stack, and into tabs within tabs.
    [['Groups'], 'SignedIn/[Tabs/Automation/Groups]'],
    [['Dashboard', 'Configure'], 'SignedIn/[Tabs/Dashboard, AddDevice/[SelectType, Configure]]'],
    [['Dashboard', 'Guide'], 'SignedIn/[Tabs/Dashboard, Guides/[Guide]]'],
    // Returning to an open route closes the routes above it.
    [['Dashboard', 'Details', 'PartnerCode', 'Details'], 'SignedIn/[Tabs/Dashboard, Details]'],
    [['Dashboard', 'Details', 'Groups'], 'SignedIn/[Tabs/Automation/Groups]'],
    // Two stacks have the installation: the one in use keeps it.
    [['Technician', 'LocationMap'], 'Technician/[Choice, LocationMap]'],
    [['Dashboard', 'LocationMap'], 'SignedIn/[Tabs/Dashboard, LocationMap]'],
    // A stack that was left is forgotten.
    [['Details', 'Login', 'Dashboard'], 'SignedIn/[Tabs/Dashboard]'],
    [['Dashboard', 'constructor'], 'SignedIn/[Tabs/Dashboard]'],
  ])('%j', (names, shown) => {
    expect(show(app, through(...names))).toBe(shown);
  });
});

test('returning to a route keeps its screen and merges the parameters', () => {
  const before = go(through('Dashboard'), 'navigate', 'Details', { id: 'a', tab: 1 });
  const after = go(go(before, 'navigate', 'PartnerCode'), 'navigate', 'Details', { tab: 2 });
  expect(focusedParams(after)).toEqual({ id: 'a', tab: 2 });
  expect(after.routes[0]?.state?.routes[1]?.key).toBe(before.routes[0]?.state?.routes[1]?.key);
  expect(focusedParams(setParams(app, after, { dirty: true }))).toEqual({ id: 'a', tab: 2, dirty: true });
});

test.each([
  ['DeviceSettings', 'Advanced', [{ id: 'new' }, { id: 'new' }]],
  ['AddDevice', 'Configure', [{ id: 'new' }, undefined]],
])('returning to the navigator %s hands the params down, as opening it does', (name, inner, params) => {
  const opened = go(go(through('Dashboard'), 'navigate', name, { id: 'old' }), 'navigate', inner);
  const returned = go(go(opened, 'navigate', 'Details'), 'navigate', name, { id: 'new' });
  expect(returned.routes[0]?.state?.routes[1]?.state?.routes.map((route) => route.params)).toEqual(params);
});

test('push and replace open a new instance', () => {
  const details = through('Dashboard', 'Details');
  expect(show(app, go(details, 'push', 'Details'))).toBe('SignedIn/[Tabs/Dashboard, Details, Details]');
  expect(show(app, go(details, 'replace', 'PartnerCode'))).toBe('SignedIn/[Tabs/Dashboard, PartnerCode]');
  expect(show(app, go(through('Dashboard', 'SelectType'), 'replace', 'Configure'))).toBe(
    'SignedIn/[Tabs/Dashboard, AddDevice/[Configure]]',
  );
});

test.each([
  [undefined, 'SignedIn/[Tabs/Dashboard, Details, AddDevice/[SelectType]]'],
  ['Configure', 'SignedIn/[Tabs/Dashboard, Details, AddDevice/[SelectType]]'],
  ['AddDevice', 'SignedIn/[Tabs/Dashboard, Details]'],
  // The only screen of a nested stack takes the stack along.
  ['SelectType', 'SignedIn/[Tabs/Dashboard, Details]'],
  ['Details', 'SignedIn/[Tabs/Dashboard]'],
  ['Login', undefined],
])('closing %s', (name, shown) => {
  const next = close(app, through('Dashboard', 'Details', 'Configure'), name);
  expect(next ? show(app, next) : undefined).toBe(shown);
});

test('the last screen stays open', () => {
  expect(close(app, through('Dashboard')) ?? 'nothing to close').toBe('nothing to close');
});
