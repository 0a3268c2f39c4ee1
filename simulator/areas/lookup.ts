// Looks up the record a request refers to and checks the caller's access.

import { requiredParam } from '../read';
import { type Call, reject } from '../router';
import { entry, type Home, type Role } from '../state/state';

/**
 * The two parts of a call that the lookups need, so a handler can pass its whole call.
 */
type Caller = Pick<Call, 'state' | 'user'>;

/**
 * Doubles as the membership test: null means that the user isn't a member of the home.
 */
export const roleIn = (home: Home, userId: string): Role | null => entry(home.members, userId)?.role ?? null;

/**
 * An unknown id and a home without the caller get the same 403, so the answer doesn't tell whether
 * the home exists.
 */
export function homeOf({ state, user }: Caller, id: string) {
  const home = entry(state.homes, id);
  return home && roleIn(home, user.id) ? home : reject(1001, 'no access to this location', undefined, 403);
}

/** The home named by the `locationId` query parameter. */
export const queriedHome = (call: Call) => homeOf(call, requiredParam(call.query, 'locationId'));

export const homesOf = ({ state, user }: Caller) => Object.values(state.homes).filter((home) => roleIn(home, user.id));

/** A resident's apartment appears in the keychain, not in the list of homes. */
export const listed = (caller: Caller) =>
  homesOf(caller).filter((home) => roleIn(home, caller.user.id) !== 'APARTMENT_RESIDENT');

export const userByEmail = ({ state }: Pick<Call, 'state'>, email: string) =>
  Object.values(state.users).find((user) => user.email.toLowerCase() === email.toLowerCase());

/**
 * The match is exact and ignores the country.
 */
export const organizationByNumber = ({ state }: Pick<Call, 'state'>, number: string) =>
  Object.values(state.organizations).find(({ organizationNumber }) => organizationNumber === number);

/** Finds a record by id in the caller's homes. */
function find<T>(caller: Caller, id: string, records: (home: Home) => Record<string, T>) {
  // Only the caller's homes are searched, so a record in someone else's home counts as missing and
  // leads to a 404 instead of a 403.
  for (const home of homesOf(caller)) {
    const found = entry(records(home), id);
    // The home is returned along with the record, since the request names only the record's id.
    if (found) return { home, homeId: home.location.id, found };
  }
  // Null instead of a rejection lets each wrapper below answer with its own error code.
  return null;
}

export const deviceOf = (caller: Caller, id: string) =>
  find(caller, id, ({ devices }) => devices) ?? reject(2019, 'no such device', undefined, 404);

/**
 * A home has at most one gateway, not a record of them. Wrapping it as `{ [gateway.id]: gateway }`
 * lets `find` search it like devices, and a home without one offers an empty record.
 */
export const gatewayOf = (caller: Caller, id: string) =>
  find(
    caller,
    id,
    ({ gateway }): Record<string, NonNullable<Home['gateway']>> => (gateway ? { [gateway.id]: gateway } : {}),
  ) ?? reject(2006, 'no such gateway', undefined, 404);

export const ruleOf = (caller: Caller, id: string) =>
  find(caller, id, ({ rules }) => rules) ?? reject(2063, 'no such rule', undefined, 404);

export const groupOf = (caller: Caller, id: string) =>
  find(caller, id, ({ groups }) => groups) ?? reject(2066, 'no such group', undefined, 404);

export const sceneOf = (caller: Caller, id: string) =>
  find(caller, id, ({ scenes }) => scenes) ?? reject(2069, 'no such scene', undefined, 404);

export const guestOf = (caller: Caller, id: string) =>
  find(caller, id, ({ guests }) => guests) ?? reject(2403, 'no such guest', undefined, 404);

/** Rejects unless the home's gateway is online. */
export function reachable(home: Home) {
  // A missing gateway and an offline one have separate codes, 2006 and 2007. Past both checks the
  // gateway is known to exist, so callers can use the returned value directly.
  if (!home.gateway) reject(2006, 'no gateway');
  if (!home.gateway.online) reject(2007, 'the gateway is offline');
  return home.gateway;
}
