/*
 * Runs a home's alarm: arming, disarming, burglary, history, and the PINs and tags of its people.
 * Changes of state pass through setAlarm, which keeps the alarm record, the activity list, the
 * gateway's log and the emitted event in step. Arming checks the PIN, the current state and the
 * zones in that order, then enters a pending state that becomes armed when the exit time ends.
 * Wrong PINs are counted on the member, and a suspension from any route that checks a PIN holds
 * for the others and for reading the state.
 */
import { flag, list, maybe, oneOf, read, requiredParam, text } from '../read';
import { type Call, type Fields, type GatewayContext, reject, routes } from '../router';
import { PIN_ATTEMPTS } from '../state/homes';
import { type AlarmState, type Device, entry, type Home, type Member, now } from '../state/state';
import { report } from './devices';
import { homeOf, queriedHome, reachable } from './lookup';
import { requireRight } from './rights';

/**
 * For each armed state: the state shown during the exit time, the device field that puts a sensor
 * in this profile, and the type written to the gateway's log.
 */
const profiles = {
  ARMED_AWAY: { pending: 'ARM_PENDING', flag: 'alarmProfileAway', log: 'armedaway' },
  ARMED_NIGHT: { pending: 'ARM_NIGHT_PENDING', flag: 'alarmProfileNight', log: 'armednight' },
  ARMED_STAY: { pending: 'ARM_STAY_PENDING', flag: 'alarmProfileStay', log: 'armedstay' },
} as const;
type Profile = keyof typeof profiles;
/**
 * Arming may start only from these states, so a pending, armed or breached alarm must be disarmed
 * first.
 */
const off: AlarmState[] = ['DISARMED', 'UNKNOWN'];
/**
 * Five minutes in milliseconds, 300,000.
 */
const SUSPENSION = 5 * 60_000;
const PAGE = 20;
/** Seconds until the simulated user holds the tag to the keypad. */
const TAG_SHOWN = 1;
/** Seconds until a sensor that a burglar tripped is at rest again. */
const SENSOR_TRIPPED = 10;

/** What caused a change of state, as the alarm history and the gateway's log record it. */
type Cause = { activity: Fields; log: { type: string } & Fields };

/**
 * States outside the profiles table are logged as 'disarmed', and that includes MAINTENANCE.
 */
const byUser = (userName: string, state: AlarmState): Cause => ({
  activity: { userName, deviceAlarm: state },
  log: { type: state in profiles ? profiles[state as Profile].log : 'disarmed' },
});

/** Sets the alarm state, appends its cause to both logs and emits the event. */
function setAlarm(call: GatewayContext, homeId: string, state: AlarmState, cause?: Cause) {
  const alarm = call.state.alarm[homeId];
  // A home without an alarm record is skipped silently: nothing is logged and no event goes out.
  if (!alarm) return;
  alarm.state = state;
  alarm.timestamp = now();
  // The pending states are set without a cause, so they reach clients as an event but leave no
  // trace in the history.
  if (cause) {
    // Numbered by the current length: with four activities stored, the new one ends in
    // -activity-5. Removing old entries would make ids repeat.
    const id = `${homeId}-activity-${alarm.activities.length + 1}`;
    // Newest first; the paging in page relies on this order.
    alarm.activities.unshift({ id, createdAt: alarm.timestamp, ...cause.activity });
    // Without a gateway the entry goes into a throwaway object, so the code below needs no special
    // case.
    const log = call.state.homes[homeId]?.gateway?.log ?? {};
    const logId = `${homeId}-log-${Object.keys(log).length + 1}`;
    // The cause is spread last so that it can override the status: a burglary is written as
    // 'unread', which blocks arming in certified mode.
    log[logId] = { id: logId, eventtime: alarm.timestamp, status: 'read', ...cause.log };
  }
  call.emit({ home: homeId }, 'alarm-state-changed', { state, timestamp: alarm.timestamp });
}

