// The care service: monitoring rules and the alarms they raise.

import { flag, list, oneOf, read, text } from '../read';
import { type Call, reject, routes } from '../router';
import { entry, type Home, newId, now } from '../state/state';
import { homeOf, homesOf, queriedHome } from './lookup';

const kinds = oneOf('MOVEMENT', 'TEMPERATURE', 'ROOM_OCCUPANCY');

/**
 * The three creation routes share this function and differ only in the type they pass.
 */
function create(call: Call, type: string) {
  // The location id is taken out here so that it picks the home without being stored in the rule.
  const { locationId, ...body } = call.body;
  const home = homeOf(call, read({ locationId }, { locationId: text }).locationId);
  const { name } = read(body, { name: text });
  // Either list may be absent; what is not an array is dropped before flattening. With devices
  // ['a'] and no insideDevices the result is ['a'], and two empty lists count as no devices.
  const sensors = [body.devices, body.insideDevices].filter(Array.isArray).flat();
  if (sensors.length === 0) reject(3304, 'no devices');
  const id = newId(call.state, 'care');
  // The body is spread first so that the generated id, the route's type and the enabled flags win
  // over fields of the same name in the request.
  home.aubrelRules[id] = { ...body, id, type, name, enabled: true, active: true };
  return home.aubrelRules[id];
}

/**
 * Returns the map that holds the rule along with the rule, because deletion needs the container
 * and not just the entry.
 */
function ruleOf(call: Call, id: string) {
  for (const { aubrelRules } of homesOf(call)) {
    const rule = entry(aubrelRules, id);
    if (rule) return { rule, aubrelRules };
  }
  return reject(3301, 'no such rule', undefined, 404);
}
function change(call: Call<'id'>, type: string) {
  const { rule } = ruleOf(call, call.params.id);
  if (rule.type !== type) reject(3300, 'the rule is of another type');
  // The rule is changed in place, and its id is put back last so that it keeps matching its key in
  // aubrelRules.
  return Object.assign(rule, call.body, { id: rule.id });
}

export const care = routes({
  'GET /aubrel/rules': (call) => Object.values(queriedHome(call).aubrelRules),
  'PATCH /aubrel/rules': (call) => {
    const shape = { locationId: text, ruleTypes: list(kinds), active: flag };
    const { locationId, ruleTypes, active } = read(call.body, shape);
    const home = homeOf(call, locationId);
    // Rules of types not listed keep their state. An empty ruleTypes changes no rule, yet the
    // activity line below is still written.
    for (const rule of Object.values(home.aubrelRules))
      if (ruleTypes.some((type) => type === rule.type)) rule.active = active;
    const { firstName, lastName } = call.user;
    const line = {
      id: newId(call.state, 'care-activity'),
      createdAt: now(),
      userName: `${firstName} ${lastName}`,
      active,
    };
    // Adding at the front keeps the newest activity first.
    home.aubrelActivities.unshift(line);
  },
  'POST /aubrel/rules/movement': (call) => create(call, 'MOVEMENT'),
  'POST /aubrel/rules/temperature': (call) => create(call, 'TEMPERATURE'),
  'POST /aubrel/rules/room-occupancy': (call) => create(call, 'ROOM_OCCUPANCY'),
  'PATCH /aubrel/rules/movement/:id': (call) => change(call, 'MOVEMENT'),
  'PATCH /aubrel/rules/temperature/:id': (call) => change(call, 'TEMPERATURE'),
  'PATCH /aubrel/rules/room-occupancy/:id': (call) => change(call, 'ROOM_OCCUPANCY'),
  'GET /aubrel/rules/:id': (call) => ruleOf(call, call.params.id).rule,
  'DELETE /aubrel/rules/:id': (call) => {
    // The lookup comes first so that an unknown id is answered with 404; a bare delete would pass
    // silently.
    const { aubrelRules } = ruleOf(call, call.params.id);
    delete aubrelRules[call.params.id];
  },
  'GET /aubrel/alarms': (call) => Object.values(queriedHome(call).aubrelAlarms),
  'PATCH /aubrel/alarms/:id': (call) => {
    const { action } = read(call.body, { action: oneOf('ALL_OK', 'CALLED_EMERGENCY_SERVICE', 'NO_CONTACT_WITH_USER') });
    const { id } = call.params;
    const home = homesOf(call).find(({ aubrelAlarms }) => entry(aubrelAlarms, id));
    if (!home) return reject(3303, 'no such alarm', undefined, 404);
    resolve(call, home, id, action);
  },
  'GET /aubrel/activity-logs': (call) => queriedHome(call).aubrelActivities,
});

/**
 * Merges the resolution into the stored alarm, so its other fields stay. The caller has already
 * found the alarm in this home. The comment is optional and is stored, but the event leaves it
 * out.
 */
function resolve(call: Call, home: Home, id: string, action: string) {
  const { firstName, lastName, id: resolverId } = call.user;
  const resolvedBy = `${firstName} ${lastName}`;
  const { comment } = call.body;
  const resolution = { action, comment, resolved: true, resolvedBy, resolverId, resolvedAt: now() };
  Object.assign(home.aubrelAlarms[id] ?? {}, resolution);
  call.emit({ home: home.location.id }, 'aubrel-alarm-state-changed', { id, resolved: true, resolvedBy });
}
