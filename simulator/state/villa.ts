// "Villa": one device of every type, and samples of everything else a home can have.
import type { Fields } from '../router';
import { modelOf, models, showBindable } from './devices';
import { newGroup, snapshot } from './groups';
import { dayTime, endingWith, pastDays } from './history';
import { install, member, newGateway, newHome } from './homes';
import { type Access, ago, type Device, type Home } from './state';
import { furnish, lastMovement, SILENCE, villaFloors } from './villaDevices';

/**
 * Minutes, the unit `ago` takes; `ago(2 * DAY)` goes back 2880 minutes.
 */
const HOUR = 60;
const DAY = 24 * HOUR;

const signalStrengths = [82, 96, 64, 91, 38, 78, 12];

/**
 * Returns a key and its record, ready for `Object.fromEntries`. The key joins device, user and
 * type, for example 'villa-idlock-1:owner:pin', so a repeated combination would overwrite the
 * first. Without a `value` the property is left out, as for tags and fingers. `own` comes last and
 * can override the record, but not the key.
 */
const access = (
  deviceId: string,
  userId: string,
  type: string,
  value?: string,
  own?: Partial<Access>,
): [string, Access] => [
  `${deviceId}:${userId}:${type}`,
  {
    deviceId,
    userId,
    type,
    partOfAlarmSystem: type !== 'finger' && userId === 'owner',
    ...(value && { value }),
    ...own,
  },
];

const everyDay = [0, 1, 2, 3, 4, 5, 6];
const workdays = [0, 1, 2, 3, 4];
/**
 * The trigger is at half past the given hour: 23 means 23:30. The alarm rules pass no actions,
 * since their effect is given by `alarmMode`.
 */
const atTime = (days: number[], hour: number, ...actions: Fields[]) => [
  { conditions: [{ days }], triggers: [{ hour, minutes: 30 }], actions },
];
const plug = (deviceId: string, value: boolean) => ({ deviceId, feature: 'smartplug', state: 'onoff', value });
/**
 * A thermostat made of two rules with the same reading as condition and trigger. For 21 degrees,
 * '>' switches the plug off and '<' switches it on, both with 20 as `alternativeValue`.
 */
function keepWarm(sensor: string, deviceId: string, value: number) {
  const reading = { deviceId: sensor, feature: 'temperature', state: 'temperature', value };
  return ['>', '<'].map((comparison) => ({
    conditions: [{ ...reading, comparison, alternativeValue: value - 1 }],
    triggers: [reading],
    actions: [plug(deviceId, comparison === '<')],
  }));
}
/**
 * These objects are created once and copied shallowly into each villa, so their nested `rules`
 * lists are shared. Replace such a list in a home; changing it in place would alter villas built
 * later.
 */
const rules: { ruleType: string; name: string; rules: Fields[]; [more: string]: unknown }[] = [
  { ruleType: 'ALARM_ON', name: 'Good night', alarmMode: 'ARMED_NIGHT', rules: atTime(everyDay, 23) },
  { ruleType: 'ALARM_OFF', name: 'Good morning', alarmMode: 'DISARMED', rules: atTime(workdays, 6) },
  {
    ruleType: 'DEVICE_ON_OFF',
    name: 'Coffee before everybody gets up',
    rules: atTime(workdays, 6, plug('villa-smartplug-1', true)),
  },
  {
    ruleType: 'DOORLOCK_LOCK_UNLOCK',
    name: 'Lock up',
    rules: atTime(everyDay, 22, {
      deviceId: 'villa-yaledoorman-1',
      feature: 'lock',
      state: 'state',
      value: true,
      doorlockSettings: { autolock: true },
    }),
  },
  {
    ruleType: 'IO_MODULE_OPEN_CLOSE',
    name: 'Open the garage',
    rules: atTime(workdays, 7, {
      deviceId: 'villa-iomodule-1',
      feature: 'output1',
      state: 'onoff',
      value: true,
      ioModuleSettings: { autolockOnTimeEnabled: true, autolockOnTimeValue: 7 },
    }),
  },
  {
    ruleType: 'TEMPERATURE',
    name: 'Warm library',
    temperatureMode: 'STANDARD',
    rules: keepWarm('villa-motion-4', 'villa-smartplug-3', 21),
  },
];