/** Trips the home's first window, door or motion sensor and sets off the alarm, armed or not. */
export function burglary(context: GatewayContext, home: Home) {
  reachable(home);
  const sensors = Object.values(home.devices).filter(({ online, alarmProfileAway }) => online && alarmProfileAway);
  // The order of kinds decides, not the order of devices: a window sensor is chosen even if a door
  // sensor is listed before it.
  const [sensor] = ['window', 'door', 'motion'].flatMap((kind) => sensors.filter(({ type }) => type.startsWith(kind)));
  if (!sensor) reject(2077, 'no window, door or motion sensor in the away profile');
  const trip = (value: boolean) => report(context, sensor, [{ feature: 'alarm', stateName: 'alarm', value }]);
  trip(true);
  // Only the sensor returns to rest. The alarm stays BREACHED until someone disarms it.
  context.after(SENSOR_TRIPPED, () => trip(false));

  const { name, manualName, modelId, locationId, serialNumber } = sensor;
  // The sensor's locationId names a room one level below the floors, so the floor is found through
  // its children. If there is no match, both names stay undefined.
  const floor = home.location.children.find(({ children }) => children.some(({ id }) => id === locationId));
  const locationName = floor?.children.find(({ id }) => id === locationId)?.name;
  const deviceInfo = { name, manualName, modelId, floorName: floor?.name, locationName };
  setAlarm(context, home.location.id, 'BREACHED', {
    activity: { burglaryAlarm: 'BREACHED', deviceInfo },
    log: { type: 'alarmtriggered', status: 'unread', zone: { name, number: 1 }, deviceIds: [serialNumber] },
  });
  return { deviceId: sensor.id, name };
}

/**
 * Compares with the clock, so a suspension ends by itself and the old date need not be cleared.
 */
function suspension({ suspendedUntil }: Member) {
  if (suspendedUntil && new Date(suspendedUntil) > new Date())
    reject(1011, 'too many wrong PINs', { remainingPinAttempts: 0, suspendedUntil }, 403);
}
/**
 * Returns normally only for the right PIN; every other path rejects. The suspension is tested
 * first, so even the right PIN fails while it lasts.
 */
function checkPin(member: Member, pin: string) {
  suspension(member);
  if (member.pin === null) reject(2022, 'no PIN');
  if (member.pin === pin) {
    member.remainingPinAttempts = PIN_ATTEMPTS;
    return;
  }
  member.remainingPinAttempts -= 1;
  // Copied before the counter is refilled below, so the caller sees 0 on the attempt that causes
  // the suspension.
  const details: Fields = { remainingPinAttempts: member.remainingPinAttempts };
  if (member.remainingPinAttempts <= 0) {
    // With one attempt left, a wrong PIN at 12:00 brings the counter to 0 and suspends the member
    // until 12:05. The refill gives a full set of attempts once that time has passed.
    member.suspendedUntil = new Date(Date.now() + SUSPENSION).toISOString();
    member.remainingPinAttempts = PIN_ATTEMPTS;
    details.suspendedUntil = member.suspendedUntil;
  }
  reject(2023, 'wrong PIN', details);
}
/**
 * Looks at members only; a guest of the home is turned away here.
 */
const memberOf = (call: Call, home: Home) =>
  entry(home.members, call.user.id) ?? reject(1001, 'no access to this location', undefined, 403);

/**
 * True if a feature whose name starts with alarm, panel or siren has the given state at exactly
 * true. Other features with a state of the same name do not count.
 */
const reports = (device: Device, state: string) =>
  Object.entries(device.features ?? {}).some(
    ([name, { states }]) => /^(alarm|panel|siren)/.test(name) && states[state]?.value === true,
  );

