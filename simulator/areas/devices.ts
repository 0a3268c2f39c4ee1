/*
 * Simulates devices from adding and configuring them to commands, history and door access. A route
 * first finds the device among the caller's homes, and commands also require it to be online.
 * State changes pass through one reporting function, which stores them and emits an event with the
 * same timestamp. What takes time in reality, such as a lock's motor or a tag scan, is scheduled
 * and happens after the response. Accesses live in the home rather than in the device, so deleting
 * a device must also clear them, along with its place in groups.
 */
import { flag, maybe, oneOf, read, record, requiredParam, text } from '../read';
import { type Call, type Fields, type GatewayContext, reject, routes } from '../router';
import { alwaysNeedsCode, featuresOf, isLock, modelOf, models, newDevice } from '../state/devices';
import { offeredIn } from '../state/editions';
import { deleteGroup } from '../state/groups';
import { type Access, type Change, type Device, entry, type Home, now, type User } from '../state/state';
import { deviceOf, homesOf, reachable, roleIn } from './lookup';

/** Seconds a lock's motor takes. */
const MOTOR = 0.5;
/** Seconds until the simulated user presents a tag or finger. */
const SCANNED = 1;
/** Seconds between two steps of a new device's configuration. */
const CONFIGURED = 0.5;

/** A device as the API returns it; its history has separate endpoints. */
export function showDevice(home: Home, { history, type, ...device }: Device, user: User) {
  // The history and the type are left out of the result. The location shown is the home, with the
  // role that the given user has there; the room remains in the device's own locationId.
  const { id, locationType } = home.location;
  return { ...device, location: { id, locationType, userRole: roleIn(home, user.id) } };
}

/** Stores a device's state changes and emits them. */
export function report(call: GatewayContext, device: Device, changes: Change[]) {
  // One timestamp serves all changes of a report. It is returned because act later compares it
  // with lastUpdated to tell whether its timer still applies.
  const timestamp = now();
  // A test's patch may have removed them.
  device.features ??= {};
  // A missing feature is created on the way, and each state is replaced as a whole, so its
  // lastUpdated moves even when the value stays the same.
  for (const { feature, stateName, value } of changes) {
    device.features[feature] ??= { states: {} };
    device.features[feature].states[stateName] = { value, lastUpdated: timestamp };
  }
  const { id: deviceId, rootLocationId } = device;
  call.emit({ home: rootLocationId }, 'device-state-changed', { rootLocationId, deviceId, changes, timestamp });
  return timestamp;
}

const emitInfoChanged = (call: Call, { id, rootLocationId }: Device, fields: Fields) =>
  call.emit({ home: rootLocationId }, 'device-info-changed', { id, rootLocationId, ...fields });

/**
 * The gate for routes that need the device to respond: it must be found, its home must pass the
 * reachable check and the device must be online. Routes that only read or edit stored data use
 * deviceOf directly.
 */
function commanded(call: Call, id: string) {
  const { home, found: device } = deviceOf(call, id);
  reachable(home);
  if (!device.online) reject(2018, 'the device is offline');
  return { home, device };
}

/**
 * The demand written when a metering plug is switched on; switching off writes 0.
 */
const PLUG_WATTS = 42;
/** The demo homes' devices were added 30 days ago. */
const HOURS_INSTALLED = 30 * 24;
/** The changes of switching on or off. A metering plug draws power only while it is on. */
const switched = (device: Device, feature: string, value: unknown) => [
  { feature, stateName: 'onoff', value },
  ...(device.features?.[feature]?.states.demand
    ? [{ feature, stateName: 'demand', value: value ? PLUG_WATTS : 0 }]
    : []),
];