function addAutomation(home: Home) {
  for (const [index, rule] of rules.entries()) {
    const id = `villa-rule-${index + 1}`;
    // Ids follow the position in the list, so inserting a rule renumbers those after it. Index 1,
    // 'Good morning', is the one that starts disabled. `rule` is spread last and may override
    // these defaults.
    home.rules[id] = { id, enabled: index !== 1, stopOnError: false, ...rule };
  }
  const groups = {
    'Lights in the living room': ['villa-bulb-1', 'villa-temperaturebulb-1', 'villa-dimmer-1'],
    'Plugs that are off at night': ['villa-smartplug-1', 'villa-smartplug-2', 'villa-smartplug-3'],
    'Library heater': ['villa-smartplug-7'],
  };
  for (const [index, [name, devices]] of Object.entries(groups).entries()) {
    const id = `villa-group-${index + 1}`;
    home.groups[id] = newGroup(home, id, name, devices);
  }
  // The first group inserted, 'villa-group-1' with the lights; reordering `groups` would move the
  // scenes to another group.
  const [lights] = Object.values(home.groups);
  if (!lights) return;
  for (const [index, name] of ['Evening', 'Lights off'].entries()) {
    const id = `villa-scene-${index + 1}`;
    // Both scenes cover the states of the same group. 'Evening' has index 0, so its `onoff` states
    // become true and those of 'Lights off' false; any other state becomes 30 in both.
    const state = snapshot(home, lights).map((one) =>
      one.state === 'onoff' ? { ...one, value: index === 0 } : { ...one, value: 30 },
    );
    home.scenes[id] = { id, name, groupId: lights.id, state };
  }
}

function addGuests(home: Home) {
  const guests = [
    { name: 'Kari the cleaner', pin: '4711', email: 'kari@example.com' },
    { name: 'The carpenter who repairs the staircase', phone: '40000001', phonePrefix: 'NO' },
  ];
  for (const [index, guest] of guests.entries()) {
    const id = `villa-guest-${index + 1}`;
    // Valid from two days ago until 30 days ahead, as the negative argument points to the future.
    // `guest` comes last so that a listed PIN replaces the null; the carpenter has none and keeps
    // it.
    home.guests[id] = { id, validFrom: ago(2 * DAY), validTo: ago(-30 * DAY), pin: null, tag: false, ...guest };
  }
  const past = [
    ['CREATED', 'The carpenter who repairs the staircase'],
    ['CREATED', 'Kari the cleaner'],
    ['EXPIRED', 'The neighbour who waters the flowers'],
    ['DELETED', 'Plumber'],
  ];
  home.guestHistory = past.map(([actionType, guestUserName], index) => ({
    timestamp: ago((index + 2) * DAY),
    actionType,
    guestUserName,
    actionPerformedUserName: 'Olga Moen',
  }));
  // Sets the whole map, so accesses added to this home earlier would be lost. User ids have to
  // match the members in `villa` or the guest ids numbered in the loop above.
  home.accesses = Object.fromEntries([
    access('villa-yaledoorman-1', 'owner', 'pin', '111111'),
    access('villa-yaledoorman-1', 'owner', 'tag'),
    access('villa-yaledoorman-1', 'user', 'pin', '222222'),
    access('villa-yaledoorman-1', 'villa-guest-1', 'pin', '333333'),
    access('villa-grovantfinger-1', 'owner', 'finger'),
    access('villa-idlock-1', 'owner', 'pin', '1111', { master: true }),
    // The only access to this lock, which blocks removing its user.
    access('villa-grovantcode-1', 'anna', 'pin', '4444'),
  ]);
}