/** Rejects if open, tampered or faulty zones prevent arming and are not bypassed. */
function checkZones(home: Home, profile: Profile, bypassed: string[], allowFault: boolean) {
  const zones = Object.values(home.devices).filter((one) => one.isAlarmDevice && one[profiles[profile].flag]);
  if (zones.length === 0) reject(2077, 'no alarm device in this profile');
  // Bypassed devices drop out of both the open and the tamper check, but they still count as zones
  // above.
  const watched = zones.filter(({ id }) => !bypassed.includes(id));
  const open = watched.filter((device) => reports(device, 'alarm'));
  const tampered = watched.filter((device) => reports(device, 'tamper'));
  const { status, power } = home.gateway?.features ?? {};
  const gatewayWithSabotage = status?.states.sabotage?.value === true;
  const gatewayWithTroubleFault = power?.states.batteryLow?.value === true;
  // Filtering the watched list, not joining the two others, names a device once even when it is
  // both open and tampered.
  const devicesToBypass = watched.filter((one) => open.includes(one) || tampered.includes(one)).map(({ id }) => id);
  // allowFault excuses a low gateway battery and nothing else. With only the battery low and
  // allowFault true, arming goes on; with gateway sabotage it is refused whatever the flag says.
  if (devicesToBypass.length === 0 && !gatewayWithSabotage && (allowFault || !gatewayWithTroubleFault)) return;
  reject(2083, 'zones are open or in sabotage', {
    gatewayWithSabotage,
    gatewayWithTroubleFault,
    hasDevicesWithAlarmState: open.length > 0,
    hasDevicesWithSabotage: tampered.length > 0,
    devicesToBypass,
  });
}

