import { beforeAll, expect, test, vi } from 'vitest';
import { EditionConfig } from '#/core/config';
import { formatMessage, setLocale } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import { fetchAndSetRootLocation, switchRootLocation } from '#/homes';
import { actionsAt, contentOfAlert, contentOfPush } from './content';
import { NotificationType } from './notificationTypes';
import { initialState, notificationReducer, type QueueAction } from './queue';
import { getMessage, getTitle } from './texts';

beforeAll(() => setLocale('en'));

const homes = { selectedRootId: 'villa', rootLocations: [{ locationId: 'villa' }, { locationId: 'cabin' }] };
const store = { getState: () => ({ homes }) as RootState, dispatch: vi.fn() };
const own = { title: 'Own title', body: 'Own <b>body</b>' };

/** Title and message as shown; bold runs are marked with asterisks. */
function words(data?: Record<string, string>, notification = {}) {
  const entry = contentOfPush(store, { data, notification });
  const runs = getMessage(entry, formatMessage).map(({ text, tag }) => (tag ? `*${text}*` : text));
  return [getTitle(entry, formatMessage), runs.join('')];
}

test('every type has words, even if the push brings none', () => {
  expect(Object.keys(NotificationType)).toHaveLength(62);
  for (const type of Object.keys(NotificationType)) {
    const [title, message] = words({ type });
    expect(title, type).not.toBe(EditionConfig.APP_NAME);
    expect(`${title} ${message}`, type).not.toMatch(/alerts\.|%\{/);
  }
});

test.each<[data: Record<string, string> | undefined, notification: object, shown: string[]]>([
  [{ type: 'ALARM_PANIC' }, own, [own.title, own.body]],
  [{ type: 'ALARM_PANIC' }, { title: '', body: ' ' }, ['SOS Alert', 'SOS Alert']],
  [{ type: 'constructor' }, {}, [EditionConfig.APP_NAME, '']],
  [undefined, own, [own.title, own.body]],
  [{ type: 'ALARM_KEYPAD' }, own, ['SOS Alert', 'SOS Alert']],
])('%j with the words %j', (data, notification, shown) => {
  expect(words(data, notification)).toEqual(shown);
});

const movement = { type: 'AUBREL_ALARM_MOVEMENT', noMovementInMinutes: '45', lastMovement: '2020-03-01T08:30:00' };
const limits = {
  type: 'AUBREL_ALARM_TEMPERATURE',
  minTemperature: '0',
  maxTemperature: '25',
  temperatureReached: '-2',
};
test.each<[data: Record<string, string>, message: RegExp | string]>([
  [{ ...movement, ruleName: 'A<3 <i>B</i>' }, /^\*A<3 <i>B<\/i>\*\nNo movement detected in last 45 min.*2020/s],
  [{ ...movement, noMovementInMinutes: '100' }, /^No movement detected in last 1\.67 h/],
  [{ ...movement, noMovementInMinutes: '' }, own.body],
  [{ ...movement, lastMovement: 'never' }, own.body],
  [{ ...movement, type: 'AUBREL_ALARM_ROOM_OCCUPANCY', roomOccupancyInMinutes: '60' }, /period of 1 h/],
  [{ ...limits, ruleName: 'Night' }, '(0-25℃) and reached -2℃'],
  [limits, own.body],
  [{ ...limits, ruleName: 'Night', maxTemperature: 'warm' }, own.body],
  [{ type: 'RULE_ENGINE_AFFECTED', ruleNames: 'A, B' }, 'your rules: A, B.'],
  [{ type: 'RULE_ENGINE_AFFECTED', ruleNames: '' }, own.body],
  [{ type: 'RESTORE_ALARM_GENERIC_DEVICE_OFFLINE' }, own.body],
])('the message of %j', (data, message) => {
  expect(words(data, own)[1]).toMatch(message);
});

test.each([
  [{ ...limits, maxTemperature: '' }, '*Night*\nTemperature exceeded defined lower limit (0℃) and reached -2℃'],
  [{ ...movement, lastMovement: '' }, '*Night*\nNo movement detected in last 45 minutes.'],
])('a care alarm that lacks a value has words, even if the push brings none: %j', (data, message) => {
  expect(words({ ...data, ruleName: 'Night' })[1]).toBe(message);
});

test.each(['', 'soon', '9e99'])('the timestamp %j counts as missing', (timestamp) => {
  expect(contentOfPush(store, { data: { timestamp } }).timestamp).toBeUndefined();
});

test.each([
  { type: 'ALARM_FIRE', rootLocationId: 'villa' },
  { type: 'ALARM_FIRE', rootLocationId: '' },
  { type: 'USER_LOCATION_DELETED', rootLocationId: 'cabin' },
  { type: 'ALARM_FIRE', rootLocationId: 'cabin', opens: 'Dashboard', dispatches: switchRootLocation },
  { type: 'ALARM_FIRE', rootLocationId: 'new', opens: 'Dashboard', dispatches: fetchAndSetRootLocation },
  { type: 'ALARM_BATTERY_LOW', rootLocationId: 'cabin', opens: 'GatewayDetails' },
])('the button of $type from "$rootLocationId" opens $opens', ({ opens, dispatches, ...data }) => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReset().mockReturnValue();
  store.dispatch.mockClear();
  for (const { onAction } of actionsAt('villa', contentOfPush(store, { data }))) onAction();
  expect(navigate.mock.calls).toEqual(opens ? [[opens]] : []);
  const dispatched = dispatches ? [[{ type: dispatches.type, payload: data.rootLocationId }]] : [];
  expect(store.dispatch.mock.calls).toMatchObject(dispatched);
});

