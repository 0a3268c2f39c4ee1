// The keychain: the doors a resident may open, and the housing units they manage.

import { flag, list, oneOf, read, requiredParam, text } from '../read';
import { type Call, reject, routes } from '../router';
import { offeredIn } from '../state/editions';
import { entry, type HousingUnit, newId } from '../state/state';
import { showDevice } from './devices';
import { homesOf, roleIn } from './lookup';

/**
 * Judges a unit by the caller's own `userRole` in it. A unit that doesn't list the caller has no
 * role to compare, and with an empty `roles` the result is empty.
 */
const unitsOf = ({ state, user }: Pick<Call, 'state' | 'user'>, roles: string[]) =>
  Object.values(state.housingUnits).filter(({ users }) => roles.includes(entry(users, user.id)?.userRole ?? ''));
/**
 * `reject` does not return, so callers get a unit they can use without a null check.
 */
const unitOf = (call: Call<'id'>) =>
  entry(call.state.housingUnits, call.params.id) ?? reject(2921, 'no such housing unit', undefined, 404);
const memberOf = ({ users }: HousingUnit, id: string) =>
  entry(users, id) ?? reject(2933, 'no such member', undefined, 404);

/**
 * Shared by adding and changing a member, so both requests go through the same checks.
 */
const memberShape = { userRole: oneOf('OWNER', 'USER', 'SUPER_USER'), accessPointIds: list(text) };

export const keychain = routes({
  'GET /keychain': (call) => {
    const { state, user } = call;
    // With `keychainEnabled` all of the caller's homes count. Otherwise only those where the role
    // starts with APARTMENT do: an APARTMENT_RESIDENT sees the home, a plain USER doesn't.
    const own = homesOf(call).filter((home) => user.keychainEnabled || /^APARTMENT/.test(roleIn(home, user.id) ?? ''));
    return {
      commonDoors: Object.values(state.commonDoors).flatMap(({ users, ...door }) =>
        users.includes(user.id) ? door : [],
      ),
      locations: own.map((home) => {
        // `children` is the tree of floors and rooms. It is taken out of the response and used
        // below to name each device's place.
        const { children, ...location } = home.location;
        const devices = Object.values(offeredIn(call.edition, home).devices).map((device) => {
          // A device stores only the id of its place, so the floor is found as the child that
          // contains a room with that id. A device placed directly on a floor matches no room, and
          // both names stay undefined.
          const floor = children.find((one) => one.children.some(({ id }) => id === device.locationId));
          const room = floor?.children.find(({ id }) => id === device.locationId);
          return { ...showDevice(home, device, user), floor: floor?.name, roomName: room?.name };
        });
        return { ...location, userRole: roleIn(home, user.id), devices };
      }),
      amsExternalUserId: user.id,
      hasAvailableHousingUnits: unitsOf(call, ['OWNER', 'SUPER_USER']).length > 0,
    };
  },
  'POST /devices/:id/keychain-lock': ({ state, user, params, body }) => {
    const { accessPointId } = read(body, { lock: flag, accessPointId: text });
    // The path carries the external id of the access device, not the key of the door in
    // `commonDoors`.
    const door = Object.values(state.commonDoors).find(
      ({ accessDevice }) => accessDevice.externalDeviceId === params.id,
    );
    // Both ids must belong to the same door. The checks run from existence to access to
    // connection, so only a user of the door learns that it is offline.
    if (!door || door.accessDevice.accessPointId !== accessPointId) reject(2900, 'no such door', undefined, 404);
    if (!door.users.includes(user.id)) reject(2919, 'no access to this door', undefined, 403);
    if (!door.online) reject(2920, 'the door is offline');
  },
  'GET /housing-units': (call) => {
    // Asking for another user's units gives an empty list, not an error.
    if (requiredParam(call.query, 'userId') !== call.user.id) return [];
    // `roles` may be repeated, as in `roles=OWNER&roles=USER`. Members and access points are left
    // out because they have endpoints of their own.
    return unitsOf(call, call.query.getAll('roles')).map(({ users, accessPoints, ...unit }) => unit);
  },
  'GET /housing-units/:id/access-points': (call) => Object.values(unitOf(call).accessPoints),
  'GET /housing-units/:id/users': (call) => Object.values(unitOf(call).users),
  'POST /housing-units/:id/users': (call) => {
    const unit = unitOf(call);
    const given = read(call.body, memberShape);
    if (given.userRole === 'OWNER') reject(2926, 'there is an owner');
    const id = newId(call.state, 'member');
    // The order matters: checked values override the raw body, and the new id comes last, so the
    // body can't choose it.
    unit.users[id] = { ...call.body, ...given, id };
    return unit.users[id];
  },
  'PATCH /housing-units/:id/users/:userId': (call) => {
    const member = memberOf(unitOf(call), call.params.userId);
    const changes = read(call.body, memberShape);
    // Members may resend their own role unchanged. This check runs before the owner check, so an
    // owner who sends USER for themselves gets 2922, while anyone else who edits the owner gets
    // 2924.
    if (member.id === call.user.id && changes.userRole !== member.userRole) reject(2922, 'nobody changes the own role');
    if (member.userRole === 'OWNER') reject(2924, 'the owner stays the owner');
    Object.assign(member, changes);
  },
  'DELETE /housing-units/:id/users/:userId': (call) => {
    const unit = unitOf(call);
    const member = memberOf(unit, call.params.userId);
    // Checked before the delete, so a rejected request leaves the unit as it was.
    if (member.userRole === 'OWNER') reject(2914, 'the owner stays');
    delete unit.users[member.id];
  },
});