export const alarm = routes({
  'GET /alarm/state/:id': (call) => {
    suspension(memberOf(call, homeOf(call, call.params.id)));
    const { state, timestamp } = entry(call.state.alarm, call.params.id) ?? reject(2001, 'no such location');
    return { state, timestamp };
  },
  'POST /alarm/arm': (call) => {
    const { locationId, alarmProfile, pin } = read(call.body, {
      locationId: text,
      alarmProfile: oneOf('ARMED_AWAY', 'ARMED_NIGHT', 'ARMED_STAY', 'MAINTENANCE'),
      pin: maybe(text),
    });
    const { deviceIdsToBypass, allowArmingWhenFault } = read(call.body, {
      deviceIdsToBypass: maybe(list(text)),
      allowArmingWhenFault: maybe(flag),
    });
    const home = homeOf(call, locationId);
    const gateway = reachable(home);
    const { isCertifiedMode } = home.location;
    // Outside certified mode the PIN may be left out, but one that is given is checked and counts
    // as an attempt.
    if (pin !== null) checkPin(memberOf(call, home), pin);
    else if (isCertifiedMode) reject(2103, 'the PIN is missing');
    const state = call.state.alarm[locationId]?.state ?? 'UNKNOWN';
    if (!off.includes(state)) reject(2101, 'disarm first');
    const { firstName } = call.user;
    // Maintenance takes effect at once, with no zone check and no exit time.
    if (alarmProfile === 'MAINTENANCE') {
      if (!isCertifiedMode) reject(2085, 'only in certified mode');
      setAlarm(call, locationId, alarmProfile, byUser(firstName, alarmProfile));
      return;
    }
    checkZones(home, alarmProfile, deviceIdsToBypass ?? [], allowArmingWhenFault ?? false);
    if (isCertifiedMode && Object.values(gateway.log).some(({ status }) => status === 'unread'))
      reject(2094, 'the gateway has unread logs');
    setAlarm(call, locationId, profiles[alarmProfile].pending);
    // The timestamp marks this arming. If the user disarms during the exit time, setAlarm writes a
    // new timestamp, the comparison fails and the delayed step does nothing.
    const started = call.state.alarm[locationId]?.timestamp;
    call.after(call.state.exitTime, () => {
      if (call.state.alarm[locationId]?.timestamp === started)
        setAlarm(call, locationId, alarmProfile, byUser(firstName, alarmProfile));
    });
  },
  'POST /alarm/disarm': (call) => {
    const { locationId, pin } = read(call.body, { locationId: text, pin: text });
    const home = homeOf(call, locationId);
    reachable(home);
    checkPin(memberOf(call, home), pin);
    // Disarming twice still needs the PIN but adds no second history entry or event.
    if (call.state.alarm[locationId]?.state !== 'DISARMED')
      setAlarm(call, locationId, 'DISARMED', byUser(call.user.firstName, 'DISARMED'));
  },
  'GET /alarm/activities/:id': (call) => page(call, call.params.id, 0),
  'GET /alarm/activities/:id/:lastKey': (call) => {
    // The key is the JSON form of the lastKey that page returned, such as {"from":20}.
    const { from } = JSON.parse(call.params.lastKey) as { from?: unknown };
    return page(call, call.params.id, typeof from === 'number' ? from : reject(2503, 'no such key'));
  },
  'POST /alarm/pin/validate': (call) => {
    const { locationId, pin } = read(call.body, { locationId: text, pin: text });
    checkPin(memberOf(call, homeOf(call, locationId)), pin);
    return { isValid: true };
  },
  'POST /alarm/pin': (call) => {
    const { user } = call;
    const shape = { locationId: text, pin: text, password: maybe(text), targetUserId: maybe(text) };
    const { locationId, pin, password, targetUserId } = read(call.body, shape);
    const home = homeOf(call, locationId);
    const userId = targetUserId ?? user.id;
    if (!targetUserId && !user.roles.includes('TECHNICIAN') && password !== user.password)
      reject(2405, 'wrong password');
    // Members are spread last, so a person listed as both guest and member is treated as the
    // member.
    const people = { ...home.guests, ...home.members };
    const person = entry(people, userId) ?? reject(2005, 'no such user here', undefined, 404);
    if (targetUserId && Object.entries(people).some(([id, other]) => id !== userId && other.pin === pin))
      reject(2024, 'the PIN is in use');
    // Must be worked out before the PIN is overwritten, or every change would look like an update.
    const type = person.pin === null ? 'alarm-pin-created' : 'alarm-pin-updated';
    person.pin = pin;
    call.emit({ home: locationId }, type, { locationId, userId });
  },
  'DELETE /alarm/pin': (call) => {
    const { locationId, targetUserId } = read(call.body, { locationId: text, targetUserId: text });
    const home = homeOf(call, locationId);
    const person = entry(home.guests, targetUserId) ?? entry(home.members, targetUserId);
    // Covers an unknown person as well as one without a PIN.
    if (!person?.pin) reject(2022, 'no PIN');
    person.pin = null;
    call.emit({ home: locationId }, 'alarm-pin-deleted', { locationId, userId: targetUserId });
  },
  'POST /alarm/tag': (call) => {
    const { locationId, userId } = read(call.body, { locationId: text, userId: text });
    const home = homeOf(call, locationId);
    reachable(home);
    const person = entry(home.guests, userId) ?? entry(home.members, userId) ?? reject(2005, 'no such user here');
    requireRight(call, home, 'manageTag', person);
    if (person.tag) reject(2070, 'the user has a tag');
    // The request is answered before the tag exists; clients learn of it from the event.
    call.after(TAG_SHOWN, () => {
      person.tag = true;
      call.emit({ home: locationId }, 'alarm-tag-created', { locationId, userId });
    });
  },
  'DELETE /alarm/tag': (call) => {
    const home = queriedHome(call);
    const userId = requiredParam(call.query, 'userId');
    const person = entry(home.guests, userId) ?? entry(home.members, userId);
    if (!person?.tag) reject(2072, 'the user has no tag');
    requireRight(call, home, 'manageTag', person);
    person.tag = false;
  },
});

function page(call: Call, homeId: string, from: number) {
  homeOf(call, homeId);
  const { activities = [] } = entry(call.state.alarm, homeId) ?? {};
  // With 45 activities, from 0 returns 20 and the key 20, while from 40 returns the last 5 and no
  // key. At exactly 40 activities the second page already has no key, so no empty page follows.
  const to = from + PAGE;
  const data = activities.slice(from, to);
  return to < activities.length ? { data, lastKey: { from: to } } : { data };
}
