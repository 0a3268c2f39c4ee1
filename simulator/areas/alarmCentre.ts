// The alarm receiving centre: membership, code word and contacts.

import { list, maybe, number, read, record, text } from '../read';
import { type Call, reject, routes } from '../router';
import { type Contact, entry, type Home, newId } from '../state/state';
import { homeOf } from './lookup';

/** Postcode format by supported country. */
const postcodes: Record<string, RegExp> = { NO: /^\d{4}$/, DK: /^\d{4}$/, SE: /^\d{3} ?\d{2}$/ };
/** Postcodes outside the service area. */
const REMOTE = /^99/;

/**
 * Technicians pass without a password; for everyone else a missing one counts as wrong.
 */
function checkPassword({ user }: Call, password: string | null) {
  if (!user.roles.includes('TECHNICIAN') && password !== user.password) reject(2405, 'wrong password');
}
const membership = ({ arc }: Home) => arc ?? reject(2200, 'no membership');

/**
 * Validates a complete contact list and returns it sorted by priority. It changes no home itself,
 * so callers can store the result knowing that a rejected list has altered nothing there.
 */
function contactsFrom({ state }: Call, given: unknown): Contact[] {
  const { contacts } = read({ contacts: given }, { contacts: list(record) });
  if (contacts.length === 0) reject(2205, 'at least one contact');
  const numbered = contacts.map((contact) => {
    const { id, priority } = read(contact, { id: maybe(text), priority: number });
    // A contact that brings an id keeps it; others get a new one.
    return { ...contact, id: id ?? newId(state, 'contact'), priority };
  });
  // The set drops repeats, so a smaller size means a duplicate. Two contacts without a phone also
  // count as one.
  if (new Set(contacts.map(({ phone }) => phone)).size < contacts.length) reject(2204, 'a phone number twice');
  // Lowest number first. The sort works in place, but on the new array from map, not on the
  // request body.
  return numbered.sort((a, b) => a.priority - b.priority);
}

export const alarmCentre = routes({
  'GET /arc/availability/:country/:postcode': ({ params }) => {
    const digits = entry(postcodes, params.country) ?? reject(2501, 'this country is not served');
    if (!digits.test(params.postcode)) reject(2500, 'no such postcode');
    // Tested before the leading digit. For NO, 9910 gives NOT_AVAILABLE, 0150 gives GUARD and 5003
    // gives CALL.
    if (REMOTE.test(params.postcode)) return 'NOT_AVAILABLE';
    return params.postcode.startsWith('0') ? 'GUARD' : 'CALL';
  },
  'GET /arc/membership/:id/status': (call) => (homeOf(call, call.params.id).arc ? 'ACTIVE' : 'NOT_REGISTERED'),
  'POST /arc/membership': (call) => {
    const shape = { locationId: text, codeWord: text, doorCode: maybe(text), email: text };
    const { locationId, codeWord, doorCode } = read(call.body, shape);
    const home = homeOf(call, locationId);
    if (home.arc) reject(2201, 'the membership exists');
    // The contacts are checked while this object is built, so a bad list leaves the home without a
    // membership.
    home.arc = { codeWord, doorCode: doorCode ?? '', contacts: contactsFrom(call, call.body.contacts) };
  },
  'GET /arc/membership/:id': (call) => {
    checkPassword(call, call.query.get('password'));
    return membership(homeOf(call, call.params.id));
  },
  'PATCH /arc/membership/:id': (call) => {
    const { password, codeWord, doorCode } = read(call.body, { password: maybe(text), codeWord: text, doorCode: text });
    checkPassword(call, password);
    Object.assign(membership(homeOf(call, call.params.id)), { codeWord, doorCode });
  },
  'POST /arc/contacts': (call) => {
    const { locationId, password } = read(call.body, { locationId: text, password: maybe(text) });
    checkPassword(call, password);
    // Replaces the whole list; contacts left out of the request are gone.
    membership(homeOf(call, locationId)).contacts = contactsFrom(call, call.body.contacts);
  },
  'DELETE /arc/contacts/:id/:contactId': (call) => {
    checkPassword(call, call.query.get('password'));
    const arc = membership(homeOf(call, call.params.id));
    const left = arc.contacts.filter(({ id }) => id !== call.params.contactId);
    // An unchanged length means that nothing matched the id.
    if (left.length === arc.contacts.length) reject(2206, 'no such contact', undefined, 404);
    if (left.length === 0) reject(2205, 'at least one contact');
    // Closes the gap: removing the second of priorities 1, 2, 3 leaves 1, 2. This relies on the
    // list already being in priority order.
    arc.contacts = left.map((contact, index) => ({ ...contact, priority: index + 1 }));
  },
});
