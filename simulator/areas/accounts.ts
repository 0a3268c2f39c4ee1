/*
 * Handles signing in, registering and everything a user changes on their own account. The handlers
 * in signIn identify the user from the request body, while those in accounts work on call.user.
 * Both change the user records in the shared state directly, so an update is visible to later
 * calls at once. Password sign-in and registration also accept invitations for the user's email,
 * which is how a newcomer can join a home. The profile answer is derived afresh from the user's
 * homes each time.
 */
import { flag, maybe, oneOf, read, text } from '../read';
import { type Call, publicRoutes, reject, routes } from '../router';
import { entry, newId, type User } from '../state/state';
import { newTokens, takeRefreshToken } from '../state/tokens';
import { homesOf, listed, userByEmail } from './lookup';
import { acceptInvitations } from './people';

/**
 * Builds the answer from the user record plus flags computed over all the user's homes: one home
 * with a PIN is enough for hasAlarmPin.
 */
function profile(call: Call) {
  // Naming these fields here takes them out of `user`, which is spread into the answer. A new
  // private field on the user must be added to this list or it will be sent to the client.
  const { password, dashboard, notifications, phones, ...user } = call.user;
  const homes = homesOf(call);
  // Homes hold the accesses of all their people, so the list is cut down to this user's before the
  // door lock flags are worked out.
  const accesses = homes.flatMap((home) => Object.values(home.accesses)).filter(({ userId }) => userId === user.id);
  const opens = (type: string) => accesses.some((access) => access.type === type);
  // A home may have no member entry for the user, hence the optional access in the flags below.
  const members = homes.map((home) => home.members[user.id]);
  return {
    ...user,
    hasLocations: listed(call).length > 0,
    hasAlarmPin: members.some((member) => member?.pin),
    hasAlarmTag: members.some((member) => member?.tag),
    hasDoorlockAccess: accesses.length > 0,
    hasDoorlockPin: opens('pin'),
    hasDoorlockTag: opens('tag'),
    hasDoorlockFingerprint: opens('finger'),
  };
}

export const signIn = publicRoutes({
  'POST /oauth/v2/token': (call) => {
    const { username, password } = read(call.body, { grant_type: oneOf('password'), username: text, password: text });
    const user = userByEmail(call, username);
    // An unknown email, an account without a password and a wrong password all get the same
    // answer.
    if (!user?.password || user.password !== password) reject(2411, 'bad credentials', undefined, 401);
    acceptInvitations(call, user.id, user.email);
    const { access, refresh } = newTokens(call.state, user);
    return { access_token: access, refresh_token: refresh, token_type: 'Bearer', expires_in: call.state.tokenLife };
  },
  'POST /oauth/v2/refresh-token': (call) => {
    const { refresh_token } = read(call.body, { grant_type: oneOf('refresh_token'), refresh_token: text });
    const user = takeRefreshToken(call.state, refresh_token);
    if (!user) reject(2414, 'bad refresh token', undefined, 401);
    const { access, refresh } = newTokens(call.state, user);
    return { access_token: access, refresh_token: refresh, token_type: 'Bearer', expires_in: call.state.tokenLife };
  },
  'POST /users/check-email': (call) => ({ exists: !!userByEmail(call, read(call.body, { email: text }).email) }),
  'POST /users/forgotten-password': (call) => {
    const { email } = read(call.body, { email: text, language: text });
    if (!userByEmail(call, email)) reject(2403, 'no such user', undefined, 404);
  },
  'POST /users/register': (call) => {
    const given = read(call.body, {
      email: text,
      password: text,
      firstName: text,
      lastName: text,
      phone: text,
      phoneCountryCode: text,
      language: text,
    });
    // Checked before anything is created, so a taken email leaves the state unchanged.
    if (userByEmail(call, given.email)) reject(2400, 'the user exists');
    const id = newId(call.state, 'user');
    const notifications = { push: true, pushDoorLocked: true, pushDoorUnlocked: true, technicalAlarmDevices: true };
    const rest = { active: true, roles: [], keychainEnabled: false, dashboard: {}, notifications, phones: {} };
    call.state.users[id] = { id, ...given, ...rest };
    // Runs after the user is stored under the new id.
    acceptInvitations(call, id, given.email);
  },
});

/**
 * The only fields PATCH /users/me may change.
 */
const changeable: (keyof User)[] = [
  'firstName',
  'lastName',
  'phone',
  'phoneCountryCode',
  'phonePrefix',
  'language',
  'keychainEnabled',
];

export const accounts = routes({
  'GET /users/me': profile,
  'PATCH /users/me': (call) => {
    // Other names are dropped without an error: { firstName: 'A', email: 'b' } changes the first
    // name only.
    const known = Object.entries(call.body).filter(([name]) => changeable.some((field) => field === name));
    Object.assign(call.user, Object.fromEntries(known));
    return profile(call);
  },
  'DELETE /users/me': (call) => {
    const { state, user } = call;
    // An owner is refused before the deletions start, so no home loses its owner this way.
    if (homesOf(call).some(({ members }) => members[user.id]?.role === 'OWNER'))
      reject(2421, 'the user has a location');
    for (const { members } of homesOf(call)) delete members[user.id];
    delete state.users[user.id];
  },
  'POST /users/me/change-password': ({ user, body }) => {
    const { password, oldPassword } = read(body, { password: text, oldPassword: text });
    if (oldPassword !== user.password) reject(2405, 'wrong password');
    user.password = password;
  },
  'POST /notification/device/add': ({ user, body }) => {
    const phone = read(body, { uniqueDeviceId: text, deviceTokenId: text, platform: oneOf('android', 'ios') });
    // Keyed by the device's own id, so adding the same phone again replaces its entry, for
    // instance with a new token.
    user.phones[phone.uniqueDeviceId] = phone;
  },
  'POST /notification/device/disconnect': ({ user, body }) => {
    const { uniqueDeviceId } = read(body, { uniqueDeviceId: text });
    if (!entry(user.phones, uniqueDeviceId)) reject(2301, 'no such phone', undefined, 404);
    delete user.phones[uniqueDeviceId];
  },
  'GET /notification/preferences': ({ user }) => user.notifications,
  'PUT /notification/preferences': ({ user, body }) => {
    // Called only to validate; the merge below takes the whole body, so further preferences such
    // as pushDoorLocked are stored too.
    read(body, { email: flag, sms: flag, push: maybe(flag) });
    Object.assign(user.notifications, body);
    return user.notifications;
  },
  'GET /dashboard': ({ user }) => user.dashboard,
  'PATCH /dashboard': ({ user, body }) => {
    // A shallow merge: a given key replaces its old value entirely, and keys not given stay.
    Object.assign(user.dashboard, body);
  },
});
