import { setTimeout as sleep } from 'node:timers/promises';
import { describe, expect, test, vi } from 'vitest';
import { phoneDriver } from './driver';
import { nativeQuestions } from './nativeQuestions';
import type { Os } from './nativeSpecs';
import { screenReader } from './screenReader';

const waitOptions = { timeout: 20_000 };

type Move =
  /** Activates what has this name. */
  string | { on: string; act: string } | { into: string; type: string };

/** Operates the app by spoken names alone. Waits for each element: it may come with a response. */
async function listener(os: Os) {
  const { open, native } = nativeQuestions();
  const { driver, backend, phone } = await phoneDriver(os, native);
  const reader = () => screenReader(os, phone().screen());
  function attempt(move: Move) {
    const question = typeof move === 'string' && open.findLast((buttons) => move in buttons);
    if (question) {
      open.length = 0;
      question[move]!();
    } else if (typeof move === 'string') reader().activate(move);
    else if ('act' in move) reader().act(move.on, move.act);
    else {
      expect(reader().names()).toContain(move.into);
      phone().type({ label: move.into }, move.type);
    }
  }
  return {
    driver,
    backend,
    phone,
    names: () => reader().names(),
    async follow(moves: Move[]) {
      for (const move of moves) {
        await vi.waitFor(() => attempt(move), waitOptions);
        await driver.settle();
      }
    },
  };
}

const password = { into: 'Password', type: 'Demo-1234' };
type Task = [task: string, moves: Move[], request: string, body?: object];
const tasks: Task[] = [
  [
    'a burglary is disarmed',
    ['Disarm', { into: 'Your alarm PIN', type: '1234' }],
    'POST /alarm/disarm',
    { pin: '1234' },
  ],
  [
    'a temperature is set',
    ['Devices', 'Panel heater', { on: 'Namron Heater Panel', act: 'increment' }],
    'POST /devices/villa-heater-1/action',
    { params: { value: 23 } },
  ],
  [
    'a lamp is dimmed',
    ['Devices', 'Reading lamp', { on: 'Dimmer', act: 'decrement' }],
    'POST /devices/villa-bulb-1/action',
    { params: { value: 75 } },
  ],
  ['a door is unlocked', ['Unlocked: Front door'], 'POST /devices/villa-danalock-1/lock', { lock: false }],
  [
    'a notification is switched on',
    ['Settings', 'Notification settings', 'Door locked', 'Save'],
    'PUT /notification/preferences',
    { pushDoorLocked: true },
  ],
  ['a rule is deleted', ['Automation', 'Good night', 'Delete', 'Delete'], 'DELETE /rule-engine/rules/villa-rule-1'],
  [
    'a door code is made',
    [
      ...['Devices', 'Yale Doorman V2N', 'Access management', password, 'Continue'],
      ...['Anna Nordmann, anna@example.com, Administrator', 'Create door code'],
      ...[{ into: 'Door code', type: '123456' }, { into: 'Confirm door code', type: '123456' }, 'Save'],
    ],
    'POST /devices/villa-yaledoorman-1/access',
  ],
  [
    'a room is renamed',
    [
      'Locations',
      'Floors and rooms',
      { on: 'Kitchen', act: 'longpress' },
      'Edit',
      { into: 'Room', type: 'Galley' },
      'Save',
    ],
    'PUT /locations/villa-floor-0-room-2',
    { name: 'Galley' },
  ],
];

describe.each(['android', 'ios'] as const)('%s', (os) => {
  test.each(tasks)('by spoken names alone, %s', async (task, moves, request, body = {}) => {
    const { driver, backend, follow } = await listener(os);
    await driver.start({});
    if (task.includes('burglary')) await backend.burglary();
    await follow(moves);
    const [method, path] = request.split(' ');
    const sent = () => backend.requests(method, path);
    await vi.waitFor(async () => expect(await sent()).toMatchObject([{ status: 200 }]), waitOptions);
    expect((await sent())[0]!.body ?? {}).toMatchObject(body);
  });

  test('a dialog hides all that it covers, also another dialog, and its backdrop closes it', async () => {
    const { driver, phone, follow, names } = await listener(os);
    await driver.start({});
    await driver.navigate('GuestUsersList');
    await driver.settle();
    await driver.navigate('EditGuestUser', { id: 'villa-guest-1' });
    await driver.settle();
    await follow(['Phone number']);
    // VoiceOver moves into the dialog instead.
    expect(phone().announcements).toEqual(os === 'android' ? ['Phone number'] : []);
    expect(names()).toContain('Submit');
    expect(names()).not.toContain('Back');
    await follow(['Country prefix']);
    expect(names()).not.toContain('Submit');
    await follow(['Close']);
    await vi.waitFor(() => expect(names()).toContain('Submit'), waitOptions);
  });

  test('a label is read once, with its control or reading', async () => {
    const { driver, names } = await listener(os);
    await driver.start({});
    await driver.navigate('ElkoThermostat', { id: 'villa-thermostat-1' });
    await driver.settle();
    const labelled = names().filter((name) => /^(Status|Temperature|Night)/.test(name));
    expect(labelled).toEqual(['Status', 'Temperature, 21.8, ℃', 'Temperature control', 'Night']);
    await driver.navigate('RulesDoorLockSelect');
    await driver.settle();
    expect(names().filter((name) => name === 'Front door')).toHaveLength(1);
    await driver.navigate('DevicesMode', { alarmProfile: 'ARMED_AWAY' });
    await driver.settle();
    expect(names()).toContain('Offline: Motion Sensor Mini');
  });

  test('a refusal that a dialog shows is spoken', async () => {
    const { driver, phone, follow } = await listener(os);
    await driver.start({ scenario: 'certified' });
    await follow(['Arm', { into: 'Your alarm PIN', type: '1234' }, 'Night', 'Arm']);
    const refusal = expect.stringContaining('unread logs');
    await vi.waitFor(() => expect(phone().announcements).toContainEqual(refusal), waitOptions);
  });

  test("a rule's time is chosen from two wheels, not from their items", async () => {
    const { driver, names, follow } = await listener(os);
    await driver.start({});
    await follow(['Automation', 'Good night', 'Time, 23:30', { on: 'hours', act: 'decrement' }]);
    expect(names()).not.toContain('00');
    await follow(['Confirm', 'Time, 22:30']);
  });
});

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

test('TalkBack names a service that is loading', async () => {
  const { driver, backend, names } = await listener('android');
  await driver.start({});
  await backend.hold('GET', '/arc/membership/villa/status');
  await driver.navigate('Services');
  await vi.waitFor(() => expect(names()).toContain('Alarm Centre Service, Service enabled, Loading'), waitOptions);
});

test("VoiceOver speaks a message's label and its words", async () => {
  const { driver, follow, names } = await listener('ios');
  await driver.start({ as: null });
  await follow(['Sign Up Button', 'Next Step Button']);
  await vi.waitFor(() => expect(names()).toContain('Text Field Helper Text, Required'), waitOptions);
});

test('a slider stays where a screen reader has moved it', async () => {
  const { driver, follow, phone } = await listener('android');
  await driver.start({});
  await driver.navigate('SceneDevicesSelection', { groupId: 'villa-group-1', sceneName: 'Dusk' });
  await follow(['Dimmer - value, 80%', { on: 'Dimmer - value', act: 'increment' }]);
  // Longer than the slider waits for another step before it reports its value.
  await sleep(600);
  expect(phone().screen().find({ label: 'Dimmer - value' }).props.accessibilityValue).toMatchObject({ text: '85%' });
});