function addServices(home: Home) {
  const watched = { userName: 'Grandfather Arne', countryCode: 'NO', phoneNumber: '40000002' };
  const cameras = { tokenData: { accessToken: 'camera-demo' }, C10000002: { password: 'ABCDEF' } };
  home.services = {
    AMS_SERVICE: { name: 'AMS_SERVICE', status: 'ENABLED', data: {} },
    AUBREL: { name: 'AUBREL', status: 'ENABLED', data: watched },
    CAMERA_EZVIZ: { name: 'CAMERA_EZVIZ', status: 'ENABLED', data: cameras },
  };
  const contact = (id: number, firstName: string) => ({
    id: `villa-contact-${id}`,
    firstName,
    lastName: 'Nordmann',
    phone: `4000001${id}`,
    phoneCountryCode: 'NO',
    phonePrefix: '0047',
    priority: id,
    description: id === 1 ? 'Lives next door' : '',
  });
  home.arc = { codeWord: 'Bluebell', doorCode: '2580', contacts: [contact(1, 'Per'), contact(2, 'Liv')] };

  const devices = ['villa-motion-1', 'villa-motion-3'];
  const common = { enabled: true, active: true };
  const nights = { bedTime: { hour: 22, minutes: 0 }, wakeupTime: { hour: 7, minutes: 0 } };
  // The order matters: the loop below numbers these 1 to 3, and the alarms refer to them by
  // `ruleId`, 'villa-care-1' to 'villa-care-3', with the names repeated.
  const watching = [
    {
      type: 'MOVEMENT',
      name: 'Up in the morning',
      daysOfWeek: everyDay,
      ...nights,
      noMovementInMinutes: SILENCE,
      devices,
    },
    {
      type: 'TEMPERATURE',
      name: 'Not too cold',
      minTemperature: 16,
      maxTemperature: null,
      devices: ['villa-humidity-1'],
    },
    {
      type: 'ROOM_OCCUPANCY',
      name: 'Long in the bathroom',
      roomOccupancyInMinutes: 60,
      insideDevices: ['villa-motion-3'],
      outsideDevices: ['villa-motion-1'],
    },
  ];
  for (const [index, rule] of watching.entries()) {
    const id = `villa-care-${index + 1}`;
    home.aubrelRules[id] = { id, ...common, ...rule };
  }
  const alarm = { ...watched, locationName: home.location.name };
  // The times within each alarm have to fit together. The first is raised 120 minutes after the
  // last movement, so 16:05 gives 18:05. The second is created 4320 minutes ago and resolved 4300
  // minutes ago, 20 minutes later. The third has its last movement 7260 minutes ago and is created
  // 7200 minutes ago, which matches the rule's 60 minutes; it is resolved five minutes after that.
  home.aubrelAlarms = {
    'villa-care-alarm-1': {
      id: 'villa-care-alarm-1',
      ruleId: 'villa-care-1',
      ruleName: 'Up in the morning',
      type: 'MOVEMENT',
      createdAt: new Date(Date.parse(lastMovement()) + SILENCE * 60_000).toISOString(),
      resolved: false,
      ...alarm,
      lastMovement: lastMovement(),
      noMovementInMinutes: SILENCE,
    },
    'villa-care-alarm-2': {
      id: 'villa-care-alarm-2',
      ruleId: 'villa-care-2',
      ruleName: 'Not too cold',
      type: 'TEMPERATURE',
      createdAt: ago(3 * DAY),
      resolved: true,
      ...alarm,
      minTemperature: 16,
      temperatureReached: 14,
      resolvedBy: 'Ulf Nordmann',
      resolverId: 'user',
      resolvedAt: ago(3 * DAY - 20),
      action: 'ALL_OK',
      comment: 'A window stood open.',
    },
    'villa-care-alarm-3': {
      id: 'villa-care-alarm-3',
      ruleId: 'villa-care-3',
      ruleName: 'Long in the bathroom',
      type: 'ROOM_OCCUPANCY',
      createdAt: ago(5 * DAY),
      resolved: true,
      ...alarm,
      roomOccupancyInMinutes: 60,
      lastMovement: ago(5 * DAY + HOUR),
      resolvedBy: 'Olga Moen',
      resolverId: 'owner',
      resolvedAt: ago(5 * DAY - 5),
      action: 'NO_CONTACT_WITH_USER',
    },
  };
  home.aubrelActivities = [
    { id: 'villa-care-activity-1', createdAt: ago(9 * DAY), userName: 'Olga Moen', active: true },
  ];
}

function addAccessPoints(home: Home) {
  const { street, number, zipCode, city, countryCode } = home.location.address;
  const address = { street, number, zipCode, city, countryCode, floor: '0', latitude: '59.91', longitude: '10.75' };
  for (const [index, name] of ['Main entrance', 'Gate to the garden', 'Workshop'].entries()) {
    const amsId = `villa-point-${index + 1}`;
    home.accessPoints[amsId] = {
      amsId,
      externalId: `E-100${index + 1}`,
      name,
      description: 'From the street',
      amsOrganizationProfileId: 'profile-demo',
      accessType: 'RESTRICTED',
      barrierType: index === 1 ? 'GATE' : 'DOOR',
      commonDoor: index === 0,
      accessMethodType: ['command'],
      address: { ...address, roomName: '[default]entrance' },
    };
  }
  // The workshop point gets the workshop lock, so this needs both the loop above and the installed
  // devices. Were the point absent, the assignment would go to a throwaway object.
  const lock = home.devices['villa-grovantcode-5'];
  if (lock) Object.assign(home.accessPoints['villa-point-3'] ?? {}, { device: showBindable(lock) });
}