test('the button depends on the home that is selected when the message shows', () => {
  const entry = contentOfPush(store, { data: { type: 'ALARM_FIRE', rootLocationId: 'villa' } });
  expect(actionsAt('villa', entry)).toEqual([]);
  expect(actionsAt('cabin', entry)).toMatchObject([{ key: 'goToLocation' }]);
});

test("an in-app alert takes the caller's fields, and the caller's buttons after its own", () => {
  const button = { key: 'goToLocation' as const, onAction() {} };
  expect(contentOfAlert(store, 'GATEWAY_USING_GSM', { icon: 'door-lock', actions: [button] })).toMatchObject({
    icon: 'door-lock',
    titleKey: 'alerts.gatewayUsingGsm.title',
    actions: [{ key: 'goToGatewaySettings' }, button],
  });
});

// Ola and message a belong to the first session, Eva and message b to the second.
const sessions: Record<string, number> = { a: 1, ola: 1, b: 2, eva: 2 };
test.each<[story: string, steps: string, shown: string[]]>([
  ['entries show in order', 'APPEND a, APPEND b', ['a', 'b']],
  ['a late response does not close the next entry', 'APPEND a, APPEND b, DETACH a, DETACH a', ['b']],
  ['an entry that arrives during the fade-out stays', 'APPEND a, DETACH a, APPEND b, CLEAR a', ['b']],
  ['a user sees what came during the start or the sign-in', 'APPEND a, SIGN_IN ola', ['a']],
  ['the same user sees what came while signed out', 'SIGN_IN ola, APPEND b, SIGN_IN ola', ['b']],
  [
    'another user does not see earlier messages',
    'SIGN_IN ola, APPEND a, DETACH a, CLEAR a, APPEND a, APPEND b, SIGN_IN eva',
    ['b'],
  ],
  ['nor does the next user after an expired session', 'APPEND a, APPEND b, SIGN_IN eva', ['b']],
])('queue: %s', (_, steps, shown) => {
  const entries = Object.fromEntries(['a', 'b'].map((id) => [id, { id, session: sessions[id], actions: [] }]));
  const actions = steps.split(', ').map((step) => {
    const [type, name = ''] = step.split(' ');
    return type === 'SIGN_IN' ? { type, userId: name, session: sessions[name] } : { type, entry: entries[name] };
  });
  const { current, queue, isNotificationVisible } = (actions as QueueAction[]).reduce(
    notificationReducer,
    initialState,
  );
  expect([...(isNotificationVisible ? [current] : []), ...queue].map((entry) => entry?.id)).toEqual(shown);
});
