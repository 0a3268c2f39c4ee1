// Requests about an active membership.

import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  type ArcContact,
  type ArcMembership,
  deleteContactRequest,
  getArcRequest,
  updateArcContactsRequest,
  updateArcRequest,
} from '#/core/api/requests';
import { ErrorCodes, LocalErrorCode } from '#/core/errors';
import { ExpectedError, silently } from '#/core/store/area';
import { call, select } from '#/core/store/effects';
import { selectIsTechnician } from '#/core/store/user';
import { entriesOf } from '#/core/utils/records';
import { setInitialHomeLoading } from '#/homes/locations/dashboard';
import { selectInitialHomeLoading } from '#/homes/selectors';
import { addContactToList, byPriority, mapContacts, updateContactOnList } from '../contacts';
import { type ArcState, arc, selectMembership, selectPassword } from './areas';

type Fetched = ArcMembership & { locationId: string; password?: string };

/** A field that the response lacks must not keep another home's value. */
const membershipOf = ({ codeWord, doorCode, contacts }: Partial<ArcMembership>): ArcMembership => ({
  codeWord: codeWord ?? '',
  doorCode: doorCode ?? '',
  contacts: entriesOf(contacts),
});

/** Without a password it sends the stored one; a technician needs none. */
export const [fetchArc, fetchArcSuccess, fetchArcFailure] = arc.request('ARC/FETCH_ARC', {
  read: true,
  payload: (password?: string) => password,
  latest: true,
  *call(typed: string | undefined, locationId): SagaIterator<Fetched> {
    if (!locationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
    const password = typed ?? (yield* select(selectPassword));
    if (!password && !(yield* select(selectIsTechnician))) throw LocalErrorCode.NO_PASSWORD_PROVIDED;
    const { data } = yield* call(getArcRequest, { locationId, password });
    if (yield* select(selectInitialHomeLoading)) yield put(setInitialHomeLoading(false));
    return { ...data, ...membershipOf(data), locationId, password };
  },
  reduce: (slice, membership) => void Object.assign(slice, membership),
});

type Access = { locationId: string; password?: string };
type Accepted = Partial<ArcMembership>;

/** A change replaces the whole list and both codes, which somebody else may have changed since they were shown. */
async function newest(shown: ArcMembership, access: Access) {
  // A new contact whose refetch has failed has no id, by which the response's could be matched.
  if (shown.contacts.some(({ id }) => !id)) return shown;
  return getArcRequest(access).then(
    ({ data }) => membershipOf(data),
    () => shown,
  );
}

/** A request row for a change. `send` returns what the backend accepted, which is stored in case the refetch fails. */
const change = <Payload>(send: (payload: Payload, stored: ArcMembership, access: Access) => Promise<Accepted>) => ({
  *call(payload: Payload, locationId: string | null): SagaIterator<Accepted> {
    if (!locationId) throw LocalErrorCode.NO_ROOT_LOCATION_SELECTED;
    const shown = yield* select(selectMembership);
    if (!shown) throw new Error('The membership of this home has not been fetched');
    const access = { locationId, password: yield* select(selectPassword) };
    return yield* call(send, payload, yield* call(newest, shown, access), access);
  },
  reduce: (slice: ArcState, accepted: Accepted) => void Object.assign(slice, accepted),
});

/** An empty value keeps the stored one. */
export const [updateArc, updateArcSuccess, updateArcFailure] = arc.request(
  'ARC/UPDATE_ARC',
  change(async (next: { codeWord?: string; doorCode?: string }, stored, access) => {
    const codes = { codeWord: next.codeWord || stored.codeWord, doorCode: next.doorCode || stored.doorCode };
    await updateArcRequest(access.locationId, { ...access, ...codes });
    return codes;
  }),
);

const saveContacts = <Contact>(apply: (list: readonly ArcContact[], contact: Contact) => ArcContact[]) => ({
  ...change(async (contact: Contact, stored, access) => {
    const contacts = apply(stored.contacts, contact);
    await updateArcContactsRequest({ ...access, contacts });
    return { contacts };
  }),
  types: { success: 'ARC/UPDATE_CONTACTS_SUCCESS', failure: 'ARC/UPDATE_CONTACTS_FAILURE' },
});
export const [addContact, updateContactsSuccess, updateContactsFailure] = arc.request(
  'ARC/ADD_CONTACT',
  saveContacts(addContactToList),
);
export const [updateContact] = arc.request(
  'ARC/UPDATE_CONTACT',
  saveContacts((list, changes: Partial<ArcContact>) => {
    if (list.some(({ id }) => id === changes.id)) return updateContactOnList(list, changes);
    throw new ExpectedError(ErrorCodes.ARC_CONTACT_DOES_NOT_EXIST);
  }),
);

export const [deleteContact, deleteContactSuccess, deleteContactFailure] = arc.request(
  'ARC/DELETE_CONTACT',
  change(async (contactId: string, stored, access) => {
    await deleteContactRequest({ ...access, contactId });
    return { contacts: byPriority(stored.contacts.filter(({ id }) => id !== contactId)).map(mapContacts) };
  }),
);

for (const success of [updateArcSuccess, updateContactsSuccess, deleteContactSuccess]) {
  arc.follow(success, function* ({ meta }): SagaIterator {
    if (!meta.late) yield put(fetchArc());
  });
}
// Without a response, the centre may have made the change all the same. Somebody else may have deleted the contact.
const outdated: number[] = [LocalErrorCode.NO_INTERNET_CONNECTION, ErrorCodes.ARC_CONTACT_DOES_NOT_EXIST];
for (const failure of [updateArcFailure, updateContactsFailure, deleteContactFailure]) {
  arc.follow(failure, function* ({ payload, meta }): SagaIterator {
    if (outdated.includes(payload) && !meta.late) yield put(silently(fetchArc()));
  });
}
