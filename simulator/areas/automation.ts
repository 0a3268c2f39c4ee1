/*
 * Manages a home's rules, device groups and scenes. Rules are only stored here, while groups and
 * scenes also drive devices: an action or a scene goes to the online members through act, and
 * report then records the result on the group and emits it. A scene is a snapshot of its group's
 * state, taken when the scene is created or edited and replayed by run. Groups are rebuilt with
 * newGroup when their name or members change.
 */
import { flag, list, maybe, read, text } from '../read';
import { type Call, reject, routes } from '../router';
import { canJoinGroup } from '../state/devices';
import { offeredIn } from '../state/editions';
import { deleteGroup, followed, newGroup, snapshot } from '../state/groups';
import { entry, type Group, type Home, newId, now } from '../state/state';
import { act, showDevice } from './devices';
import { groupOf, homeOf, queriedHome, reachable, ruleOf, sceneOf } from './lookup';

const offeredHome = (call: Call) => offeredIn(call.edition, queriedHome(call));

/**
 * Returns the ids unchanged if each names a device that can join a group, and rejects at the first
 * that does not. Callers run it before storing, so a bad id leaves the group as it was.
 */
function membersOf(home: Home, ids: string[]) {
  for (const id of ids) {
    const device = entry(home.devices, id) ?? reject(2019, 'no such device', undefined, 404);
    if (!canJoinGroup(device)) reject(2067, 'the device joins no group');
  }
  return ids;
}

/** Stores a group's state change and emits it. */
function report(call: Call, locationId: string, group: Group, feature: string, state: string, value: unknown) {
  // One timestamp serves both the stored state and the event, so clients can match them.
  const lastUpdated = now();
  group.features[feature] ??= { states: {} };
  group.features[feature].states[state] = { value, lastUpdated };
  const change = { locationId, id: group.id, feature, state, value, lastUpdated };
  call.emit({ home: locationId }, 'device-group-state-changed', change);
}

export const automation = routes({
  'GET /rule-engine/rules': (call) => Object.values(offeredHome(call).rules),
  'POST /rule-engine/rules': (call) => {
    // Taken out of the body so that it is not stored on the rule.
    const { locationId, ...body } = call.body;
    const rule = read(body, { ruleType: text, name: text, enabled: flag });
    const home = homeOf(call, read({ locationId }, { locationId: text }).locationId);
    reachable(home);
    const id = newId(call.state, 'rule');
    // The validated fields and the new id come after the raw body and override it.
    home.rules[id] = { ...body, ...rule, id };
    return home.rules[id];
  },
  'GET /rule-engine/rules/:id': (call) => ruleOf(call, call.params.id).found,
  'PATCH /rule-engine/rules/:id': (call) => {
    const { home, found: rule } = ruleOf(call, call.params.id);
    reachable(home);
    // The id is put back last; otherwise a body with another id would leave the rule stored under
    // a key that no longer matches it.
    return Object.assign(rule, call.body, { id: rule.id });
  },
  'DELETE /rule-engine/rules/:id': (call) => {
    const { home, found, homeId: locationId } = ruleOf(call, call.params.id);
    reachable(home);
    delete home.rules[found.id];
    call.emit({ home: locationId }, 'rule-deleted', { locationId, id: found.id });
  },

  'GET /locations/:id/group-devices': (call) => {
    const home = offeredIn(call.edition, homeOf(call, call.params.id));
    const devices = Object.values(home.devices).filter(canJoinGroup);
    return devices.map((device) => showDevice(home, device, call.user));
  },
  'GET /device-groups/scenes': (call) => Object.values(offeredHome(call).scenes),
  'GET /device-groups': (call) => Object.values(offeredHome(call).groups),
  'POST /device-groups': (call) => {
    const { locationId, name, devices } = read(call.body, { locationId: text, name: text, devices: list(text) });
    const home = homeOf(call, locationId);
    reachable(home);
    const id = newId(call.state, 'group');
    home.groups[id] = newGroup(home, id, name, membersOf(home, devices));
    return home.groups[id];
  },
  'GET /device-groups/:id': (call) => groupOf(call, call.params.id).found,
  'PATCH /device-groups/:id': (call) => {
    const { home, found: group } = groupOf(call, call.params.id);
    const { name, devices } = read(call.body, { name: maybe(text), devices: maybe(list(text)) });
    // Fields left out keep their current value, but the members are checked again even when only
    // the name changes. The old group object is replaced, not edited.
    home.groups[group.id] = newGroup(home, group.id, name ?? group.name, membersOf(home, devices ?? group.devices));
  },
  'DELETE /device-groups/:id': (call) => {
    const { home, found } = groupOf(call, call.params.id);
    deleteGroup(home, found.id);
  },
  'POST /device-groups/:id/action': (call) => {
    const { home, found: group, homeId: locationId } = groupOf(call, call.params.id);
    const { feature, action } = read(call.body, { feature: text, action: text });
    reachable(home);
    const { value } = call.body;
    for (const id of group.devices) {
      const device = home.devices[id];
      // The member's feature that follows this action. Members that are missing, offline or
      // without such a feature are skipped, and the rest still act.
      const own = device && followed(device, action);
      if (device?.online && own) act(call, device, own, action, { value });
    }
    // The group takes the requested value even if some members were skipped.
    report(call, locationId, group, feature, action, value);
  },

  'POST /device-groups/:groupId/scenes': (call) => {
    const { home, found: group } = groupOf(call, call.params.groupId);
    const { name } = read(call.body, { name: text });
    const id = newId(call.state, 'scene');
    home.scenes[id] = { id, name, groupId: group.id, state: snapshot(home, group) };
    return home.scenes[id];
  },
  'GET /device-groups/:groupId/scenes/:id': (call) => sceneOf(call, call.params.id).found,
  'PATCH /device-groups/:groupId/scenes/:id': (call) => {
    const { home, found: scene } = sceneOf(call, call.params.id);
    const { found: group } = groupOf(call, call.params.groupId);
    // Editing a scene always captures the group's present state again, so a mere renaming also
    // replaces the stored values. The name is required.
    return Object.assign(scene, read(call.body, { name: text }), { state: snapshot(home, group) });
  },
  'DELETE /device-groups/:groupId/scenes/:id': (call) => {
    const { home, found } = sceneOf(call, call.params.id);
    delete home.scenes[found.id];
  },
  'POST /device-groups/:groupId/scenes/:id/trigger': (call) => run(call, call.params.id),
});

/**
 * Finds the group through the scene's own groupId; the group id in the trigger path is not used.
 */
function run(call: Call, id: string) {
  const { home, homeId, found: scene } = sceneOf(call, id);
  const { found: group } = groupOf(call, scene.groupId);
  reachable(home);
  // Each entry is one saved state of one device. Devices that have since left the home or are
  // offline are passed over.
  for (const { id: deviceId, feature, state, value } of scene.state) {
    const device = home.devices[deviceId];
    if (device?.online) act(call, device, feature, state, { value });
  }
  // Builds a fresh group only to read its features, then reports each state on the real one. It
  // must follow the loop above so that it sees the devices after they have acted.
  for (const [feature, { states }] of Object.entries(newGroup(home, group.id, group.name, group.devices).features))
    for (const [state, { value }] of Object.entries(states)) report(call, homeId, group, feature, state, value);
}
