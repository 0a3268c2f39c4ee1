// A home's users, invitations and guests.

import { maybe, oneOf, read, text } from '../read';
import { type Call, reject, routes } from '../router';
import { member } from '../state/homes';
import { entry, type Guest, type Home, newId, now } from '../state/state';
import { entryOf } from './homes';
import { guestOf, homeOf, queriedHome, userByEmail } from './lookup';
import { requireRight } from './rights';

/**
 * One user may hold several accesses, even to the same lock, so callers must not expect one per
 * device.
 */
const accessesOf = (home: Home, userId: string) =>
  Object.values(home.accesses).filter((access) => access.userId === userId);

/** The credential flags that every list of people includes. */
function holdings(home: Home, userId: string, { pin, tag }: { pin: string | null; tag: boolean }) {
  // The alarm flags come from the person's own `pin` and `tag`, the door lock flags from the
  // home's accesses. Someone whose single access has type `tag` gets `hasDoorlockAccess` and
  // `hasDoorlockTag`, but not `hasDoorlockPin`.
  const accesses = accessesOf(home, userId);
  const opens = (type: string) => accesses.some((access) => access.type === type);
  return {
    hasAlarmPin: pin !== null,
    hasAlarmTag: tag,
    hasDoorlockAccess: accesses.length > 0,
    hasDoorlockPin: opens('pin'),
    hasDoorlockTag: opens('tag'),
    hasDoorlockFingerprint: opens('finger'),
    hasDoorlockAccessDisarmLocation: accesses.some(({ partOfAlarmSystem }) => partOfAlarmSystem),
  };
}
const showGuest = (home: Home, guest: Guest) => {
  // `pin` and `tag` are taken out so that the response carries them only as the flags from
  // `holdings`.
  const { pin, tag, ...known } = guest;
  return { ...known, role: 'GUEST_USER', ...holdings(home, guest.id, guest) };
};

/**
 * Names are stored as text, not as ids, so an entry stays readable after the guest is deleted.
 */
function log(call: Call, home: Home, guest: Guest, actionType: string) {
  const { firstName, lastName } = call.user;
  const actionPerformedUserName = `${firstName} ${lastName}`;
  home.guestHistory.push({ timestamp: now(), actionType, guestUserName: guest.name, actionPerformedUserName });
}

/** An apartment owner's residents, active and invited, are removed too. */
function removePerson(call: Call, home: Home, userId: string) {
  // Handles guests and members alike, and does no permission checks: the caller must have done
  // them.
  const { id: locationId } = home.location;
  for (const [key, access] of Object.entries(home.accesses)) if (access.userId === userId) delete home.accesses[key];
  // Has to run before the member is deleted below, or the condition would never hold. Guests get
  // no event.
  if (entry(home.members, userId)) call.emit({ user: userId }, 'user-location-deleted', { locationId });
  delete home.guests[userId];
  delete home.members[userId];
  // The person is already gone from `members` at this point, so the recursion ends even if two
  // members name each other as owner. Each resident loses their accesses and gets an event in the
  // same way.
  for (const [id, { apartmentResidentOwner }] of Object.entries(home.members))
    if (apartmentResidentOwner === userId) removePerson(call, home, id);
  // Only invitations to this home are withdrawn; the same owner's invitations to other homes stay.
  for (const sent of Object.values(call.state.invitations))
    if (sent.locationId === locationId && sent.apartmentResidentOwner === userId)
      delete call.state.invitations[sent.id];
}

/**
 * Used inside `read` for request bodies, and called directly when an invitation is accepted.
 */
const roles = oneOf('OWNER', 'ADMIN', 'USER', 'APARTMENT_OWNER', 'APARTMENT_RESIDENT', 'TECHNICIAN');