const lockEvent = (value: string, userName?: string) => ({ value, ...(userName && { userName }) });
/**
 * Keyed by time of day and repeated daily. The unlocks at 08:02, 15:38 and 19:10 are also the
 * events of 'villa-door-1' in the same room, and Ulf's at 15:38 comes just before he disarms the
 * alarm at 15:40; change them together.
 */
const backDoorEvents = {
  '06:55': lockEvent('DOORLOCK_MANUAL_UNLOCK'),
  '07:02': lockEvent('DOORLOCK_AUTOLOCKED'),
  '08:02': lockEvent('DOORLOCK_MANUAL_UNLOCK'),
  '08:03': lockEvent('DOORLOCK_LOCKED_BY_KEY'),
  '15:38': lockEvent('DOORLOCK_UNLOCKED_BY_PIN', 'Ulf'),
  '15:45': lockEvent('DOORLOCK_AUTOLOCKED'),
  '16:20': lockEvent('DOORLOCK_UNLOCKED_BY_TAG', 'Olga'),
  '16:27': lockEvent('DOORLOCK_AUTOLOCKED'),
  '19:10': lockEvent('DOORLOCK_MANUAL_UNLOCK'),
  '22:30': lockEvent('DOORLOCK_MANUAL_LOCK'),
};
const frontDoorEvents = {
  '07:40': lockEvent('DOORLOCK_MANUAL_UNLOCK'),
  '07:42': lockEvent('DOORLOCK_LOCKED_FROM_APP', 'Anna'),
  '16:50': lockEvent('DOORLOCK_UNLOCKED_FROM_APP', 'Anna'),
  '16:52': lockEvent('DOORLOCK_MANUAL_LOCK'),
};
// More than a page of each.
const LOCK_EVENTS = 70;
/**
 * Eight reports a day for 16 days are about 128 entries, so the limit still cuts off the oldest.
 */
const GATEWAY_EVENTS = 120;
const ALARM_EVENTS = 45;

/** Both doors are locked now, so the last event locked them. */
const lockHistory = (daily: Record<string, { value: string; userName?: string }>): Device['history'] =>
  endingWith(pastDays(20, daily), ({ value }) => !value.includes('UNLOCK'))
    .slice(0, LOCK_EVENTS)
    .map(({ time, ...event }) => ({
      featureState: 'reportevent',
      ...event,
      lastUpdated: time,
    }));

const power = (state: string, value: unknown) => ({ featureState: `power_${state}`, value });
const charged = power('batteryPercent', 100);

function addHistory(home: Home) {
  const { 'villa-yaledoorman-1': backDoor, 'villa-danalock-1': frontDoor, 'villa-motion-1': sensor } = home.devices;
  if (backDoor) backDoor.history = lockHistory(backDoorEvents);
  if (frontDoor) frontDoor.history = lockHistory(frontDoorEvents);
  const { gateway } = home;
  if (!gateway) return;
  const hours = Object.fromEntries(
    ['02', '05', '08', '11', '14', '17', '20', '23'].map((hour) => [`${hour}:00`, charged]),
  );
  // The added entries give days back, time and event: two days ago mains power fails at 13:10, the
  // battery is at 96 by 13:24, and power returns at 13:25. `villaActivities` reports the same
  // failure at the same times, so keep the two in step.
  gateway.activity = pastDays(16, hours, [
    [2, '13:10', power('acPower', false)],
    [2, '13:24', power('batteryPercent', 96)],
    [2, '13:25', power('acPower', true)],
  ])
    .slice(0, GATEWAY_EVENTS)
    .map(({ time, ...event }) => ({ ...event, lastUpdated: time }));
  const tripped = { zone: { name: sensor?.name, number: 2 }, deviceIds: [sensor?.serialNumber] };
  const lines: (Fields & { eventtime: string; type: string })[] = [
    { eventtime: dayTime(1, '15:39'), type: 'wrongcode', status: 'unread', source: 'keypad', attempts: 3 },
    { eventtime: dayTime(9, '10:12'), type: 'startuprestore' },
    { eventtime: dayTime(9, '10:02'), type: 'zonechanged' },
    ...villaActivities().flatMap(({ createdAt: eventtime, deviceAlarm, userName, burglaryAlarm, fireAlarm }) => {
      if (burglaryAlarm) return { eventtime, type: 'alarmtriggered', status: 'unread', ...tripped };
      // The entry with `fireAlarm` false gets no line: it falls through, has no `deviceAlarm` and
      // ends as an empty list, which `flatMap` drops. The two gateway alarms vanish the same way.
      if (fireAlarm) return { eventtime, type: 'firetriggered' };
      // 'ARMED_AWAY' becomes 'armedaway'. `replace` with a string changes the first underscore
      // alone, which suffices for the modes used here.
      return deviceAlarm ? { eventtime, type: String(deviceAlarm).replace('_', '').toLowerCase(), userName } : [];
    }),
  ];
  for (const [index, line] of lines.entries()) {
    const id = `villa-log-${index + 1}`;
    // 'read' is the default that a line's own `status` overrides, so the wrong code and the breach
    // stay unread. Ids follow the list, which is not sorted by time.
    gateway.log[id] = { id, status: 'read', ...line };
  }
}