/** Runs a device action, sent directly or through a group. */
export function act(call: Call, device: Device, feature: string, action: string, params: Fields) {
  // The device type decides which features and actions exist, so an unknown feature and an unknown
  // action get the same rejection.
  const schema = entry(featuresOf(device.type), feature);
  if (!schema?.actions.includes(action)) reject(2029, `no action ${action} of ${feature}`);
  if (action === 'consumptionsince') {
    // The state holds the meter's total at the time of the reset.
    const value = device.features?.[feature]?.states.summationdelivered?.value ?? 0;
    return report(call, device, [{ feature, stateName: action, value }]);
  }
  // The reset above needs no value, so this check has to follow it. Only an absent value is
  // rejected; false and 0 are valid.
  if (params.value === undefined) reject(2014, 'the value is missing');
  const { value } = params;
  // Action and state names may differ in case. An action without a matching state still reports,
  // with an empty list of changes, and returns a timestamp.
  const stateName = schema.states.find((name) => name.toLowerCase() === action.toLowerCase());
  const changes = stateName ? [{ feature, stateName, value }] : [];
  // Switching goes through switched so that the demand of a metering plug follows its onoff state.
  const timestamp = report(call, device, stateName === 'onoff' ? switched(device, feature, value) : changes);
  // The value is in minutes and the timer in seconds, so 5 switches off after 300 seconds. A value
  // of 0 starts no timer.
  if (action === 'autooff' && typeof value === 'number' && value > 0)
    call.after(value * 60, () => {
      // A later autooff action has stored a newer lastUpdated, which makes this timer outdated.
      // That is how a new period replaces the old one and how 0 cancels it.
      if (device.features?.[feature]?.states.autooff?.lastUpdated !== timestamp) return;
      // Clearing autooff in the same report shows clients that the countdown is over.
      report(call, device, [...switched(device, feature, false), { feature, stateName: 'autooff', value: 0 }]);
    });
  return timestamp;
}

/**
 * Locking needs no code. Unlocking needs one if the device demands it by itself or by its
 * pinRequiredUnlockRemote setting. The code of any user with a pin on this device is accepted, not
 * just the caller's.
 */
function checkDoorCode(home: Home, device: Device, lock: boolean, pin: string | null) {
  if (lock || !(alwaysNeedsCode(device) || device.settings.pinRequiredUnlockRemote)) return;
  if (pin === null) reject(2052, 'the door code is missing');
  const codes = Object.values(home.accesses).filter((one) => one.deviceId === device.id && one.type === 'pin');
  if (!codes.some(({ value }) => value === pin)) reject(2051, 'wrong door code');
}

/**
 * The key allows one access per device, user and type, such as d1:u1:pin. Granting the same
 * combination again replaces the earlier access.
 */
const accessKey = ({ deviceId, userId, type }: Pick<Access, 'deviceId' | 'userId' | 'type'>) =>
  `${deviceId}:${userId}:${type}`;
const accessesOf = (home: Home, deviceId: string) =>
  Object.values(home.accesses).filter((access) => access.deviceId === deviceId);

/**
 * A code must identify one user on a device, so a code held by another user is refused. Users may
 * send their own current code again.
 */
function checkCodeUnused(home: Home, device: Device, userId: string, code: string | null) {
  if (accessesOf(home, device.id).some((one) => one.type === 'pin' && one.value === code && one.userId !== userId))
    reject(2044, 'the door code is in use');
}

/**
 * Stores the access and announces it. The code is taken out of the event data, so listeners in the
 * home learn of the access but not of its value.
 */
function grant(call: Call, home: Home, access: Access) {
  home.accesses[accessKey(access)] = access;
  const { value, ...eventData } = access;
  const { id: rootLocationId } = home.location;
  call.emit({ home: rootLocationId }, 'doorlock-access-created', { rootLocationId, ...eventData });
}

/** The model's own fields of the device form. They are properties of the device, not settings. */
function additionalFieldsIn(body: Fields) {
  const shape = { doorAndWindowSensorsConnectedDeviceType: maybe(text), smartplugConnectedDeviceType: maybe(text) };
  // Fields that were not given are read as null. Dropping them lets the caller merge the result
  // without wiping stored values.
  return Object.fromEntries(Object.entries(read(body, shape)).filter(([, value]) => value !== null));
}

