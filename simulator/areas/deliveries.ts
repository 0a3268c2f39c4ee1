// Deliveries: the private profile and the providers' access to doors.

import { flag, list, maybe, read, record, text } from '../read';
import { type Call, reject, routes } from '../router';
import { entry, newId } from '../state/state';

/**
 * Creates the user's record on first access, so the routes can read or write it without a setup
 * step. The record is keyed by user id and therefore shared by all homes of that user.
 */
function own({ state, user }: Pick<Call, 'state' | 'user'>) {
  state.deliveries[user.id] ??= { privateProfile: null, accessPoints: [], serviceAccesses: {} };
  return state.deliveries[user.id] ?? reject(2943, 'no profile');
}
const names = { firstName: text, lastName: text };
const accessShape = {
  customName: text,
  description: text,
  type: text,
  address: record,
  contacts: maybe(list(record)),
  dorrantAccessPointsIds: list(text),
};
function readAccess(call: Call) {
  // The list of access points is stored under another name than the request uses, and missing
  // contacts become an empty list.
  const { dorrantAccessPointsIds: accessPointIdList, ...given } = read(call.body, accessShape);
  return { ...given, contacts: given.contacts ?? [], accessPointIdList };
}
/**
 * Looks only among the caller's own accesses, so the id of another user's access gives 404.
 */
const accessOf = (call: Call<'id'>) =>
  entry(own(call).serviceAccesses, call.params.id) ?? reject(2931, 'no such service access', undefined, 404);

export const deliveries = routes({
  'GET /dorrant/info': (call) => ({ ...own(call), serviceAccesses: Object.values(own(call).serviceAccesses) }),
  'POST /dorrant/profile': (call) => {
    const { id, phone: phoneNumber, phoneCountryCode: countryCode, email } = call.user;
    if (!phoneNumber) reject(2941, 'the phone number is missing');
    // Replaces the whole profile: the names come from the request, the contact details from the
    // user's account.
    own(call).privateProfile = {
      ...read(call.body, names),
      profileId: `profile-${id}`,
      countryCode,
      phoneNumber,
      email,
    };
  },
  'PATCH /dorrant/profile': (call) => {
    // Only the names can change here, and a profile must have been created before.
    Object.assign(own(call).privateProfile ?? reject(2943, 'no profile'), read(call.body, names));
  },
  'PATCH /dorrant/common-doors': (call) => {
    const { commonDoors } = read(call.body, { commonDoors: list(record) });
    const doors = commonDoors.map((door) => read(door, { amsAccessPointId: text, enabled: flag }));
    // The new list replaces the old one and keeps enabled doors only: door a enabled and door b
    // disabled leaves just a.
    own(call).accessPoints = doors.flatMap(({ amsAccessPointId, enabled }) => (enabled ? { amsAccessPointId } : []));
  },
  'POST /dorrant/service-access': (call) => {
    const dorrantServiceAccessId = newId(call.state, 'service-access');
    own(call).serviceAccesses[dorrantServiceAccessId] = { ...readAccess(call), dorrantServiceAccessId, active: true };
  },
  'PATCH /dorrant/service-access/:id': (call) => {
    const { active } = read(call.body, { active: flag });
    // The body must hold the full access as on creation, plus the active flag; the stored id is
    // not touched.
    Object.assign(accessOf(call), readAccess(call), { active });
  },
  'DELETE /dorrant/service-access/:id': (call) => {
    // Called for its rejection alone, since deleting an unknown key would go unnoticed.
    accessOf(call);
    delete own(call).serviceAccesses[call.params.id];
  },
});
