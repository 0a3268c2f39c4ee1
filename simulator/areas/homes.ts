/*
 * Serves homes and their location tree, which has three levels: the home, its floors and their
 * rooms. Most routes resolve an id to a node together with its home and parent, and the parent id
 * tells the level: null marks the home itself. Changes to floors and rooms are announced to the
 * home, while changes to a home are sent to its users one by one. A home and its alarm are stored
 * separately under the same id and must be created and removed together.
 */
import { maybe, read, record, text } from '../read';
import { type Call, reject, routes } from '../router';
import { offeredIn } from '../state/editions';
import { member, newAlarm, newHome } from '../state/homes';
import { type Floor, type Home, newId, type Room, type User } from '../state/state';
import { hasBindable } from './accessManagement';
import { showDevice } from './devices';
import { homeOf, homesOf, listed } from './lookup';

/**
 * A home as one user sees it in the list of locations. The role is undefined for someone who is
 * not a member, and the alarm pin is reduced to whether one exists.
 */
export const entryOf = (home: Home, user: User) => {
  const member = home.members[user.id];
  const { id, name } = home.location;
  return { locationId: id, name, role: member?.role, userId: user.id, companyId: null, hasAlarmPin: !!member?.pin };
};

/**
 * Gathers what a client needs to show a home in one response, turning the maps kept by id into
 * lists. The role and the devices are shown from the caller's point of view.
 */
function showHome(call: Call, home: Home) {
  const { location, arcServiceStatus, gateway } = home;
  return {
    location,
    arcServiceStatus,
    userRoleAtLocation: home.members[call.user.id]?.role,
    gateway: gateway && showGateway(gateway),
    devices: Object.values(home.devices).map((device) => showDevice(home, device, call.user)),
    rules: Object.values(home.rules),
    deviceGroups: Object.values(home.groups),
    scenes: Object.values(home.scenes),
    aubrelRules: Object.values(home.aubrelRules),
    aubrelAlarms: Object.values(home.aubrelAlarms),
    hasAmsAvailableDevices: hasBindable(home),
  };
}
/** Logs and mobile network settings have separate endpoints. */
const showGateway = ({ activity, log, mobileConnection, ...gateway }: NonNullable<Home['gateway']>) => gateway;

/** One node of a home's location tree. */
type Place = { home: Home; place: Home['location'] | Floor | Room; parentId: string | null };
/**
 * Searches the caller's homes from the top down, so an id may name any level. The place returned
 * is the stored object itself, and changing it changes the home.
 */
function placeOf(call: Call, id: string): Place {
  for (const home of homesOf(call)) {
    const { location } = home;
    if (location.id === id) return { home, place: location, parentId: null };
    for (const floor of location.children) {
      if (floor.id === id) return { home, place: floor, parentId: location.id };
      const room = floor.children.find((one) => one.id === id);
      if (room) return { home, place: room, parentId: floor.id };
    }
  }
  return reject(2001, 'no such location', undefined, 404);
}
/**
 * Adds the parent and the home to the node, since the stored tree does not hold these links. For a
 * home, rootId equals its own id.
 */
const show = ({ home, place, parentId }: Place) => ({ ...place, parentId, rootId: home.location.id });

function announce(call: Call, found: Place) {
  const rootId = found.home.location.id;
  const { id, name } = found.place;
  call.emit({ home: rootId }, 'location-info-changed', { id, name, parentId: found.parentId, rootId });
}