export function villa() {
  const home = newHome('villa', 'Villa', {
    gateway: newGateway('villa'),
    members: { owner: member('OWNER'), user: member('USER'), anna: member('ADMIN', null) },
    place: { organizationId: 'organization-demo', amsOrganizationProfileId: 'profile-demo', emsName: 'Demo Keys' },
  });
  home.location.children = villaFloors();
  for (const [index, model] of models.filter(({ kind }) => kind).entries()) {
    const device = install(home, model, 'villa');
    // Must precede `furnish`, whose row may name another link: 'villa-windowFrient-1' goes through
    // 'villa-smartplug-1'.
    device.networkLinkDeviceId = device.gatewayId;
    const signal = device.features.diagnostic?.states.networklinkstrength;
    if (signal) signal.value = signalStrengths[index % signalStrengths.length];
    furnish(device);
  }
  // The steps from here on come after the devices are furnished: the access points show a lock,
  // and the gateway's log uses the motion sensor's name and serial number.
  addAutomation(home);
  addGuests(home);
  addServices(home);
  addAccessPoints(home);
  addHistory(home);
  return home;
}

/** The alarm log, newest first; longer than one page. The home is disarmed now. */
export const villaActivities = (): (Fields & { id: string; createdAt: string })[] => {
  const daily = {
    '06:40': { deviceAlarm: 'DISARMED', userName: 'Olga' },
    '08:05': { deviceAlarm: 'ARMED_AWAY', userName: 'Ulf' },
    '15:40': { deviceAlarm: 'DISARMED', userName: 'Ulf' },
    '23:30': { deviceAlarm: 'ARMED_NIGHT', userName: 'Olga' },
  };
  // Each extra entry is days back, time and event. The breach at 15:39 lies between Ulf's
  // unlocking at 15:38 and his disarming at 15:40, while the home is still armed from 08:05.
  const events = pastDays<Fields>(14, daily, [
    [2, '13:10', { gatewayAlarm: 'GATEWAY_NO_POWER_SUPPLY' }],
    [2, '13:25', { gatewayAlarm: 'RESTORE_GATEWAY_NO_POWER_SUPPLY' }],
    [4, '18:21', { fireAlarm: true, deviceInfo: smokeSensor }],
    [4, '18:24', { fireAlarm: false, deviceInfo: smokeSensor }],
    [6, '15:39', { burglaryAlarm: 'BREACHED', deviceInfo: motionSensor }],
  ]);
  // Ending on a disarming comes before the cut, so the first of the 45 entries agrees with a
  // disarmed home. Ids are given last: 'villa-activity-1' is the newest entry, and the id of one
  // event changes as days pass.
  return endingWith(events, ({ deviceAlarm }) => deviceAlarm === 'DISARMED')
    .slice(0, ALARM_EVENTS)
    .map(({ time, ...event }, index) => ({ id: `villa-activity-${index + 1}`, createdAt: time, ...event }));
};
/**
 * The floor is fixed to '0', so the room must be on the ground floor, as the kitchen and the
 * living room are. If `modelOf` finds nothing, name and id are left undefined.
 */
function sensorIn(room: string, modelKey: string) {
  const model = modelOf(modelKey);
  return { name: model?.name, manualName: false, modelId: model?.id, floorName: '0', locationName: `[default]${room}` };
}
/**
 * Set while the module loads, below the function that reads it. Calling `villaActivities` before
 * this line has run would throw a ReferenceError.
 */
const smokeSensor = sensorIn('kitchen', 'SMSZB120_SMOKE_SENSOR_DEVELCO');
const motionSensor = sensorIn('livingRoom', 'MOSZB140_MOTION_SENSOR_MINI_FRIENT');