export const people = routes({
  'GET /locations/:id/users': (call) => {
    const home = homeOf(call, call.params.id);
    return Object.entries(home.members).flatMap(([id, one]) => {
      const user = call.state.users[id];
      // A member without a user record is skipped, as there is no name or address to show.
      if (!user) return [];
      const { firstName, lastName, email, phone, phoneCountryCode } = user;
      const { role, apartmentResidentOwner } = one;
      return {
        id,
        firstName,
        lastName,
        email,
        phone,
        phoneCountryCode,
        role,
        apartmentResidentOwner,
        ...holdings(home, id, one),
      };
    });
  },
  'PUT /locations/:id/users/:userId': (call) => {
    const home = homeOf(call, call.params.id);
    const { userId } = call.params;
    const person = entry(home.members, userId) ?? reject(2005, 'no such user here', undefined, 404);
    if (person.role === 'OWNER') reject(2419, 'the owner stays the owner');
    // Must come before the assignment, because the right depends on the role the person has now.
    // Only an ADMIN or a USER can be changed.
    requireRight(call, home, 'changeRole', person);
    person.role = read(call.body, { role: roles }).role;
    const user = call.state.users[userId];
    // Goes to the person whose role changed, not to the caller, and is built after the assignment
    // so that it carries the new role.
    if (user) call.emit({ user: userId }, 'user-location-changed', entryOf(home, user));
  },
  'DELETE /locations/:id/users/:userId': (call) => {
    const { id: locationId, userId } = call.params;
    const home = homeOf(call, locationId);
    const guest = entry(home.guests, userId);
    if (!guest && !entry(home.members, userId)) reject(2005, 'no such user here', undefined, 404);
    if (home.members[userId]?.role === 'OWNER') reject(1014, 'the owner stays', undefined, 403);
    // A guest has no member record, so the spread adds nothing and the missing role makes
    // `requireRight` treat the target as a guest. The id is what lets members remove themselves.
    requireRight(call, home, 'remove', { ...home.members[userId], id: userId });
    // A person may hold several accesses to one lock, hence the set.
    const locks = [...new Set(accessesOf(home, userId).map(({ deviceId }) => deviceId))];
    const others = Object.values(home.accesses).filter((access) => access.userId !== userId);
    // Keeps the locks that nobody else can open. If the person has locks A and B and another
    // person has only B, the result is A, and the request is rejected with A in the error's data.
    // Guests are exempt from this rule.
    const blockingDevices = locks.filter((lock) => !others.some(({ deviceId }) => deviceId === lock));
    if (!guest && blockingDevices.length > 0) reject(2041, 'the last access to a lock', { blockingDevices });
    if (guest) log(call, home, guest, 'DELETED');
    removePerson(call, home, userId);
  },
  'GET /locations/:id/users/:userId/accesses': (call) => {
    const { id: locationId, userId } = call.params;
    // `value` is left out, so a reader learns which accesses exist but not the credential itself.
    return accessesOf(homeOf(call, locationId), userId).map(({ value, ...access }) => ({ ...access, locationId }));
  },

  'POST /invitations': (call) => {
    const { locationId, email, role } = read(call.body, { locationId: text, email: text, role: roles });
    const home = homeOf(call, locationId);
    // The right is judged by the role being offered. The body is passed too, since an apartment
    // owner may invite only with their own id as `apartmentResidentOwner`.
    requireRight(call, home, 'invite', { ...call.body, role });
    const known = userByEmail(call, email);
    // An address without an account is fine. Even a known user doesn't join here, but when
    // `acceptInvitations` runs.
    if (known && entry(home.members, known.id)) reject(2043, 'the user is there already');
    const id = newId(call.state, 'invitation');
    call.state.invitations[id] = { ...call.body, id, locationId, email, role };
  },
  'GET /invitations/sent/:id': (call) => {
    // Called only for its rejection, so that the invitations of a home are listed just to its
    // members.
    homeOf(call, call.params.id);
    return Object.values(call.state.invitations).filter(({ locationId }) => locationId === call.params.id);
  },
  'PATCH /invitations/:id': (call) =>
    void Object.assign(invitation(call, 'editInvitation'), call.body, { id: call.params.id }),
  'DELETE /invitations/:id': (call) => void delete call.state.invitations[invitation(call, 'revoke').id],

  'GET /guest-users': (call) => {
    const home = queriedHome(call);
    return Object.values(home.guests).map((guest) => showGuest(home, guest));
  },
  'GET /guest-users/history': (call) => queriedHome(call).guestHistory,
  'POST /guest-users': (call) => {
    const given = read(call.body, {
      name: text,
      validFrom: text,
      validTo: text,
      email: maybe(text),
      phone: maybe(text),
      phonePrefix: maybe(text),
    });
    // Read separately so that `locationId` doesn't end up among the fields of the guest record.
    const home = homeOf(call, read(call.body, { locationId: text }).locationId);
    const id = newId(call.state, 'guest');
    // A new guest starts without alarm credentials, whatever the body says.
    const guest = { id, ...given, pin: null, tag: false };
    home.guests[id] = guest;
    log(call, home, guest, 'CREATED');
    return showGuest(home, guest);
  },
  'PATCH /guest-users/:id': (call) => {
    // The path names no home, so the guest is searched for in all homes of the caller.
    const { home, found: guest } = guestOf(call, call.params.id);
    Object.assign(guest, call.body, { id: guest.id });
    // Comes after the merge, so an `updateStatus` sent in the body is dropped too.
    delete guest.updateStatus;
    return showGuest(home, guest);
  },
});

/**
 * Edit and revoke share these steps: the invitation must exist, the caller must belong to its
 * home, and the caller's role must allow the action for the invited role.
 */
function invitation(call: Call<'id'>, right: 'editInvitation' | 'revoke') {
  const found = entry(call.state.invitations, call.params.id) ?? reject(2406, 'no such invitation', undefined, 404);
  requireRight(call, homeOf(call, found.locationId), right, found);
  return found;
}

/** Called on registration and sign-in: joins the homes the address was invited to. */
export function acceptInvitations({ state }: Pick<Call, 'state'>, userId: string, email: string) {
  // `Object.values` makes a separate array, so deleting invitations inside the loop is fine.
  for (const { id, locationId, role, ...invited } of Object.values(state.invitations)) {
    const home = state.homes[locationId];
    // Invitations to other addresses, or to a home that no longer exists, are left in place.
    if (invited.email.toLowerCase() !== email.toLowerCase() || !home) continue;
    // The role is checked again because an edit can store any value; one that isn't in the list
    // becomes USER.
    home.members[userId] = {
      ...member(roles(role) ?? 'USER', null),
      ...apartmentOwner(invited.apartmentResidentOwner),
    };
    delete state.invitations[id];
  }
}
/**
 * The field comes from a raw request body, so its type is unknown. Anything but a string adds no
 * key to the member.
 */
const apartmentOwner = (apartmentResidentOwner: unknown) =>
  typeof apartmentResidentOwner === 'string' ? { apartmentResidentOwner } : {};