export const homes = routes({
  'GET /home/:id': (call) => showHome(call, offeredIn(call.edition, homeOf(call, call.params.id))),
  'GET /home/:id/new-devices/:since': (call) => {
    const since = new Date(call.params.since).getTime();
    const home = homeOf(call, call.params.id);
    // The limit is inclusive: a device created exactly at the given time is returned. An
    // unreadable date becomes NaN, which matches no device.
    return Object.values(home.devices)
      .filter(({ createdAt }) => new Date(createdAt).getTime() >= since)
      .map((device) => showDevice(home, device, call.user));
  },
  'GET /locations': (call) => listed(call).map((home) => entryOf(home, call.user)),
  'POST /locations': (call) => {
    const { name, parentId } = read(call.body, { name: text, parentId: maybe(text) });
    // Without a parent the new location is a home of its own.
    if (parentId === null) return newRoot(call, name);
    const { home, place: parent, parentId: above } = placeOf(call, parentId);
    // The level follows from the parent: a parent without a parent is a home and gets a floor,
    // otherwise a room is made.
    const id = newId(call.state, above === null ? 'floor' : 'room');
    const place = above === null ? { id, name, children: [] } : { id, name };
    // Rooms are the lowest level and have no children, so they are refused as parents before
    // anything is stored.
    if (!('children' in parent)) reject(2004, 'a room holds no rooms');
    // The cast joins the two list types; the place built above already has the shape that fits
    // this parent.
    (parent.children as Room[]).push(place);
    const found = { home, place, parentId };
    announce(call, found);
    return show(found);
  },
  'GET /locations/:id': (call) => show(placeOf(call, call.params.id)),
  'PUT /locations/:id': (call) => {
    const found = placeOf(call, call.params.id);
    const { name, address } = read(call.body, { name: text, address: maybe(record) });
    const { locationType, locationTypeCustom, gatewayLocationInfo } = call.body;
    found.place.name = name;
    if (found.parentId === null) {
      const { location } = found.home;
      // Only a home has an address. If none was given, the value is null, which Object.assign
      // ignores, so the stored address stays.
      Object.assign(location.address, address);
      // The three fields go together: a new type also overwrites the custom type and the gateway
      // information, even with undefined. Without a type, all three stay.
      if (locationType) Object.assign(location, { locationType, locationTypeCustom, gatewayLocationInfo });
      // Each member gets a separate event because the entry contains that member's own role and
      // pin flag. Members without a user record are skipped.
      for (const userId of Object.keys(found.home.members)) {
        const user = call.state.users[userId];
        if (user) call.emit({ user: userId }, 'user-location-changed', entryOf(found.home, user));
      }
    } else announce(call, found);
    return show(found);
  },
  'DELETE /locations/:id': (call) => {
    const { home, place, parentId } = placeOf(call, call.params.id);
    const { location } = home;
    // This applies to floors and rooms only; a home may be removed along with its devices.
    if (Object.values(home.devices).some(({ locationId }) => locationId === place.id && parentId !== null))
      reject(2020, 'devices stand there');
    if (parentId === null) return removeHome(call, home);
    // Rooms have to be deleted before their floor, so none disappears unnoticed.
    if ('children' in place && place.children.length > 0) reject(2009, 'the floor has rooms');
    // The id may name a floor or a room, so it is filtered out at both levels; only one of them
    // will match.
    location.children = location.children
      .filter(({ id }) => id !== place.id)
      .map((floor) => ({ ...floor, children: floor.children.filter(({ id }) => id !== place.id) }));
  },
});

/**
 * Creates a home with the caller as its first member, then tells that user about it.
 */
function newRoot(call: Call, name: string) {
  const { state, user, body } = call;
  const id = newId(state, 'home');
  const { locationType, locationTypeCustom, isCertifiedMode, gatewayLocationInfo, address, organizationId } = body;
  const place = { locationType, locationTypeCustom, isCertifiedMode, gatewayLocationInfo, address, organizationId };
  // Fields the request left out are removed, so newHome does not receive them as explicit
  // undefined values.
  const given = Object.fromEntries(Object.entries(place).filter(([, value]) => value !== undefined));
  const home = newHome(id, name, { place: given, arcServiceStatus: state.partner.arcServiceStatus });
  // A user with the technician role joins as technician and anyone else as owner. This matters
  // later, because only an owner may remove the home.
  home.members[user.id] = member(user.roles.includes('TECHNICIAN') ? 'TECHNICIAN' : 'OWNER', null);
  state.homes[id] = home;
  state.alarm[id] = newAlarm();
  call.emit({ user: user.id }, 'user-location-changed', entryOf(home, user));
  return show({ home, place: home.location, parentId: null });
}

/**
 * Checks the caller's role in this very home before changing anything. The members are informed
 * through their user ids, and then the home and its alarm are deleted together so that neither is
 * left behind.
 */
function removeHome(call: Call, home: Home) {
  const { id } = home.location;
  if (home.members[call.user.id]?.role !== 'OWNER') reject(1002, 'no access to remove the location', undefined, 403);
  for (const userId of Object.keys(home.members)) {
    call.emit({ user: userId }, 'user-location-deleted', { locationId: id });
  }
  delete call.state.homes[id];
  delete call.state.alarm[id];
}