/** The model of a device that is added by its serial number alone. */
const RECOGNIZED_TYPE = 'smartplug';

/**
 * Accepts the id of a home, a floor or a room and returns the home that contains it, so a device
 * can stand at any level of the tree.
 */
function placeFor(call: Call, locationId: string) {
  const home = homesOf(call).find(
    ({ location }) =>
      location.id === locationId ||
      location.children.some((floor) => floor.id === locationId || floor.children.some(({ id }) => id === locationId)),
  );
  return home ?? reject(2001, 'no such location', undefined, 404);
}

export const devices = routes({
  'POST /devices': (call) => {
    const shape = { serialNumber: text, locationId: text, modelId: maybe(text), name: maybe(text) };
    const { serialNumber, locationId, modelId, name } = read(call.body, shape);
    const home = placeFor(call, locationId);
    const gateway = reachable(home);
    // Without a model id the device is taken for a smart plug. A model id that is not known leads
    // to the rejection below.
    const chosen = modelId === null ? models.find(({ type }) => type === RECOGNIZED_TYPE) : modelOf(modelId);
    const model = chosen ?? reject(2010, 'no such model');
    // A serial number is exactly 16 hexadecimal digits in either case.
    if (!/^[0-9a-f]{16}$/i.test(serialNumber)) reject(2017, 'bad serial number');
    if (Object.values(home.devices).some((device) => device.serialNumber === serialNumber)) reject(2016, 'it exists');
    const { id: rootLocationId } = home.location;
    // The id is unique within the home because the check above has refused a serial number already
    // present there. Adding a deleted device again gives it the same id.
    const id = `${rootLocationId}-${serialNumber}`;
    // rootLocationId is the home, while locationId is the exact place given, which may be a floor
    // or a room.
    const place = { rootLocationId, locationId, gatewayId: gateway.id };
    const device = newDevice(id, model, place, { serialNumber, createdAt: now(), configProgressPercentage: 0 });
    Object.assign(device, additionalFieldsIn(call.body));
    // The manualName flag records that the name came from the user; without a name the device
    // keeps the one from newDevice.
    if (name !== null) Object.assign(device, { name, manualName: true });
    home.devices[id] = device;
    call.emit({ home: rootLocationId }, 'device-created', {
      id,
      rootLocationId,
      locationId,
      modelId: model.id,
      name: device.name,
    });
    // The progress steps arrive after the response: 20 percent after 0.5 seconds, 60 after 1.5 and
    // 100 after 2.5.
    for (const configProgressPercentage of [20, 60, 100]) {
      call.after((configProgressPercentage / 20) * CONFIGURED, () => {
        device.configProgressPercentage = configProgressPercentage;
        const progress = { id, rootLocationId, configProgressPercentage };
        call.emit({ home: rootLocationId }, 'device-config-progress-percentage-changed', progress);
      });
    }
    return { id, name: device.name, manualName: device.manualName, modelId: model.id };
  },
  'PATCH /devices/:id': (call) => {
    const { found: device, homeId: rootLocationId } = deviceOf(call, call.params.id);
    const { name, locationId, settings } = read(call.body, {
      name: maybe(text),
      locationId: maybe(text),
      settings: maybe(record),
    });
    const { id } = device;
    const to = { home: rootLocationId };
    // Naming the current place again is not a move and emits no event.
    const moves = locationId !== null && locationId !== device.locationId;
    // This check comes before the first write, so a refused move leaves the name unchanged too.
    if (moves && placeFor(call, locationId).location.id !== rootLocationId) reject(2021, 'the room is in another home');
    if (name !== null) {
      Object.assign(device, { name, manualName: true });
      call.emit(to, 'device-name-changed', { id, rootLocationId, name, manualName: true });
    }
    if (moves) {
      device.locationId = locationId;
      call.emit(to, 'device-location-changed', { id, rootLocationId, locationId });
    }
    const additional = additionalFieldsIn(call.body);
    Object.assign(device, additional);
    if (Object.keys(additional).length > 0) emitInfoChanged(call, device, additional);
    // Absent settings end the request here, without a settings event.
    if (settings === null) return;
    // Object.assign merges only the top level, so iomodule is merged separately. A stored iomodule
    // of a: 0, b: 2 and a request with a: 1 give a: 1, b: 2; without this step b would be lost.
    const iomodule = settings.iomodule && { ...record(device.settings.iomodule), ...record(settings.iomodule) };
    // The merged iomodule comes last so that it overrides the partial one in settings. When none
    // was given, the last argument adds nothing.
    Object.assign(device.settings, settings, iomodule && { iomodule });
    call.emit(to, 'device-settings-changed', { id, rootLocationId, currentSettings: device.settings });
  },
  'DELETE /devices/:id': (call) => {
    const { home, found: device, homeId: rootLocationId } = deviceOf(call, call.params.id);
    const { id } = device;
    // Searching the rule's JSON finds the id wherever the rule holds it. The quotes make the match
    // exact, so d1 is not found in a rule that uses d10.
    if (Object.values(home.rules).some((rule) => JSON.stringify(rule).includes(`"${id}"`)))
      reject(2065, 'a rule uses it');
    // The care rules are read through offeredIn, so those that count are the ones it gives for the
    // caller's edition.
    if (
      Object.values(offeredIn(call.edition, home).aubrelRules).some((rule) => JSON.stringify(rule).includes(`"${id}"`))
    )
      reject(21003, 'a care rule uses it');
    delete home.devices[id];
    // A group must not refer to a deleted device, and a group left without devices is deleted as
    // well.
    for (const group of Object.values(home.groups).filter(({ devices }) => devices.includes(id))) {
      group.devices = group.devices.filter((one) => one !== id);
      if (group.devices.length === 0) deleteGroup(home, group.id);
    }
    // Accesses are kept per home, so they would outlive the device. A device added again with the
    // same serial number gets the same id and would take over the old codes.
    for (const access of accessesOf(home, id)) delete home.accesses[accessKey(access)];
    call.emit({ home: rootLocationId }, 'device-deleted', { id, rootLocationId });
  },
  'POST /devices/:id/action': (call) => {
    const { feature, action, params } = read(call.body, { feature: text, action: text, params: record });
    return { timestamp: act(call, commanded(call, call.params.id).device, feature, action, params) };
  },
  'POST /devices/:id/lock': (call) => {
    const { lock, pin } = read(call.body, { lock: flag, pin: maybe(text) });
    const { home, device } = commanded(call, call.params.id);
    // The code is checked at once, so a wrong one fails the request itself and not the delayed
    // movement.
    checkDoorCode(home, device, lock, pin);
    // A real lock stores the locked state directly. Other devices open through their first output,
    // so the value is inverted: unlocking sets onoff to true.
    const change: Change = isLock(device)
      ? { feature: 'lock', stateName: 'state', value: lock }
      : { feature: 'output1', stateName: 'onoff', value: !lock };
    const event = lock ? 'DOORLOCK_LOCKED_FROM_APP' : 'DOORLOCK_UNLOCKED_FROM_APP';
    // The response does not wait for the motor. State and history change together when it is done,
    // so until then a reader sees the old state.
    call.after(MOTOR, () => {
      report(call, device, [change]);
      const { firstName: userName } = call.user;
      device.history.unshift({ featureState: 'reportevent', value: event, userName, lastUpdated: now() });
    });
  },
  'GET /devices/:id/demand': (call) => {
    const { found: device } = deviceOf(call, call.params.id);
    const [from, to] = ['dateFrom', 'dateTo'].map((name) => new Date(requiredParam(call.query, name)).getTime());
    // The step size is given in seconds and turned into milliseconds to match the dates.
    const step = Number(requiredParam(call.query, 'stepSize')) * 1000;
    // The comparisons are negated so that NaN from an unreadable date or number is rejected too. A
    // step of 0 must not get through, as the next line divides by it.
    if (from === undefined || to === undefined || !(step > 0) || !(to >= from)) return reject(2503, 'no such period');
    // An incomplete last step is dropped and the answer is limited to 1000 entries. One day in
    // steps of 3600 gives 24.
    const steps = Math.min(Math.floor((to - from) / step), 1000);
    const { smartplug, metering } = device.features ?? {};
    const total = Number((smartplug ?? metering)?.states.summationdelivered?.value ?? 0);
    // Spreads the meter's total evenly over the 720 hours since installation.
    const hourly = total / HOURS_INSTALLED;
    const history = Array.from({ length: steps }, (_, index) => {
      const end = new Date(from + (index + 1) * step);
      // A sine wave varies the average by up to 70 percent over the day, in local time. With a
      // total of 7200 the average is 10, which gives 17 at hour 14 and 3 at hour 2.
      const value = Math.round(hourly * (1 + 0.7 * Math.sin((end.getHours() / 24) * 2 * Math.PI - 2)));
      return { dateTo: end.toISOString(), value };
    });
    return { deviceId: device.id, history };
  },
  'GET /devices/:id/event-history': (call) => paginate(call, deviceOf(call, call.params.id).found.history),
  'GET /devices/:id/features-history': (call) => {
    // The id may belong to a gateway as well as to a device. Gateways are tried first, and
    // deviceOf is asked only when none matches.
    const gateways = homesOf(call).flatMap(({ gateway }) => gateway ?? []);
    const gateway = gateways.find(({ id }) => id === call.params.id);
    return paginate(call, gateway ? gateway.activity : deviceOf(call, call.params.id).found.history);
  },
  'PATCH /devices/:id/alarm-profile': (call) => {
    // Each profile may be left out; it is then read as null, which alarmSettings drops.
    const shape = { alarmProfileAway: maybe(flag), alarmProfileNight: maybe(flag), alarmProfileStay: maybe(flag) };
    return alarmSettings(call, read(call.body, shape));
  },
  'PATCH /devices/:id/alarm-reaction': (call) => {
    const reaction = maybe(oneOf('ENTRY_EXIT', 'FOLLOWER', 'NORMAL'));
    const shape = { alarmReactionAway: reaction, alarmReactionNight: reaction, alarmReactionStay: reaction };
    return alarmSettings(call, read(call.body, shape));
  },
  'PATCH /devices/:id/settings': (call) => {
    const { device } = commanded(call, call.params.id);
    // Each setting gets its own event, so an empty body changes and emits nothing.
    for (const [settingName, value] of Object.entries(call.body)) {
      device.settings[settingName] = value;
      // The event's locationId is the home, not the room in which the device stands.
      const { id: deviceId, rootLocationId: locationId } = device;
      call.emit({ home: locationId }, 'doorlock-settings-changed', { locationId, deviceId, settingName, value });
    }
  },
  'PATCH /devices/:id/input-actions/:feature': (call) => configure(call, call.params),
  'PATCH /devices/:id/output-actions/:feature': (call) => configure(call, call.params),

  'GET /devices/:id/access': (call) => {
    const { home, found } = deviceOf(call, call.params.id);
    // Codes are never listed; only the rest of each access is returned.
    return accessesOf(home, found.id).map(({ value, ...access }) => access);
  },
  'POST /devices/:id/access': (call) => {
    const { userId, type, value } = read(call.body, { userId: text, type: text, value: maybe(text) });
    const { home, device } = commanded(call, call.params.id);
    if (type === 'pin' && value === null) reject(2035, 'the door code is missing');
    checkCodeUnused(home, device, userId, value);
    const access = { deviceId: device.id, userId, type, partOfAlarmSystem: false };
    // Without a value the access is stored without that field, as for types other than pin.
    grant(call, home, value === null ? access : { ...access, value });
  },
  'PATCH /devices/:id/access': (call) => {
    const shape = { userId: text, type: maybe(text), value: maybe(text), partOfAlarmSystem: maybe(flag) };
    const { userId, type, value, partOfAlarmSystem } = read(call.body, shape);
    const { home, device } = commanded(call, call.params.id);
    // Without a type, all of the user's accesses on this device are selected.
    const accesses = accessesOf(home, device.id).filter(
      (access) => access.userId === userId && (type === null || access.type === type),
    );
    const [first] = accesses;
    if (!first) return reject(2036, 'no such access', undefined, 404);
    // The code is checked before the loop, so a refused code leaves every access as it was.
    checkCodeUnused(home, device, userId, value);
    for (const access of accesses) {
      if (partOfAlarmSystem !== null) access.partOfAlarmSystem = partOfAlarmSystem;
      // A code belongs to pin accesses only; a tag or finger selected by the same request keeps
      // its own data.
      if (value !== null && access.type === 'pin') access.value = value;
    }
    // Read after the loop, so the event shows the new value. If the flag was not given, it shows
    // what the first selected access holds.
    const eventData = { userId, deviceId: device.id, partOfAlarmSystem: first.partOfAlarmSystem };
    call.emit({ home: home.location.id }, 'doorlock-access-updated', eventData);
  },
  'DELETE /devices/:id/access': (call) => {
    const { userId, type } = read(call.body, { userId: text, type: text });
    const { home, device } = commanded(call, call.params.id);
    const key = accessKey({ deviceId: device.id, userId, type });
    // The code is split off here to keep it out of the event below.
    const { value, ...access } = entry(home.accesses, key) ?? reject(2036, 'no such access', undefined, 404);
    // This must come before the deletion, since a master access may not be removed.
    if (access.master) reject(2098, 'the master code stays');
    delete home.accesses[key];
    const { id: rootLocationId } = home.location;
    call.emit({ home: rootLocationId }, 'doorlock-access-deleted', { rootLocationId, ...access });
  },
  'POST /devices/:id/access/scan-tag': (call) => {
    const { userId, type } = read(call.body, { userId: text, type: oneOf('tag', 'finger') });
    const { home, device } = commanded(call, call.params.id);
    const { id: locationId } = home.location;
    const scan = { locationId, deviceId: device.id, userId, type };
    // Clients are told at once to ask for the tag or finger; the access itself appears only when
    // the scan has finished.
    call.emit({ home: locationId }, 'doorlock-access-scan-requested', scan);
    call.after(SCANNED, () => grant(call, home, { deviceId: device.id, userId, type, partOfAlarmSystem: false }));
  },
});

function alarmSettings(call: Call<'id'>, changes: Fields) {
  // The gateway holds these settings, so the device itself may be offline.
  const { home, found: device } = deviceOf(call, call.params.id);
  reachable(home);
  // Null means not given and is dropped, while false is a real choice and stays. A request can
  // thus change one profile and leave the others alone.
  const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== null));
  Object.assign(device, given);
  emitInfoChanged(call, device, given);
}

/**
 * Input and output actions share this: each field of the body becomes one state of the feature,
 * all reported in a single event. The feature must be one that the device's type has.
 */
function configure(call: Call, { id, feature }: { id: string; feature: string }) {
  const { device } = commanded(call, id);
  if (!entry(featuresOf(device.type), feature)) reject(2080, 'no such feature');
  const changes = Object.entries(call.body).map(([stateName, value]) => ({ feature, stateName, value }));
  return { timestamp: report(call, device, changes) };
}

/**
 * Defaults to the first 50 entries. An offset of 100 with a limit of 50 returns entries 100 to
 * 149, and an offset past the end returns an empty list.
 */
function paginate<T>({ query }: Call, entries: T[]) {
  const offset = Number(query.get('offset') ?? 0);
  return entries.slice(offset, offset + Number(query.get('limit') ?? 50));
}
